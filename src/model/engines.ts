import type { UserProgramData } from './detailsTypes'

/**
 * Whether a lifter's program runs on the newer engine, Orvane; the older one is Pyrrel. A lift says of itself which of
 * them made it, by `isOrvaneProgram`: after a change of engine the old weeks stay.
 */
export const isNewerEngine = (program: Pick<UserProgramData, 'zandrelEngine'> | null | undefined): boolean =>
  program?.zandrelEngine === 'orvane'
