import { findExercise } from '#/data/exercises/catalogue'
import { cycleGraphDataUpdate } from '#/data/macrocycleGraph'
import { findSetGroupTemplate } from '#/data/setGroups'
import { getSlotKind } from '#/data/slots'
import { findExerciseCode, getWeaknessIndex } from '#/data/weaknessExercises'
import { getBlockValues } from '#/engine/blockValues'
import { STRUCTURE_DAYS } from '#/engine/containers'
import { getFrequencies } from '#/engine/frequencies'
import { ModernizedRPEChart } from '#/engine/rpeChart'
import { getTransformedOrvaneSetValues } from '#/engine/orvaneSets'
import { getProgressionOffset } from '#/engine/progressions'
import { addSetsToNewStructure, processTrainingStructure } from '#/engine/trainingStructure'
import { createBlockTypePreferences, createDefaultWeeklySets } from '#/program/detailsDefaults'
import type { OrvaneBlockTypePreference, ProgramDetails, UserLiftingData } from '#/program/detailsTypes'
import type { ExerciseDataEntry } from '#/program/exerciseTypes'
import { slotTypes } from '#/program/slotDefaults'
import type { MovementCode, SlotKey, SlotType, TrainingStructure, WeeklySets } from '#/program/slotTypes'
import { sortTrainingDays } from '#/program/trainingDays'
import type {
  CompetitionLift,
  CycleStructure,
  LiftLandmarks,
  ProgramDayLift,
  TrainingDays,
  VolumeBlockType,
} from '#/program/types'
import {
  getBlockTypeFromWeek,
  getTransitionWeek,
  getWeekInBlock,
  isBlockType,
  isPreparatoryWeek,
  type BlockType,
  type WeekBlockCode,
} from '#/program/weekCode'
import { getLifts, getProgramName, getWeekdayFlags } from './answers'
import { fitAccessories, getMovementWord, isTaken, roundFraction, roundHalfUp } from './lifts'
import { getWorkLevel } from './olderVolume'

// The newer engine's training weeks.

/** Where the block's sessions stand, before the sets of a week are known. */
interface BlockLayout {
  frequencies: Record<CompetitionLift, number>
  volume: WeeklySets
  structure: TrainingStructure
  /** The structure's days that have work, in order. */
  usedDays: (typeof STRUCTURE_DAYS)[number][]
  /** Seven flags from Monday on, one set for each used day; empty when they don't say where the days fall. */
  trainingDays: boolean[]
  /** The exercises of each used day, by block letter and version: the weeks of a block share theirs. */
  exercises: Map<string, ExerciseDataEntry[][]>
}

const MAIN_LIFTS = ['squat', 'bench', 'deadlift'] as const

const nearest = (allowed: readonly number[], wanted: number): number =>
  allowed.reduce((best, each) => (Math.abs(each - wanted) < Math.abs(best - wanted) ? each : best))

const isTrainable = (days: Partial<TrainingDays> | undefined): boolean => {
  const count = sortTrainingDays(days).length
  return count >= 3 && count <= 6
}

/** The n-th day of a structure falls on the n-th chosen weekday, and a weekday without work is free. */
function placeDays(
  structure: TrainingStructure,
  chosen: Partial<TrainingDays> | undefined,
): Pick<BlockLayout, 'usedDays' | 'trainingDays'> {
  const usedDays = STRUCTURE_DAYS.filter(day => structure[`day${day}`]?.length)
  const weekdays = sortTrainingDays(chosen).map(([day]) => day)
  const inOrder = usedDays.length === weekdays.length
  const placed = usedDays.map((day, index) => weekdays[inOrder ? index : day - 1])
  const flags = getWeekdayFlags(Object.fromEntries(placed.map(day => [day, true])))
  return { usedDays, trainingDays: placed.includes(undefined) ? [] : flags }
}

function getPreference({ userProgramData }: ProgramDetails, type: BlockType): OrvaneBlockTypePreference {
  return (
    userProgramData.orvaneBlockTypePreferences?.[type] ?? createBlockTypePreferences(userProgramData)[type]
  )
}

