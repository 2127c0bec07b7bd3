import type { AwardEntry, AwardRecord } from '#/model/exerciseTypes'

/** The awards of a stored session, in the order of its exercises. */
export const getAwards = (awardHistory: Partial<AwardEntry> | null | undefined): AwardRecord[] =>
  Object.entries(awardHistory ?? {})
    .flatMap(([key, award]) => (key === 'timestamp' ? [] : [award as AwardRecord]))
    .sort((a, b) => (a.exerciseIndex ?? 0) - (b.exerciseIndex ?? 0))
