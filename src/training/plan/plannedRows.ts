/*
 * Turns planned sets into lines of text, for two engines. `getPyrrelRows` first asks `getSummary`
 * whether the lift is described as a whole; only if not does each set pass through `getSetText`,
 * which settles on a load, a share of a max or top set, or an effort. `getOrvaneRows` needs no
 * such choice and keeps the effort in a field of its own. Rows made per set end in `markRepeats`,
 * which compares finished texts. `getPlannedCount` stands apart and works from the set values
 * alone.
 */
import { getExerciseUnit } from '#/engine/loggedSets'
import { getOrvaneIntensity } from '#/engine/newer/orvaneIntensity'
import type { EngineLift, LiftKind } from '#/engine/older/liftKinds'
import { averagePercentageOf1RM } from '#/engine/older/stress'
import { withoutNoise, type SetValue } from '#/engine/older/setValue'
import { describeOrvaneReps } from '#/engine/repsText'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { average, toList } from '#/model/numberLists'
import { round } from '#/model/rounding'
import type { OrvaneSetValue } from '#/model/slotTypes'
import type { SetRow } from '#/program/day/useSetValues'

// A lift's sets as its planned card lists them. Their loads are those that the workout will show.

export interface PlannedRow {
  /** The set's number; lines that sum up several sets have none. */
  label?: number
  text: string
  /** The effort, where it stands apart. */
  detail?: string
  /** What kind of set it is. */
  tag?: string
  /** The same as the row before. */
  isRepeat?: boolean
}

/**
 * The whole lift goes along with each set, since the wording of one set can depend on the others.
 */
interface OlderPlan {
  lift: EngineLift
  exerciseDetails: ExerciseSettings
  exerciseType: LiftKind
  /**
   * In order of performance: the first row is the reference for drop sets, and the number of rows
   * tells which set is the last.
   */
  rows: readonly SetRow[]
}

/**
 * Leaves out whatever is falsy, so optional parts need no check by the caller. A number 0
 * disappears too, while the string '0' stays.
 */
const join = (...parts: (string | number | false | undefined)[]) => parts.filter(Boolean).join(' ')

/**
 * The label is left out of the comparison, as it differs from set to set. Of three equal sets the
 * second and third are marked. The first row has nothing before it, and its text never equals
 * undefined, so `previous.detail` isn't reached there.
 */
const markRepeats = (rows: readonly PlannedRow[]): PlannedRow[] =>
  rows.map((row, index) => {
    const previous = rows[index - 1]
    const isRepeat = row.text === previous?.text && row.detail === previous.detail && row.tag === previous.tag
    return { ...row, isRepeat }
  })

const getUnitWord = ({ style }: ExerciseSettings) => (style === 'TUT' ? 'seconds' : 'reps')

/** "8-10", "8-10+" where the lifter goes on as long as they can, "AMRAP" */
function getRepsText(set: SetValue, { lift, exerciseDetails, rows }: OlderPlan): string {
  // -1 stands for as many reps as possible and has to be caught before the numbers are joined.
  if (set.reps[0] === -1) return 'AMRAP'
  const isOpenEnded =
    (lift.amrap === 'firstSet' && set.set === 1) || (lift.amrap === 'lastSet' && set.set === rows.length)
  // A leading 0 means that the reps aren't known, and then no "+" is added either.
  const reps = set.reps[0] === 0 ? '?' : set.reps.join('-') + (isOpenEnded ? '+' : '')
  return exerciseDetails.style === 'TUT' ? `${reps} seconds` : reps
}

/**
 * Below 5 the average is read as reps in reserve, from 5 on as RPE: [7, 8] gives "@ RPE 7.5" and
 * [2] gives "@ 2 RIR". Accessories are in reserve at any value, so 8 gives "@ 8 RIR".
 */
