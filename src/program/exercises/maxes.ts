/*
 * Stores the maxes, estimates and benchmarks of a lifter's exercise. The two operations for maxes
 * read the amount with `readMax` and hand it to `storeMax`, which writes the exercise and its
 * history in one batch; `logLift` writes history alone, `updateBenchmark` the exercise alone. Each
 * passes its write to `settle` and logs its event only after that. When an amount is no number,
 * the error ends the operation before anything is written, and the dispatch gives false.
 */
import { db, doc, setDoc, writeBatch } from '#/state/firebase/client'
import { logEvent } from '#/state/services'
import { userCollection } from '../documents/documents'
import type {
  BandCounts,
  BenchmarkSetting,
  BenchmarkSettings,
  ExerciseMax,
  MaxHistoryEntry,
  MaxHistoryType,
  WeightUnit,
} from '#/model/exerciseTypes'
import { operation, type OperationContext } from '../documents/operation'
import { changeExercise } from './changeExercise'

interface ExerciseChange {
  /** The exercise's shortcode. */
  exerciseID: string
  /**
   * False, null and a missing value mean the same: where bands are stored, all three become null.
   */
  bands?: BandCounts | false | null
  usingBodyweight?: boolean
}

/** The set that a max comes from, as the lifter typed it. */
type SourceSet = Pick<MaxHistoryEntry, 'reps' | 'weight' | 'rpe'>

/**
 * What `logLift` doesn't name when it takes this apart goes into the history entry as it stands,
 * so a field added here is stored, too.
 */
export interface LiftEstimate extends ExerciseChange, SourceSet {
  estimatedMax: number
  units: WeightUnit
  type: MaxHistoryType
  /** The new ten-rep max, when the set was a test of it. */
  rm10?: number
}

export interface MaxUpdate extends ExerciseChange, SourceSet {
  max: number | string
  units?: WeightUnit
  type?: '1RM' | '10RM'
}

/**
 * A typed max comes from no set, so there are no reps, weight or rpe to give. The unit is
 * required, whereas `MaxUpdate` falls back to kg.
 */
interface UserMax extends ExerciseChange {
  max: number | string
  units: WeightUnit
  type?: '1RM' | '10RM'
}

/**
 * Without an id, `doc` makes up a new one on the device. So each call gives another document, no
 * entry overwrites an earlier one, and no connection is needed.
 */
const historyDoc = (exerciseID: string) => doc(userCollection(`exercises/${exerciseID}/history`))

/** Every load is worked out from the maxes: one that is no number must not get there. */
function readMax(max: number | string): number {
  // `Number('')` is 0, so an empty field would otherwise be stored as a max of 0. '102.5' gives
  // 102.5, and 'heavy' gives NaN, which the next line refuses along with infinite values.
  const amount = max === '' ? NaN : Number(max)
  if (!Number.isFinite(amount)) throw new Error(`"${max}" is not a max.`)
  return amount
}

/** Adds an estimated max to the exercise's history. */
export const logLift = operation(
  {
    name: 'logLift',
    failure: 'Unable to log lift, please try again. If this problem persists please reach out to our team.',
  },
  async (
    { settle },
    { exerciseID, estimatedMax, rm10 = 0, bands, usingBodyweight = false, ...set }: LiftEstimate,
  ) => {
    // The fields after `...set` win over it. An `rm10` of 0 means that the set was no test of a
    // ten-rep max.
    const entry: MaxHistoryEntry = {
      ...set,
      amount: estimatedMax,
      isEstimate: true,
      date: new Date(),
      rm10,
      bands: bands || null,
      usingBodyweight,
    }
    const document = historyDoc(exerciseID)
    // The promise of `setDoc` resolves only when the server has answered. Awaiting it directly
    // would hold up a lifter without connection, so it goes through `settle`.
    await settle(setDoc(document, entry), document)
    logEvent('logged_lift')
  },
)

const MAX_FAILURE =
  'Unable to update max, please try again. If this problem persists please reach out to our team.'

