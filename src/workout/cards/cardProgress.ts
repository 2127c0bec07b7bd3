import { readLoggedSets } from '#/engine/loggedSets'
import type { ProgramDayLift } from '#/model/types'

type LoggedLift = Pick<ProgramDayLift, 'performance'>

/** A failed set isn't done. */
export const countCompleted = ({ performance }: LoggedLift): number =>
  [...readLoggedSets(performance)].filter(([key, { reps }]) => performance![key]!.weight && reps > 0).length

/** Bridge weeks ask for a number of reps, in as many sets as that takes. Nothing for other lifts. */
export function countRepsLeft({
  isBridge,
  isAccessory,
  totalReps = 0,
  performance,
}: LoggedLift & Pick<ProgramDayLift, 'isBridge' | 'isAccessory' | 'totalReps'>): number | undefined {
  if (!isBridge || isAccessory) return undefined
  return Array.from(readLoggedSets(performance).values()).reduce((left, { reps }) => left - reps, totalReps)
}