/** Of the sets that he has chosen, for a lifter who sleeps badly, recovers slowly or is new to hard work. */
const TIRED_SHARE = 0.8

const mapSets = (volume: WeeklySets, change: (sets: number, movement: string) => number): WeeklySets =>
  Object.fromEntries(Object.entries(volume).map(([movement, sets]) => [movement, change(sets, movement)]))

/**
 * A preparatory week keeps to the program's own weekdays, as its number of days was counted by them, whatever the
 * lifter has chosen for the block behind it.
 */
function layOutBlock(details: ProgramDetails, type: BlockType, isPreparatory = false): BlockLayout {
  const { userProgramData } = details
  const preference = getPreference(details, type)
  const chosen = preference.volume ?? userProgramData.orvaneVolumeData?.[type] ?? createDefaultWeeklySets()
  const volume = getWorkLevel(details) === 0 ? mapSets(chosen, sets => TIRED_SHARE * sets) : chosen

  if (preference.mode === 'manual' && !isPreparatory) {
    const splits = userProgramData.customTrainingSplits?.manuallyCreated
    const split = getBlockValues('manual', splits, preference, preference.programName)
    if (split.newStructure) {
      const structure = addSetsToNewStructure(split.newStructure, volume)
      const frequencies = {
        squat: split.squatFrequency || 1,
        bench: split.benchFrequency || 1,
        deadlift: split.deadliftFrequency || 1,
      }
      const days = placeDays(structure, split.trainingDays)
      if (days.usedDays.length > 0) return { frequencies, volume, structure, ...days, exercises: new Map() }
    }
  }

  const trainingDays =
    isTrainable(preference.trainingDays) && !isPreparatory
      ? preference.trainingDays
      : userProgramData.trainingDays
  const daysPerWeek = sortTrainingDays(trainingDays).length
  const [squat, bench, deadlift] = MAIN_LIFTS.map(movement =>
    nearest(getFrequencies({ movement, daysPerWeek }), preference[`${movement}Frequency`]),
  ) as [number, number, number]
  const structure = processTrainingStructure({
    userProgramData: { ...userProgramData, programOrvane: `${getProgramName(userProgramData)}Orvane` },
    squatFrequency: squat,
    benchFrequency: bench,
    deadliftFrequency: deadlift,
    daysPerWeek,
    updatedVolume: volume,
    trainingSplit: preference.trainingSplit === 1 ? 1 : 0,
  })
  if (!structure) throw new Error(`No training week for ${daysPerWeek} days`)
  return {
    frequencies: { squat, bench, deadlift },
    volume,
    structure,
    ...placeDays(structure, trainingDays),
    exercises: new Map(),
  }
}

export type LayoutOfWeek = (code: WeekBlockCode) => BlockLayout

/** The layouts of the program's weeks. Weeks of one kind share theirs. */
export function createLayouts(details: ProgramDetails): LayoutOfWeek {
  const layouts = new Map<string, BlockLayout>()
  return code => {
    const type = getBlockTypeFromWeek(code)
    if (!isBlockType(type)) throw new Error(`The newer engine has no week ${code}`)
    const key = isPreparatoryWeek(code) ? code : type
    let layout = layouts.get(key)
    if (!layout) layouts.set(key, (layout = layOutBlock(details, type, isPreparatoryWeek(code))))
    return layout
  }
}

/** Less work each week lets a peaking lifter show what he has built. */
const PEAKING_STEPS = [1, 0.85, 0.7]
const PEAKING_ACCESSORIES = 0.5

/** How the weekly sets run through a block, as shares of their mean. */
function getVolumeSteps(letter: string): number[] {
  if (letter === 'P') return PEAKING_STEPS
  const series = cycleGraphDataUpdate[`${letter}4_1_Linear`]![0]!.SQVolNewOrvane!
  const mean = series.reduce((sum, value) => sum + value, 0) / series.length
  return series.map(value => value / mean)
}

const PREPARATORY_SHARE = 0.65
const TRANSITION_SHARES = { 1: 0.85, 2: 0.9 }

