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
import { AgeScreen } from '#/onboarding/questions/AgeScreen'
import { BlockLengthScreen } from '#/onboarding/questions/BlockLengthScreen'
import { BlockPreferenceScreen } from '#/onboarding/questions/BlockPreferenceScreen'
import { BridgeBlockScreen } from '#/onboarding/questions/BridgeBlockScreen'
import { CompPreferenceScreen } from '#/onboarding/questions/CompPreferenceScreen'
import { CurrentMaxesScreen } from '#/onboarding/questions/CurrentMaxesScreen'
import { DeloadPreferenceScreen } from '#/onboarding/questions/DeloadPreferenceScreen'
import { FocusOrvaneScreen } from '#/onboarding/questions/FocusOrvaneScreen'
import { FocusScreen } from '#/onboarding/questions/FocusScreen'
import { FrequencyCheckpointOrvaneScreen } from '#/onboarding/questions/FrequencyCheckpointOrvaneScreen'
import {
  FrequencyPreferenceOrvanePowerbuildingScreen,
  FrequencyPreferenceOrvanePowerliftingScreen,
} from '#/onboarding/questions/FrequencyPreferenceOrvaneScreens'
import { FrequencyPreferencePowerbuildingScreen } from '#/onboarding/questions/FrequencyPreferencePowerbuildingScreen'
import { FrequencyPreferencePowerliftingScreen } from '#/onboarding/questions/FrequencyPreferencePowerliftingScreen'
import { HeightScreen } from '#/onboarding/questions/HeightScreen'
import { HistoricRecoveryScreen } from '#/onboarding/questions/HistoricRecoveryScreen'
import { HistoricWorkloadScreen } from '#/onboarding/questions/HistoricWorkloadScreen'
import { IntensityPreferenceScreen } from '#/onboarding/questions/IntensityPreferenceScreen'
import { LifeStressScreen } from '#/onboarding/questions/LifeStressScreen'
import { LiftingStyleScreen } from '#/onboarding/questions/LiftingStyleScreen'
import { LiftingWeaknessScreen } from '#/onboarding/questions/LiftingWeaknessScreen'
import { MeetDateScreen } from '#/onboarding/questions/MeetDateScreen'
import { PeriodizationStylesScreen } from '#/onboarding/questions/PeriodizationStylesScreen'
import {
  PowerbuildingDetail1Screen,
  PowerbuildingDetail2Screen,
  PowerbuildingDetail3Screen,
} from '#/onboarding/questions/PowerbuildingDetailScreens'
import { RepPreferenceScreen } from '#/onboarding/questions/RepPreferenceScreen'
import { SexScreen } from '#/onboarding/questions/SexScreen'
import { SleepScreen } from '#/onboarding/questions/SleepScreen'
import { TrainingDaysScreen } from '#/onboarding/questions/TrainingDaysScreen'
import { TrainingDaysStartDateScreen } from '#/onboarding/questions/TrainingDaysStartDateScreen'
import { TrainingHistoryScreen } from '#/onboarding/questions/TrainingHistoryScreen'
import { UnitsScreen } from '#/onboarding/questions/UnitsScreen'
import { WeightScreen } from '#/onboarding/questions/WeightScreen'
import { ZandrelEngineSelectionScreen } from '#/onboarding/questions/ZandrelEngineSelectionScreen'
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
