import type { StoredDate } from './dates'
import type { ExerciseResult, SetPerformance } from './exerciseTypes'
import type { MovementCode, OrvaneSetGroup, SetGroupName, SlotType } from './slotTypes'
import type { BlockLetter, BlockType, FinalPhase, WeekBlockCode } from './weekCode'

// The program documents below `users/{uid}`. The back end creates them; the app updates single fields.

/** The competition lifts, as keys of maxes, readiness and volume records. */
export type CompetitionLift = 'squat' | 'bench' | 'deadlift'
/** The older engine trains the upper pull as a fourth main lift. */
export type MainLift = CompetitionLift | 'upperPull'

export type Weekday = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday'
export type TrainingDays = Record<Weekday, boolean>

/**
 * "taper" is available like "pending"; "disabled" can't be trained and never becomes "pending", unless the lifter began the
 * day before their device knew; "off", "RAS" (recovery) and "comp" (the meet) stand in the meet phase only.
 */
export type TrainingDayStatus =
  | 'pending'
  | 'taper'
  | 'active'
  | 'complete'
  | 'skipped'
  | 'disabled'
  | 'off'
  | 'RAS'
  | 'comp'

/** Squat, bench, deadlift and upper pull: 0 to 4, and 5 where a lift is set to deload. */
export type Readiness = number[]

/** The lists in which a day's lifts stand. */
export type LiftList = 'mainLifts' | 'accLifts'

/** By set number. Null is a set that was taken back. */
export type SingleSets = Readonly<Record<string, SetPerformance | null>>

/** `programDays/week{W}_{D}` */
export interface ProgramDay {
  /** The document's id, present on documents read through a listener. */
  id?: string
  week: number
  /** From 1. When it is missing the number after the last "_" of the id counts. */
  day?: number
  dayName?: string
  /** Index of the day's block, from 0 in the order of the program. */
  cycleID: number
  /** `CycleStructure.programNumber`. Every change of the day repeats it: see `changeDay`. */
  programNumber?: number
  blockType: WeekBlockCode | FinalPhase
  status: TrainingDayStatus
  isTaper?: boolean
  isFinalPhase?: boolean
  isComp?: boolean
  taperDayDescription?: string
  mainLifts?: ProgramDayLift[]
  accLifts?: ProgramDayLift[]
  /** Shortcodes of the main lifts, position for position, then of the accessories. */
  exercises?: string[]
  /** One tag "{movement}_{type}_{liftID}" per main lift; compare the first two parts. */
  movements?: string[]
  readiness?: Readiness
  rehab?: RehabAnswers | false
  date?: StoredDate
  sessionStart?: StoredDate
  sessionEnd?: StoredDate
  sessionLength?: SessionLength
  /** Each set once more, by list and `liftID`: see `storedDays.ts`. Older sets stand in the lists only. */
  loggedSets?: Partial<Record<LiftList, Record<string, SingleSets>>>
}

export interface SessionLength {
  hours: number
  minutes: number
}

export interface RehabAnswers {
  movementsToRehab: Partial<Record<MainLift, boolean>>
  /** The rehabilitation week of each lift, from 0. */
  rehabWeeks: Partial<Record<MainLift, number>>
}

/** An element of a day's `mainLifts` or `accLifts`. Find it by `liftID`, never by position. */
export interface ProgramDayLift {
  liftID: number
  exercise: LiftExercise
  type?: 'mainLift'
  /** The lift's word on main lifts; a movement code in rehabilitation rows and after an edit of the week. */
  movement?: string
  isAccessory?: boolean
  isOrvaneProgram?: boolean
  /** A count, or a [low, high] range. */
  sets?: number | number[]
  volume?: LiftVolume
  /** The lift whose prescription this one shows, on lifts handed on by the week editor. */
  fullMainLift?: ProgramDayLift
  /** Newer engine, by set number: the set's fraction of the max. */
  orvane?: { percentage?: number[] }[]
  /** Accessories with the same value are done together. */
  accID?: number | string

