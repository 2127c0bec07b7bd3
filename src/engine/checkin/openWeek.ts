import type { ProgramWeek } from '#/model/types'

/** Where a lifter goes on who has ended a week: in the first one from this number on that is still open. */
export const findOpenWeek = (weeks: readonly ProgramWeek[], from: number): ProgramWeek | undefined =>
  weeks
    .filter(({ startingWeek, status }) => startingWeek >= from && status !== 'complete')
    .sort((one, other) => one.startingWeek - other.startingWeek)[0]

/** The fields of the profile that say where the lifter trains: the week, and always its block with it. */
export const placeIn = ({ startingWeek, cycleID }: ProgramWeek) => ({
  currentWeek: startingWeek,
  currentBlock: cycleID,
})
