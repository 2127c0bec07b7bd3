import type { OrvaneSetType, OrvaneSetValue } from '#/model/slotTypes'
import type { ProgramDayLift } from '#/model/types'

export const SET_TYPE_TEXTS: Record<OrvaneSetType, { title: string; abbreviation: string }> = {
  topSet: { title: 'Top Set Max History', abbreviation: 'TS' },
  intermediateSet: { title: 'Intermediate Set Max History', abbreviation: 'IS' },
  workSet: { title: 'Work Set Max History', abbreviation: 'WS' },
  lastSet: { title: 'Last Set Max History', abbreviation: 'LS' },
}

/** Intermediate sets only lead up to others. */
export const SET_TYPE_FILTERS = [
  { type: 'topSet', label: 'Top Set' },
  { type: 'workSet', label: 'Work Set' },
  { type: 'lastSet', label: 'Last Set' },
] as const

/** The kind of set that the lifter is about to do; the first set's kind in exercises that they aren't at. */
export function getActiveSetType(
  sets: readonly Pick<OrvaneSetValue, 'type'>[],
  performance: ProgramDayLift['performance'],
  isActiveExercise: boolean,
): OrvaneSetType {
  const isLogged = (number: number) => Boolean(performance?.[number])
  const isNext = (number: number) =>
    !isLogged(number) && !isLogged(number + 1) && (number === 1 || isLogged(number - 1))
  const next = isActiveExercise ? sets.findLast((_, index) => isNext(index + 1)) : undefined
  return (next ?? sets[0])?.type ?? 'topSet'
}
