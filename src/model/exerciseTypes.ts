import type { StoredDate } from './dates'
import type { OrvaneSetType, MovementCode } from './slotTypes'
import type { ProgramDayLift, RepType } from './types'

// The exercise catalogue's entries, the lifter's exercise documents, and the records of logged sets.

export type WeightUnit = 'kg' | 'lb'

/** Catalogue flags are the text "checked"; the empty text and absence both mean not set. */
type CatalogueFlag = 'checked' | ''

/** The exercise database's categories, which the older engine's accessory slots use too. */
export type ExerciseCategory =
  | 'SQ'
  | 'BN'
  | 'DL'
  | 'AB'
  | 'BI'
  | 'CF'
  | 'CE'
  | 'CH'
  | 'GL'
  | 'HM'
  | 'JP'
  | 'LT'
  | 'PC'
  | 'QD'
  | 'SH'
  | 'TR'
  | 'UL'
  | 'UB'
  | 'MO'
  | 'HP'
  | 'VP'
  | 'OP'
  | 'FD'
  | 'LD'
  | 'RD'

/** Reps "@" RPE, such as "5@8". */
export type BenchmarkSetting = string

export interface BenchmarkPair {
  first: BenchmarkSetting | null
  second: BenchmarkSetting | null
}

export interface BenchmarkSettings {
  hypertrophy: BenchmarkPair | null
  strength: BenchmarkPair | null
}

/** "Periodization" is counted in reps, "TUT" in seconds. */
export type ExerciseStyle = 'Periodization' | 'TUT'

export interface ExerciseDataEntry {
  exerciseName: string
  /** Two capitals and a number. Codes that begin with "_" belong to exercises the lifter made. */
  exerciseShortcode: string
  /** Present on the squat, bench and deadlift families only; presence counts. */
  benchmark?: BenchmarkSettings
  repType: RepType
  style: ExerciseStyle
  protocol?: string
  primaryCategory: ExerciseCategory
  categories: ExerciseCategory[]
  categoriesOrvane?: (MovementCode | ExerciseCategory)[]
  orvaneExerciseType?: ('compound' | 'isolation' | 'skill')[]
  description?: string
  cues?: string
  /** "{movement}_{weakness}_{slot type}_{block}" */
  optimalCategories: string[]
  /** "{movement}_{weakness}_{kind}_{rank}" */
  swapCategories: string[]
  /** "{movement}_{slot type}_{focus}_{block}" */
  pbOptimalCategories: string[]
  /** "{movement}_{focus}_PB_{rank}" */
  pbSwapCategories: string[]
  videoID: string
  isAccessory?: CatalogueFlag
  isPerSide?: CatalogueFlag
  isBodyweight?: CatalogueFlag
}

/** Band name to count; false or null when no bands are used. */
export type BandCounts = Record<string, number>

export interface ExerciseMax {
  amount: number
  units: WeightUnit
  isEstimate: boolean
  /** An estimate from sets of this very exercise, which says more than one from another lift. */
  isLearned?: boolean
  date: StoredDate
  bands?: BandCounts | null
  usingBodyweight?: boolean
  type?: 'userEntered' | 'userEntered10RM' | 'meet'
}

export type WarmupStyle = 'Use Higher Reps' | 'Standard' | 'Use Lower Reps'

/** `exercises/{shortcode}`: the catalogue's entry, without its video and description, and the lifter's settings. */
export interface ExerciseSettings extends Partial<
  Omit<ExerciseDataEntry, 'videoID' | 'description' | 'benchmark'>
> {
  id?: string
  units?: WeightUnit
  /** 0.25, 1, 2.5, 5 or 10. When missing: 2.5 for kilograms, 5 for pounds. */
  weightIncrement?: number
  barWeight?: number
  weightPerCollar?: number
  maxWarmupReps?: number
  warmupStyle?: WarmupStyle
  benchmark?: Partial<BenchmarkSettings> | null
  max?: ExerciseMax | null
  rm10?: ExerciseMax | null
  userNotes?: string
  lastSet?: ExerciseResult
  /** Minutes of rest by effort. */
  autoTimer?: Partial<Record<'6' | '7' | '8' | '9', number>>
  autoTimerEnabled?: boolean
  isUserExercise?: boolean
}

/** A logged set. Numbers are stored as the lifter typed them. */
export interface SetPerformance {
  weight: string
  /** Seconds on timed exercises. */
  reps: string
  /** RPE on main lifts, reps in reserve on accessories. */
  rpe: string
  units: WeightUnit
  /** What was done: its lift can have been swapped since. Older sets don't say. */
  exerciseShortcode?: string
  orvaneSetType?: OrvaneSetType | 'notOrvane'
  bands?: BandCounts | false
  usingBodyweight?: boolean
  is10RMTest?: boolean
  maxUpdate?: TenRepMaxUpdate | null
  /** Where it was done and the history has it, once its lift has been moved to another day. */
  loggedIn?: Pick<PerformancePost, 'currentDay' | 'exerciseIndex'>
  percentageBased?: boolean
  /** A percentage-based set whose load answers to less than RPE 4. */
  subFourRpe?: boolean
  isPercentageOverrideSub4?: boolean
  /** Null when the chart has no such set. */
  calculatedRpe?: number | null
  originalRpe?: string
  estimatedMaxFromPercentage?: number | null
  /** The estimated max, only in the copies of `workoutHistory` and `everySet`. */
  lowMax?: number
  highMax?: number
}

