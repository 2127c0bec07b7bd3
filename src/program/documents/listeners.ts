import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { createError, logError, type ErrorMessage } from '#/state/errors'
import { documentId } from '#/state/firebase/client'
import type { MirrorQuery } from '#/state/mirror/listeners'
import { isOffline } from '#/state/platform/reachability'
import { awaitUid, findUid, getUid } from '#/state/profile'
import { cancelledProgramListener, startedProgramListener } from '#/state/slices/userProgram'
import { mirror, Store, type AppThunk } from '#/state/store'
import { operation } from './operation'

// The program's documents in the store. These listeners belong to no screen.

const kept = new Map<string, { path: string; leave: () => void }>()

/** `path` is below the signed-in user. A listener that still works goes on as it is. */
function keepMirroring({ path, ...question }: MirrorQuery) {
  const leave = mirror.listen({ ...question, path: `users/${getUid()}/${path}` })
  kept.get(question.storeAs)?.leave()
  kept.set(question.storeAs, { path, leave })
}

function stopMirroring(storeAs: string, path: string) {
  const listener = kept.get(storeAs)
  if (listener?.path !== path) return
  kept.delete(storeAs)
  listener.leave()
}

// The client takes ten seconds to find that there is no connection; then its cache answers.
const LONGEST_WAIT = 15_000

/**
 * Resolves when the store holds an answer, be it the device's own. Fails as soon as the user is gone, since none comes
 * then: the next one must not wait for it.
 */
async function answerOf(name: string): Promise<void> {
  const uid = getUid()
  const isGone = () => getUid() !== uid
  const isKnown = () => name in Store.getState().firestore.data
  const isAnswered = await comesTrue(() => isGone() || isKnown(), LONGEST_WAIT)
  if (!isAnswered || isGone()) throw new Error(`No answer for ${name}.`)
}

/** Whether the store comes to it in time. */
export function comesTrue(condition: () => boolean, milliseconds = LONGEST_WAIT): Promise<boolean> {
  return new Promise(resolve => {
    const end = (result: boolean) => {
      clearTimeout(timer)
      unsubscribe()
      resolve(result)
    }
    const look = () => {
      if (condition()) end(true)
    }
    const timer = setTimeout(end, milliseconds, false)
    const unsubscribe = Store.subscribe(look)
    look()
  })
}

async function mirrorCollection(question: MirrorQuery): Promise<void> {
  keepMirroring(question)
  await answerOf(question.storeAs)
}

/** Makes an action that mirrors a collection. */
const mirroring =
  (ask: () => MirrorQuery, failure: string) => (): AppThunk<Promise<true | ErrorMessage>> => async () => {
    if (!(await findUid())) return createError('Not logged in')
    const question = ask()
    try {
      await mirrorCollection(question)
      return true
    } catch (error) {
      logError(error, question.storeAs)
      return createError(failure)
    }
  }

/** Their days change with every set; those of all other weeks hardly ever do. */
let busyWeeks: readonly number[] = []

function programDays(openWeek?: number | null): MirrorQuery {
  const { currentWeek = 1 } = Store.getState().firebase.profile
  busyWeeks = [...new Set([currentWeek, currentWeek + 1, openWeek ?? currentWeek])]
  const parts = [['week', 'in', busyWeeks] as const, ['week', 'not-in', busyWeeks] as const]
  return { path: 'programDays', storeAs: 'programDays', parts }
}

/** Sets go into the open day. */
function followOpenWeek(week: number) {
  if (kept.has('programDays') && !busyWeeks.includes(week)) keepMirroring(programDays(week))
}

export const getProgramDays = mirroring(
  () => programDays(Store.getState().userProgram.activeWeek),
  'Could not retrieve program days.',
)

/**
 * The first of the days in which a set is likely to change something: those before it are read only where they are
 * needed.
 */
export const RECENT = formatIsoDay(getCalendarDay(new Date()) - 7)

/**
 * Some days that the last session still listened to are older by now: what is known of them stays until they are read.
 */
function keepPastDays() {
  const { recentHistory = {}, workoutHistory = {} } = Store.getState().firestore.data
  const past = Object.entries(recentHistory).filter(([date]) => date < RECENT && !(date in workoutHistory))
  if (past.length) mirror.show('workoutHistory', Object.fromEntries(past))
}

