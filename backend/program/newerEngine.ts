import { findExercise } from '#/data/exercises/catalogue'
import { findSetGroupTemplate, peakSetGroups } from '#/data/setGroups'
import { getSlotKind } from '#/data/slots'
import { findExerciseCode, getWeaknessIndex } from '#/data/weaknessExercises'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import { getProgressionOffset } from '#/engine/newer/progressions'
import { getVolumeSteps } from '#/engine/newer/volumeSteps'
import { addWeeklySets, getAverageSets, MOST_WEEKLY_SETS } from '#/engine/newer/weeklySets'
import type { ProgramDetails, UserLiftingData } from '#/model/detailsTypes'
import type { ExerciseDataEntry } from '#/model/exerciseTypes'
import { slotTypes } from '#/model/slotDefaults'
import type { MovementCode, SetGroupTemplate, SlotKey, SlotType } from '#/model/slotTypes'
import type {
  CompetitionLift,
  CycleStructure,
  LiftLandmarks,
  ProgramDayLift,
  VolumeBlockType,
} from '#/model/types'
import {
  getBlockTypeFromWeek,
  isBlockType,
  isPreparatoryWeek,
  type BlockType,
  type WeekBlockCode,
} from '#/model/weekCode'
import { getLifts } from './answers'
import { getMovementWord, isTaken, roundFraction, roundHalfUp } from './lifts'
import { getHeaviestSlot, layOutBlock, type BlockLayout } from './newerLayout'

// The newer engine's training weeks: how much of each lift, with which exercises, and in what sets.

export type LayoutOfWeek = (code: WeekBlockCode) => BlockLayout

/** The preparatory week has the days and sessions of the block behind it. */
function layOutPreparatoryWeek(
  details: ProgramDetails,
  { cycleStructure }: CycleStructure,
  type: BlockType,
): BlockLayout {
  const next = Object.values(cycleStructure).find(({ startingWeek }) => startingWeek === 2)
  const followed = getBlockTypeFromWeek(next?.type)
  const layout = layOutBlock(details, isBlockType(followed) ? followed : type, true)
  return { ...layout, volume: getAverageSets(details, type) }
}

/** The layouts of the program's weeks. Weeks of one kind share theirs. */
export function createLayouts(details: ProgramDetails, cycleStructure: CycleStructure): LayoutOfWeek {
  const layouts = new Map<string, BlockLayout>()
  return code => {
    const type = getBlockTypeFromWeek(code)
    if (!isBlockType(type)) throw new Error(`The newer engine has no week ${code}`)
    const key = isPreparatoryWeek(code) ? code : type
    const known = layouts.get(key)
    if (known) return known
    const layout = isPreparatoryWeek(code)
      ? layOutPreparatoryWeek(details, cycleStructure, type)
      : layOutBlock(details, type)
    layouts.set(key, layout)
    return layout
  }
}

/** The lifts of each training day of the week. */
export function planNewerWeek(
  details: ProgramDetails,
  { cycleStructure }: CycleStructure,
  layout: BlockLayout,
  code: WeekBlockCode,
): ProgramDayLift[][] {
  const structure = addWeeklySets(layout.structure, layout.volume, code, layout.isKept)
  const lifts = getLifts(details)
  const isFirst = Object.values(cycleStructure).some(
    ({ startingWeek, cycle }) => startingWeek === 1 && cycle[0] === code,
  )
  const week: WeekContext = {
    code,
    weekIndex: getProgressionOffset(cycleStructure, code),
    lifts,
    heaviest: getHeaviestSlot(details),
    works: new Map(),
  }
  // A peak is nothing without its top sets.
  const hasTopSets = !isFirst || code[0] === 'P'
  // A preparatory week trains the exercises of the block that it leads into.
  const block = `${isPreparatoryWeek(code) ? code[1] : code[0]}${code.slice(-1)}`
  let exercises = layout.exercises.get(block)
  if (!exercises) layout.exercises.set(block, (exercises = chooseExercises(layout, block, lifts)))
  return layout.usedDays.map((day, dayIndex) => {
    const slots = structure[`day${day}`]!
    const sets = structure[`day${day}Sets`]!
    return slots.map((slot, index) => {
      const [, type] = splitSlot(slot)
      const work = getWork(type, sets[index]!, hasTopSets && !isBesideGear(slot, slots), week)
      return createLift(slot, exercises[dayIndex]![index]!, work, index, week)
    })
  })
}

