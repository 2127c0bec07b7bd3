/*
 * Turns a lifter's stored answers into the number of squat, bench and deadlift sessions to advise
 * each week. Bodyweight, gender and the maxes give a class for each lift; the average class,
 * shifted by height, picks a column of the default frequency table, and the training days pick the
 * row. The inputs and codes along the way are returned beside the three frequencies. Nothing is
 * stored or changed.
 */
import type { LiftData, UserBioData, UserProgramData } from '#/model/detailsTypes'
import type { CompetitionLift } from '#/model/types'
import { defaultFrequencyTableMainLifts } from '#/model/defaultVolume'
import { classifyHeight, getClassificationLevel, getProgramType, getTrainingHistoryKey } from './lifterCodes'
import { average, clamp } from '#/model/numberLists'
import { getClassification } from './strength'

interface Answers {
  userBioData?: Partial<UserBioData> | null
  userLiftingData?: { [K in CompetitionLift]?: Pick<LiftData, 'max'> | null } | null
  userProgramData?: Partial<UserProgramData> | null
}

/**
 * Follows the returned object, so a field added there shows up here by itself.
 */
export type AdvisedFrequency = ReturnType<typeof getOrvaneSystemAdvisedFrequency>

/**
 * The weekly sessions that the newer engine advises: many for lighter classes and short lifters, few for elite and
 * tall ones. While a program is being set up the questionnaire's answers stand in for its details.
 */
export function getOrvaneSystemAdvisedFrequency(
  details: Answers | null | undefined,
  questionnaire?: Answers | null,
) {
  // The fallback works by whole section: once the details hold bio data, a height missing from it
  // isn't taken from the questionnaire.
  const bioData = details?.userBioData ?? questionnaire?.userBioData
  const liftingData = details?.userLiftingData ?? questionnaire?.userLiftingData
  const programData = details?.userProgramData ?? questionnaire?.userProgramData

  const genderIndex = bioData?.genderIndex ?? 0
  const height = bioData?.height ?? 0
  const bodyweight = bioData?.bodyweight ?? 0
  const trainingHistory = bioData?.trainingHistory
  // Keeps the row lookup below within 3 to 6 days, which its non-null assertion relies on.
  const trainingDaysPerWeek = clamp(programData?.trainingDaysPerWeek ?? 3, 3, 6)

  // A lift without a max is classified as 0 and still counts in the average.
  const getMax = (lift: CompetitionLift) => liftingData?.[lift]?.max ?? 0
  const [squatMax, benchMax, deadliftMax] = [getMax('squat'), getMax('bench'), getMax('deadlift')]
  const classify = (max: number, name: 'Squat' | 'Bench' | 'Deadlift') =>
    getClassification(genderIndex, bodyweight, max, name, 'Raw')
  const squatClassification = classify(squatMax, 'Squat')
  const benchClassification = classify(benchMax, 'Bench')
  const deadliftClassification = classify(deadliftMax, 'Deadlift')
  const squatClass = getClassificationLevel(squatClassification)
  const benchClass = getClassificationLevel(benchClassification)
  const deadliftClass = getClassificationLevel(deadliftClassification)

  const userHeightClassification = classifyHeight(height)
  const averageClass = Math.round(average([squatClass, benchClass, deadliftClass]))
  // Classes 2, 2 and 1 average 1.67, rounded to 2; a height code of -1 makes the key 1. The clamp
  // matters at the ends, where 2 + 1 or 0 - 1 would leave the three columns.
  const athleteFrequencyKey = clamp(averageClass + userHeightClassification, 0, 2)
  const [squat, bench, deadlift] = defaultFrequencyTableMainLifts[trainingDaysPerWeek]![athleteFrequencyKey]!
  return {
    genderIndex,
    height,
    bodyweight,
    squatMax,
    benchMax,
    deadliftMax,
    userHeightClassification,
    squatClassification,
    benchClassification,
    deadliftClassification,
    squatClass,
    benchClass,
    deadliftClass,
    averageClass,
    athleteFrequencyKey,
    programType: getProgramType(programData?.programIndexOrvane),
    trainingHistory,
    trainingHistoryKey: getTrainingHistoryKey(trainingHistory),
    maxSquatFrequency: trainingDaysPerWeek <= 3 ? 2 : 3,
    defaultOrvaneSquatFrequency: squat!,
    defaultOrvaneBenchFrequency: bench!,
    defaultOrvaneDeadliftFrequency: deadlift!,
  }
}