  // The older engine's drop sets and its look at last week's weight.
  dropset?: boolean
  dropPercentage?: number | number[]
  dropRepAdj?: number | number[]
  dropRPE?: number
  dropSetAmt?: number[]
  shifter?: string

  // Taper, preparatory, bridge and percentage work.
  topSets?: number | number[]
  topPercentage?: number | number[]
  topReps?: number | number[]
  repsPerSet?: number[]
  totalReps?: number
  percentage?: number
  rpe?: number[]
  /** Reps in reserve of bridge accessories. */
  RIR?: number[]
  /** Accessories: the range of reps in reserve; jumps: a fraction of the max. */
  intensity?: number | number[]
  amrap?: 'firstSet' | 'lastSet' | 'None' | ''
  /** Seconds. Its presence turns the automatic timer off. */
  restTime?: number
  /** Minutes. */
  time?: number
  timing?: string
  /** Yards. */
  distance?: number
  reps?: number | number[]
  /** Rehabilitation: sets, reps and the fraction of the competition lift's max. */
  SRI?: [number, number, number]

  isBridge?: boolean
  isRehab?: boolean
  isTaper?: boolean
  isPrep?: boolean
  isCarrying?: boolean
  isJumping?: boolean

  /** One or two benchmark settings such as "5@8" or "AMRAP", added while the day is put together. */
  benchmarkTopSetSettings?: string[]

  /** Logged sets by set number: from 1, in combined cards from 0. Iterate the keys. */
  performance?: Record<string, SetPerformance>
  userNotes?: string
  results?: ExerciseResult
}

export interface LiftExercise {
  /** The exercise assigned by the program. */
  exerciseShortcode?: string
  /** The exercise the lifter does in its place for the rest of the block. */
  blockPreferenceExerciseShortcode?: string | null
  movement?: LiftMovementCode
  /** Compare as text: stored files may hold a number. */
  type?: SlotType | OlderSlotType
  category?: string
  weakness?: number
  exerciseName?: string
  canChange?: boolean
  isOrvaneProgram?: boolean
}

/** The slots of the older engine: "T" technique, "L" light and "M" medium work. */
export type OlderSlotType = 'A' | 'A2' | 'B' | 'C' | 'D' | 'E' | 'L' | 'M' | 'T'

/** The newer engine's movement codes, the upper pull, and the categories of the older engine's accessories. */
export type LiftMovementCode =
  | MovementCode
  | 'UP'
  | 'AB'
  | 'BK'
  | 'CE'
  | 'CF'
  | 'HM'
  | 'JP'
  | 'LT'
  | 'PC'
  | 'QD'
  | 'SH'
  | 'UL'

export type RepType = 'HR' | 'MR' | 'LR'

/** The rep type, raised by the program's intensity setting. */
export type OlderVolumeKey = RepType | `${RepType}_MEDIUM_INTENSITY` | `${RepType}_HIGH_INTENSITY`

export interface OlderPrescription {
  reps: number[]
  /** Fractions of the max. */
  percentage: number[]
  rpe: number[]
}

/**
 * The set prescription. Older engine: main lifts hold a prescription per key, accessories the list of reps itself.
 * Newer engine: the four set groups.
 */
export type LiftVolume = { [K in OlderVolumeKey]?: OlderPrescription | number[] } & { TUT?: number[] } & {
  [K in SetGroupName]?: OrvaneSetGroup
}

