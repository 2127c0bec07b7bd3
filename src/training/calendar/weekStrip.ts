import type { ById } from '#/state/mirror/documents'
import type { CycleStructure, ProgramWeek } from '#/model/types'
import { isFinalPhase } from '#/model/weekCode'

type Blocks = CycleStructure['cycleStructure']

/** A week's place in the strip. The final phase is one document, and gets a place for each of its calendar weeks. */
export interface SelectorWeek extends ProgramWeek {
  /** The document behind a further place of the final phase. */
  originalFinalPhaseWeek?: number
}

export const PILL_WIDTH = 44
export const PILL_HEIGHT = 74
export const WEEK_MARGIN = 8
export const BLOCK_GAP = 4

export const getLastWeek = (blocks: Blocks): number =>
  Math.max(...Object.values(blocks).map(({ startingWeek, cycle }) => startingWeek + cycle.length - 1))

/** The week that a place in the strip selects. */
export const getSelectedBy = ({ originalFinalPhaseWeek, startingWeek }: SelectorWeek): number =>
  originalFinalPhaseWeek ?? startingWeek

export function getSelectorWeeks(
  programWeeks: ById<ProgramWeek> | undefined,
  blocks: Blocks | undefined,
): SelectorWeek[] {
  if (!programWeeks || !blocks) return []
  const lastWeek = getLastWeek(blocks)
  const weeks = Object.values(programWeeks)
    .filter(({ startingWeek }) => startingWeek <= lastWeek)
    .sort((first, second) => first.startingWeek - second.startingWeek)
  const phaseStart = weeks.findIndex(({ blockType }) => isFinalPhase(blockType))
  return weeks
    .filter(({ blockType }, index) => phaseStart < 0 || index < phaseStart || isFinalPhase(blockType))
    .flatMap(week => [week, ...getFurtherWeeks(week)])
}

const MOST_FURTHER_WEEKS = 3

function getFurtherWeeks(week: ProgramWeek): SelectorWeek[] {
  if (!isFinalPhase(week.blockType)) return []
  const count = Math.ceil(week.trainingDayStatus.length / 7) - 1
  return Array.from({ length: Math.max(0, Math.min(count, MOST_FURTHER_WEEKS)) }, (_, index) => ({
    ...week,
    startingWeek: week.startingWeek + index + 1,
    originalFinalPhaseWeek: week.startingWeek,
  }))
}

/** Whether the week's neighbour (-1 or 1) stands in the same capsule. */
export const hasNeighbour = (weeks: readonly SelectorWeek[], index: number, side: -1 | 1): boolean =>
  weeks[index + side]?.cycleID === weeks[index]?.cycleID

/** How far the strip is scrolled when each of the weeks stands in its middle. */
export function getSnapOffsets(weeks: readonly SelectorWeek[]): number[] {
  let offset = 0
  return weeks.map((_, index) => {
    const own = offset
    offset += WEEK_MARGIN + PILL_WIDTH + (hasNeighbour(weeks, index, 1) ? 0 : WEEK_MARGIN + BLOCK_GAP)
    return own
  })
}

/** The place that stands for a week of the program, or else the nearest one. */
export function findPlace(weeks: readonly SelectorWeek[], week: number): number {
  const exact = weeks.findIndex(place => getSelectedBy(place) === week)
  if (exact >= 0) return exact
  const numbers = weeks.map(({ startingWeek }) => startingWeek)
  return findNearest(numbers, week)
}

/** The index of the value that is nearest, the first one of two. */
export const findNearest = (values: readonly number[], wanted: number): number =>
  values.reduce(
    (best, value, index) => (Math.abs(value - wanted) < Math.abs(values[best]! - wanted) ? index : best),
    0,
  )
