import type { SetPerformance } from './exerciseTypes'
import type { ProgramDay, ProgramDayLift, ProgramWeek, SingleSets } from './types'

// A day's lifts and a week's statuses stand in lists, which are written whole: a device that hasn't heard of another one's
// changes takes them away there. So each set and each status stands in its document once more, in a field that is written
// alone and has the last word. Whoever reads a day or a week reads it through here.

const LIFT_LISTS = ['mainLifts', 'accLifts'] as const

/** The lift with these sets; those that are null were taken back. */
export function withSets(lift: ProgramDayLift, sets: SingleSets): ProgramDayLift {
  const all = Object.entries({ ...lift.performance, ...sets })
  const logged = all.filter((entry): entry is [string, SetPerformance] => !!entry[1])
  return { ...lift, performance: Object.fromEntries(logged) }
}

export function withAllSets<Day extends ProgramDay>(day: Day): Day {
  const lists = LIFT_LISTS.flatMap(list => {
    const sets = day.loggedSets?.[list]
    const lifts = day[list]?.map(lift => (sets?.[lift.liftID] ? withSets(lift, sets[lift.liftID]!) : lift))
    return lifts && sets ? [[list, lifts]] : []
  })
  return { ...day, ...Object.fromEntries(lists) }
}

/**
 * Whoever then writes the week as a whole needn't know of the single statuses. The list is as long as the device that wrote it
 * last took the week for: how many days there are says their count, but for those that the lifter has begun since.
 */
export function withAllStatuses(week: ProgramWeek): ProgramWeek {
  const { dayStatuses, ...rest } = week
  if (!dayStatuses) return week
  const { trainingDayStatus: list, trainingDaysCount: count = list.length } = week
  const trainingDaysCount = Math.max(count, ...Object.keys(dayStatuses).map(Number))
  const trainingDayStatus = Array.from(
    { length: trainingDaysCount },
    (_, index) => dayStatuses[index + 1] ?? (index < count ? (list[index] ?? 'pending') : 'disabled'),
  )
  return { ...rest, trainingDaysCount, trainingDayStatus }
}