/** Waits on an accessory's set until the workout is finished. */
export interface TenRepMaxUpdate {
  exerciseID: string
  max: number
  units: WeightUnit
  weight: number | string
  reps: number | string
  rpe: number | string
  type: '10RM'
  bands?: BandCounts | false | null
  usingBodyweight?: boolean
}

export type ExerciseResultType =
  | 'RM10Test'
  | 'straight'
  | 'technique'
  | 'top'
  | 'carrying'
  | 'accessory'
  | 'bridge'
  | 'preparatory'
  /** Older entries only. */
  | 'average'

/** The summary of one exercise in a finished session. */
export interface ExerciseResult {
  type: ExerciseResultType
  amount?: number | string
  units?: WeightUnit | null
  reps?: number | string
  repType?: 'reps' | 'seconds'
  intensityType?: 'rpe' | 'rir' | 'yards'
  intensity?: number | string
  date: StoredDate
  blockType?: string
  /** The estimated max as [low, high]; a single number for a test of the ten-rep max. */
  ERM?: [number, number] | number
  E10RM?: number
  userNotes?: string
  /** Only in the day document's accessories. */
  usedWeights?: { rm1: ExerciseMax | null; rm10: ExerciseMax | null }
  is10RMTest?: boolean
}

export type MaxHistoryType =
  | '10RMTest'
  | 'percentageOverrideSub4'
  | 'peakSingle'
  | '10RMUpdate'
  | 'userEntered'
  | 'userEntered10RM'
  | 'meet'
  | 'AIEstimate'
  | 'rpe10'

/** A change or a measurement of an exercise's max. */
export interface MaxHistoryEntry {
  id?: string
  type: MaxHistoryType
  amount: number
  units: WeightUnit
  isEstimate?: boolean
  date: StoredDate
  reps?: number | string | null
  weight?: number | string | null
  rpe?: number | string | null
  rm10?: number
  bands?: BandCounts | false | null
  usingBodyweight?: boolean
}

/** `exercises/{shortcode}/history/{id}` */
export type ExerciseHistoryEntry = MaxHistoryEntry | (ExerciseResult & { id?: string })

/** One lift of one session, with all the sets logged so far. */
export interface PerformancePost {
  performance: SetPerformance
  /** The lift's position among the cards of the workout. */
  exerciseIndex: number
  setIndex: number
  isMaxTest: boolean
  currentWeek: number
  currentDay: number
  currentMacrocycleNumber: number
  isAccessory: boolean
  lift: ProgramDayLift
}

/** `workoutHistory/{YYYY-MM-DD}` and `exercises/{shortcode}/everySet/{YYYY-MM-DD}` */
export interface PerformanceDay {
  performances: PerformancePost[]
}

interface StoredRecord {
  unit: WeightUnit
  orvaneSetType: OrvaneSetType | 'notOrvane'
  /** "YYYY-MM-DD" on the device that logged the set. */
  date: string
  day: number
  week: number
  exerciseIndex: number
  timestamp: StoredDate
  /** The effort of an accessory's set is in reps in reserve. */
  isAccessory?: boolean
}

/** `exercises/{shortcode}/heaviest/{id}`. The weight is text in the set's own unit, a number in the other. */
export interface HeaviestSetRecord extends StoredRecord {
  RPE: string
  weightLB: number | string
  weightKG: number | string
  reps: string
}

/** `exercises/{shortcode}/highestEstimatedMaxes/{id}`: the weights are the set's estimated max. */
export interface EstimatedMaxRecord extends StoredRecord {
  RPE: string
  weightLB: number
  weightKG: number
  reps: string
  percentageBased: boolean
  subFourRpe: boolean
  /** Null when the chart has no such set. */
  calculatedRpe?: number | null
  originalRpe?: string
  estimatedMaxFromPercentage?: number | null
}

/** `exercises/{shortcode}/highestVolume/{id}`: load times reps over the session so far. */
export interface SessionVolumeRecord extends StoredRecord {
  kgVolume: number
  lbVolume: number
}

/** A record that won an award, with its ranking. */
export interface AwardRecord extends Partial<HeaviestSetRecord & SessionVolumeRecord> {
  lift: string
  rankPoints: number
  rankAward: string
  rankAwardIcon: string
  awardType: string
  isRepPR?: boolean
  milestonePoints?: number
  milestoneName?: string
  milestoneIcon?: string
  originalExerciseShortcode?: string
  actualExerciseUsed?: string
  blockPreferenceExerciseShortcode?: string
}

/** `awardHistory/{macrocycle}_{week}_{day}`: one award per exercise shortcode beside `timestamp`. */
export type AwardEntry = { timestamp: StoredDate } & { [shortcode: string]: AwardRecord | StoredDate }
