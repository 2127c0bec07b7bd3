import type { SlotPreferences } from '#/model/slotTypes'
import type { LiftVolume, ProgramDayLift } from '#/model/types'
import { generateWorkingSetsData } from './repRanges'
import { SET_GROUPS } from './setGroups'
import { applyVolumePreferences, type WeekOfProgram } from './volumePreferences'

/** Groups are rewritten field by field, so they are copied; the lists in them are only ever replaced. */
function copyVolume(volume: LiftVolume): LiftVolume {
  const copy = { ...volume }
  for (const { name } of Object.values(SET_GROUPS)) {
    if (volume[name]) copy[name] = { ...volume[name] }
  }
  return copy
}

function copyLift(lift: ProgramDayLift): ProgramDayLift {
  const copy = { ...lift, exercise: { ...lift.exercise } }
  if (lift.volume) copy.volume = copyVolume(lift.volume)
  if (lift.fullMainLift) copy.fullMainLift = copyLift(lift.fullMainLift)
  return copy
}

/** A later group overwrites what an earlier one set on the lift as a whole. */
const GROUPS_IN_ORDER = ['TopSets', 'LastSets', 'IntermediateSets', 'WorkSets'] as const

function rewriteVolume(
  lift: ProgramDayLift,
  updatedLift: ProgramDayLift,
  preferences: SlotPreferences,
  week?: WeekOfProgram,
): void {
  updatedLift.sets = preferences.sets ?? lift.sets
  for (const setType of GROUPS_IN_ORDER) {
    applyVolumePreferences({ setType, preferences, lift, updatedLift, ...week })
  }
}

/** The lift as its slot's preferences rewrite it in any week: what the editors of those preferences show. */
export function getOverriddenLift(
  lift: ProgramDayLift,
  preferences: SlotPreferences | null | undefined,
): ProgramDayLift {
  const updatedLift = copyLift(lift)
  if (preferences) rewriteVolume(lift, updatedLift, preferences)
  return updatedLift
}

/** The lift as it is done in a week: with the exercise, sets and reps that the lifter prefers for its slot. */
export function applySlotPreferences(
  lift: ProgramDayLift,
  preferences: SlotPreferences | null | undefined,
  week: WeekOfProgram,
): ProgramDayLift {
  const updatedLift = copyLift(lift)
  if (!lift.isOrvaneProgram) return updatedLift

  // The lift of a finished day names the exercise that was done.
  const chosen = lift.exercise.blockPreferenceExerciseShortcode || preferences?.exercises?.exerciseShortcode
  if (chosen) updatedLift.exercise.exerciseShortcode = chosen
  if (!preferences) return updatedLift

  const workSets = preferences.volume?.orvaneWorkSets
  if (workSets?.wsRepPreference && updatedLift.volume?.orvaneWorkSets) {
    const ranges = generateWorkingSetsData(lift.volume?.orvaneWorkSets?.reps)
    const reps = ranges[workSets.wsRepPreferenceIndex ?? 2]
    Object.assign(updatedLift.volume.orvaneWorkSets, { wsIsUsed: true }, reps && { reps })
  }
  rewriteVolume(lift, updatedLift, preferences, week)
  return updatedLift
}
