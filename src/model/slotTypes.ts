import type { StoredDate } from './dates'
import type { BlockType } from './weekCode'

// The newer engine's slots, set groups, slot preferences and week layouts.

export type MainMovementCode = 'SQ' | 'BN' | 'DL'
export type AccessoryMovementCode =
  | 'QU'
  | 'CH'
  | 'LA'
  | 'TR'
  | 'BI'
  | 'HA'
  | 'GL'
  | 'CO'
  | 'UB'
  | 'FD'
  | 'LD'
  | 'RD'
  | 'CA'
export type MovementCode = MainMovementCode | AccessoryMovementCode

type Priority = 1 | 2 | 3 | 4 | 5 | 6

/**
 * The tens digit gives the kind (none: strength, 1: lower-rep accessory, 2: higher-rep accessory, 3: equipped or
 * strength supplement), the last digit the priority, 1 being the highest.
 */
export type SlotType = `${Priority}` | `${1 | 2 | 3}${Priority}`

/** A movement code and a slot type: "SQ1", "BN11". */
export type SlotKey = `${MovementCode}${SlotType}`

export type SetGroupName = 'orvaneTopSets' | 'orvaneIntermediateSets' | 'orvaneWorkSets' | 'orvaneLastSets'
export type SetGroupPrefix = 'ts' | 'is' | 'ws' | 'ls'
export type OrvaneSetType = 'topSet' | 'intermediateSet' | 'workSet' | 'lastSet'

/** One step for each of the weeks T1, T2, 1, 2, 3 and 4 of a block. */
export type ProgressionSteps = number[]

/** Fields that a set group stores behind its own prefix: `tsIsUsed`, `wsIsUsed` and so on. */
export interface PrefixedSetGroupFields {
  IsUsed: boolean
  PreferenceIsActive: boolean
  IgnoreProgressions: boolean
  /** The stored percentage gives the load, not the chart. A list has a flag for each set. */
  IsPercentageOverride: boolean | boolean[]
  /** Fractions of the max. */
  LoadProgression: ProgressionSteps
  RepProgression: ProgressionSteps
  RpeProgression: ProgressionSteps
  RirProgression: ProgressionSteps
  SetProgression: ProgressionSteps
  Progression: 'static' | 'intro_intensity' | 'add_intensity'
  Protocol: 'na' | 'rir' | 'range'
  RepAdjustment: number
  SetAdjustment: number
  RepPreference: boolean
  RepPreferenceIndex: number
}

type Prefixed<P extends SetGroupPrefix, Fields> = {
  [K in keyof Fields & string as `${P}${K}`]: Fields[K]
}

interface SetGroupValues {
  /** One count or a [low, high] range; -1 is as many as possible. */
  reps: number[]
  rpe: number[]
  rir: number[]
  /** Fractions of the max; -1 prescribes no load. */
  percentage: number[]
  rest: number[]
  sets: number[]
  /** The step of the progressions that holds this week. */
  weekIndex: number
}

/** One of the four set groups of a lift. Only the fields with the group's own prefix are present. */
export type OrvaneSetGroup = Partial<SetGroupValues & Prefixed<SetGroupPrefix, PrefixedSetGroupFields>>

/** A set group as the lifter overrides it: null is the same as absent. */
export type SetGroupPreference = { [K in keyof OrvaneSetGroup]?: OrvaneSetGroup[K] | null }

/** The table row that a new lift takes its set groups from. */
export interface SetGroupTemplate {
  type: SlotType
  volume: Record<SetGroupName, OrvaneSetGroup>
}

/** `blockPreferences/{blockType}/slots/{slotKey}` */
export interface SlotPreferences {
  /** null: the program's own exercise. */
  exercises?: { exerciseShortcode: string | null }
  sets?: number | null
  setProgression?: ProgressionSteps | null
  createdAt?: StoredDate
  /** Written by the app with the program's exercise, not chosen by the lifter. */
  isDefault?: boolean
  volume?: { [K in SetGroupName]?: SetGroupPreference }
}

/** One element of a newer-engine lift's list of sets. */
export interface OrvaneSetValue {
  /** Position in the list, from 1. */
  set: number
  type: OrvaneSetType
  data: OrvaneSetGroup & { type: OrvaneSetType; isFirstWS?: boolean }
}

type DayNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7

/** Containers exist for two more codes than the engine has movements. */
export type ContainerMovementCode = MovementCode | 'SH' | 'BA'
export type ContainerKey = `${ContainerMovementCode}${number}`
export type CombinedContainerKey = `combinedContainerMainAndAccessory_${DayNumber}`

export type StructureGoal = 'PL' | 'PB' | 'EQ'

export interface TrainingStructureHeader {
  /** "3Day" to "6Day" */
  days: string
  /** Squat, bench and deadlift sessions a week as three digits. */
  frequency: string
  /** "0": squat and deadlift may share a day. "1": they don't. */
  style: string
  goal: StructureGoal
  /** "0" puts the heaviest sessions early in the week, "1" late. */
  earlyLate: string
}

/**
 * One week of the newer engine. `combinedContainer` names the containers of each day in order ("C-SQ1,C-BN1");
 * a container is an ordered group of slots of one movement.
 */
export type TrainingStructureTemplate = TrainingStructureHeader & {
  /** A day without containers has an empty text or none. */
  combinedContainer: Record<CombinedContainerKey, string | null>
} & { [K in ContainerKey]?: SlotKey[] }

/** A template with each day's slots and their set counts. */
export type TrainingStructure = TrainingStructureTemplate & { [K in `day${DayNumber}`]?: SlotKey[] } & {
  [K in `day${DayNumber}Sets`]?: number[]
}

/** Weekly sets of each movement. */
export type WeeklySets = Partial<Record<MovementCode, number>>
export type WeeklySetsByBlock = Partial<Record<BlockType, WeeklySets>>
