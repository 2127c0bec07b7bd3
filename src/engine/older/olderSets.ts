import { findExercise } from '#/data/exercises/catalogue'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { modifySetsWithBenchmarkAndStress } from './benchmarkSets'
import { DELOAD_OFFSET, getCarriedAdjustment, isFinished } from './carryOver'
import { getSlotType, isAccessory, isBenchmarkProgram, isDeload, isRehab, type EngineLift } from './liftKinds'
import { createEmptyPerformance, getWeightIncrement, readLoggedSet, getLastLogged } from '../loggedSets'
import { readMovementCode } from '#/model/movements'
import { toList } from '#/model/numberLists'
import { prescribeAccessory, prescribeMainLift, prescribeRehab } from './prescription'
import type { VolumeKey } from './repTypes'
import { getSetCount, type SetOffset } from './setCount'
import { withoutNoise, type SetKind, type SetValue } from './setValue'

// The older engine: from a lift, the lifter's settings, the day's readiness and the logged sets to today's sets.

export interface SetValuesInput {
  /** Accessories done together come as a list, of which only the number of sets is told. */
  lift: EngineLift | readonly EngineLift[]
  exerciseDetails: ExerciseSettings | null | undefined
  /** The lifter's exercises by shortcode: rehabilitation loads need the competition lift's max. */
  exercises?: Readonly<Record<string, ExerciseSettings | null | undefined>> | null
  /** Of the lift's movement, 0 to 5; 2 is neutral. */
  readiness: number
  /** The week's code. */
  blockType?: string
  /** Last week's weight; 0 when no shifter applies, -1 when there was none. */
  shifter?: number
  /** 0 powerlifting, 1 powerbuilding. */
  programIndex?: number
  /** The key of the lift's volume. */
  repType?: VolumeKey
  userAddedSets?: number
  /** Falls by one for each set that the lifter removes. */
  userRemovedSets?: number
}

export interface TodaysSets {
  sets: SetValue[]
  /** The number of sets planned for today; the day may end earlier. */
  count: number
  /** What the logged sets have added to the intensity, readiness left aside. */
  adjustment: number
}

/** What readiness changes: sets, and fractions of the max. */
const READINESS_OFFSETS: Readonly<Record<number, { sets: SetOffset; intensity: number }>> = {
  0: { sets: -1, intensity: -0.06 },
  1: { sets: 0, intensity: -0.03 },
  3: { sets: 0, intensity: 0.01 },
  4: { sets: 1, intensity: 0.02 },
  5: { sets: 'half', intensity: DELOAD_OFFSET },
}
const NO_OFFSETS = { sets: 0, intensity: 0 }

/** The share of their strength that the lifter is expected to have on such a day. */
export const getExpectedForm = (readiness: number): number =>
  1 + Math.min((READINESS_OFFSETS[readiness] ?? NO_OFFSETS).intensity, 0)

export const isGroup = (lift: SetValuesInput['lift']): lift is readonly EngineLift[] => Array.isArray(lift)

function getProgramSets(lift: SetValuesInput['lift']): number {
  const sets = isGroup(lift) ? lift.findLast(({ sets }) => sets !== undefined)?.sets : lift.sets
  return toList(sets)[0] ?? 0
}

export function getSetValues(input: SetValuesInput): TodaysSets {
  const { exerciseDetails, blockType = '' } = input
  if (!exerciseDetails) return { sets: [], count: 0, adjustment: 0 }

  const lift = isGroup(input.lift) ? {} : input.lift
  const hasOffsets = !isDeload(blockType) && !isRehab(lift)
  const offsets = (hasOffsets && READINESS_OFFSETS[input.readiness]) || NO_OFFSETS
  const { count, setRange } = getSetCount({
    lift,
    exerciseDetails,
    sets: getProgramSets(input.lift),
    setOffset: offsets.sets,
    userAddedSets: input.userAddedSets ?? 0,
    userRemovedSets: input.userRemovedSets ?? 0,
  })
  const { sets, adjustment } = generateSets(
    { ...input, lift, exerciseDetails, blockType },
    count,
    setRange,
    offsets.intensity,
  )
  return { sets: isBenchmarkProgram(lift) ? withBenchmarks(sets, lift) : sets, count, adjustment }
}

function getSetKind(lift: EngineLift, index: number): SetKind {
  if (!lift.dropset || isAccessory(lift) || isRehab(lift)) return 'straightSets'
  if (isBenchmarkProgram(lift)) return lift.benchmarkTopSetSettings?.[index] ? 'benchmarkSet' : 'dropSet'
  return index === 0 ? 'topSet' : 'dropSet'
}

