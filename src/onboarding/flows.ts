/** What every questionnaire asks, in its order. A step is named after its screen, which `questionScreens.ts` loads. */
export const onboardingSteps = [
  'CreateAccountSuccessScreen',
  'SexScreen',
  'AgeScreen',
  'UnitsScreen',
  'HeightScreen',
  'WeightScreen',
  'QuantitativeSupportScreen',
  'GoalWeightScreen',
  'BodyFatScreen',
  'HealthBenefitsScreen',
  'TrainingHistoryScreen',
  'HistoricWorkloadScreen',
  'HistoricRecoveryScreen',
  'SleepScreen',
  'LifeStressScreen',
  'TestimonialScreen',
  'FocusOrvaneScreen',
  'FrequencyPreferenceOrvanePowerliftingScreen',
  'FrequencyPreferenceOrvanePowerbuildingScreen',
  'TrainingDaysScreen',
  'TrainingDaysStartDateScreen',
  'AppealGraphScreen',
  'MeetDateScreen',
  'CurrentMaxesScreen',
  'LiftingStyleScreen',
  'LiftingWeaknessScreen',
  'FrequencyCheckpointOrvaneScreen',
  'WeightChangeScreen',
  'PreferredDietScreen',
  'ProteinLevelScreen',
  'SummaryOfTraining1Screen',
  'SummaryOfTraining2Screen',
] as const

/** Come first for a visitor who has no account yet. */
export const accountSteps = ['IntentionScreen', 'CreateAccountScreen'] as const

/**
 * Goes whole into the Pyrrel steps and changeOrvaneProgramSteps. The list for current users names
 * the last two itself, because it leaves out the question on the days.
 */
const scheduleSteps = ['TrainingDaysScreen', 'TrainingDaysStartDateScreen', 'MeetDateScreen'] as const
/**
 * Kept apart from CurrentMaxesScreen, since changeOrvaneProgramSteps puts the frequency checkpoint
 * between them.
 */
const liftSteps = ['LiftingStyleScreen', 'LiftingWeaknessScreen'] as const

/**
 * Begins both Orvane lists for a change of program. onboardingSteps spells out the same three in
 * the same order, so a change here has to be made there too.
 */
const focusOrvaneSteps = [
  'FocusOrvaneScreen',
  'FrequencyPreferenceOrvanePowerliftingScreen',
  'FrequencyPreferenceOrvanePowerbuildingScreen',
] as const

const blockPreferenceSteps = ['BlockPreferenceScreen', 'BlockLengthScreen', 'DeloadPreferenceScreen'] as const

/** Everything that the older engine wants to know about a program. */
const pyrrelProgramSteps = [
  'FocusScreen',
  'PowerbuildingDetail1Screen',
  'PowerbuildingDetail2Screen',
  'PowerbuildingDetail3Screen',
  'FrequencyPreferencePowerliftingScreen',
  'FrequencyPreferencePowerbuildingScreen',
  ...scheduleSteps,
  'PeriodizationStylesScreen',
  'BridgeBlockScreen',
  'CurrentMaxesScreen',
  ...liftSteps,
] as const

/**
 * The first step decides on the engine, and the choice of Orvane leaves for a stack of its own.
 * The steps after it are therefore those of a lifter who picks Pyrrel.
 */
export const changeProgramSteps = [
  'ZandrelEngineSelectionScreen',
  'RepPreferenceScreen',
  'CompPreferenceScreen',
  ...blockPreferenceSteps,
  ...pyrrelProgramSteps,
] as const

export const changeOrvaneProgramSteps = [
  ...focusOrvaneSteps,
  ...scheduleSteps,
  'CurrentMaxesScreen',
  'FrequencyCheckpointOrvaneScreen',
  ...liftSteps,
] as const

/** For a lifter who already has block preferences, where the days and frequencies stand. */
export const changeOrvaneProgramCurrentUserSteps = [
  ...focusOrvaneSteps,
  'TrainingDaysStartDateScreen',
  'MeetDateScreen',
  'CurrentMaxesScreen',
  ...liftSteps,
] as const

/**
 * Asks about the body and the training history again before the program, and has no choice of
 * engine. CurrentMaxesScreen comes in with pyrrelProgramSteps, so it is not named here.
 */
export const freshStartSteps = [
  'SexScreen',
  'AgeScreen',
  'UnitsScreen',
  'HeightScreen',
  'WeightScreen',
  'RepPreferenceScreen',
  'CompPreferenceScreen',
  'IntensityPreferenceScreen',
  ...blockPreferenceSteps,
  'TrainingHistoryScreen',
  'HistoricWorkloadScreen',
  'HistoricRecoveryScreen',
  'SleepScreen',
  'LifeStressScreen',
  ...pyrrelProgramSteps,
] as const

export const modifyIntensitySteps = ['IntensityPreferenceScreen'] as const

export const modifyGoalWeightSteps = ['WeightScreen', 'GoalWeightScreen'] as const

/**
 * Unlike in onboardingSteps, the body fat comes before the goal weight here. The results screen at
 * the end is in no other list.
 */
export const modifyNutritionSteps = [
  'WeightScreen',
  'BodyFatScreen',
  'GoalWeightScreen',
  'WeightChangeScreen',
  'PreferredDietScreen',
  'ProteinLevelScreen',
  'ModifyNutritionResultsScreen',
] as const

/**
 * Names five of the lists. The other four hold only steps that also occur in these, so a screen
 * added to one of those alone is missing from this type until its list joins the union.
 */
export type QuestionnaireStep =
  | (typeof onboardingSteps)[number]
  | (typeof accountSteps)[number]
  | (typeof changeProgramSteps)[number]
  | (typeof freshStartSteps)[number]
  | (typeof modifyNutritionSteps)[number]
