import { calculateStressIndex, type StressIndex } from '#/engine/stressIndex'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import { fieldsOf, getDocs, limit, orderBy, query, setDoc } from '#/state/firebase/client'
import { settleWrite } from '#/state/settleWrite'
import { Store } from '#/state/store'
import { userCollection, userDoc } from '../documents/documents'
import { selectProgram } from '../documents/programDocuments'
import type { VolumeData } from '#/model/types'

/** Older ones may lack the stress. */
interface VolumeSnapshot {
  /** "YYYY-MM-DD" */
  date: string
  volumeData: Partial<VolumeData> & { 'Stress Index'?: StressIndex }
}

/** The program's volume as it is today, with the stress that it puts on the lifter. */
function createVolumeSnapshot(volumeData: VolumeData | undefined, now = new Date()) {
  return {
    date: formatIsoDay(getCalendarDay(now)),
    volumeData: { ...volumeData, 'Stress Index': calculateStressIndex(volumeData, now) },
  }
}

/** Resolves when the device holds it; throws without a signed-in user. */
async function storeSnapshot(createPath: (date: string) => string): Promise<void> {
  const { volumeData } = selectProgram(Store.getState())
  const snapshot = createVolumeSnapshot(volumeData)
  const document = userDoc(createPath(snapshot.date))
  await settleWrite(setDoc(document, snapshot), document, error => logError(error, 'volume snapshot'))
}

/** Replaces the latest snapshot. */
export const recordCurrentVolume = () => storeSnapshot(() => 'currentVolumeSnapshot/current')

/** Adds to the history, which has one snapshot a day. */
export const recordVolumeOfToday = () => storeSnapshot(date => `volumeSnapshot/${date}`)

/** The stress of the newest days in the history, the oldest first. */
export async function readStressHistory(days: number): Promise<StressIndex[]> {
  const newest = query(userCollection('volumeSnapshot'), orderBy('date', 'desc'), limit(days))
  const snapshots = (await getDocs(newest)).docs.map(each => fieldsOf(each) as VolumeSnapshot)
  return snapshots.flatMap(({ volumeData }) => volumeData['Stress Index'] ?? []).reverse()
}
