import { findLifterClass, type ClassifiedLift } from '#/data/lifterClasses'
import { dateToDate, formatCompactDay, getCalendarDay, getIsoWeekday, getMidnight } from '#/model/dates'
import type { SignUpState } from '#/state/slices/signUp'
import type {
  LiftData,
  UserBioData,
  UserLiftingData,
  UserNutritionData,
  UserProgramData,
} from '#/model/detailsTypes'
import { hasPrepWeek } from '#/model/trainingDays'

type Answers = Pick<SignUpState, 'userBioData' | 'userLiftingData' | 'userProgramData'> & {
  /** Some questionnaires don't ask for it. */
  userNutritionData?: UserNutritionData
  rehydratedExistingUserState?: boolean
}

/** The questionnaire's answers as they are stored. */
export interface SignUpPayload {
  userBioData: UserBioData
  userLiftingData: UserLiftingData
  userProgramData: UserProgramData
  /** Absent when the lifter has no nutrition targets. */
  userNutritionData?: UserNutritionData
}

/** No program can be made of the answers, however often it is tried. */
export class IncompleteAnswers extends Error {
  override name = 'IncompleteAnswers'
}

function readNumber(name: string, value: unknown): number {
  const number = Number.parseFloat(String(value))
  if (Number.isNaN(number)) throw new IncompleteAnswers(`The answer "${name}" is missing.`)
  return number
}

/** Whole years by the device's calendar. */
export function getAge(birthday: Date, now = new Date()): number {
  const dayNumber = (date: Date) => Number(formatCompactDay(getCalendarDay(date)))
  return Math.floor((dayNumber(now) - dayNumber(birthday)) / 10_000)
}

/** A date as an answer: after a restart of the app it is text, and text would be stored as text. */
export const withStoredBirthday = (bio: UserBioData): UserBioData => ({
  ...bio,
  birthday: bio.birthday && dateToDate(bio.birthday),
})

/** A rate of -1 marks that the questionnaire had no nutrition questions. */
const hasNutritionAnswers = (nutrition: UserNutritionData | undefined): nutrition is UserNutritionData =>
  !!nutrition && Number.parseFloat(String(nutrition.targetRateOfChange ?? -1)) !== -1

/** Somebody who has left the nutrition questions halfway has none yet. */
export const hasTargets = (nutrition: UserNutritionData | undefined): nutrition is UserNutritionData =>
  hasNutritionAnswers(nutrition) && Number.isFinite(nutrition.dailyCalorieTarget)

function prepareNutrition(nutrition: UserNutritionData): UserNutritionData {
  const { targetRateOfChange, protein, bodyfat, initialTdee } = nutrition
  const parse = (value: number | null) => (value === null ? null : readNumber('nutrition', value))
  return {
    ...nutrition,
    targetRateOfChange: readNumber('targetRateOfChange', targetRateOfChange),
    protein: parse(protein),
    bodyfat: parse(bodyfat),
    currentTdee: initialTdee,
  }
}

function prepareProgram(answers: UserProgramData, now: Date): UserProgramData {
  const { timezone, trainingDays, meetDate } = answers
  const today = getCalendarDay(now, timezone)
  const startDate = answers.startDate
    ? dateToDate(answers.startDate)
    : getMidnight(today - getIsoWeekday(today) + 1, timezone) // this week's Monday
  return {
    ...answers,
    startDate,
    meetDate: meetDate && getMidnight(getCalendarDay(dateToDate(meetDate), timezone), timezone),
    prepWeek: hasPrepWeek({ startDate, timezone, trainingDays }),
  }
}

/** Throws `IncompleteAnswers` when a weight, the height or a lift's max is missing. */
export function prepareSignUpPayload(answers: Answers, now = new Date()): SignUpPayload {
  const { userBioData: bio, userLiftingData: lifting, userNutritionData: nutrition } = answers
  const bodyweight = readNumber('bodyweight', bio.bodyweight)
  const goalWeight = readNumber('goalWeight', bio.goalWeight)
  const height = readNumber('height', bio.height)
  const hasNutrition = hasNutritionAnswers(nutrition)

  const classOf = (type: ClassifiedLift, weight: number) =>
    findLifterClass({ gender: bio.genderIndex ?? 0, bodyweight, type, weight })
  const classify = (lift: LiftData, type: ClassifiedLift): LiftData => {
    const max = readNumber(`${type} max`, lift.max)
    return { ...lift, max, class: classOf(type, max) }
  }
  const squat = classify(lifting.squat, 'Squat')
  const bench = classify(lifting.bench, 'Bench')
  const deadlift = classify(lifting.deadlift, 'Deadlift')

  return {
    userBioData: {
      ...withStoredBirthday(bio),
      height,
      age: bio.birthday ? getAge(dateToDate(bio.birthday), now) : bio.age,
      dietType: 2,
      dietGoal: -1,
      ...((hasNutrition || !answers.rehydratedExistingUserState) && { bodyweight, goalWeight }),
    },
    userLiftingData: {
      ...lifting,
      squat,
      bench,
      deadlift,
      lifterClass: classOf('Total', squat.max! + bench.max! + deadlift.max!),
    },
    userProgramData: prepareProgram(answers.userProgramData, now),
    ...(hasNutrition && { userNutritionData: prepareNutrition(nutrition) }),
  }
}
