/*
 * Pairs the names of the lifts with the open day's ratings, by their place in the list.
 */
import { useTypedSelector } from '#/state/store'
import type { ProgramReadiness } from '#/navigation/routes'
import { selectOpenDay } from '#/program/day/openDay'
import { selectProgramData } from '#/program/documents/programDocuments'

/**
 * The order has to be that of the stored ratings. Upper Pull comes last so that a program with
 * index 0 can leave it off.
 */
const LIFTS = ['Squat', 'Bench', 'Deadlift', 'Upper Pull']
/**
 * Stands in for a missing rating only; a stored 0 is kept.
 */
const NEUTRAL = 2

/** The open day's rating of each lift that the program trains. */
export function useReadiness(): { programReadiness: ProgramReadiness } {
  const ratings = useTypedSelector(state => selectOpenDay(state)?.readiness)
  const isPowerlifting = useTypedSelector(state => selectProgramData(state)?.programIndex === 0)
  const lifts = isPowerlifting ? LIFTS.slice(0, 3) : LIFTS
  return { programReadiness: lifts.map((lift, index) => [lift, ratings?.[index] ?? NEUTRAL]) }
}