function getEffortText({ intensity }: SetValue, { isAccessory }: EngineLift): string {
  const effort = average(intensity)
  return isAccessory || effort < 5 ? `@ ${effort} RIR` : `@ RPE ${effort}`
}

/** Before the first set is done, a drop set can only be told from what is planned for that one. */
function getDropSetText({ set }: SetRow, plan: OlderPlan): string {
  // Needs at least one row, which `getPyrrelRows` makes sure of.
  const first = plan.rows[0]!
  const fraction = average(set.percentage)
  const topLoad = first.expectedPerformance.weight.at(-1)
  if (topLoad) {
    // With a top load of 102.5, a fraction of 0.8 and steps of 2.5, 82 becomes "~82.5". The noise
    // has to go before rounding up: a product that floating point puts a hair above a step would
    // otherwise gain a whole increment.
    const load = round(withoutNoise(topLoad * fraction), set.weightIncrement, 'ceil')
    return `~${load} ${getExerciseUnit(plan.exerciseDetails)}`
  }
  // Behind benchmarks the fractions are of the max, else of the top set.
  const isOfMax = first.set.type === 'benchmarkSet'
  // A top set at 0.8 of the max and a fraction of 0.9 give "72% e1RM". With the same reps as the
  // top set, or no known share of the max, the difference is shown instead: 0.9 gives "-10% top
  // set".
  const top = isOfMax ? 1 : averagePercentageOf1RM(first.set)
  const hasSameReps = first.set.reps[0] === set.reps[0]
  return isOfMax || (top > 0 && !hasSameReps)
    ? `${Math.round(100 * top * fraction)}% e1RM`
    : `${Math.round(100 * (fraction - 1))}% top set`
}

/**
 * An empty result tells the callers that there is no load to show, so that they fall back on
 * effort or percentages. A planned weight comes before the row's own text.
 */
function getLoadText(row: SetRow, { lift, exerciseDetails }: OlderPlan): string {
  const { weight } = row.expectedPerformance
  if (weight.length > 0) return `${weight.join(' - ')} ${getExerciseUnit(exerciseDetails)}`
  // Rehabilitation, jumps and carries say it themselves.
  return (lift.isRehab && row.set.intensity.length > 0) || lift.isJumping || lift.isCarrying ? row.text : ''
}

function getSetText(row: SetRow, plan: OlderPlan): string {
  const { set } = row
  const reps = `x ${getRepsText(set, plan)}`
  const side = set.isPerSide && 'per side'
  const load = getLoadText(row, plan)
  // A known load comes before everything below, so a drop set is described by its fraction only
  // while it has none. Carries leave the reps out.
  if (load) return plan.lift.isCarrying ? join(load, side) : join(load, reps, side)
  if (set.type === 'dropSet') return join(getDropSetText(row, plan), reps, side)
  const isOfMax = set.type === 'benchmarkSet' && set.reps[0] === -1
  // The intensity is a fraction of the max here, not an effort: 0.85 gives "85% e1RM x AMRAP".
  if (isOfMax) return join(`${Math.round(100 * average(set.intensity))}% e1RM`, reps)
  return join(reps, side, getEffortText(set, plan.lift))
}

function getTag({ type, rpe, percentage }: SetValue): string | undefined {
  if (type === 'benchmarkSet') return 'Benchmark Set'
  if (type !== 'topSet') return undefined
  // A top set is a rep test only with both signs together, an RPE of 10 and a percentage of -1.
  return rpe[0] === 10 && percentage[0] === -1 ? 'Rep Test' : 'Top Set'
}

