import { getEstimatedMaxRange, type PerformedSet } from '#/engine/estimatedMax'
import { convertLoad } from '#/engine/loadUnits'
import { readLoggedSet } from '#/engine/loggedSets'
import type { ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import type { ProgramDay } from '#/model/types'
import type { PerformanceRouteParams } from '#/navigation/routes'
import type { LiftEstimate, MaxUpdate } from '#/program/exercises/maxes'
import { isSame } from '#/state/isSame'
import { countBands } from './bands'
import { calculateRpeFromPercentage } from './maxEstimates'
import { prefillSet, type SetForm } from './setForm'

// What is stored of a set when the lifter is done with it.

type SetKind =
  /** A logged set that nobody changed: nothing is stored. */
  | 'unchanged'
  /** The lifter wants a new max from this set. */
  | 'newMax'
  | 'peakingSingle'
  | 'tenRepMaxTest'
  | 'tenRepMaxIncrease'
  | 'subFourRpe'
  | 'plain'

export interface SetToStore {
  kind: SetKind
  performance: SetPerformance
  /** For the history of the exercise's maxes: `logLift`. */
  estimate?: LiftEstimate
  /** The exercise's new ten-rep max: `updateMax`. */
  max?: MaxUpdate
}

export interface SetInput {
  form: SetForm
  params: PerformanceRouteParams
  day: Pick<ProgramDay, 'blockType' | 'isTaper'> | null | undefined
  exercise: Pick<ExerciseSettings, 'rm10'> | null | undefined
  /** "Update Max?" is on. */
  maxUpdate: boolean
  /** The ten-rep max that a test points to. */
  max10: number
  /** What the ten-rep max rises by; undefined where the lifter isn't asked. */
  max10Update: number | undefined
}

const isPeaking = (day: SetInput['day']) => !!day?.blockType?.startsWith('P')

/** The last set of a ten-rep-max test, whose sets count from 0. */
export const TEST_SET = 2

/** Whether a set can give a new one-rep max: a hard one, or one of as many reps as possible. */
export function isMaxTest({
  params: { expectedPerformance, lift, setIndex },
  day,
}: Pick<SetInput, 'params' | 'day'>): boolean {
  const [effort = 0] = expectedPerformance.rpe
  return (
    (effort >= 9 && effort <= 10 && !isPeaking(day)) ||
    (lift.amrap === 'firstSet' && setIndex === 1) ||
    isLastSetAmrap({ lift, setIndex })
  )
}

export const isLastSetAmrap = ({ lift, setIndex }: Pick<PerformanceRouteParams, 'lift' | 'setIndex'>) =>
  lift.amrap === 'lastSet' && setIndex === lift.sets

function getTenRepMax(exercise: SetInput['exercise'], units: WeightUnit): number {
  const { amount = 0, units: own = units } = exercise?.rm10 ?? {}
  return convertLoad(amount, own, units)
}

function getKind(input: SetInput, performance: SetPerformance): SetKind {
  const { form, params, day, maxUpdate, max10Update } = input
  const { expectedPerformance, actualPerformance, is10RMTest, setIndex } = params
  if (maxUpdate && isMaxTest(input)) return 'newMax'
  const hasIncrease = max10Update || actualPerformance?.maxUpdate
  if (actualPerformance && !hasIncrease && isSame(form, prefillSet(params))) return 'unchanged'
  const isSingle = form.reps === '1' && expectedPerformance.reps[0] === 1
  if (isSingle && isPeaking(day) && !day?.isTaper) return 'peakingSingle'
  if (is10RMTest && setIndex === TEST_SET) return 'tenRepMaxTest'
  if (max10Update) return 'tenRepMaxIncrease'
  return performance.estimatedMaxFromPercentage ? 'subFourRpe' : 'plain'
}

/** Sets that follow a percentage may be too easy to point to a max; the percentage does it then. */
function getPercentageFields(form: SetForm, params: PerformanceRouteParams): Partial<SetPerformance> {
  const { isUsingPercentageOverride = false, currentSetPercentage: fraction } = params
  if (!isUsingPercentageOverride) return { percentageBased: false, subFourRpe: false }
  const { weight, reps } = readLoggedSet(form)
  const calculatedRpe = fraction && reps > 0 ? calculateRpeFromPercentage(Math.floor(reps), fraction) : null
  const isTooEasy = calculatedRpe !== null && calculatedRpe < 4 && weight > 0
  return {
    percentageBased: true,
    subFourRpe: isTooEasy,
    calculatedRpe,
    originalRpe: form.rpe,
    estimatedMaxFromPercentage: isTooEasy && fraction ? weight / fraction : null,
  }
}

const getMiddle = (set: PerformedSet): number => {
  const [low, high] = getEstimatedMaxRange(set)
  return (low + high) / 2
}

/** What "Done" stores, and where. */
export function createSetRecord(input: SetInput): SetToStore {
  const { form, params, exercise, max10, max10Update } = input
  const { exerciseID, is10RMTest = false } = params
  const { units, usingBodyweight } = form
  const effort = { weight: replaceLocalDecimalWithDot(form.weight) || '0', reps: form.reps, rpe: form.rpe }
  const bands = form.usesBands && countBands(form.bands) > 0 && form.bands
  const orvaneSetType = (params.orvaneSetType ?? 'notOrvane') as SetPerformance['orvaneSetType']
  const basic: SetPerformance = { ...effort, units, orvaneSetType }
  const percentage = getPercentageFields(form, params)
  const kind = getKind(input, { ...basic, ...percentage })

  const source = { exerciseID, units, ...effort, bands: bands || null, usingBodyweight }
  const common: SetPerformance = { ...basic, bands, usingBodyweight, is10RMTest, maxUpdate: null }
  switch (kind) {
    case 'newMax':
      return { kind, performance: basic }
    case 'peakingSingle':
      return {
        kind,
        performance: { ...basic, bands, usingBodyweight },
        estimate: { ...source, type: 'peakSingle', estimatedMax: getMiddle({ ...effort, units: 'kg' }) },
      }
    case 'tenRepMaxTest': {
      const estimatedMax = getMiddle({ ...effort, units })
      return {
        kind,
        performance: common,
        estimate: { ...source, type: '10RMTest', estimatedMax, rm10: max10 },
        // A test that can't tell leaves the known max alone.
        ...((max10 > 0 || usingBodyweight || bands) && { max: { ...source, max: max10, type: '10RM' } }),
      }
    }
    case 'tenRepMaxIncrease': {
      const max = getTenRepMax(exercise, units) + (max10Update ?? 0)
      return {
        kind,
        performance: { ...common, maxUpdate: { exerciseID, max, units, ...effort, type: '10RM' } },
      }
    }
    case 'subFourRpe': {
      const estimatedMax = percentage.estimatedMaxFromPercentage!
      return {
        kind,
        performance: { ...common, ...percentage },
        estimate: { ...source, type: 'percentageOverrideSub4', estimatedMax },
      }
    }
    default:
      return { kind, performance: { ...common, ...percentage } }
  }
}
