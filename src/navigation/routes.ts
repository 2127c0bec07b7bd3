import type { NavigatorScreenParams } from '@react-navigation/native'
import type { Schema } from 'yup'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { MeasuredFood } from '#/model/food'
import type {
  BenchmarkPair,
  ExerciseSettings,
  ExerciseStyle,
  SetPerformance,
  WeightUnit,
} from '#/model/exerciseTypes'
import type { CompetitionLift, LiftLandmarks, ProgramDayLift, ProgramWeek } from '#/model/types'
import type { BlockType } from '#/model/weekCode'

// Every route with what it is opened with. Types only, so that features can open each other's screens.

type WeekOfCheckIn = Pick<ProgramWeek, 'blockType' | 'blockVolume' | 'cycleID'> & { week: number }

/** Which day the nutrition screens log to: the one that its tab shows. */
interface FoodDay {
  /** Milliseconds since the epoch; now when absent. */
  currentDate?: number
  isFasting?: boolean
}

/** For a slot without an exercise, in place of another one, or in a slot of all weeks of a block type. */
export type SwapType = 'Select' | 'Swap' | 'PreferenceOnly'

export interface PerformanceRouteParams {
  /** Reps and effort are one value or [low, high]; -1 reps: as many as possible. Effort of accessories is in RIR. */
  expectedPerformance: { reps: number[]; rpe: number[]; weight: number[]; units: WeightUnit }
  actualPerformance?: SetPerformance
  previousPerformance?: SetPerformance
  sameProtocolAsPreviousSet?: boolean
  ignorePreviousPerformance?: boolean
  isAccessory?: boolean
  isLastSet?: boolean
  /** Of accessories that are done in turn, whose sets count from 0. */
  isComboSet?: boolean
  isBodyweight?: boolean
  isPerSide?: boolean
  is10RMTest?: boolean
  exerciseIndex: number
  /** The set's key in the lift's `performance`. */
  setIndex: number
  currentWeek: number
  currentDay: number
  exerciseType:
    | 'regularMainLift'
    | 'bridgeMainLift'
    | 'regularAccessory'
    | 'bridgeAccessory'
    | 'specialBridgeMovement'
    | 'setProgram'
  exerciseID: string
  lift: ProgramDayLift
  /** Absent: "notOrvane". */
  orvaneSetType?: string
  weightIncrement?: number
  exerciseStyle?: ExerciseStyle
  /** Seconds. */
  restTime?: number
  onPerformanceChange?: () => void
  isUsingPercentageOverride?: boolean
  currentSetPercentage?: number
}

export interface NumericValueRouteParams {
  header: { title: string; subtitle: string }
  textInput: {
    label: string
    value: number
    /** What "Reset to default" saves. */
    defaultValue: number
    /** A unit behind the value. */
    affix?: string
    validationMessage?: string
    customValidation?: Schema
    decimalDigits?: number
  }
  saveButton: { text: string; onSave: (value: number) => void | Promise<void> }
}

/** The lifts by name with their ratings: 0 to 4, and 5 for a deload. */
export type ProgramReadiness = [lift: string, rating: number][]

export type TrainingRoutes = {
  Train2HomeScreen: undefined
  GeneralWarmupScreen: undefined
  ReadinessCheckinScreen: { isOffDay?: boolean } | undefined
  MainTrainingScreen: { day?: number; week?: number; preview?: boolean } | undefined
  SessionReviewScreen: undefined
  AdjustReadinessRatingsScreen: {
    programReadiness: ProgramReadiness
    /** One for each lift. */
    initialDeloadToggles?: boolean[]
  }
}

/** How the lifter does one of the main lifts, in words. Empty where they haven't said it. */
export type MovementDetails = Record<'compStyle' | 'liftClass' | 'stickingPoint', string>

export type DashboardRoutes = {
  Dashboard: undefined
  ProgramReview: undefined
  'Movement Overview': {
    type: 'Squat' | 'Bench' | 'Deadlift'
    movementDetails: MovementDetails
    volumeData: LiftLandmarks
  }
}

export type NutritionRoutes = {
  'No Active': undefined
  /** Milliseconds since the epoch of the day to show; today when absent. */
  NutritionMain: { timestamp?: number } | undefined
}

export type TabRoutes = {
  DashboardTab: NavigatorScreenParams<DashboardRoutes> | undefined
  Train2Tab: NavigatorScreenParams<TrainingRoutes> | undefined
  NutritionTab: NavigatorScreenParams<NutritionRoutes> | undefined
  ProfileTab: undefined
}

type SplitRoutes = {
  MicrocyclesHomeScreen: undefined
  MicrocyclesScreen: { microcycleKey?: string } | undefined
  TrainingSplitScreen: { programName: string }
  AssignToBlockScreen: { microcycleKey: string }
  ReplaceMicrocycleScreen: { block: BlockType }
  MicrocycleDetailScreen: { item: CustomTrainingSplit; block: BlockType }
  MicrocycleDetailScreenAlt: { item: CustomTrainingSplit }
  TrainingSplit: undefined
  /** Without parameters it makes a new split. */
  TrainingSplitFlowScreen:
    | { type: 'key'; microcycleKey: string }
    | { type: 'duplicate-microcycle'; microcycle: CustomTrainingSplit }
    | undefined
}