/** `programWeeks/week{n}` */
export interface ProgramWeek {
  id?: string
  /** The week's number, from 1. */
  startingWeek: number
  cycleID: number
  blockType: WeekBlockCode | FinalPhase
  blockVolume?: number | null
  trainingDaysCount: number
  /** Seven flags from `expectedDate` on, or empty. */
  trainingDays: boolean[]
  /** Element D - 1 belongs to training day D; in the meet phase one for each calendar day. */
  trainingDayStatus: TrainingDayStatus[]
  /** What has changed of it once more, by the number of the day: see `storedDays.ts`. */
  dayStatuses?: Readonly<Record<string, TrainingDayStatus>>
  /** "holding" locks the week. */
  status: 'pending' | 'complete' | 'holding'
  /** "MM/DD/YY", the day the week starts. */
  expectedDate: string
  readinessScores?: ReadinessScore[]
  readiness?: Readiness
  mindset?: string
  mainLiftsReport?: Partial<Record<MainLift, number>>
  accessoriesReport?: Record<string, unknown>
  accReadiness?: Record<string, unknown>
  /** The lifter has checked the week in. Its number rises when they do so anew, not when the app tries again. */
  checkIn?: { number: number; date: StoredDate }
  /** Which check-in each function of the back end has worked on, by the function's name. */
  doneCheckIns?: Record<string, number>
}

export interface ReadinessScore {
  /** The number of the training day, which has one score at most. */
  day?: number
  squat: number
  bench: number
  deadlift: number
  upperPull?: number
  date: StoredDate
}

/** `programBlocks/Block{cycleID}` */
export interface ProgramBlock {
  id?: string
  cycleID: number
  type: BlockLetter
  /** Calendar weeks. */
  length?: number
  /** While it is "pending" the landmarks of `program/volumeData` hold. */
  status: 'pending' | 'active'
  volumeData?: VolumeData
}

/** `program/cycleStructure` */
export interface CycleStructure {
  cycleStructure: Record<string, CycleStructureBlock>
  startDate?: StoredDate
  meetDate: StoredDate
  peak: { peakStart: StoredDate; taperStart: StoredDate }
  /** null: the program begins with a full week. A missing field counts as a preparatory week. */
  prepWeek: PrepWeek | null
  cycleWeeks: number
  /** Tells this program from all others of the lifter. Older ones have none, which counts as 0. */
  programNumber?: number
  /** What the lifter said about this program after the meet has changed the volume of the next one. */
  volumeAdjusted?: boolean
}

export interface PrepWeek {
  hasPrep: boolean
  prepDays: number
}

export interface CycleStructureBlock {
  startingWeek: number
  type: BlockLetter
  /** The block's week codes in order. */
  cycle: WeekBlockCode[]
}

/** Volume landmarks exist for these; a work-capacity block counts as hypertrophy. */
export type VolumeBlockType = Exclude<BlockType, 'workCapacity'>

export type Periodization = 'Linear' | 'Alternating' | 'Undulating'

export interface VolumeLandmarks {
  /** Least weekly sets that still work. */
  MEV: number
  /** Most weekly sets the lifter recovers from. */
  MRV: number
  /** Sessions a week as chosen, with a fraction for light and technique days. */
  freq: number
  totalFreq: number
  periodization: Periodization
  /** 0 flat reps, 1 daily undulating reps. */
  blockOrDUP: number
}

export type LiftLandmarks = Record<VolumeBlockType, VolumeLandmarks>

/** `program/volumeData`, and the copy that each block keeps */
export interface VolumeData {
  squat: LiftLandmarks
  bench: LiftLandmarks
  deadlift: LiftLandmarks
  upperPull?: LiftLandmarks
  powerbuilding?: boolean
  /** The newer engine's landmarks mean nothing to the older one. Absent in programs of that one. */
  zandrelEngine?: 'orvane'
  /** Powerbuilding programs of the older engine. */
  programVolume?: Record<MainLift, LiftLandmarks> & {
    accessories: Record<string, Partial<Record<VolumeBlockType, Pick<VolumeLandmarks, 'MEV' | 'MRV'>>>>
  }
  /** The lifter's own accessory layout, by layout key. */
  customAccessoryFrequency?: Record<string, unknown>
}