type SingleLiftInput = SetValuesInput & {
  lift: EngineLift
  exerciseDetails: ExerciseSettings
  blockType: string
}

/** Light, medium and technique work: what it reports includes the set that ended the list. */
const LIGHT_SLOTS = ['L', 'M', 'T']

function generateSets(
  input: SingleLiftInput,
  count: number,
  setRange: number[] | undefined,
  intensityOffset: number,
): { sets: SetValue[]; adjustment: number } {
  const { lift, exerciseDetails, blockType, shifter = 0 } = input
  const isMainWork = !isAccessory(lift) && !isRehab(lift)
  const isDeloadWeek = isDeload(blockType)
  const catalogueEntry = findExercise(exerciseDetails.exerciseShortcode)
  const lastLogged = getLastLogged(lift.performance)

  const sets: SetValue[] = []
  let adjustment = 0
  for (let index = 0; index < count; index++) {
    const type = getSetKind(lift, index)
    let intensityAdj = 0
    if (isMainWork && index === 0) {
      intensityAdj = type === 'benchmarkSet' ? 0 : intensityOffset
    } else if (isMainWork) {
      intensityAdj = getCarriedAdjustment(sets, type, { lift, exerciseDetails, intensityOffset, count })
      adjustment = intensityAdj - intensityOffset
      // A corrected set may end the list early, but hides nothing that is done.
      if (isFinished(lift, intensityAdj) && index >= lastLogged) break
    }
    const { reps, percentage, rpe, intensity } = prescribe(input, type)
    sets.push({
      set: index + 1,
      setRange,
      status: 'pending',
      performance: lift.performance?.[index + 1] ?? createEmptyPerformance(),
      type,
      reps,
      percentage,
      rpe,
      hasDrop: !!lift.dropset,
      intensity,
      intensityAdj: isDeloadWeek ? 0 : intensityAdj,
      shifter,
      isDeload: isDeloadWeek,
      weightIncrement: getWeightIncrement(exerciseDetails),
      isPerSide: catalogueEntry?.isPerSide === 'checked',
      isBodyweight: catalogueEntry?.isBodyweight === 'checked',
    })
  }
  if (isMainWork && !LIGHT_SLOTS.includes(getSlotType(lift))) {
    adjustment = (sets.at(-1)?.intensityAdj ?? intensityOffset) - intensityOffset
  }
  return { sets, adjustment: withoutNoise(adjustment) }
}

function prescribe(input: SingleLiftInput, type: SetKind) {
  const { lift, exerciseDetails, exercises, programIndex = 0, repType, shifter = 0, blockType } = input
  if (isRehab(lift)) {
    return prescribeRehab(lift, exerciseDetails, exercises?.[`${readMovementCode(lift.movement)}0`])
  }
  if (isAccessory(lift)) return prescribeAccessory(lift, exerciseDetails, programIndex, blockType)
  return prescribeMainLift(lift, type, repType, exerciseDetails, shifter)
}

/** How a set's RPE moves the drop sets behind the benchmarks. */
function getBenchmarkStep(rpe: number): number {
  if (rpe > 3 && rpe <= 6) return 0.02
  return { 9: -0.02, 9.5: -0.04, 10: -0.06 }[rpe] ?? 0
}

const LOWEST_BENCHMARK_ADJUSTMENT = -0.1

function withBenchmarks(planned: readonly SetValue[], lift: EngineLift): SetValue[] {
  const benchmarkCount = lift.benchmarkTopSetSettings?.length ?? 0
  const lastLogged = getLastLogged(lift.performance)
  const retyped = planned.map((set, index): SetValue => {
    if (index === 0) return { ...set, type: 'topSet' }
    return index === 1 && benchmarkCount > 1 ? { ...set, type: 'dropSet' } : set
  })
  const sets = modifySetsWithBenchmarkAndStress(retyped, lift)
  let running = 0
  return sets
    .map((set, index) => {
      if (index <= benchmarkCount) return set
      running = withoutNoise(running + getBenchmarkStep(readLoggedSet(sets[index - 1]!.performance).rpe))
      return { ...set, intensityAdj: running }
    })
    .filter(set => set.intensityAdj >= LOWEST_BENCHMARK_ADJUSTMENT || set.set <= lastLogged)
}
