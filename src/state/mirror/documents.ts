import type { ProgramDetails, ProgramDetails2 } from '#/model/detailsTypes'
import type {
  AwardEntry,
  EstimatedMaxRecord,
  ExerciseHistoryEntry,
  ExerciseSettings,
  PerformanceDay,
} from '#/model/exerciseTypes'
import type { FoodLogDay, MeasuredFood, StoredFood } from '#/model/food'
import type { MeetDayRecord } from '#/model/meetDay'
import type { ReadinessCheckin } from '#/model/sessionTypes'
import type { SlotPreferences } from '#/model/slotTypes'
import type { CycleStructure, ProgramBlock, ProgramDay, ProgramWeek, VolumeData } from '#/model/types'

// Which documents the store holds under which listener name. What isn't named here can't be read.

/** Documents by their ids. */
export type ById<Document> = Readonly<Record<string, Document>>

interface Collections {
  programDays: ProgramDay
  programWeeks: ProgramWeek
  programBlocks: ProgramBlock
  /** Of all days. Read it by `selectWorkoutHistory`: the last days' newest sets are only in `recentHistory`. */
  workoutHistory: PerformanceDay
  recentHistory: PerformanceDay
  readiness: ReadinessCheckin
  allExercises: ExerciseSettings
  /** Those of the open day, in two groups. */
  exercises: ExerciseSettings
  exercises2: ExerciseSettings
}

/** The documents in `program`, as far as they exist. */
export interface ProgramDocuments {
  programDetails?: ProgramDetails
  programDetails2?: ProgramDetails2
  cycleStructure?: CycleStructure
  volumeData?: VolumeData
  meetDay?: MeetDayRecord
}

/** Below the signed-in user: collections of which screens listen to a part. The name adds which part. */
export interface PartialCollections {
  programDays: ProgramDay
  exercises: ExerciseSettings
  [records: `exercises/${string}/highestEstimatedMaxes`]: EstimatedMaxRecord
  [entries: `exercises/${string}/history`]: ExerciseHistoryEntry
  [foods: `foodlog/${string}/fooditems`]: StoredFood
  customFoodItems: MeasuredFood
}

export type PartName<Path extends string> = `users/${string}/${Path}?${string}`

/** "YYYY-MM-DD" */
export type IsoDay = `${number}-${number}-${number}`

/** Single documents whose whole path is the listener's name. */
export interface DocumentsByPath {
  [slot: `users/${string}/blockPreferences/${string}/slots/${string}`]: SlotPreferences
  [session: `users/${string}/readiness/${string}`]: ReadinessCheckin
  [awards: `users/${string}/awardHistory/${string}`]: AwardEntry
  [day: `users/${string}/foodlog/${IsoDay}`]: FoodLogDay
}

interface SingleDocuments extends DocumentsByPath {
  /** The open training day. */
  dayInfo: ProgramDay
  /** The same day of the week before. */
  previousWeekDayInfo: ProgramDay
}

/** Absent: not answered yet. null: there is no such document. */
export type MirroredData = { readonly [Name in keyof Collections]?: ById<Collections[Name]> } & {
  readonly [Name in keyof SingleDocuments]?: SingleDocuments[Name] | null
} & {
  readonly [Path in keyof PartialCollections as PartName<Path>]?: ById<PartialCollections[Path]>
} & { readonly userProgram?: ProgramDocuments }

/** The profile has a place of its own in the store. */
export const PROFILE = 'profile'

export type ListenerName = keyof MirroredData | typeof PROFILE

type Named = Collections & SingleDocuments

/** The same documents in their order, each with its id; for a single document a list of one or none. */
export type MirroredLists = {
  readonly [Name in keyof Named]?: readonly (Named[Name] & { id: string })[]
}
