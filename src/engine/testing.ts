/*
 * Builds the inputs that engine tests start from and runs a whole training day through the newer
 * engine. The older engine's sets come ready-made with fields to override. For the newer one, a
 * list of slots becomes a day whose lifts carry their set templates, and that day, together with
 * the lifter's exercise documents, is assembled, turned into set values and then into rows. Both
 * the building and the prescribing read the same cycle structure, so the week offsets written into
 * the lifts belong to the cycle that the engine is later given.
 */
import { findExercise, newExerciseSettings } from '#/data/exercises/catalogue'
import { findSetGroupTemplate } from '#/data/setGroups'
import type { ExerciseSettings, SetPerformance, WeightUnit } from '#/model/exerciseTypes'
import type { SlotPreferences, SlotType } from '#/model/slotTypes'
import type { CycleStructureBlock, LiftMovementCode, ProgramDay, ProgramDayLift } from '#/model/types'
import { getBlockKey, type WeekBlockCode } from '#/model/weekCode'
import { assembleDay, getSlotKey } from './dayEntries'
import { findReadiness } from './older/liftSettings'
import { createEmptyPerformance } from './loggedSets'
import { getOrvaneSetValues } from './newer/orvaneLift'
import { getOrvaneSetRow, type OrvaneSetRow } from './newer/orvaneRow'
import { getProgressionOffset } from './newer/progressions'
import { getRollingMaxes } from './newer/rollingMax'
import type { SetValue } from './older/setValue'

/** One set of the older engine: five reps at 80 %. */
export const createSetValue = (fields: Partial<SetValue> = {}): SetValue => ({
  set: 1,
  status: 'pending',
  performance: createEmptyPerformance(),
  type: 'straightSets',
  reps: [5],
  percentage: [0.8],
  rpe: [8],
  hasDrop: false,
  intensity: [0.8],
  intensityAdj: 0,
  shifter: 0,
  isDeload: false,
  weightIncrement: 2.5,
  isPerSide: false,
  isBodyweight: false,
  ...fields,
})

// A training day of the newer engine, and its way from the documents to the rows of the workout.

const MOVEMENT_WORDS: Partial<Record<LiftMovementCode, string>> = { SQ: 'squat', BN: 'bench', DL: 'deadlift' }

/**
 * The default week 6 of `createDay` is the one after this block's starting week.
 */
const block: CycleStructureBlock = {
  startingWeek: 5,
  type: 'S',
  cycle: ['S41_1', 'S42_1', 'S43_1', 'S44_1'],
}
/**
 * The key comes from `getBlockKey`, so it keeps the form that the engine's own helper gives for
 * this block.
 */
export const cycleStructure = { [getBlockKey('S41_1')]: block }

/**
 * Sets that are already logged go in `performance`; without it the lift has no such key at all.
 */
interface Slot {
  movement: LiftMovementCode
  type: SlotType
  exerciseShortcode: string
  sets: number
  performance?: Record<string, SetPerformance>
}

/** A lift as the program's generator writes it. */
function createLift(slot: Slot, liftID: number, blockType: WeekBlockCode): ProgramDayLift {
  const { movement, type, exerciseShortcode, sets, performance } = slot
  // The loop below writes into the groups, so it needs a copy: otherwise one lift's week index
  // would end up in the template itself. A block and slot type without a template throws here.
  const volume = structuredClone(findSetGroupTemplate(blockType, type)!.volume)
  for (const group of Object.values(volume)) {
    group.weekIndex = getProgressionOffset(cycleStructure, blockType)
  }
  // For slot 0 with movement SQ and type 1 in block S42_1 the category is "SQ_1_S42_1_0" and the
  // movement "squat". A movement that has no word keeps its code.
  return {
    liftID,
    type: 'mainLift',
    movement: MOVEMENT_WORDS[movement] ?? movement,
    sets,
    isOrvaneProgram: true,
    exercise: {
      movement,
      type,
      exerciseShortcode,
      category: `${movement}_${type}_${blockType}_${liftID}`,
      blockPreferenceExerciseShortcode: null,
    },
    volume,
    ...(performance && { performance }),
  }
}

export function createDay(
  blockType: WeekBlockCode,
  slots: readonly Slot[],
  fields?: Partial<ProgramDay>,
): ProgramDay {
  // The position in `slots` is the lift's ID, counted from 0. The entries of `movements` below end
  // in the same number, so both follow the order of the slots.
  const mainLifts = slots.map((slot, liftID) => createLift(slot, liftID, blockType))
  // `fields` comes last and replaces whole values. Other `mainLifts` given there don't change
  // `exercises` and `movements`, which still follow the slots.
  return {
    week: 6,
    day: 1,
    cycleID: 1,
    blockType,
    status: 'pending',
    mainLifts,
    accLifts: [],
    exercises: slots.map(slot => slot.exerciseShortcode),
    movements: slots.map(({ movement, type }, liftID) => `${movement}_${type}_${liftID}`),
    ...fields,
  }
}

/** The lifter's document of an exercise, as the program service seeds it. */
export function createExercise(
  shortcode: string,
  max: { amount: number; units: WeightUnit } | null,
  units: WeightUnit = max?.units ?? 'kg',
): ExerciseSettings {
  // The max replaces whatever the new settings hold, and null stays null. It keeps its own unit,
  // which differs from the exercise's when `units` is passed separately. The fixed date makes
  // every run give the same document.
  return {
    ...newExerciseSettings(findExercise(shortcode)!, units),
    max: max && { ...max, isEstimate: false, date: new Date(0) },
  }
}

export interface LifterData {
  exercises: Record<string, ExerciseSettings>
  slotPreferences?: Record<string, SlotPreferences>
  /** Estimated maxes of logged sets by exercise. */
  maxRecords?: Record<string, Parameters<typeof getRollingMaxes>[0]>
  /**
   * The moment that the rolling maxes are worked out for. Set it when a test has dated records.
   */
  now?: Date
}

/** The rows of every lift, as the workout's cards put them together. */
export function prescribeDay(day: ProgramDay, lifter: LifterData): OrvaneSetRow[][] {
  const { exercises, slotPreferences = {}, maxRecords = {}, now } = lifter
  const { allLiftingData } = assembleDay({
    day,
    week: { trainingDayStatus: ['pending', 'pending', 'pending', 'pending'] },
    programIndex: 0,
    slotPreferences,
    exercises,
  })
  // A lift without a slot key looks up the empty string, which finds no preferences unless a test
  // stores some under it.
  return (allLiftingData as ProgramDayLift[]).map((lift, index) => {
    const { updatedLift, sets } = getOrvaneSetValues({
      lift,
      preferences: slotPreferences[getSlotKey(lift) ?? ''],
      readiness: findReadiness(lift.exercise.movement, day.readiness),
      blockType: day.blockType,
      cycleStructure,
    })
    // Details and maxes go by the exercise of the updated lift, since the engine may hand back
    // another one than the day was written with. An exercise that the lifter has no document or
    // records of gets empty ones.
    const shortcode = updatedLift.exercise.exerciseShortcode ?? ''
    const exerciseDetails = exercises[shortcode] ?? {}
    const rollingMaxes = getRollingMaxes(maxRecords[shortcode] ?? [], exerciseDetails, now)
    // Each row is given all sets of its lift besides its own index, and the rolling max for its
    // type of set. The first lift alone counts as the active one.
    return sets.map(set =>
      getOrvaneSetRow({
        sets,
        setIndex: set.set,
        lift: updatedLift,
        exerciseDetails,
        rollingMax: rollingMaxes[set.type],
        isActiveExercise: index === 0,
      }),
    )
  })
}