/** Stores an exercise's new max and, when it makes history, the entry there: both or neither. */
async function storeMax(
  { getState, settle }: OperationContext,
  exerciseID: string,
  change: { max: ExerciseMax } | { rm10: ExerciseMax },
  entry?: MaxHistoryEntry,
) {
  const batch = writeBatch(db)
  // This only adds the change to the batch and gives back what `settle` needs. Everything must be
  // in the batch before `commit`, since it takes no more writes afterwards.
  const exercise = await changeExercise(batch, getState(), exerciseID, change)
  if (entry) batch.set(historyDoc(exerciseID), entry)
  await settle(batch.commit(), exercise)
}

/** Stores a max that the workout has established. */
export const updateMax = operation(
  { name: 'updateMax', failure: MAX_FAILURE },
  async (context, { exerciseID, max, units = 'kg', type = '1RM', ...rest }: MaxUpdate) => {
    // Firestore by default refuses undefined as a value, so what is missing becomes null.
    const { reps = null, weight = null, rpe = null, usingBodyweight = false } = rest
    const measured = {
      amount: readMax(max),
      units,
      isEstimate: false,
      date: new Date(),
      bands: rest.bands || null,
    }
    // A one-rep max passes no entry: neither the set nor `usingBodyweight` is kept for it.
    if (type === '1RM') await storeMax(context, exerciseID, { max: measured })
    else {
      const rm10 = { ...measured, usingBodyweight }
      await storeMax(context, exerciseID, { rm10 }, { ...rm10, reps, weight, rpe, type: '10RMUpdate' })
    }
    logEvent('updated_max')
  },
)

/** Stores a max that the lifter has typed. */
export const updateUserMax = operation(
  { name: 'updateUserMax', failure: MAX_FAILURE },
  async (context, { exerciseID, max, units, type = '1RM', bands, usingBodyweight = false }: UserMax) => {
    // Comes first, so that a bad amount throws before there is a batch.
    const typed = { amount: readMax(max), units, isEstimate: false, date: new Date() }
    const noSet = { weight: null, rpe: null }
    if (type === '1RM') {
      // `keepLastTypedMaxes` goes by this type in the stored max. A max from `updateMax` has none,
      // which makes it forget the typed one.
      const kind = { type: 'userEntered' } as const
      await storeMax(
        context,
        exerciseID,
        { max: { ...typed, ...kind } },
        { ...typed, ...kind, ...noSet, reps: null },
      )
      logEvent('user_updated_max')
    } else {
      const rm10 = { ...typed, type: 'userEntered10RM', bands: bands || null, usingBodyweight } as const
      // The type says how many reps the max stands for, so 10 is filled in here, while weight and
      // rpe remain unknown.
      await storeMax(context, exerciseID, { rm10 }, { ...rm10, ...noSet, reps: 10 })
      logEvent('user_updated_10rm_max')
    }
  },
)

interface BenchmarkUpdate {
  exerciseID: string
  block: keyof BenchmarkSettings
  firstBenchmark: BenchmarkSetting | null
  secondBenchmark: BenchmarkSetting | null
}

/** Stores an exercise's benchmark sets for one type of block. */
export const updateBenchmark = operation(
  {
    name: 'updateBenchmark',
    failure:
      'Unable to update benchmark, please try again. If this problem persists please reach out to our team.',
  },
  async ({ getState, settle }, { exerciseID, block, firstBenchmark, secondBenchmark }: BenchmarkUpdate) => {
    const pair = { first: firstBenchmark, second: secondBenchmark }
    const batch = writeBatch(db)
    // The dotted key names one field inside `benchmark`, for instance `benchmark.strength`, so the
    // pair of the other type of block stays. The pair itself is replaced as a whole: a caller who
    // changes one benchmark must pass the other one, too.
    const exercise = await changeExercise(batch, getState(), exerciseID, { [`benchmark.${block}`]: pair })
    await settle(batch.commit(), exercise)
    logEvent('updated_benchmark')
  },
)