function getVolumeStep(code: WeekBlockCode, isMainLift: boolean): number {
  const letter = isPreparatoryWeek(code) ? code[1]! : code[0]!
  const steps = getVolumeSteps(letter)
  if (isPreparatoryWeek(code)) return steps[0]! * PREPARATORY_SHARE
  const transition = getTransitionWeek(code)
  if (transition) return steps[0]! * TRANSITION_SHARES[transition]
  // The lifts get the room to grow; the accessories stay at what the lifter has chosen.
  if (!isMainLift) return letter === 'P' ? PEAKING_ACCESSORIES : 1
  return steps[(getWeekInBlock(code) ?? 1) - 1] ?? 1
}

const isMainLift = (movement: string) => movement === 'SQ' || movement === 'BN' || movement === 'DL'

/** The sets of each movement in one week of a block. */
export const getWeeklySets = (volume: WeeklySets, code: WeekBlockCode): WeeklySets =>
  mapSets(volume, (sets, movement) => roundHalfUp(sets * getVolumeStep(code, isMainLift(movement))))

/** The lifts of each training day of the week. */
export function planNewerWeek(
  details: ProgramDetails,
  { cycleStructure }: CycleStructure,
  layout: BlockLayout,
  code: WeekBlockCode,
): ProgramDayLift[][] {
  const structure = addSetsToNewStructure(layout.structure, getWeeklySets(layout.volume, code))
  const lifts = getLifts(details)
  const week: WeekContext = {
    code,
    weekIndex: getProgressionOffset(cycleStructure, code),
    lifts,
    heaviest: getProgramName(details.userProgramData) === 'equipped' ? '31' : '1',
    works: new Map(),
  }
  // A preparatory week trains the exercises of the block that it leads into.
  const block = `${isPreparatoryWeek(code) ? code[1] : code[0]}${code.slice(-1)}`
  let exercises = layout.exercises.get(block)
  if (!exercises) layout.exercises.set(block, (exercises = chooseExercises(layout, block, lifts)))
  return layout.usedDays.map((day, dayIndex) => {
    const slots = structure[`day${day}`]!
    const sets = fitDay(slots, structure[`day${day}Sets`]!)
    return slots.map((slot, index) =>
      createLift(slot, exercises[dayIndex]![index]!, sets[index]!, index, week),
    )
  })
}

function fitDay(slots: readonly SlotKey[], sets: readonly number[]): number[] {
  const isMain = slots.map(slot => isMainLift(splitSlot(slot)[0]))
  const mainSets = sets.reduce((sum, count, index) => sum + (isMain[index] ? count : 0), 0)
  const accessories = fitAccessories(
    mainSets,
    sets.filter((_, index) => !isMain[index]),
  )
  return sets.map((count, index) => (isMain[index] ? count : accessories.shift()!))
}

interface WeekContext {
  code: WeekBlockCode
  weekIndex: number
  lifts: UserLiftingData
  /** The slot of a lift's heaviest session: in gear, when the lifter competes in it. */
  heaviest: SlotType
  works: Map<string, Work>
}

const splitSlot = (slot: SlotKey) => [slot.slice(0, 2) as MovementCode, slot.slice(2) as SlotType] as const

/** Slots of two movements may ask for the same exercise on one day: the second one takes its next best. */
function chooseExercises(
  { structure, usedDays }: BlockLayout,
  block: string,
  lifts: UserLiftingData,
): ExerciseDataEntry[][] {
  return usedDays.map(day => {
    const taken: string[] = []
    return structure[`day${day}`]!.map(slot => {
      const [movement, type] = splitSlot(slot)
      const find = (each: SlotType) => findExerciseCode(movement, each, block, lifts)
      const own = find(type)
      let code = own
      if (isTaken(own, taken)) {
        const isSameKind = (each: SlotType) => getSlotKind(each) === getSlotKind(type)
        const others = [...slotTypes.filter(isSameKind), ...slotTypes.filter(each => Number(each) > 10)]
        code = others.map(find).find(each => !isTaken(each, taken)) ?? own
      }
      const exercise = findExercise(code)
      if (!exercise) throw new Error(`No exercise for ${slot} in a block ${block}`)
      taken.push(exercise.exerciseShortcode)
      return exercise
    })
  })
}

