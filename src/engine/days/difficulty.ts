/**
 * Sorts a training day into one of seven levels, by relative intensity, by sets or by number of
 * exercises. Each getter passes its own condition to a shared search through the table, which runs
 * from the easiest level to the hardest. The conditions are never combined here: each getter looks
 * at one and returns a level number.
 */
type Range = readonly [low: number, high: number]

export interface DifficultyLevelRow {
  /** 1 to 7 */
  level: number
  name: DifficultyLevelName
  conditions: {
    /** Percent; the upper end doesn't belong to the level. */
    relativeIntensity: Range
    /** Of one main lift. */
    sets: Range
    totalSessionExercises: Range
    rpe: number
  }
}

export type DifficultyLevelName =
  | 'practice'
  | 'skill-building'
  | 'easy'
  | 'moderate'
  | 'hard'
  | 'very-hard'
  | 'challenge'

const createLevel = (
  level: number,
  name: DifficultyLevelName,
  relativeIntensity: Range,
  sets: Range,
  totalSessionExercises: Range,
  rpe: number,
): DifficultyLevelRow => ({
  level,
  name,
  conditions: { relativeIntensity, sets, totalSessionExercises, rpe },
})

/** How hard a training day is. */
export const levels: readonly DifficultyLevelRow[] = [
  createLevel(1, 'practice', [0, 80.999], [0, 2], [0, 2], 6.5),
  createLevel(2, 'skill-building', [81, 83.999], [3, 3], [3, 3], 7),
  createLevel(3, 'easy', [84, 86.999], [4, 4], [4, 4], 7.5),
  createLevel(4, 'moderate', [87, 90.999], [5, 6], [5, 5], 8),
  createLevel(5, 'hard', [91, 93.999], [7, 8], [6, 6], 8.5),
  createLevel(6, 'very-hard', [94, 99.999], [9, 9], [7, 7], 9),
  createLevel(7, 'challenge', [100, Infinity], [10, Infinity], [8, Infinity], 9.5),
]

/**
 * Both ends count, unlike for relative intensity: 5 and 6 sets are both level 4.
 */
const isWithin = (value: number, [low, high]: Range) => value >= low && value <= high

const findLevel = (isMet: (conditions: DifficultyLevelRow['conditions']) => boolean): number | undefined =>
  levels.find(({ conditions }) => isMet(conditions))?.level

/**
 * Zero gives undefined just as a missing percentage does, although the lowest range starts at 0.
 */
export const getLevelByRelativeIntensity = (percent: number | undefined): number | undefined =>
  percent ? findLevel(({ relativeIntensity: [low, high] }) => percent >= low && percent < high) : undefined

/**
 * The ranges hold whole numbers, so a count such as 2.5 falls between two of them and gives
 * undefined.
 */
export const getLevelBySets = (count: number): number | undefined =>
  findLevel(({ sets }) => isWithin(count, sets))

/**
 * Whole counts from 0 up have a level; the fallback catches others, such as a negative one.
 */
export const getLevelByExerciseCount = (count: number): number =>
  findLevel(({ totalSessionExercises }) => isWithin(count, totalSessionExercises)) ?? 1
