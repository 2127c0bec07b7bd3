import { db, disableNetwork, enableNetwork, functions, httpsCallable } from '#/state/firebase/client'
import { isInternetReachable } from '#/state/platform/reachability'
import type { UserLiftingData } from '#/model/detailsTypes'
import type { CompetitionLift, CycleStructureBlock, TrainingDays } from '#/model/types'
import type { FinalPhase } from '#/model/weekCode'

/** How much of a program is cleared. Without "full" its volume landmarks stay. */
export type ClearType = 'full' | 'partial' | 'trainingOnly'

/** How a week went, by lift: 1 very hard, 3 as planned, 5 too easy. */
interface WeekScores {
  finalSquat: number
  finalBench: number
  finalDeadlift: number
  finalUpperPull: number
  accessoriesReport?: Record<string, number>
}

interface ProgramChanges {
  /** Answers that are not marked here are ignored. */
  programModifiers: Partial<
    Record<'trainingDays' | 'weaknesses' | 'technique' | 'pbFocus' | 'program', boolean>
  >
  newTrainingDays: Partial<TrainingDays>
  newWeaknesses: Partial<Record<CompetitionLift, number>>
  newTechnique: Partial<Record<CompetitionLift, number>>
  /** `plFocus` counts from 1, the others from 0. */
  newPBFocuses: Partial<Record<'plFocus' | 'upperFocus' | 'lowerFocus', number>>
}

export interface AnswersSource {
  /** The document `nextDetails` takes the place of `programDetails` together with the program, or not at all. */
  usesNextDetails?: boolean
}

interface CheckedInWeek {
  userID: string
  cycleID: number
  blockType: string
}

/** What the back end does for the app, by the names of its functions. */
interface BackendFunctions {
  'powerlifting-createNewProgram': (payload?: AnswersSource) => void
  'powerbuilding-createNewPBProgram': (payload?: AnswersSource) => void
  'powerlifting-regenerateUserProgram': (payload?: AnswersSource & { fullReset?: boolean }) => void
  'powerlifting-regenerateUserProgramFullReset': (payload?: AnswersSource) => void
  'powerlifting-clearProgramming': (payload: { type: ClearType }) => void
  'powerlifting-estimateMaxes': (payload: {
    userID: string
    /** With maxes in kilograms, whatever the unit. */
    userLiftingData: UserLiftingData
    unitsIndex: number
  }) => void
  'powerlifting-weekToWeekAdjustment': (
    payload: CheckedInWeek & WeekScores & { week: number; blockVolume: number | null },
  ) => void
  'powerlifting-endOfWeekMods': (
    payload: CheckedInWeek &
      WeekScores &
      ProgramChanges & { currentWeek: number; blockVolume: number | null; modsOnly?: boolean },
  ) => void
  'powerlifting-modifyProgramDetails': (payload: ProgramChanges) => void
  /** The meet phase has no `block`. */
  'powerlifting-createBlock': (payload: { block?: CycleStructureBlock; cycleID: number }) => void
  'powerlifting-endOfBlockAdjustment': (payload: CheckedInWeek & { week: number }) => void
  'powerlifting-endOfProgramVolumeAdjustment': (payload: { blockType: FinalPhase; cycleID: number }) => void
  /** Administrators only, like those below. Answers with the uid. */
  'fetchUserByID-getUserID': (payload: { email: string }) => string
  'powerlifting-copyProgram': (payload: { userToCopy: string }) => void
  'nutrition-copyProgram': (payload: { userToCopy: string }) => void
  'powerlifting-importExternalProgram': (payload: { program: Record<string, unknown> }) => void
}

const LONGEST_WAIT = 60_000
const NO_ANSWER = 'We can’t reach our servers. Please check your connection and try again.'

/** The server did not do what it was asked. The message can be shown as it is. */
export class ServerError extends Error {
  override name = 'ServerError'

  constructor(
    message: string,
    /** Such as "not-found". */
    readonly code: string,
    cause?: unknown,
  ) {
    super(message, { cause })
  }
}

/** Phones and browsers name errors differently, and the browser's client adds the status to the function's own text. */
function describe(error: unknown): ServerError {
  const { code = 'unknown', message = '' } = error as { code?: string; message?: string }
  // In a browser a status of 0 says that no answer came at all.
  const plainCode = message.endsWith(' [0]') ? 'unavailable' : code.replace('functions/', '')
  switch (plainCode) {
    case 'invalid-argument':
    case 'failed-precondition':
    case 'not-found':
    case 'already-exists':
    case 'permission-denied':
      return new ServerError(message.replace(/ \[\d+\]$/, ''), plainCode, error)
    case 'unauthenticated':
      return new ServerError('Please log in again', plainCode, error)
    default:
      return new ServerError(NO_ANSWER, plainCode, error)
  }
}

/** Phones put the service's name before the code. */
const isConnectionError = (error: unknown) =>
  /\b(unavailable|deadline-exceeded)$/.test(String((error as { code?: string }).code))

/** Whether something failed for lack of a connection: the server may have done it or not. */
export const isUnanswered = async (error: unknown): Promise<boolean> =>
  isConnectionError(error) || !(await isInternetReachable())

/** Runs a function of the back end. Fails with a `ServerError`, without connection after a minute at the latest. */
export async function callBackend<Name extends keyof BackendFunctions>(
  name: Name,
  ...[payload]: Parameters<BackendFunctions[Name]>
): Promise<ReturnType<BackendFunctions[Name]>> {
  try {
    const { data } = await httpsCallable(functions, name, { timeout: LONGEST_WAIT })(payload)
    return data as ReturnType<BackendFunctions[Name]>
  } catch (error) {
    throw describe(error)
  }
}

/**
 * Waits until the server has confirmed a write (or answered a question) that the next call of the back end builds on.
 * The database client itself would wait for a connection for ever.
 */
export function confirmed<Result>(answer: Promise<Result>, longestWait = LONGEST_WAIT): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new ServerError(NO_ANSWER, 'deadline-exceeded')), longestWait)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}

/**
 * For whoever presses "Try again". The database client waits longer and longer before it calls an unreachable server
 * again, and fails at once until then.
 */
export async function reconnect(): Promise<void> {
  await disableNetwork(db)
  await enableNetwork(db)
}
