import {
  buildComboLiftSets,
  getRM10,
  getWeightDisplay,
  interleave,
  type ComboSetValue,
} from '#/engine/comboSets'
import { getDoneExercise } from '#/engine/dayEntries'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { toList } from '#/model/numberLists'
import type { ProgramDayLift } from '#/model/types'
import { describeLoggedSet } from './performanceTotals'

// Accessories that are done together, round by round.

export interface ComboLine {
  /** "1a" is the line at position 0 of the first round. */
  position: number
  text: string
}

/** As many rounds as the longest lift has sets. */
const getRoundCount = (lifts: readonly ProgramDayLift[]): number =>
  Math.max(0, ...lifts.map(({ sets }) => toList(sets)[0] ?? 0))

/** The sets of all rounds. */
export const getPlannedSetCount = (lifts: readonly ProgramDayLift[]): number =>
  getRoundCount(lifts) * lifts.filter(({ sets }) => sets !== undefined).length

function describePlannedSet(set: ComboSetValue): string {
  const load = getWeightDisplay({ ...getRM10(set, false), set })
  return `${load} x ${set.intensity.join('-')} RIR`.trim()
}

/** A lift that is still to find its ten-rep max has no line in later rounds. */
export function buildComboPlannedRows(
  lifts: readonly ProgramDayLift[],
  /** The week's code. */
  blockType: string,
  findExercise: (shortcode: string | undefined) => ExerciseSettings | undefined,
): ComboLine[][] {
  const setCount = getRoundCount(lifts)
  const lines = lifts.map((lift, position) => {
    const exerciseDetails = findExercise(getDoneExercise(lift))
    const sets = buildComboLiftSets({ lift, position, setCount, exerciseDetails, blockType })
    return sets.map((set): ComboLine => ({ position, text: describePlannedSet(set) }))
  })
  return interleave(lines)
}

/** The sets that were done, round by round. A lift keeps its letter where another one has no set. */
export const getLoggedRows = (lifts: readonly ProgramDayLift[]): ComboLine[][] =>
  // Keys are whole numbers, which an object lists rising.
  Object.keys(Object.assign({}, ...lifts.map(({ performance }) => performance))).map(key =>
    lifts.flatMap(({ performance, isAccessory }, position) => {
      const set = performance?.[key]
      return set ? { position, text: describeLoggedSet(set, isAccessory) } : []
    }),
  )
