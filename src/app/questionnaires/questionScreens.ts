import type { ComponentType } from 'react'
import { BodyFatScreen } from '#/nutrition/questions/BodyFatScreen'
import { GoalWeightScreen } from '#/nutrition/questions/GoalWeightScreen'
import { ModifyNutritionResultsScreen } from '#/nutrition/questions/ModifyNutritionResultsScreen'
import { PreferredDietScreen } from '#/nutrition/questions/PreferredDietScreen'
import { ProteinLevelScreen } from '#/nutrition/questions/ProteinLevelScreen'
import { WeightChangeScreen } from '#/nutrition/questions/WeightChangeScreen'
import { CreateAccountScreen } from '#/onboarding/account/CreateAccountScreen'
import { CreateAccountSuccessScreen } from '#/onboarding/account/CreateAccountSuccessScreen'
import { IntentionScreen } from '#/onboarding/account/IntentionScreen'
import { AppealGraphScreen } from '#/onboarding/checkpoints/AppealGraphScreen'
import { HealthBenefitsScreen } from '#/onboarding/checkpoints/HealthBenefitsScreen'
import { QuantitativeSupportScreen } from '#/onboarding/checkpoints/QuantitativeSupportScreen'
import { TestimonialScreen } from '#/onboarding/checkpoints/TestimonialScreen'
import type { QuestionnaireStep } from '#/onboarding/flows'
import { AgeScreen } from '#/onboarding/questions/body/AgeScreen'
import { BlockLengthScreen } from '#/onboarding/questions/program/BlockLengthScreen'
import { BlockPreferenceScreen } from '#/onboarding/questions/program/BlockPreferenceScreen'
import { BridgeBlockScreen } from '#/onboarding/questions/program/BridgeBlockScreen'
import { CompPreferenceScreen } from '#/onboarding/questions/program/CompPreferenceScreen'
import { CurrentMaxesScreen } from '#/onboarding/questions/lifts/CurrentMaxesScreen'
import { DeloadPreferenceScreen } from '#/onboarding/questions/program/DeloadPreferenceScreen'
import { FocusOrvaneScreen } from '#/onboarding/questions/program/FocusOrvaneScreen'
import { FocusScreen } from '#/onboarding/questions/program/FocusScreen'
import { FrequencyCheckpointOrvaneScreen } from '#/onboarding/questions/schedule/FrequencyCheckpointOrvaneScreen'
import {
  FrequencyPreferenceOrvanePowerbuildingScreen,
  FrequencyPreferenceOrvanePowerliftingScreen,
} from '#/onboarding/questions/schedule/FrequencyPreferenceOrvaneScreens'
import { FrequencyPreferencePowerbuildingScreen } from '#/onboarding/questions/schedule/FrequencyPreferencePowerbuildingScreen'
import { FrequencyPreferencePowerliftingScreen } from '#/onboarding/questions/schedule/FrequencyPreferencePowerliftingScreen'
import { HeightScreen } from '#/onboarding/questions/body/HeightScreen'
import { HistoricRecoveryScreen } from '#/onboarding/questions/recovery/HistoricRecoveryScreen'
import { HistoricWorkloadScreen } from '#/onboarding/questions/recovery/HistoricWorkloadScreen'
import { IntensityPreferenceScreen } from '#/onboarding/questions/program/IntensityPreferenceScreen'
import { LifeStressScreen } from '#/onboarding/questions/recovery/LifeStressScreen'
import { LiftingStyleScreen } from '#/onboarding/questions/lifts/LiftingStyleScreen'
import { LiftingWeaknessScreen } from '#/onboarding/questions/lifts/LiftingWeaknessScreen'
import { MeetDateScreen } from '#/onboarding/questions/schedule/MeetDateScreen'
import { PeriodizationStylesScreen } from '#/onboarding/questions/program/PeriodizationStylesScreen'
import {
  PowerbuildingDetail1Screen,
  PowerbuildingDetail2Screen,
  PowerbuildingDetail3Screen,
} from '#/onboarding/questions/program/PowerbuildingDetailScreens'
import { RepPreferenceScreen } from '#/onboarding/questions/program/RepPreferenceScreen'
import { SexScreen } from '#/onboarding/questions/body/SexScreen'
import { SleepScreen } from '#/onboarding/questions/recovery/SleepScreen'
import { TrainingDaysScreen } from '#/onboarding/questions/schedule/TrainingDaysScreen'
import { TrainingDaysStartDateScreen } from '#/onboarding/questions/schedule/TrainingDaysStartDateScreen'
import { TrainingHistoryScreen } from '#/onboarding/questions/recovery/TrainingHistoryScreen'
import { UnitsScreen } from '#/onboarding/questions/body/UnitsScreen'
import { WeightScreen } from '#/onboarding/questions/body/WeightScreen'
import { ZandrelEngineSelectionScreen } from '#/onboarding/questions/program/ZandrelEngineSelectionScreen'
import { SummaryOfTraining1Screen } from '#/onboarding/summary/SummaryOfTraining1Screen'
import { SummaryOfTraining2Screen } from '#/onboarding/summary/SummaryOfTraining2Screen'

/** The screens of the questionnaires' steps. */
export const questionScreens: Record<QuestionnaireStep, ComponentType> = {
  IntentionScreen,
  CreateAccountScreen,
  CreateAccountSuccessScreen,
  QuantitativeSupportScreen,
  HealthBenefitsScreen,
  TestimonialScreen,
  AppealGraphScreen,
  SummaryOfTraining1Screen,
  SummaryOfTraining2Screen,
  SexScreen,
  AgeScreen,
  UnitsScreen,
  HeightScreen,
  WeightScreen,
  TrainingHistoryScreen,
  HistoricWorkloadScreen,
  HistoricRecoveryScreen,
  SleepScreen,
  LifeStressScreen,
  ZandrelEngineSelectionScreen,
  RepPreferenceScreen,
  IntensityPreferenceScreen,
  FocusScreen,
  PowerbuildingDetail1Screen,
  PowerbuildingDetail2Screen,
  PowerbuildingDetail3Screen,
  FrequencyPreferencePowerliftingScreen,
  FrequencyPreferencePowerbuildingScreen,
  TrainingDaysScreen,
  PeriodizationStylesScreen,
  GoalWeightScreen,
  BodyFatScreen,
  WeightChangeScreen,
  PreferredDietScreen,
  ProteinLevelScreen,
  ModifyNutritionResultsScreen,
  FocusOrvaneScreen,
  FrequencyPreferenceOrvanePowerliftingScreen,
  FrequencyPreferenceOrvanePowerbuildingScreen,
  TrainingDaysStartDateScreen,
  MeetDateScreen,
  CurrentMaxesScreen,
  LiftingStyleScreen,
  LiftingWeaknessScreen,
  FrequencyCheckpointOrvaneScreen,
  CompPreferenceScreen,
  BlockPreferenceScreen,
  BlockLengthScreen,
  DeloadPreferenceScreen,
  BridgeBlockScreen,
}
