import { LIFT_WORDS, type OlderMovement } from '#/engine/split/olderWeek'
import type { ExerciseDataEntry } from '#/model/exerciseTypes'
import type { UserLiftingData } from '#/model/detailsTypes'
import type {
  LiftMovementCode,
  LiftVolume,
  OlderSlotType,
  OlderVolumeKey,
  ProgramDayLift,
} from '#/model/types'

// Pieces that the lifts of both engines are made of.

/** Readers sum up the main lifts under their words; every other slot goes by its code. */
export const getMovementWord = (movement: LiftMovementCode): string =>
  LIFT_WORDS[movement as OlderMovement] ?? movement

export const getShortcode = ({ exercise }: ProgramDayLift): string => exercise.exerciseShortcode!

/** Exercises that differ only in what the lifter holds: two Romanian deadlifts, and two front raises. */
const SAME_MOVEMENTS: readonly (readonly string[])[] = [
  ['DL14', 'HM15'],
  ['SH300', 'SH85'],
]

/** Nobody does the same movement twice on one day. */
export function isTaken(code: string | undefined, taken: readonly (string | undefined)[]): boolean {
  const same = SAME_MOVEMENTS.find(codes => codes.some(each => each === code)) ?? [code]
  return taken.some(each => same.includes(each!))
}

export const roundHalfUp = (value: number): number => Math.floor(value + 0.5)

/** Fractions of the max come with the noise of a division. */
export const roundFraction = (value: number): number => Math.round(value * 10_000) / 10_000

/** The rep types, each plain and raised by the lifter's intensity setting. */
export const OLDER_VOLUME_KEYS: readonly OlderVolumeKey[] = (['HR', 'MR', 'LR'] as const).flatMap(type => [
  type,
  `${type}_MEDIUM_INTENSITY` as const,
  `${type}_HIGH_INTENSITY` as const,
])

/** The catalogue numbers weaknesses from 1, and those of sumo deadlifts from 7. */
export function getWeaknessNumber(movement: OlderMovement, lifts: UserLiftingData): number {
  if (movement === 'UP') return 1
  const lift = lifts[LIFT_WORDS[movement] as 'squat' | 'bench' | 'deadlift']
  return lift.weakness + 1 + (movement === 'DL' && lift.style === 1 ? 6 : 0)
}

interface OlderLift {
  liftID: number
  movement: OlderMovement
  type: OlderSlotType
  sets: number
  exercise: ExerciseDataEntry
  weakness: number
  /** The slot's code in the catalogue. */
  category: string
  /** Bridge lifts have none. */
  volume?: LiftVolume
  /** The first set is the heavy one; the others follow with a share of its weight, some for other reps. */
  backOff?: { share: number; reps: number }
}

/** A main lift of the older engine. */
export function createOlderLift(lift: OlderLift): ProgramDayLift {
  const { exercise, movement, type, weakness, category, volume, backOff } = lift
  return {
    liftID: lift.liftID,
    type: 'mainLift',
    movement: LIFT_WORDS[movement],
    sets: lift.sets,
    // Without the field the app looks for last week's weight.
    shifter: 'FALSE',
    ...(backOff
      ? { dropset: true, dropPercentage: [backOff.share], dropRepAdj: [backOff.reps] }
      : { dropset: false }),
    exercise: {
      movement,
      type,
      exerciseShortcode: exercise.exerciseShortcode,
      exerciseName: exercise.exerciseName,
      weakness,
      category,
      blockPreferenceExerciseShortcode: null,
    },
    ...(volume && { volume }),
  }
}
