import type { StoredDate } from './dates'
import type { WeightUnit } from './exerciseTypes'
import type { MainLift, RehabAnswers, SessionLength } from './types'

/** `readiness/{programId}_{W}_{D}`: how a session began and how it went. */
export interface ReadinessCheckin {
  week: number
  day: number
  date: StoredDate
  initialScore?: Partial<Record<MainLift | 'score', number>>
  /** What each answer was worth. */
  dataPoints?: object
  /** All answers, for a second check-in of the same session. */
  dataValues?: CheckinAnswers
  bodyweight?: Bodyweight
  rehab?: RehabAnswers | false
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

/** The answers that are read again later, each 0 to 4. */
export interface CheckinAnswers {
  userSleep?: number
  userMotivation?: number
  /** Where there are any, they hold over the scores beside the answers. */
  finalScore?: Partial<Record<MainLift, number>>
}

export interface Bodyweight {
  /** As it was typed. */
  weight: string
  units: WeightUnit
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
