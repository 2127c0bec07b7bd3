/*
 * Puts a week and its block into words for the title. Both functions depend only on their
 * arguments and give a readable text when the week's start date or the structure is missing. The
 * numbering of weeks and of blocks is settled here, from the cycle structure.
 */
import { blockNiceName, fullBlockNiceName } from '#/data/blockNames'
import { getFormattedStartAndEndDatesOfWeek, getWeekStartDate } from '#/engine/days/weekDates'
import type { CycleStructure, ProgramWeek } from '#/model/types'
import { isPreparatoryWeek } from '#/model/weekCode'
import type { WeekDisplayMode } from './WeekDisplayProvider'
import { getLastWeek } from './weekStrip'

/** A structure without the field counts as one with a preparatory week. */
export const hasPrepWeek = (structure: CycleStructure | undefined): boolean => structure?.prepWeek !== null

/** How the lifter wants to read which week they look at. */
export function getWeekName(
  week: ProgramWeek | undefined,
  mode: WeekDisplayMode,
  structure: CycleStructure | undefined,
): string {
  if (!week) return 'Week 1'
  if (mode === 'weeksOut') {
    if (!structure) return 'Week Out'
    // Counts the last week itself, so that it reads "1 Week Out" and not 0.
    const left = getLastWeek(structure.cycleStructure) - week.startingWeek + 1
    return left === 1 ? '1 Week Out' : `${left} Weeks Out`
  }
  if (mode === 'dateRange') {
    const start = getWeekStartDate(week)
    if (start === null) return 'Date Range'
    const { startDate, endDate } = getFormattedStartAndEndDatesOfWeek(start)
    return `${startDate} - ${endDate}`
  }
  return `Week ${week.startingWeek}`
}

export function getBlockName(
  { blockType, cycleID }: ProgramWeek,
  structure: CycleStructure | undefined,
): string {
  // The first letter of the code alone decides the name: "H42_1" is looked up as "H".
  const name = fullBlockNiceName(blockNiceName(blockType[0]))
  if (isPreparatoryWeek(blockType)) return `${name} Week`
  // A preparatory week takes cycleID 0, so later blocks are numbered right already; without one
  // the IDs start a step too low.
  return `Block ${hasPrepWeek(structure) ? cycleID : cycleID + 1} · ${name}`
}