/** The lift's sets, and what fraction of the max each of them takes. */
export function prescribeSets(lift: Pick<ProgramDayLift, 'volume'>, sets: number) {
  const percentages = getTransformedOrvaneSetValues(lift, sets).map(({ data }) => ({
    percentage: [roundFraction(data.percentage![0]!)],
  }))
  return { sets, orvane: [{}, ...percentages] }
}

type Work = ReturnType<typeof prescribeSets> & Required<Pick<ProgramDayLift, 'volume'>>

/** A lift's heaviest session peaks a point above the slot's template, so that its last single is a heavy one. */
function findSetGroups(code: WeekBlockCode, type: SlotType, heaviest: SlotType) {
  const groups = findSetGroupTemplate(code, type)?.volume
  if (!groups || code[0] !== 'P' || type !== heaviest) return groups
  const harder = Object.entries(groups).map(([name, group]) => {
    const rpe = Math.min(group.rpe![0]! + 1, 10)
    const cell = ModernizedRPEChart[group.reps![0]!]?.[rpe]
    const percentage = cell ? [roundFraction(cell / 100)] : group.percentage
    return [name, { ...group, rpe: [rpe], rir: [10 - rpe], percentage }]
  })
  return Object.fromEntries(harder) as typeof groups
}

/** The set groups of a slot this week. Slots of one type with the same number of sets share theirs. */
function getWork(type: SlotType, sets: number, { code, weekIndex, heaviest, works }: WeekContext): Work {
  const known = works.get(`${type}:${sets}`)
  if (known) return known
  const groups = findSetGroups(code, type, heaviest)
  if (!groups) throw new Error(`No sets for slot ${type} in ${code}`)
  const volume = Object.fromEntries(
    Object.entries(groups).map(([name, group]) => [name, { ...group, weekIndex }]),
  )
  const work = { volume, ...prescribeSets({ volume }, sets) }
  works.set(`${type}:${sets}`, work)
  return work
}

function createLift(
  slot: SlotKey,
  { exerciseShortcode, exerciseName }: ExerciseDataEntry,
  sets: number,
  liftID: number,
  week: WeekContext,
): ProgramDayLift {
  const [movement, type] = splitSlot(slot)
  const { volume, ...prescription } = getWork(type, sets, week)
  return {
    liftID,
    type: 'mainLift',
    movement: getMovementWord(movement),
    isOrvaneProgram: true,
    ...prescription,
    exercise: {
      movement,
      type,
      exerciseShortcode,
      exerciseName,
      weakness: getWeaknessIndex(movement, week.lifts),
      category: `${movement}_${type}_${week.code}_${liftID}`,
      blockPreferenceExerciseShortcode: null,
    },
    volume,
  }
}

/** The fewest and the most weekly sets of each block. */
export function getNewerLandmarks(details: ProgramDetails): Record<CompetitionLift, LiftLandmarks> {
  const codes = { squat: 'SQ', bench: 'BN', deadlift: 'DL' } as const
  const layouts = {
    hypertrophy: layOutBlock(details, 'hypertrophy'),
    strength: layOutBlock(details, 'strength'),
    peaking: layOutBlock(details, 'peaking'),
  }
  const landmarksOf = (lift: CompetitionLift, type: VolumeBlockType) => {
    const { frequencies, volume } = layouts[type]
    const sets = getVolumeSteps(type[0]!.toUpperCase()).map(step => {
      const weekly = roundHalfUp((volume[codes[lift]] ?? 0) * step)
      return Math.min(Math.max(weekly, 1), 35)
    })
    return {
      MEV: Math.min(...sets),
      MRV: Math.max(...sets),
      freq: frequencies[lift],
      totalFreq: frequencies[lift],
      periodization: 'Linear' as const,
      blockOrDUP: 0,
    }
  }
  const blocksOf = (lift: CompetitionLift): LiftLandmarks => ({
    hypertrophy: landmarksOf(lift, 'hypertrophy'),
    strength: landmarksOf(lift, 'strength'),
    peaking: landmarksOf(lift, 'peaking'),
  })
  return { squat: blocksOf('squat'), bench: blocksOf('bench'), deadlift: blocksOf('deadlift') }
}