export type SettingsRoutes = SplitRoutes & {
  NutritionScreen: undefined
  TrainingPreferenceScreen: undefined
  MyProgramScreen: undefined
  BarLoadWarmupsScreen: undefined
  UpdateTrainingPreferencesScreen: undefined
  UpdateNumericValueScreen: NumericValueRouteParams
  TrainingEngineScreen: { nextZandrelEngine: 'orvane' | 'pyrrel' | null } | undefined
  CopyProgramScreen: undefined
  AccountScreen: undefined
  UpdateEmailScreen: undefined
  ChangePasswordScreen: undefined
  AboutScreen: undefined
  MesocyclesHomeScreen: undefined
}

export type ModifyYourProgramRoutes = {
  LiftingStyleModScreen: undefined
  TrainingDaysModScreen: undefined
  LiftingWeaknessModScreen: undefined
  PowerbuildingDetailMod1Screen: undefined
  PowerbuildingDetailMod2Screen: undefined
  PowerbuildingDetailMod3Screen: undefined
}

/** The signed-in app. */
export type MainRoutes = SplitRoutes & {
  Base: NavigatorScreenParams<TabRoutes> | undefined

  EndOfWeekScreen: WeekOfCheckIn & { activeWeek: ProgramWeek; showReview?: boolean }
  EndOfBlockScreen: { currentBlock: number; isNewBlockScreen: boolean }
  MeetDayScreen: undefined
  UpdateMaxScreen: { lift: CompetitionLift; max: string; units: string }
  /** 0 pounds, 1 kilograms. */
  MeetDayReviewScreen: { userUnits: number } | undefined
  EndOfProgramScreen: WeekOfCheckIn | undefined
  ModifyYourProgramStack: NavigatorScreenParams<ModifyYourProgramRoutes>

  TrainingDayScreen: undefined
  GenerateWeekExercisesScreen: { activeWeek: ProgramWeek }
  /** Of a main lift in the stored week. */
  OrvaneSwapExerciseScreen: { week: number; day: number; liftID: number }

  NotificationsScreen: undefined
  SettingsScreen: undefined

  ChangeProgramStack: undefined
  ChangeOrvaneProgramStack: undefined
  ChangeOrvaneProgramStackCurrentUser: undefined
  SettingsStack: NavigatorScreenParams<SettingsRoutes>
  ModifyGoalWeightStack: undefined
  ModifyNutritionProgramStack: undefined
  ModifyIntensityProgramStack: undefined
  FreshStartStack: undefined
  VolumeScreen: { block: BlockType; microcycleKey?: string }
  FinalizeTrainingSplitFlowScreen: undefined

  'Food you consumed': FoodDay | undefined
  MultiFoodScreen: FoodDay | undefined
  'Add manual Food Entry': FoodDay & { searchString: string; manualEntry: true }
  BarcodeScannerScreen: FoodDay | undefined
  EditDetailsScreen: FoodDay & { foodItems: readonly MeasuredFood[] }
  'Voice Input Ai to Add': FoodDay | undefined
  BodyWeightHistoryScreen: undefined

  OldModifyGoalWeightStack: undefined
  UpdateIntensityStack: undefined
  OldModifyNutritionStack: undefined
  ProfileSettingsStack: undefined
  EmailSettingsStack: undefined
  PasswordSettingsStack: undefined
  FineTuneMacrosStack: undefined
  FineTuneMacrosResults: undefined
  UpdateTrainingStack: undefined
  'Modify Meet Date': undefined

  CopyProgram: undefined

  AutoTimerPickerScreen: { exercise: ExerciseSettings }
  PerformanceScreen: PerformanceRouteParams
  NotesScreen: { exercise: ExerciseSettings; notesType: 'Exercise' }
  GenericNotesScreen: {
    title?: string
    placeholder?: string
    text?: string
    /** Resolves with whether the text is saved; if not, the screen keeps it. */
    onSave: (text: string) => Promise<boolean>
  }
  'Preview Workout': { preview: true }
  ExerciseSettingsScreen: {
    exerciseID: string
    isExerciseSwap?: boolean
    swapType?: SwapType
    /** The lift gets warm-up sets. */
    isWarmup?: boolean
    onClose?: () => void
  }
  UpdateNumericValueScreen: NumericValueRouteParams
  RecordMaxScreen: { shortcode: string; initialUnits: WeightUnit; type: '1RM' | '10RM'; previousMax: number }
  BenchmarkScreen: {
    shortcode: string
    exerciseName: string
    block: 'hypertrophy' | 'strength'
    previousBenchmark: Partial<BenchmarkPair>
  }
  ExerciseHistoryScreen: { shortcode: string }
  ExerciseSwap: { swapType?: SwapType } | undefined
  ExerciseIndex: { swapType?: SwapType } | undefined
  /** Without an exercise it makes a new one. */
  'Create Exercise': { exercise?: ExerciseSettings | null; handleGoBack?: () => void } | undefined
}

/** Before signing in. */
export type AuthRoutes = {
  SplashScreen: undefined
  SignInScreen: undefined
  ForgotPasswordScreen: undefined
}

/** The root holds one of these at a time. */
export type RootRoutes = {
  InitializationLoading: undefined
  AfterAuthStack: NavigatorScreenParams<MainRoutes> | undefined
  PostSignUpStack: undefined
  /** `screen` names a question, such as "SexScreen". */
  QuestionnaireStack: { screen: string } | undefined
  AuthStack: NavigatorScreenParams<AuthRoutes> | undefined
}
