/*
 * Estimates the length and difficulty of a training day from its program alone. Main lifts and
 * accessories are first reduced to plain items, which then pass through steps that add the day's
 * duration, each item's relative intensity and its difficulty levels. The highest level found sets
 * the difficulty of the day. A recorded session length takes precedence over the estimated
 * duration.
 */
import { ModernizedRPEChart } from '#/data/rpeChart'
import { average, toList } from '#/model/numberLists'
import type { OlderPrescription, ProgramDay, ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { getRelativeIntensity } from '../estimatedMax'
import { getSlotType } from '../older/liftKinds'
import {
  getLevelByExerciseCount,
  getLevelByRelativeIntensity,
  getLevelBySets,
  levels,
  type DifficultyLevelName,
  type DifficultyLevelRow,
} from './difficulty'

// How long a training day takes and how hard it is, as far as its program tells.

interface LiftIntensity {
  rpe: readonly number[]
  /** Fractions of the max; -1 for lifts that go by effort. */
  percentage: readonly number[]
  reps: readonly number[] | number
}

/** What counts of one lift. */
interface DayEstimateItem {
  type: 'mainLift' | 'accLift'
  /** Main lifts only. */
  exercise?: { type: string }
  sets: number
  /** Main lifts only. */
  volumeHR?: LiftIntensity
  day: number
  week: number
  status: TrainingDayStatus
  /** Seconds, of the whole day. */
  duration?: number
  /** Percent of the load that the same reps need at RPE 10. */
  relativeIntensity?: number
  levelByRelativeIntensityIndex?: number
  levelByMainLiftSetsIndex?: number
}

export interface TrainingDayProps {
  /** Seconds; undefined for a day without lifts. */
  duration: number | undefined
  difficultyLevel: DifficultyLevelRow | undefined
  difficultyLevelName: DifficultyLevelName | ''
  isDisabled: boolean
}

/**
 * A list of two is a range and gives its rounded middle, so [3, 5] counts as 4. Other lists count
 * by their first number, and an empty one gives undefined, which lets callers fall back.
 */
const readCount = (value: number | readonly number[] | undefined): number | undefined => {
  const list = toList(value)
  return list.length === 2 ? Math.round(average(list)) : list[0]
}

const isPrescription = (value: OlderPrescription | number[] | undefined): value is OlderPrescription =>
  value !== undefined && !Array.isArray(value)

function getLiftIntensity({
  volume,
  topPercentage,
  topReps,
  repsPerSet,
  percentage,
}: ProgramDayLift): LiftIntensity {
  // A full prescription wins over the separate fields below, which are tried in order.
  if (isPrescription(volume?.HR)) return volume.HR
  if (topPercentage !== undefined) {
    const top = toList(topPercentage)
    const reps = toList(topReps)[0] ?? 0
    // One field holds either kind of target: a first value above 1 is an RPE, so [8] means effort
    // and is marked with -1, while [0.85] is a fraction of the max. Missing reps become 0, which
    // later leaves the lift without an intensity.
    return (top[0] ?? 0) > 1 ? { percentage: [-1], rpe: top, reps } : { percentage: top, rpe: [6], reps }
  }
  if (repsPerSet) return { percentage: [percentage ?? 0.5], rpe: [6], reps: readCount(repsPerSet) ?? 5 }
  return { rpe: [], percentage: [], reps: 0 }
}

function processProgramDay(programDay: ProgramDay): DayEstimateItem[] {
  const { day = 0, week = 0, status, mainLifts, accLifts } = programDay
  const common = { day, week, status }
  if ((status === 'disabled' || status === 'off') && !mainLifts?.length) {
    // A day off without main lifts is estimated as one light lift, and its accessories are not
    // counted. If its status is "disabled" it skips the flat hour and comes to 485 + 3 × 285 =
    // 1340 seconds.
    const volumeHR = { rpe: [6], percentage: [0.5, 0.5], reps: [5] }
    return [{ ...common, type: 'mainLift', exercise: { type: 'A' }, sets: 3, volumeHR }]
  }
  return [
    ...(mainLifts ?? []).map(
      (lift): DayEstimateItem => ({
        ...common,
        type: 'mainLift',
        exercise: { type: getSlotType(lift) || 'A' },
        sets: readCount(lift.sets) || toList(lift.topSets)[0] || 3,
        volumeHR: getLiftIntensity(lift),
      }),
    ),
    ...(accLifts ?? []).map(
      ({ sets }): DayEstimateItem => ({ ...common, type: 'accLift', sets: readCount(sets) ?? 0 }),
    ),
  ]
}

const ONE_LIFT = 3600

/** Seconds: the warm-up, then what a set takes, and each lift and each change between lifts when there are several. */
function estimateDuration(items: readonly DayEstimateItem[]): number {
  const mainLifts = items.filter(({ type }) => type === 'mainLift')
  const accessories = items.filter(({ type }) => type === 'accLift')
  // A lone main lift counts as a flat hour, however many sets it has.
  if (mainLifts.length === 1 && !accessories.length && mainLifts[0]!.status !== 'disabled') return ONE_LIFT

  // From four main lifts on, the warm-up and the time around each lift are shorter.
  const hasMany = mainLifts.length > 3
  const getTime = (lifts: readonly DayEstimateItem[], perSet: number, perLift: number, perChange: number) => {
    const sets = lifts.reduce((sum, lift) => sum + lift.sets, 0)
    const between = lifts.length > 1 ? lifts.length * perLift + (lifts.length - 1) * perChange : 0
    return sets * perSet + between
  }
  // Two main lifts with 8 sets in all and one accessory of 3 sets take 485 + (8 × 285 + 2 × 600 +
  // 240) + 3 × 185 = 4760 seconds. Shortened, that is 3570.
  return (
    (hasMany ? 240 : 485) +
    getTime(mainLifts, 285, hasMany ? 360 : 600, hasMany ? 120 : 240) +
    getTime(accessories, 185, 180, 90)
  )
}

/** `shortened`: the newer engine's days take three quarters of the time. */
function calculateDuration(items: readonly DayEstimateItem[], shortened: boolean): DayEstimateItem[] {
  const full = estimateDuration(items)
  const duration = shortened ? Math.round(0.75 * full) : full
  // Each item carries the duration of the whole day, so reading the first is enough and adding
  // them up would count it repeatedly. A day without items has no duration.
  return items.map(item => ({ ...item, duration }))
}

function getItemIntensity({ volumeHR }: DayEstimateItem): number | undefined {
  const reps = toList(volumeHR?.reps)[0]
  if (!volumeHR || !reps) return undefined
  const { percentage, rpe } = volumeHR
  // Two fractions are a range and are averaged; in a longer list the last one counts.
  const fraction = percentage.length === 2 ? average(percentage) : percentage.at(-1)
  if (fraction !== undefined && percentage[0] !== -1) {
    // The chart holds percentages and the program fractions, hence the division by 100. If the
    // chart said 86 for these reps, a fraction of 0.8 would be about 93% of the hardest load. Reps
    // that the chart doesn't list give undefined.
    const hardest = ModernizedRPEChart[reps]?.[10]
    return hardest && (fraction / (hardest / 100)) * 100
  }
  // Of two RPEs the second counts: [7, 8] is judged as 8.
  const effort = rpe[1] ?? rpe[0]
  return effort === undefined ? 0.5 : (getRelativeIntensity(reps, effort) ?? undefined)
}

const calculateFinalData = (items: readonly DayEstimateItem[]): DayEstimateItem[] =>
  items.map(item => ({ ...item, relativeIntensity: getItemIntensity(item) }))

/** The slots whose sets make a day hard. */
const MAIN_SLOTS = /^([A-E]|1?[1-6])$/

const addLevelsToData = (items: readonly DayEstimateItem[]): DayEstimateItem[] =>
  items.map(item => ({
    ...item,
    levelByRelativeIntensityIndex: getLevelByRelativeIntensity(item.relativeIntensity),
    levelByMainLiftSetsIndex: MAIN_SLOTS.test(item.exercise?.type ?? '')
      ? getLevelBySets(item.sets)
      : undefined,
  }))

/** Two accessories count as one main lift. */
const calculateLevelByTotalNumberOfExercises = ({
  totalItems,
}: {
  totalItems: readonly DayEstimateItem[]
}): number =>
  getLevelByExerciseCount(
    Math.round(totalItems.reduce((sum, { type }) => sum + (type === 'mainLift' ? 1 : 0.5), 0)),
  )

function getDifficulty(items: readonly DayEstimateItem[]): DifficultyLevelRow | undefined {
  // The levels are not averaged, so one heavy lift is enough to make the day hard. A level that
  // couldn't be worked out counts as 0 and can't raise the result. For the number of exercises,
  // three main lifts and one accessory are 3.5, rounded to 4.
  const highest = Math.max(
    calculateLevelByTotalNumberOfExercises({ totalItems: items }),
    ...items.flatMap(item => [item.levelByRelativeIntensityIndex ?? 0, item.levelByMainLiftSetsIndex ?? 0]),
  )
  return levels.find(({ level }) => level === highest)
}

/** `shortened`: the program runs on the newer engine. */
export function getTrainingDayProps(
  programDay: ProgramDay | null | undefined,
  shortened: boolean,
): TrainingDayProps {
  if (!programDay) {
    return { duration: 0, difficultyLevel: undefined, difficultyLevelName: '', isDisabled: false }
  }
  // The levels read the relative intensity, so they have to be added after it.
  const items = addLevelsToData(
    calculateFinalData(calculateDuration(processProgramDay(programDay), shortened)),
  )
  const difficultyLevel = getDifficulty(items)
  // A disabled day keeps its difficulty row but shows no name for it.
  const isDisabled = programDay.status === 'disabled'
  // The recorded length is used as it is, without the shortening: 1 hour and 5 minutes are 3900
  // seconds. A part that isn't a number counts as 0.
  const { sessionLength } = programDay
  return {
    duration: sessionLength
      ? (Number(sessionLength.hours) || 0) * 3600 + (Number(sessionLength.minutes) || 0) * 60
      : items[0]?.duration,
    difficultyLevel,
    difficultyLevelName: isDisabled ? '' : (difficultyLevel?.name ?? ''),
    isDisabled,
  }
}

/** "1h 5m" */
export function formatDuration(seconds: number | null | undefined, fallback = 'N/A'): string {
  // Zero is a real duration and becomes "0h 0m"; the fallback is for a missing value.
  if (seconds === null || seconds === undefined) return fallback
  // Leftover seconds are dropped, not rounded: 3959 is still "1h 5m".
  return `${Math.floor(seconds / 3600)}h ${Math.floor((seconds % 3600) / 60)}m`
}
