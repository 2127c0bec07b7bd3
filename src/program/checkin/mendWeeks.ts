import { isWeekLocked } from '#/engine/days/dayStatus'
import { dateToDate } from '#/model/dates'
import type { ProgramDay, ProgramWeek, TrainingDayStatus } from '#/model/types'
import { logError } from '#/state/errors'
import { db, fieldsOf, runTransaction, waitForPendingWrites } from '#/state/firebase/client'
import type { ById } from '#/state/mirror/documents'
import { currentUserDocRef, getUid } from '#/state/profile'
import type { UserProfile } from '#/state/profileTypes'
import { Store, type RootState } from '#/state/store'
import { wait } from '#/state/wait'
import { dayDoc, weekDoc } from '../day/openDay'

// A device that has waited for a connection writes what it knew. Each change names one day, but the statuses of its
// whole week, and the week that the lifter was in then.

/** Those that a lifter brings about, and what they take the place of. */
const trainable: readonly TrainingDayStatus[] = ['pending', 'taper', 'active', 'complete', 'skipped']

/** The week's statuses as its days have them; undefined when they agree. */
function findStatuses(week: ProgramWeek, dayOf: (day: number) => ProgramDay | undefined) {
  const statuses = week.trainingDayStatus.map((status, index) => {
    const own = dayOf(index + 1)?.status
    return own && trainable.includes(own) && trainable.includes(status) ? own : status
  })
  return statuses.some((status, index) => status !== week.trainingDayStatus[index]) ? statuses : undefined
}

const checkedInAt = (week?: ProgramWeek) => (week?.checkIn ? dateToDate(week.checkIn.date).getTime() : 0)

/**
 * Where the lifter is, when that is behind the week that their profile names: that one is complete, and the next one
 * open.
 */
function findPlace({ firestore }: RootState, { currentWeek = 1 }: UserProfile) {
  const { programWeeks = {}, programBlocks = {} } = firestore.data
  const weekAt = (number: number) => programWeeks[`week${number}`]
  let place: ProgramWeek | undefined
  for (let number = currentWeek; weekAt(number)?.status === 'complete'; number++) {
    const next = weekAt(number + 1)
    const isOpen = next && !isWeekLocked(next) && programBlocks[`Block${next.cycleID}`]?.status === 'active'
    // Who has checked in the week before anew does this one again.
    if (!isOpen || checkedInAt(weekAt(number - 1)) > checkedInAt(weekAt(number))) break
    place = next
  }
  return place && { currentWeek: place.startingWeek, currentBlock: place.cycleID }
}

const findWeeks = (weeks: ById<ProgramWeek>, days: ById<ProgramDay>) =>
  Object.values(weeks).filter(week => findStatuses(week, day => days[`week${week.startingWeek}_${day}`]))

function findMending(state: RootState) {
  const { answered, data } = state.firestore
  if (!answered.programWeeks || !answered.programDays || !state.firebase.profile.isLoaded) return undefined
  const weeks = findWeeks(data.programWeeks ?? {}, data.programDays ?? {})
  const place = findPlace(state, state.firebase.profile)
  return weeks.length || place ? { weeks, place } : undefined
}

const mendStatuses = ({ startingWeek, trainingDayStatus }: ProgramWeek) =>
  runTransaction(db, async transaction => {
    const read = async (document: ReturnType<typeof dayDoc>) => fieldsOf(await transaction.get(document))
    const days = await Promise.all(trainingDayStatus.map((_, index) => read(dayDoc(startingWeek, index + 1))))
    const week = (await read(weekDoc(startingWeek))) as ProgramWeek | undefined
    const statuses = week && findStatuses(week, day => days[day - 1] as ProgramDay | undefined)
    if (statuses) transaction.update(weekDoc(startingWeek), { trainingDayStatus: statuses })
  })

const mendPlace = () =>
  runTransaction(db, async transaction => {
    const profile = currentUserDocRef()
    const place = findPlace(Store.getState(), fieldsOf(await transaction.get(profile)) ?? {})
    if (place) transaction.set(profile, place, { merge: true })
  })

/** What belongs together arrives bit by bit. */
const ARRIVAL = 1000

async function mend(): Promise<void> {
  await waitForPendingWrites(db)
  await wait(ARRIVAL)
  const mending = findMending(Store.getState())
  for (const week of mending?.weeks ?? []) await mendStatuses(week)
  if (mending?.place) await mendPlace()
}

/**
 * Keeps the weeks in line with their days, and the lifter behind the weeks that they have checked in, whichever of
 * their devices writes last. All that are open do this at once: the first one does it.
 */
export function mendWeeks(uid: string): () => void {
  let last: unknown[] = []
  let isMending = false
  function look() {
    const state = Store.getState()
    const { programWeeks, programDays, programBlocks } = state.firestore.data
    const seen = [programWeeks, programDays, programBlocks, state.firestore.answered, state.firebase.profile]
    if (isMending || seen.every((each, index) => each === last[index])) return
    last = seen
    if (!findMending(state)) return
    isMending = true
    void mend()
      .catch((error: unknown) => getUid() === uid && logError(error, 'weeks')) // signing out is no fault
      .finally(() => {
        isMending = false
        look()
      })
  }
  look()
  return Store.subscribe(look)
}
