/*
 * Lists the screens that open over the tabs, each with the way it is presented and a function that
 * fetches its code. Reading the table fetches no screen listed with an inline import, since the
 * import stands inside a function and runs when that is called. Other entries take their function
 * from sharedScreens, or get it from loadQuestionnaire, which is called with the stack's name as
 * soon as this table is built. The functions have the shape that lazyScreen takes, and isInModal
 * reads the presentation.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import type { LoadScreen } from './lazyScreen'
import { loadQuestionnaire } from './questionnaires/loadQuestionnaire'
import { sharedScreens } from './settingsScreens'

/**
 * The choice reaches beyond the screen itself, because isInModal also looks at the screens below.
 * MeetDayReviewScreen is a card: over Base alone it isn't in a modal, but over EndOfProgramScreen,
 * which is modal, it is. Changing one entry from card to modal therefore changes the answer for
 * whatever is opened on top of it as well.
 */
type Presentation = 'card' | 'modal'

/**
 * The mapped type ties the table to MainRoutes: a route without an entry, or an entry without a
 * route, doesn't compile. Base is left out since it holds the tabs themselves and has no
 * presentation here. Code that looks up a name from the stack has to rule out Base first, as
 * isInModal does; otherwise it would read the first element of undefined and throw.
 */
type MainScreens = {
  /**
   * A pair is read by position, so the presentation has to come first; the labels only help the
   * reader. Because the load type is made from the same Name as the key, the compiler compares the
   * props of the module's default export with those of that very route. A component that needs
   * params which the route doesn't carry is rejected here, at its entry, instead of failing when
   * it is opened. A module without a default export is rejected in the same way.
   */
  [Name in Exclude<keyof MainRoutes, 'Base'>]: [
    presentation: Presentation,
    load: LoadScreen<NativeStackScreenProps<MainRoutes, Name>>,
  ]
}

