import { formatMonthAndDay, getCalendarDay, dateToDate, type TimeZone } from '#/model/dates'
import { round } from '#/model/rounding'
import type { CompetitionLift, CycleStructure, ProgramBlock, ProgramWeek } from '#/model/types'
import { isPreparatoryWeek } from '#/model/weekCode'

type Coded = Pick<ProgramWeek, 'blockType'> | undefined

/** Whether another block follows the week. The meet phase counts as one, the block behind a preparatory week doesn't. */
export function endsBlock(week: Coded, next: Coded): boolean {
  if (!week?.blockType || !next?.blockType || isPreparatoryWeek(week.blockType)) return false
  return week.blockType[0] !== next.blockType[0] || week.blockType.at(-1) !== next.blockType.at(-1)
}

type ScoredWeek = Pick<ProgramWeek, 'cycleID' | 'readinessScores'>

/** How ready the lifter was in a block; 0 without an answer. */
export function getAverageReadiness(
  weeks: readonly ScoredWeek[],
  cycleID: number,
): Record<CompetitionLift, number> {
  const scores = weeks.flatMap(week => (week.cycleID === cycleID ? (week.readinessScores ?? []) : []))
  const average = (lift: CompetitionLift) => {
    const sum = scores.reduce((total, score) => total + score[lift], 0)
    return scores.length > 0 ? round(sum / scores.length, 0.01) : 0
  }
  return { squat: average('squat'), bench: average('bench'), deadlift: average('deadlift') }
}

/** The weeks from the program's start to the end of a block. */
export const countWeeks = (
  blocks: readonly Pick<ProgramBlock, 'cycleID' | 'length'>[],
  blockNumber: number,
): number => blocks.reduce((sum, { cycleID, length = 0 }) => (cycleID <= blockNumber ? sum + length : sum), 0)

/** "Mar" and "05": so many weeks after the program's start, but no later than the meet. */
export function getEndDate(
  { startDate, meetDate }: Pick<CycleStructure, 'startDate' | 'meetDate'>,
  weeks: number,
  timeZone: TimeZone,
) {
  const [start, meet] = [startDate, meetDate].map(date => getCalendarDay(dateToDate(date), timeZone))
  const [month, day] = formatMonthAndDay(Math.min(start! + 7 * weeks, meet!)).split(' ')
  return { month: month!, day: day!.padStart(2, '0') }
}
