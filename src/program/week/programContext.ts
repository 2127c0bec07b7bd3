import { getCalendars } from 'expo-localization'
import { useSyncExternalStore } from 'react'
import { useTypedSelector } from '#/state/store'
import { getCalendarDay, getMidnight, type CalendarDay, type TimeZone } from '#/model/dates'
import { getMeetDay, getProgramId } from '#/model/programDates'
import { selectProgram, selectProgramData } from '../documents/programDocuments'

export const getDeviceZone = () => getCalendars()[0]?.timeZone ?? undefined

function everyMinute(check: () => void) {
  const timer = setInterval(check, 60_000)
  return () => clearInterval(timer)
}

/** The zone in which the program's calendar runs. */
function useTimeZone(): { timezone: string | undefined } {
  const stored = useTypedSelector(state => selectProgramData(state)?.timezone)
  const own = useSyncExternalStore(everyMinute, getDeviceZone)
  return { timezone: stored || own }
}

/** Today, also in an app that stays open over midnight or comes back after days. Without a zone it is the device's. */
export const useToday = (timezone?: TimeZone): CalendarDay =>
  useSyncExternalStore(everyMinute, () => getCalendarDay(new Date(), timezone))

/** When a day begins on this device, in milliseconds; another time once the lifter has flown. */
export const useMidnight = (day: CalendarDay): number =>
  useSyncExternalStore(everyMinute, () => getMidnight(day, undefined).getTime())

export function useProgramId(): { programId: string | undefined } {
  const startDate = useTypedSelector(state => selectProgramData(state)?.startDate)
  const timezone = useTypedSelector(state => selectProgramData(state)?.timezone)
  return { programId: timezone ? getProgramId(startDate, timezone) : undefined }
}

/** The open day's number in its week; NaN while no day is loaded. */
export const useDayNumber = (): number =>
  useTypedSelector(({ firestore }) => Number(firestore.ordered.dayInfo?.[0]?.id.split('_').at(-1) ?? NaN))

export function useMeetDate() {
  const { timezone } = useTimeZone()
  const stored = useTypedSelector(state => selectProgram(state).cycleStructure?.meetDate)
  const today = useToday(timezone)
  return { timezone, ...getMeetDay(stored, timezone, getMidnight(today, timezone)) }
}
