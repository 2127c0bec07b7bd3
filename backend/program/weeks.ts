/*
 * Turns calendar weeks into week documents and, once a week opens, into its days. createWeek lays
 * down the schedule alone, on hold; fillWeek later builds the schedule again from the stored
 * number, cycle, block type and date, so that answers changed in between take effect, and adds the
 * lifts. Weeks of the final phase take statuses and contents from their own planner, the others
 * from the newer or older engine. Statuses and contents are matched by index, so both have to come
 * in the same order.
 */
import type { ProgramDetails } from '#/model/detailsTypes'
import type {
  CycleStructure,
  ProgramDay,
  ProgramDayLift,
  ProgramWeek,
  TrainingDayStatus,
  VolumeData,
} from '#/model/types'
import { isFinalPhase, isPreparatoryWeek, type WeekBlockCode } from '#/model/weekCode'
import { dateToDate, formatWeekStart, getCalendarDay, parseWeekStart, type CalendarDay } from '#/model/dates'
import { isNewerEngine } from '#/model/engines'
import { getWeekdayFlags, getZone } from './answers'
import type { CalendarWeek } from './calendar'
import { getFinalStatuses, planFinalPhase } from './finalPhase'
import { planNewerWeek, type LayoutOfWeek } from './newerEngine'
import { getShortcode } from './lifts'
import { planOlderWeek } from './olderEngine'

// Week documents, and the days that fill them when their block opens.

/** What every week of a program is made from. */
export interface ProgramPlan {
  details: ProgramDetails
  cycleStructure: CycleStructure
  volumeData: VolumeData
  /** Newer engine only. */
  layoutOf: LayoutOfWeek
}

type TrainingWeek = Pick<ProgramWeek, 'trainingDays' | 'trainingDayStatus'>

const scheduleNewerWeek = ({ trainingDays, usedDays }: ReturnType<LayoutOfWeek>): TrainingWeek => ({
  trainingDays,
  trainingDayStatus: usedDays.map(() => 'pending'),
})

function scheduleOlderWeek({ userProgramData }: ProgramDetails): TrainingWeek {
  const trainingDays = getWeekdayFlags(userProgramData.trainingDays)
  // The flags keep a place for unchosen weekdays, the statuses don't: true, false, true gives two
  // pending statuses.
  return { trainingDays, trainingDayStatus: trainingDays.filter(Boolean).map(() => 'pending') }
}

function scheduleWeek(
  { blockType, monday }: CalendarWeek,
  { details, cycleStructure, layoutOf }: ProgramPlan,
): TrainingWeek {
  // Dates become calendar days in the zone of the answers, so that they compare with the week's
  // monday as whole days.
  const toDay = (date: unknown) => getCalendarDay(dateToDate(date), getZone(details))
  if (isFinalPhase(blockType)) {
    const days = { monday, start: toDay(cycleStructure.startDate), meet: toDay(cycleStructure.meetDate) }
    return { trainingDays: [], trainingDayStatus: getFinalStatuses(details, days) }
  }
  const week = isNewerEngine(details.userProgramData)
    ? scheduleNewerWeek(layoutOf(blockType))
    : scheduleOlderWeek(details)
  if (!isPreparatoryWeek(blockType)) return week
  const start = toDay(cycleStructure.startDate)
  // With monday at 100 and flags set at 0, 2 and 4, the days are 100, 102 and 104. A start on 102
  // disables the first; the start day itself stays pending.
  const weekdays = week.trainingDays.flatMap((isChosen, index) => (isChosen ? [monday + index] : []))
  return {
    ...week,
    trainingDayStatus: weekdays.map((day): TrainingDayStatus => (day < start ? 'disabled' : 'pending')),
  }
}

/** A week of a block that is not open yet. */
export function createWeek(week: CalendarWeek, program: ProgramPlan): ProgramWeek {
  // The count below comes from the statuses, so it includes disabled days and also works in the
  // final phase, where trainingDays is empty.
  const schedule = scheduleWeek(week, program)
  return {
    startingWeek: week.number,
    cycleID: week.cycleID,
    blockType: week.blockType,
    expectedDate: formatWeekStart(week.monday),
    ...schedule,
    trainingDaysCount: schedule.trainingDayStatus.length,
    status: 'holding',
    blockVolume: null,
  }
}

type DayContent = Pick<ProgramDay, 'mainLifts' | 'accLifts' | 'isComp' | 'taperDayDescription'>

function planTrainingDays(code: WeekBlockCode, program: ProgramPlan): DayContent[] {
  const { details, cycleStructure, volumeData, layoutOf } = program
  if (!isNewerEngine(details.userProgramData)) return planOlderWeek(details, volumeData, code)
  const newerDays = planNewerWeek(details, cycleStructure, layoutOf(code), code)
  return newerDays.map(mainLifts => ({ mainLifts, accLifts: [] }))
}

export const getMovements = (mainLifts: readonly ProgramDayLift[]): string[] =>
  mainLifts.map(({ exercise, liftID }) => `${exercise.movement}_${exercise.type}_${liftID}`)

/** The week as it opens, by the present answers and landmarks, and its days. */
export function fillWeek(
  stored: ProgramWeek,
  program: ProgramPlan,
): { week: ProgramWeek; days: ProgramDay[] } {
  const { startingWeek: number, cycleID, blockType } = stored
  // Reverses the formatWeekStart of createWeek; the assertion relies on the stored date still
  // having that form.
  const monday: CalendarDay = parseWeekStart(stored.expectedDate)!
  // Nothing else of the stored week is carried over: blockVolume, for one, is null again.
  const week: ProgramWeek = {
    ...createWeek({ number, cycleID, blockType, monday }, program),
    status: 'pending',
  }

  const isFinal = isFinalPhase(blockType)
  const contents = isFinal
    ? planFinalPhase(program.details, program.volumeData, week.trainingDayStatus)
    : planTrainingDays(blockType, program)
  const days = week.trainingDayStatus.map((status, index): ProgramDay => {
    // A disabled day uses up its content, too, so the next day keeps its own instead of moving up.
    // The marks, such as isComp, are copied even to a free day.
    const { mainLifts, accLifts, ...marks } = contents[index]!
    const isFree = status === 'disabled' || status === 'off'
    const main = (!isFree && mainLifts) || []
    const accessories = (!isFree && accLifts) || []
    return {
      week: number,
      day: index + 1,
      cycleID,
      blockType,
      status,
      // Readers take a free day by the absence of its lists.
      ...(!isFree && { mainLifts: main, accLifts: accessories }),
      exercises: [...main, ...accessories].map(getShortcode),
      movements: getMovements(main),
      ...(isFinal && { isTaper: true, isFinalPhase: true }),
      ...marks,
    }
  })
  return { week, days }
}