/** What lies over the tabs. A screen is added as `['card', () => import('#/checkin/week/EndOfWeekScreen')]`. */
export const mainScreens: MainScreens = {
  EndOfWeekScreen: ['card', () => import('#/checkin/week/EndOfWeekScreen')],
  EndOfBlockScreen: ['card', () => import('#/checkin/block/review/EndOfBlockScreen')],
  MeetDayScreen: ['modal', () => import('#/checkin/meet/MeetDayScreen')],
  UpdateMaxScreen: ['modal', () => import('#/checkin/meet/UpdateMaxScreen')],
  MeetDayReviewScreen: ['card', () => import('#/checkin/meet/MeetDayReviewScreen')],
  EndOfProgramScreen: ['modal', () => import('#/checkin/meet/EndOfProgramScreen')],
  ModifyYourProgramStack: ['card', () => import('#/checkin/week/ModifyYourProgramStack')],

  TrainingDayScreen: ['modal', () => import('#/training/day/TrainingDayScreen')],
  GenerateWeekExercisesScreen: ['card', () => import('#/programming/weekEditor/GenerateWeekExercisesScreen')],
  OrvaneSwapExerciseScreen: ['modal', () => import('#/programming/slot/OrvaneSwapExerciseScreen')],

  NotificationsScreen: ['card', () => import('#/legacy/notifications/NotificationsScreen')],
  SettingsScreen: ['card', () => import('#/settings/home/SettingsScreen')],

  ChangeProgramStack: ['card', loadQuestionnaire('ChangeProgramStack')],
  ChangeOrvaneProgramStack: ['card', loadQuestionnaire('ChangeOrvaneProgramStack')],
  ChangeOrvaneProgramStackCurrentUser: ['card', loadQuestionnaire('ChangeOrvaneProgramStackCurrentUser')],
  SettingsStack: ['card', () => import('./SettingsStack')],
  ModifyGoalWeightStack: ['card', loadQuestionnaire('ModifyGoalWeightStack')],
  ModifyNutritionProgramStack: ['card', loadQuestionnaire('ModifyNutritionProgramStack')],
  ModifyIntensityProgramStack: ['card', loadQuestionnaire('ModifyIntensityProgramStack')],
  FreshStartStack: ['card', loadQuestionnaire('FreshStartStack')],
  ReplaceMicrocycleScreen: ['card', sharedScreens.ReplaceMicrocycleScreen],
  MicrocycleDetailScreen: ['card', sharedScreens.MicrocycleDetailScreen],
  MicrocycleDetailScreenAlt: ['card', sharedScreens.MicrocycleDetailScreenAlt],
  MicrocyclesHomeScreen: ['card', sharedScreens.MicrocyclesHomeScreen],
  MicrocyclesScreen: ['card', sharedScreens.MicrocyclesScreen],
  TrainingSplitScreen: ['card', sharedScreens.TrainingSplitScreen],
  AssignToBlockScreen: ['card', sharedScreens.AssignToBlockScreen],
  VolumeScreen: ['card', () => import('#/customization/design/VolumeScreen')],
  TrainingSplit: ['card', sharedScreens.TrainingSplit],
  TrainingSplitFlowScreen: ['card', sharedScreens.TrainingSplitFlowScreen],
  FinalizeTrainingSplitFlowScreen: [
    'card',
    () => import('#/splits/flow/planning/FinalizeTrainingSplitFlowScreen'),
  ],

  'Food you consumed': ['card', () => import('#/nutrition/search/FoodScreen')],
  MultiFoodScreen: ['card', () => import('#/nutrition/search/MultiFoodScreen')],
  'Add manual Food Entry': ['card', () => import('#/nutrition/search/AddManualFoodScreen')],
  BarcodeScannerScreen: ['card', () => import('#/nutrition/scanner/BarcodeScannerScreen')],
  EditDetailsScreen: ['card', () => import('#/nutrition/scanner/details/EditDetailsScreen')],
  'Voice Input Ai to Add': ['card', () => import('#/nutrition/voice/VoiceInputAiAdd')],
  BodyWeightHistoryScreen: ['card', () => import('#/nutrition/weight/BodyWeightHistoryScreen')],

  OldModifyGoalWeightStack: ['card', () => import('#/legacy/nutrition/OldModifyGoalWeightStack')],
  UpdateIntensityStack: ['card', () => import('#/legacy/training/UpdateIntensityStack')],
  OldModifyNutritionStack: ['card', () => import('#/legacy/nutrition/OldModifyNutritionStack')],
  ProfileSettingsStack: ['card', () => import('#/legacy/account/ProfileSettingsStack')],
  EmailSettingsStack: ['card', () => import('#/legacy/account/EmailSettingsStack')],
  PasswordSettingsStack: ['card', () => import('#/legacy/account/PasswordSettingsStack')],
  FineTuneMacrosStack: ['card', () => import('#/nutrition/fineTune/FineTuneMacrosStack')],
  FineTuneMacrosResults: ['card', () => import('#/nutrition/fineTune/FineTuneMacrosResults')],
  UpdateTrainingStack: ['card', () => import('#/legacy/training/UpdateTrainingStack')],
  'Modify Meet Date': ['card', () => import('#/legacy/account/ModifyMeetDate')],

  CopyProgram: ['card', () => import('#/settings/copy/CopyProgram')],

  AutoTimerPickerScreen: ['modal', () => import('#/workout/timer/AutoTimerPickerScreen')],
  PerformanceScreen: ['modal', () => import('#/workout/logging/PerformanceScreen')],
  NotesScreen: ['modal', () => import('#/workout/notes/NotesScreen')],
  GenericNotesScreen: ['modal', () => import('#/workout/notes/GenericNotesScreen')],
  'Preview Workout': ['modal', () => import('#/workout/screen/MainTrainingScreen')],
  ExerciseSettingsScreen: ['modal', () => import('#/exercises/settings/ExerciseSettingsScreen')],
  UpdateNumericValueScreen: ['modal', sharedScreens.UpdateNumericValueScreen],
  RecordMaxScreen: ['modal', () => import('#/workout/logging/RecordMaxScreen')],
  BenchmarkScreen: ['modal', () => import('#/exercises/benchmarks/BenchmarkScreen')],
  ExerciseHistoryScreen: ['modal', () => import('#/exercises/history/ExerciseHistoryScreen')],
  ExerciseSwap: ['modal', () => import('#/exercises/swap/ExerciseSwapScreen')],
  ExerciseIndex: ['modal', () => import('#/exercises/list/ExerciseIndexScreen')],
  'Create Exercise': ['modal', () => import('#/exercises/list/CreateExerciseScreen')],
}
