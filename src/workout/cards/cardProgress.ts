import { readLoggedSets } from '#/engine/loggedSets'
import type { ProgramDayLift } from '#/model/types'

/** The key of the set to do next: the first one after the last that is logged, else the first that was left out. */
export function findNextSet(
  keys: readonly number[],
  performance: ProgramDayLift['performance'],
): number | undefined {
  const logged = [...readLoggedSets(performance).keys()]
  const last = Math.max(-1, ...logged)
  return keys.find(key => key > last) ?? keys.find(key => !logged.includes(key))
}

/** Of the sets that a card shows. */
export const countLogged = (keys: readonly number[], performance: ProgramDayLift['performance']): number =>
  keys.filter(key => performance?.[key]).length
