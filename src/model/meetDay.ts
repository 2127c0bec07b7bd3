import type { WeightUnit } from './exerciseTypes'
import type { CompetitionLift } from './types'

/** In the order in which they are lifted. */
export const COMPETITION_LIFTS = ['squat', 'bench', 'deadlift'] as const satisfies CompetitionLift[]
export const ATTEMPTS = ['first', 'second', 'third'] as const

/** The very exercises that are lifted at a meet. */
export const COMPETITION_EXERCISES = { squat: 'SQ0', bench: 'BN0', deadlift: 'DL0' } as const

export type AttemptKey = (typeof ATTEMPTS)[number]
export type AttemptStatus = 'pending' | 'pass' | 'miss'

export interface AttemptEntry {
  /** Kilograms, whatever the lifter looks at; not always a multiple of 2.5. */
  attempt: { weight: number; units: 'kg' }
  /** Absent: pending. */
  status?: AttemptStatus
}

export type LiftAttempts = Record<AttemptKey, AttemptEntry>

/** `program/meetDay`. A lifter who never opened the planner can still review their meet: then it has no attempts. */
export interface MeetDayRecord extends Partial<Record<CompetitionLift, LiftAttempts>> {
  /** Absent: pending. */
  status?: 'pending' | 'completed'
  /** What they think of their program, as the answer's number. */
  feedback?: Record<CompetitionLift, number>
  /** Their best lifts, as they typed them. */
  performance?: Record<CompetitionLift, { weight: string; units: WeightUnit }>
}
