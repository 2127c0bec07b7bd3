import type { ReadinessAnswer, ReadinessAnswers } from '#/engine/readiness'
import type { RehabAnswers } from '#/model/types'
import type { OverallField } from './questions'

/** All that a check-in asks, as it is stored. */
interface ReadinessCheckinAnswers extends ReadinessAnswers, Record<OverallField, ReadinessAnswer> {
  userBodyweight: string
  isOffDayCheckin: boolean
  sessionMindset: string
  /** Earlier answers may hold lifts in rehabilitation. The check-in itself doesn't ask for them. */
  rehab: RehabAnswers['movementsToRehab']
  rehabWeeks: RehabAnswers['rehabWeeks']
}

export type GivenAnswers = Partial<Omit<ReadinessCheckinAnswers, 'userBodyParts'>> & {
  userBodyParts?: Partial<ReadinessAnswers['userBodyParts']>
}

const AVERAGE: ReadinessAnswer = 2

const defaults: Omit<ReadinessCheckinAnswers, 'userBodyweight' | 'isOffDayCheckin'> = {
  userSleep: AVERAGE,
  userMotivation: AVERAGE,
  userBody: AVERAGE,
  userDiet: AVERAGE,
  userUpperBody: AVERAGE,
  userLowerBody: AVERAGE,
  sessionMindset: '',
  userBodyParts: {
    userPec: AVERAGE,
    userLat: AVERAGE,
    userLB: AVERAGE,
    userGlutes: AVERAGE,
    userQuads: AVERAGE,
  },
  rehab: { squat: false, bench: false, deadlift: false },
  rehabWeeks: { squat: 0, bench: 0, deadlift: 0 },
}

/**
 * A second check-in of a session begins with the answers of the first. They arrive when they like, and never take the place
 * of what the lifter has touched, nor of the bodyweight: the profile has that of the first, and its unit.
 */
export function joinAnswers(
  earlier: GivenAnswers | undefined,
  touched: GivenAnswers,
  today: Pick<ReadinessCheckinAnswers, 'userBodyweight' | 'isOffDayCheckin'>,
): ReadinessCheckinAnswers {
  return {
    ...defaults,
    ...earlier,
    ...today,
    ...touched,
    userBodyParts: { ...defaults.userBodyParts, ...earlier?.userBodyParts, ...touched.userBodyParts },
  }
}
