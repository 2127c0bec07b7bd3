import type { StoredDate } from './dates'
import type { TrainingStructure, WeeklySets, WeeklySetsByBlock } from './slotTypes'
import type { CompetitionLift, PrepWeek, TrainingDays, VolumeBlockType } from './types'
import type { BlockType } from './weekCode'

// `program/programDetails` and `program/programDetails2`: the lifter's answers, from which programs are made.
// Weights are kilograms and heights centimetres, whatever unit the lifter sees. null: not answered yet.

export interface ProgramDetails {
  userBioData: UserBioData
  userProgramData: UserProgramData
  userLiftingData: UserLiftingData
}

export interface ProgramDetails2 {
  userNutritionData: UserNutritionData
}

/** `program/nextDetails`: new answers, until the back end makes a program of them. Then they become the stored ones. */
export interface NextDetails extends ProgramDetails {
  userNutritionData?: UserNutritionData
  /** For the profile. With it a new macrocycle begins, and the lifter's maxes are those of the answers. */
  currentMacrocycleNumber?: number
  programVersion?: 'PL1' | 'PB2'
}

export interface UserBioData {
  birthday: StoredDate | null
  age: number | null
  /** 0 male, 1 female. */
  genderIndex: number | null
  genderPreferNotToSay: boolean
  /** 0 pounds and inches, 1 kilograms and centimetres. */
  unitsIndex: number
  units: 'standard' | 'metric'
  height: number | null
  bodyweight: number | null
  goalWeight: number | null
  goalIndex: number
  /** 0 more exercise variation, 1 less. */
  compPreference: number
  /** 0 lower reps, 1 higher reps. */
  repPreference: number
  /** 0 the same reps all week, 1 reps that change from day to day. */
  blockOrDUPPreference: number
  /** 0 standard, 1 a week longer. */
  blockLengthPreference: number
  /** 0 planned deloads, 1 deloads when needed. */
  deloadPreference: number
  /** 0 less than 4 years, 1 up to 8, 2 up to 12, 3 more. */
  trainingHistory: number | null
  historicWorkload: number | null
  historicRecovery: number | null
  /** Activity outside the gym, 0 very low to 4 very high. */
  lifeStress: number | null
  /** 0 less than 5 hours, 1 up to 7, 2 more. */
  sleep: number | null
  dietType: number
  dietGoal: number
}

export interface LiftData {
  max: number | null
  /** Squat high bar, low bar; bench narrow, standard, wide; deadlift conventional, sumo. -1: unset. */
  style: number
  /** Where the lift fails, from the bottom up. -1: unset. */
  weakness: number
  class: number | null
}

export interface UserLiftingData extends Record<CompetitionLift, LiftData> {
  lifterClass: number | null
}

/** "orvane" is the newer training engine, "pyrrel" the older. */
export type ZandrelEngine = 'orvane' | 'pyrrel'

type ProgramOrvane = 'powerliftingOrvane' | 'powerbuildingOrvane' | 'equippedOrvane'

type LiftName = Capitalize<CompetitionLift>
type BlockName = 'Hyp' | 'Str' | 'Peak'

/** Keys that the customization screens add for a lift in a kind of block. */
type CustomizationFields = {
  /** 0 all settings open, 1 the lifter sets the volume, 2 (default) the system sets everything. */
  [K in `guidanceLevel${LiftName}${BlockName}`]?: number
} & { [K in `${CompetitionLift}${BlockName}MEVMRVLocked`]?: boolean } & {
  [K in `letTovrinCoach${LiftName}${BlockName}Frequency`]?: boolean
} & { [K in `intensity${LiftName}`]?: number } & {
  [K in `frequencyPreference${BlockName}${'Powerlifting' | 'Powerbuilding'}`]?: number
} & { [K in `orvane${LiftName}Frequency`]?: number | null } & {
  [K in `orvane${LiftName}FrequencyCollaborativeOverride`]?: boolean | null
} & { [K in `finalOrvane${LiftName}Frequency`]?: number | null }

export type PerLiftAndBlock = Record<CompetitionLift, Record<VolumeBlockType, number | null>>