interface WeekContext {
  code: WeekBlockCode
  weekIndex: number
  lifts: UserLiftingData
  heaviest: SlotType
  works: Map<string, Work>
}

const splitSlot = (slot: SlotKey) => [slot.slice(0, 2) as MovementCode, slot.slice(2) as SlotType] as const

const isAccessorySlot = (type: SlotType): boolean => ['lowerRep', 'higherRep'].includes(getSlotKind(type))

/**
 * Slots may ask for the same exercise: the later one takes its next best. No day has an exercise twice, and the week no
 * accessory while there is another one.
 */
function chooseExercises(
  { structure, usedDays }: BlockLayout,
  block: string,
  lifts: UserLiftingData,
): ExerciseDataEntry[][] {
  const accessories: string[] = []
  return usedDays.map(day => {
    const taken: string[] = []
    return structure[`day${day}`]!.map(slot => {
      const [movement, type] = splitSlot(slot)
      const isAccessory = isAccessorySlot(type)
      const sameKind = slotTypes.filter(each => getSlotKind(each) === getSlotKind(type))
      const codes = [type, ...sameKind, ...slotTypes.filter(isAccessorySlot)].map(each =>
        findExerciseCode(movement, each, block, lifts),
      )
      const free = codes.filter(code => !isTaken(code, taken))
      const code = free.find(each => !isAccessory || !isTaken(each, accessories)) ?? free[0] ?? codes[0]
      const exercise = findExercise(code)
      if (!exercise) throw new Error(`No exercise for ${slot} in a block ${block}`)
      taken.push(exercise.exerciseShortcode)
      if (isAccessory) accessories.push(exercise.exerciseShortcode)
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

/**
 * A program's first loads follow from what the lifter has said. Without top sets, whose loads say nothing about those of
 * the work sets, one that is too heavy corrects all behind it.
 */
const withoutTopSets = (groups: SetGroupTemplate['volume']): SetGroupTemplate['volume'] => ({
  ...groups,
  orvaneTopSets: { ...groups.orvaneTopSets, tsIsUsed: false },
})

/** A raw lift on a day that has the same lift in gear: that one's top set is enough. */
function isBesideGear(slot: SlotKey, day: readonly SlotKey[]): boolean {
  const [movement, type] = splitSlot(slot)
  return getSlotKind(type) === 'strength' && day.includes(`${movement}31`)
}

/** The set groups of a slot this week. Slots of one type with the same number of sets share theirs. */
function getWork(type: SlotType, sets: number, hasTopSets: boolean, week: WeekContext): Work {
  const { code, weekIndex, heaviest, works } = week
  const key = `${type}:${sets}:${hasTopSets}`
  const known = works.get(key)
  if (known) return known
  const template = findSetGroupTemplate(code, type)?.volume
  if (!template) throw new Error(`No sets for slot ${type} in ${code}`)
  const groups = code[0] === 'P' && type === heaviest ? peakSetGroups(template) : template
  const volume = Object.fromEntries(
    Object.entries(hasTopSets ? groups : withoutTopSets(groups)).map(([name, group]) => [
      name,
      { ...group, weekIndex },
    ]),
  )
  const work = { volume, ...prescribeSets({ volume }, sets) }
  works.set(key, work)
  return work
}

function createLift(
  slot: SlotKey,
  { exerciseShortcode, exerciseName }: ExerciseDataEntry,
  { volume, ...prescription }: Work,
  liftID: number,
  week: WeekContext,
): ProgramDayLift {
  const [movement, type] = splitSlot(slot)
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
      return Math.min(Math.max(weekly, 1), MOST_WEEKLY_SETS)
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
