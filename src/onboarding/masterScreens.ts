/*
 * Puts together the legacy questionnaires from small groups of step names. The groups are spread
 * into one list for each flow, in the order of asking, and masterScreens turns each name into an
 * object. A flow without a list gives undefined there, which its optional keys make callers deal
 * with. The literal names survive through "as const", and MasterScreenName is drawn from them.
 */
import { FlowState } from '#/state/slices/flowState'

const bio = ['UserBioData', 'UserHeightWeight'] as const

/**
 * Apart from the other preferences because the partial training flows ask these without
 * UserIntensity.
 */
const blockPreferences = [
  'UserDeloadPreference',
  'UserBlockLengthPreference',
  'UserBlockOrDUPPreference',
  'UserCompPreference',
] as const
const preferences = ['UserRepPreference', 'UserIntensity', ...blockPreferences] as const

/**
 * Asked in the full flows and the full resets; the partial and quick start flows go without.
 */
const history = [
  'UserTrainingHistory',
  'UserHistoricWorkload',
  'UserRecovery',
  'UserSleep',
  'UserStress',
] as const

const schedule = [
  'TrainingDays',
  'UserMeetDay',
  'UserPeriodization',
  'UserBridgeBlocks',
  'UserMaxes',
  'UserTechnique',
  'UserWeaknesses',
] as const
/**
 * Differs from powerbuilding only in UserProgramFocus, which has to come right after
 * ProgramSelection there.
 */
const powerlifting = ['ProgramSelection', ...schedule] as const
const powerbuilding = ['ProgramSelection', 'UserProgramFocus', ...schedule] as const

/**
 * TargetWeight is not included, because the flows that maintain the weight end with these three
 * steps and skip that one.
 */
const nutritionEnd = ['PreferredDiet', 'Protein', 'Results'] as const
/**
 * The short way through: of the schedule it leaves out periodization, bridge blocks and
 * weaknesses, and it takes the place of the preferences and the history too. The powerbuilding
 * variants put UserProgramFocus before it.
 */
const quickStart = ['TrainingDays', 'UserMeetDay', 'UserMaxes', 'UserTechnique', 'BodyfatLevel'] as const
const goals = [...bio, 'GoalWeight', 'QuickStartUserObjective'] as const
/**
 * What the full nutrition flows ask between the goals and the program. The flows for training only
 * leave out BodyfatLevel and so spread the two groups themselves.
 */
const trainingWithoutProgram = ['BodyfatLevel', ...preferences, ...history] as const

/**
 * For example, NutritionAndPowerliftingMaintainQuickStart has 4 goals, 5 quick start steps and 3
 * at the end, 12 in all; its counterpart that does not maintain has TargetWeight as a thirteenth.
 * The training-only flows are the same with and without Maintain, as they have no TargetWeight to
 * drop.
 */
const lists = {
  [FlowState.NutritionAndPowerBuilding]: [
    ...goals,
    ...trainingWithoutProgram,
    ...powerbuilding,
    'TargetWeight',
    ...nutritionEnd,
  ],
  [FlowState.NutritionAndPowerBuildingMaintain]: [
    ...goals,
    ...trainingWithoutProgram,
    ...powerbuilding,
    ...nutritionEnd,
  ],
  [FlowState.NutritionAndPowerlifting]: [
    ...goals,
    ...trainingWithoutProgram,
    ...powerlifting,
    'TargetWeight',
    ...nutritionEnd,
  ],
  [FlowState.NutritionAndPowerliftingMaintain]: [
    ...goals,
    ...trainingWithoutProgram,
    ...powerlifting,
    ...nutritionEnd,
  ],
  [FlowState.TrainingOnlyAndPowerBuilding]: [...bio, ...preferences, ...history, ...powerbuilding],
  [FlowState.TrainingOnlyAndPowerBuildingMaintain]: [...bio, ...preferences, ...history, ...powerbuilding],
  [FlowState.TrainingOnlyAndPowerlifting]: [...bio, ...preferences, ...history, ...powerlifting],
  [FlowState.TrainingOnlyAndPowerliftingMaintain]: [...bio, ...preferences, ...history, ...powerlifting],
  [FlowState.TrainingFullResetPowerBuilding]: [
    ...bio,
    'GoalWeight',
    ...preferences,
    ...history,
    ...powerbuilding,
  ],
  [FlowState.TrainingFullResetPowerLifting]: [
    ...bio,
    'GoalWeight',
    ...preferences,
    ...history,
    ...powerlifting,
  ],
  [FlowState.TrainingPartialPowerBuilding]: ['UserRepPreference', ...blockPreferences, ...powerbuilding],
  [FlowState.TrainingPartialPowerlifting]: ['UserRepPreference', ...blockPreferences, ...powerlifting],
  [FlowState.NutritionAndPowerBuildingQuickStart]: [
    ...goals,
    'UserProgramFocus',
    ...quickStart,
    'TargetWeight',
    ...nutritionEnd,
  ],
  [FlowState.NutritionAndPowerBuildingMaintainQuickStart]: [
    ...goals,
    'UserProgramFocus',
    ...quickStart,
    ...nutritionEnd,
  ],
  [FlowState.NutritionAndPowerliftingQuickStart]: [...goals, ...quickStart, 'TargetWeight', ...nutritionEnd],
  [FlowState.NutritionAndPowerliftingMaintainQuickStart]: [...goals, ...quickStart, ...nutritionEnd],
  [FlowState.NutritionPartial]: [
    'UserWeight',
    'UpdateGoalWeight',
    'UpdateProtein',
    'UpdateTargetWeight',
    'PreferredDiet',
    'ModifyNutritionResults',
  ],
  [FlowState.NutritionPartialMaintain]: [
    'UserWeight',
    'UpdateGoalWeight',
    'UpdateProtein',
    'PreferredDiet',
    'ModifyNutritionResults',
  ],
  [FlowState.NutritionPartialCurrentUser]: [
    'UserWeight',
    'UpdateGoalWeight',
    'BodyfatLevel',
    'CurrentUserTargetWeight',
    ...nutritionEnd,
  ],
  [FlowState.NutritionPartialMaintainCurrentUser]: [
    'UserWeight',
    'UpdateGoalWeight',
    'BodyfatLevel',
    ...nutritionEnd,
  ],
  [FlowState.ModifyGoalWeight]: ['UserWeight', 'UpdateGoalWeight'],
  [FlowState.UpdateIntensity]: ['UserIntensitySettings'],
  [FlowState.ProfileSettings]: ['ProfileSettings'],
  [FlowState.EmailSettings]: ['EmailSettings'],
  [FlowState.PasswordSettings]: ['PasswordSettings'],
  [FlowState.OnBoarding]: ['OnBoarding'],
  [FlowState.FineTuneMacrosResults]: ['FineTuneMacrosResults'],
} as const

/** A step of the legacy questionnaires. */
export type MasterScreenName = (typeof lists)[keyof typeof lists][number] | 'UserGoal' | 'UpdateUserBioData'

export interface MasterScreen {
  name: MasterScreenName
}

/** The legacy questionnaires' steps, by what they are about. A few flows have none. */
export const masterScreens: { readonly [flow in FlowState]?: readonly MasterScreen[] } = Object.fromEntries(
  Object.entries(lists).map(([flow, names]) => [flow, names.map(name => ({ name }))]),
)
