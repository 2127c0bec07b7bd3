import { calculateStressIndex } from '#/engine/stressIndex'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { logError } from '#/state/errors'
import { setDoc } from '#/state/firebase/client'
import { settleWrite } from '#/state/settleWrite'
import { Store } from '#/state/store'
import { userDoc } from '../documents/documents'
import { selectProgram } from '../documents/programDocuments'
import type { VolumeData } from '#/model/types'

/** The program's volume as it is today, with the stress that it puts on the lifter. */
export function createVolumeSnapshot(volumeData: VolumeData | undefined, now = new Date()) {
  return {
    date: formatIsoDay(getCalendarDay(now)),
    volumeData: { ...volumeData, StressIndex: {}, 'Stress Index': calculateStressIndex(volumeData, now) },
  }
}

/** Replaces the latest snapshot. Resolves when the device holds it; throws without a program or a signed-in user. */
export async function recordCurrentVolume(): Promise<void> {
  const { volumeData } = selectProgram(Store.getState())
  if (!volumeData) throw new Error('There is no volume data.')
  const document = userDoc('currentVolumeSnapshot/current')
  await settleWrite(setDoc(document, createVolumeSnapshot(volumeData)), document, error =>
    logError(error, 'volume snapshot'),
  )
}