/** Bridge blocks prescribe a lift as a whole. */
function getSummary(plan: OlderPlan): { tag: string; lines: string[] } | undefined {
  const { lift, exerciseDetails, exerciseType, rows } = plan
  // The first set speaks for all of them, so the list must not be empty.
  const { set } = rows[0]!
  const side = set.isPerSide && 'per side'
  const unit = getUnitWord(exerciseDetails)
  const reps = set.reps.join('-')
  if (exerciseType === 'bridgeMainLift') {
    const load = getLoadText(rows[0]!, plan) || getEffortText(set, lift)
    const total = join(load, 'x', toList(lift.totalReps).join('-'), 'total reps', side)
    // An empty list spreads to nothing, which drops the line when no rest is given.
    const rest = lift.restTime ? [`${lift.restTime} seconds rest`] : []
    return { tag: 'Main Lift', lines: [total, join(reps, unit, 'per set'), ...rest] }
  }
  if (exerciseType === 'bridgeAccessory') {
    // The set's reps are the total here, and those per set come from the lift; for a main lift it
    // is the other way round.
    const total = join(getEffortText(set, lift), 'x', reps, 'total', unit, side)
    return { tag: 'Accessory', lines: [total, join(lift.repsPerSet?.join('-'), unit, 'per set')] }
  }
  if (exerciseType !== 'specialBridgeMovement') return undefined
  switch (exerciseDetails.primaryCategory) {
    case 'CE':
      return {
        tag: 'Carrying Exercise',
        lines: [join(reps, 'yards', side), join(rows.length, 'x', lift.time, 'min', lift.timing)],
      }
    case 'JP': {
      // The lift's intensity is a fraction: 0.4 is shown as 40%.
      const percent = Math.round(100 * average(toList(lift.intensity)))
      return { tag: 'Jumping Exercise', lines: [join(rows.length, 'x', reps, side, `(${percent}% of max)`)] }
    }
    case 'AB':
      return {
        tag: 'Accessory',
        lines: [`${(set.setRange ?? [rows.length]).join('-')} sets`, join(reps, unit, side)],
      }
    default:
      // Other categories are listed set by set, like ordinary lifts.
      return undefined
  }
}

/** The older engine's sets of a lift. */
export function getPyrrelRows(plan: OlderPlan): PlannedRow[] {
  if (!plan.rows.length) return []
  const summary = getSummary(plan)
  if (summary) {
    // These lines get no label, and only the first carries the tag, which holds for the whole
    // group.
    return summary.lines.map((text, index) => ({ text, tag: index === 0 ? summary.tag : undefined }))
  }
  return markRepeats(
    plan.rows.map(row => ({ label: row.set.set, text: getSetText(row, plan), tag: getTag(row.set) })),
  )
}

/** The newer engine's sets of a lift. */
export const getOrvaneRows = (
  sets: readonly OrvaneSetValue[],
  exerciseDetails: ExerciseSettings | undefined,
): PlannedRow[] =>
  markRepeats(
    sets.map(({ set, data }) => ({
      label: set,
      text: describeOrvaneReps(data, exerciseDetails?.style),
      detail: getOrvaneIntensity({ data, showOnlyRPE: true }),
    })),
  )

/** "3 sets", "3 - 5 set clusters" */
export function getPlannedCount(lift: EngineLift, setValues: readonly SetValue[]): string {
  // [3, 6] gives "3 - 5", as the upper end is lowered by one. [3, 3] and [3] both give 3, and
  // without a range the sets are counted. Negative ends become 0.
  const [low, high] = setValues[0]?.setRange ?? []
  const count =
    low === undefined
      ? setValues.length
      : high === undefined || low === high
        ? Math.max(0, low)
        : `${Math.max(0, low)} - ${Math.max(0, high - 1)}`
  return `${count} ${getSetWord(lift, count)}`
}

function getSetWord(
  { isCarrying, isBridge, isJumping, movement }: EngineLift,
  count: number | string,
): string {
  // Comes first, so a carry keeps this word within a bridge block as well.
  if (isCarrying) return 'timing'
  if (isBridge && !isJumping && movement !== 'AB') return 'set clusters'
  // A range arrives as a string and so takes the plural; only the number 1 is singular.
  return count === 1 ? 'set' : 'sets'
}