export interface UserProgramData extends CustomizationFields {
  /** 0 the newer engine, 1 the older. */
  zandrelEngineIndex?: number
  zandrelEngine?: ZandrelEngine
  /** The engine of the next program. */
  nextZandrelEngine?: ZandrelEngine
  /** 0 powerlifting, 1 powerbuilding. */
  programIndex: number | null
  program: 'powerlifting' | 'powerbuilding' | null
  /** 0 powerlifting, 1 powerbuilding, 2 equipped powerlifting. */
  programIndexOrvane?: number | null
  programOrvane?: ProgramOrvane
  /** Older engine: 0 traditional split, 1 lift-specific days, 2 all three lifts on a day. */
  frequencyPreferencePowerlifting?: number
  /** Older engine: 0 full-body days, 1 upper and lower days. */
  frequencyPreferencePowerbuilding?: number
  /** Newer engine: 0 squat and deadlift on the same day, 1 on separate days. */
  frequencyPreferenceOrvanePowerlifting?: number
  frequencyPreferenceOrvanePowerbuilding?: number
  squatVolumePreference?: number | null
  benchVolumePreference?: number | null
  deadliftVolumePreference?: number | null
  accessoryVolumePreference?: number | null
  orvaneVolumeData?: WeeklySetsByBlock
  orvaneBlockTypePreferences?: Partial<Record<BlockType, OrvaneBlockTypePreference>>
  customTrainingSplits?: { manuallyCreated?: Record<string, CustomTrainingSplit> }
  /** 0 more volume, 1 moderate, 2 more intensity. */
  intensity: number
  /** -1: unset. */
  powerbuilding: { plFocus: number; upperFocus: number; lowerFocus: number }
  trainingDays: TrainingDays
  trainingDaysPerWeek: number
  startDate: StoredDate | null
  /** 0 the system picks the test day, 1 the lifter's own date. */
  meetIndex: number | null
  meetDate: StoredDate | null
  /** IANA name; the program's calendar runs in this zone. */
  timezone: string | null
  periodizationYN: number
  /** 0 linear, 1 alternating, 2 undulating, 3 the system decides. */
  periodization: PerLiftAndBlock
  /** 0 flat reps, 1 daily undulating. */
  blockOrDUP: PerLiftAndBlock
  bridgeBlocksYN: number
  /** Weeks minus 2; -1 without a length, null for no bridge. */
  bridgeBlocks: number | null
  prepWeek: PrepWeek | { hasPrep: null; prepDays: null }
}

export type OrvaneProgramMode = 'system' | 'collaborative' | 'manual'

export interface OrvaneBlockTypePreference {
  mode: OrvaneProgramMode
  /** The training split of a "manual" block. */
  programName?: string
  description?: string
  squatFrequency: number
  benchFrequency: number
  deadliftFrequency: number
  /** Written in several forms and never read. */
  frequency?: number | string
  /** 0 squat and deadlift on the same day, 1 on separate days. */
  trainingSplit?: number
  trainingDaysPerWeek?: number
  trainingDays?: TrainingDays
  volume?: WeeklySets
}

/** A training split of the lifter's own, stored under its name. */
export interface CustomTrainingSplit {
  programName: string
  description: string
  /** "M/D/YYYY" */
  date: string
  /** Seconds or milliseconds, as its writer has it: never sort by it. */
  timestamp: number
  combinedFrequency: string
  squatFrequency: number
  benchFrequency: number
  deadliftFrequency: number
  daysPerWeek: number
  trainingDays: TrainingDays
  newStructure: TrainingStructure | null
  isDraft: boolean
}

export interface UserNutritionData {
  /** 0 lose, 1 maintain, 2 gain. */
  currentDietGoal: number | null
  /** Percent. */
  bodyfat: number | null
  /** Kilograms a week. */
  targetRateOfChange: number
  targetRateOfChangePercent: number
  /** 0 standard, 1 more carbs, 2 more fats, 3 ketogenic. */
  preferredDiet: number | null
  /** Grams per kilogram of bodyweight. */
  protein: number | null
  /** -1: the value comes from the slider. */
  proteinThresholdIndex: number
  gramsFats: number
  gramsProtein: number
  gramsCarbs: number
  initialBmr: number | null
  initialTdee: number | null
  currentTdee: number | null
  rawTdee: number | null
  dailyCalorieTarget: number | null
  /** Milliseconds since the epoch. */
  dateOfFinishTimestamp: number
  usedManualOverride: boolean
  lastFineTuneMacros: number | null
}
