import type { StoredDate } from './dates'
import type { MainLift, SessionLength } from './types'

/** `readiness/{programId}_{W}_{D}`: how a session began and how it went. */
export interface ReadinessCheckin {
  week: number
  day: number
  date: StoredDate
  initialScore?: Partial<Record<MainLift | 'score', number>>
  sessionMindset?: string

  // Written when the session is finished.
  /** How the loads had to change, in points of the score. */
  adjustments?: Record<MainLift, number>
  finalScore?: Partial<Record<MainLift, number>>
  postSessionReview?: PostSessionReview
  sessionLength?: SessionLength
  sessionStart?: StoredDate
  sessionEnd?: StoredDate
}

export interface PostSessionReview {
  /** 5 to 10. */
  sessionRPE?: number
  ableToComplete?: boolean
  /** 0 too hard as written, 1 out of time, 2 other. */
  unableReason?: number
  sessionPositive?: string
  sessionNegative?: string
}