export const getRecentHistory = mirroring(() => {
  keepPastDays()
  return { path: 'workoutHistory', storeAs: 'recentHistory', parts: [[documentId(), '>=', RECENT]] }
}, 'Could not retrieve workout history.')
const getOlderHistory = mirroring(
  () => ({
    path: 'workoutHistory',
    storeAs: 'workoutHistory',
    parts: [[documentId(), '<', RECENT]],
    isReadOnce: true,
  }),
  'Could not retrieve workout history.',
)
/** All of it. Asks the server for the older days each time: screens use `useWorkoutHistory`. */
export const getWorkoutHistory = (): AppThunk<Promise<true | ErrorMessage>> => async dispatch => {
  const [recent, older] = await Promise.all([dispatch(getRecentHistory()), dispatch(getOlderHistory())])
  return recent === true ? older : recent
}
/**
 * For whoever wants to be sure: fails when the server doesn't answer. With its answer all that is listened to is up to
 * date, too.
 */
export const refreshWorkoutHistory = (): AppThunk<Promise<boolean>> => async dispatch => {
  const isConfirmed = () => Boolean(Store.getState().firestore.answered.workoutHistory)
  if ((await isOffline()) || (await dispatch(getWorkoutHistory())) !== true) return false
  return comesTrue(isConfirmed, LONGEST_WAIT)
}

export const getAllExercises = mirroring(
  () => ({ path: 'exercises', storeAs: 'allExercises' }),
  'Could not retrieve exercises.',
)
/**
 * How ready the lifter was for each of their sessions. Only the check-in at a week's end and their profile ask for it.
 */
export const getReadinessRecords = mirroring(
  () => ({ path: 'readiness', storeAs: 'readiness' }),
  'Could not retrieve readiness.',
)

/** The documents `programDetails`, `cycleStructure` and so on, by their id. */
export async function mirrorProgramDocuments(): Promise<void> {
  await awaitUid()
  await mirrorCollection({ path: 'program', storeAs: 'userProgram' })
}

/**
 * The program's weeks and blocks. Calling it again repairs what a failure has ended. Both are listened to before
 * anything is waited for: without connection they come when it is back.
 */
export const getProgramWeeks = operation(
  {
    name: 'getProgramWeeks',
    failure: 'Unable to get your program, please try refreshing. If the problem persists please contact us.',
  },
  async ({ getState }) => {
    keepMirroring({
      path: 'programWeeks',
      storeAs: 'programWeeks',
      where: [['startingWeek', '>', 0]],
      orderBy: [['startingWeek']],
    })
    keepMirroring({ path: 'programBlocks', storeAs: 'programBlocks', orderBy: [['cycleID']] })
    await answerOf('programWeeks')
    const { ordered, answered } = getState().firestore
    if (answered.programWeeks && !ordered.programWeeks?.length) return
    await answerOf('programBlocks')
  },
)

interface TrainingDayNumbers {
  week: number
  day: number
}

/** The day itself, and the same day of the week before. */
const dayListeners = ({ week, day }: TrainingDayNumbers): MirrorQuery[] => [
  { path: `programDays/week${week}_${day}`, storeAs: 'dayInfo' },
  ...(week > 1
    ? [{ path: `programDays/week${week - 1}_${day}`, storeAs: 'previousWeekDayInfo' } as const]
    : []),
]

const listenToTrainingDay = operation(
  {
    name: 'fetchTrainingDay',
    failure: 'Unable to fetch day, please try again. If this problem persists please reach out to our team.',
  },
  async ({ dispatch }, numbers: TrainingDayNumbers) => {
    dayListeners(numbers).forEach(keepMirroring)
    followOpenWeek(numbers.week)
    dispatch(startedProgramListener())
  },
)

/** Mirrors a training day as the open one, or with `unSet` stops that; the latter works after a sign-out, too. */
export const fetchTrainingDay =
  ({ unSet = false, ...numbers }: TrainingDayNumbers & { unSet?: boolean }): AppThunk<Promise<boolean>> =>
  async dispatch => {
    if (!unSet) return dispatch(listenToTrainingDay(numbers))
    for (const { storeAs, path } of dayListeners(numbers)) stopMirroring(storeAs, path)
    if (!kept.has('dayInfo')) dispatch(cancelledProgramListener())
    return true
  }
