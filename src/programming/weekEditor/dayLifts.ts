import type { ProgramDay, ProgramDayLift } from '#/model/types'

const isFilled = (record: object | null | undefined) => !!record && Object.keys(record).length > 0

export const isLogged = ({
  performance,
  results,
}: Pick<ProgramDayLift, 'performance' | 'results'>): boolean => isFilled(performance) || isFilled(results)

/** All fields of a day that tell of its main lifts. */
export function changeMainLifts(
  { accLifts = [] }: ProgramDay,
  mainLifts: ProgramDayLift[],
): Pick<ProgramDay, 'mainLifts' | 'exercises' | 'movements'> {
  return {
    mainLifts,
    exercises: [...mainLifts, ...accLifts].map(({ exercise }) => exercise?.exerciseShortcode ?? ''),
    movements: mainLifts.map(({ exercise, liftID }) => `${exercise?.movement}_${exercise?.type}_${liftID}`),
  }
}

/**
 * The first of the numbers that no lift of the day has ever had. Sets are stored by it, also by devices that hear of a
 * change later: so a lift keeps its number wherever it stands in the day, and no other one takes it over.
 */
export function getNextLiftID({ mainLifts = [], loggedSets }: ProgramDay): number {
  const used = [
    ...mainLifts.map(({ liftID }) => liftID),
    ...Object.keys(loggedSets?.mainLifts ?? {}).map(Number),
  ]
  return Math.max(-1, ...used) + 1
}
