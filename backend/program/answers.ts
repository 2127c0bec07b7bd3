import type { LiftData, ProgramDetails, UserLiftingData, UserProgramData } from '#/model/detailsTypes'
import { isNewerEngine } from '#/model/engines'
import { sortTrainingDays } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'

// What the lifter's answers say about the whole program.

export type ProgramName = 'powerlifting' | 'powerbuilding' | 'equipped'

const PROGRAM_NAMES: readonly ProgramName[] = ['powerlifting', 'powerbuilding', 'equipped']

/** The newer engine asks for a goal of its own. A lifter who has only answered the older one's question keeps that goal. */
export function getProgramName(data: UserProgramData): ProgramName {
  const olderGoal = data.programIndex === 1 ? 'powerbuilding' : 'powerlifting'
  if (!isNewerEngine(data)) return olderGoal
  const named = PROGRAM_NAMES.find(name => data.programOrvane === `${name}Orvane`)
  return named ?? PROGRAM_NAMES[data.programIndexOrvane ?? -1] ?? olderGoal
}

/** A program that nobody gave a zone runs in UTC, not in the server's own zone. */
export const getZone = ({ userProgramData }: ProgramDetails): string => userProgramData.timezone || 'UTC'

/** Seven flags from Monday on. */
export function getWeekdayFlags(trainingDays: Partial<TrainingDays> | null | undefined): boolean[] {
  const flags = Array.from({ length: 7 }, () => false)
  for (const [, weekday] of sortTrainingDays(trainingDays)) flags[weekday - 1] = true
  return flags
}

/** Questions about a lift that have no answer, or one that nobody offers, count as the first answer. */
export function getLifts({ userLiftingData }: ProgramDetails): UserLiftingData {
  const known = (answer: number) => ([1, 2].includes(answer) ? answer : 0)
  const answered = (lift: LiftData): LiftData => ({
    ...lift,
    style: known(lift.style),
    weakness: known(lift.weakness),
  })
  const { squat, bench, deadlift } = userLiftingData
  return { ...userLiftingData, squat: answered(squat), bench: answered(bench), deadlift: answered(deadlift) }
}

export const isPowerbuilding = ({ userProgramData }: ProgramDetails): boolean =>
  getProgramName(userProgramData) === 'powerbuilding'

const UPPER_FOCUSES = ['LT', 'BI', 'CH', 'SH', 'TR'] as const
const LOWER_FOCUSES = ['CF', 'GL', 'HM', 'QD'] as const

/** The muscle groups that a powerbuilding lifter wants most; without a choice the chest and the quads. */
export const getUpperFocus = ({ powerbuilding }: UserProgramData) =>
  UPPER_FOCUSES[powerbuilding.upperFocus] ?? 'CH'
export const getLowerFocus = ({ powerbuilding }: UserProgramData) =>
  LOWER_FOCUSES[powerbuilding.lowerFocus] ?? 'QD'
