import { createUserBioData, createUserNutritionData, createUserProgramData } from '#/model/detailsDefaults'
import { createTrainingDays } from '#/model/trainingDays'
import { signUp, type SignUpState } from '#/state/slices/signUp'
import type { RootState } from '#/state/store'

/** For tests: a man of 30 who trains on four days and wants to lose 5 kg. */
export const userBioData = {
  ...createUserBioData(),
  genderIndex: 0,
  bodyweight: 80,
  goalWeight: 75,
  height: 180,
  birthday: { seconds: Date.now() / 1000 - 30.5 * 365.24 * 86_400, nanoseconds: 0 },
  lifeStress: 1,
}
export const userNutritionData = {
  ...createUserNutritionData(),
  currentDietGoal: 0,
  bodyfat: 15,
  targetRateOfChangePercent: 0.5,
  protein: 2.2,
  preferredDiet: 0,
}
export const userProgramData = {
  ...createUserProgramData(),
  trainingDays: createTrainingDays('monday', 'tuesday', 'thursday', 'friday'),
}

/** The store's state with their answers, some of them changed, and what is stored of them. */
export const answered = (changes: Partial<SignUpState> = {}, userProgram?: object) =>
  ({
    signUp: {
      ...signUp(undefined, { type: 'start' }),
      userBioData,
      userNutritionData,
      userProgramData,
      ...changes,
    },
    firestore: { data: { userProgram } },
  }) as unknown as RootState
