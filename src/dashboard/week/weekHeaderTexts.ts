/*
 * Builds the line under a week's title from its date range and its position in the block. Either
 * part may be missing, and the bullet stands only between two parts that exist.
 */
import { formatMonthAndTwoDigitDay, parseWeekStart } from '#/model/dates'
import type { CycleStructure, ProgramWeek } from '#/model/types'
import { getBlockKey, isFinalPhase } from '#/model/weekCode'

/** "2/4" for the second week of four. */
function getPositionInBlock(code: string, structure: CycleStructure | undefined): string {
  // Without a structure or block the list is empty, which ends in "N/A".
  const weeks: readonly string[] = structure?.cycleStructure[getBlockKey(code)]?.cycle ?? []
  const index = weeks.indexOf(code)
  return index >= 0 ? `${index + 1}/${weeks.length}` : 'N/A'
}

/** "Jan 06 - Jan 13 • 2/4" */
export function getWeekSubtitle(
  { expectedDate, blockType }: Pick<ProgramWeek, 'expectedDate' | 'blockType'>,
  structure: CycleStructure | undefined,
): string {
  const start = parseWeekStart(expectedDate)
  // `false` for an unreadable date; the filter below drops it.
  const range =
    start !== null && `${formatMonthAndTwoDigitDay(start)} - ${formatMonthAndTwoDigitDay(start + 7)}`
  const position = !isFinalPhase(blockType) && getPositionInBlock(blockType, structure)
  return [range, position].filter(Boolean).join(' • ')
}
