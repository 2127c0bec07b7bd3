/*
 * Combines the shown day with its week to find its date and position. The final phase takes its
 * dates from a function of its own.
 */
import { getFinalPhaseDatesWithStatus, regularWeekDatesWithStatus } from '#/engine/days/weekDates'
import { dayNumberOf } from '#/program/day/openDay'
import type { CalendarDay } from '#/model/dates'
import { isFinalPhase as isFinalPhaseCode } from '#/model/weekCode'
import { useActiveDay, useWeekOfDay } from './activeDay'

interface ActiveDayDate {
  date: CalendarDay | undefined
  /** From 1. */
  day: number
  isFinalPhase: boolean
  weekNumber: number
}

/** Where in the program and in the calendar the shown day lies. */
export function useActiveDayDate(): ActiveDayDate {
  const shown = useActiveDay()
  const week = useWeekOfDay()
  const day = shown ? dayNumberOf(shown) : 1
  const isFinalPhase = isFinalPhaseCode(week?.blockType)
  const dates =
    week && isFinalPhase
      ? getFinalPhaseDatesWithStatus(week).datesWithStatus
      : regularWeekDatesWithStatus(week)
  // Day 3 reads dates[2]; a day beyond the list has no date. Until day and week have loaded, day
  // and week number are both 1.
  return { date: dates[day - 1]?.date, day, isFinalPhase, weekNumber: week?.startingWeek ?? shown?.week ?? 1 }
}
