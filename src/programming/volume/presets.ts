import type { MovementCode, WeeklySets } from '#/model/slotTypes'
import { getSets, type ExerciseCounts } from './limits'

/** The sets for each exercise that a press sets at once, by the preset's index. */
export const PRESETS: readonly number[] = [2, 3, 4, 5]

/** The weekly sets of those movements that have exercises. */
export const applyPreset = (
  index: number,
  codes: readonly MovementCode[],
  exerciseCounts: ExerciseCounts,
): WeeklySets =>
  Object.fromEntries(
    codes
      .filter(code => exerciseCounts[code] > 0)
      .map(code => [code, getSets(PRESETS[index]!, exerciseCounts[code])]),
  )

/** The preset that the weekly sets come to; -1 for none. Of several movements the last one that is trained decides. */
export function getPresetIndex(
  volume: WeeklySets,
  codes: readonly MovementCode[],
  exerciseCounts: ExerciseCounts,
): number {
  const decisive = codes.findLast(code => volume[code] && exerciseCounts[code])
  return decisive ? PRESETS.indexOf(volume[decisive]! / exerciseCounts[decisive]) : -1
}
