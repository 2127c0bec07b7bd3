/*
 * Runs the nutrition questionnaire, with its steps worked out by a hook while rendering instead of
 * read from a fixed list.
 */
import { FlowState } from '#/state/slices/flowState'
import { LegacyQuestionnaire, LegacyStack, useFlowSteps, type StepScreens } from '../flow/LegacyStack'
import { ModifyNutritionResults } from './ModifyNutritionResults'
import { PreferredDiet } from './PreferredDiet'
import { Protein } from './Protein'
import { TargetWeight } from './TargetWeight'
import { UpdateGoalWeight } from './UpdateGoalWeight'
import { UserWeight } from './UserWeight'

/**
 * Keyed by step name, which for two entries differs from the component's name.
 */
const screens: StepScreens = {
  UserWeight,
  UpdateGoalWeight,
  UpdateProtein: Protein,
  UpdateTargetWeight: TargetWeight,
  PreferredDiet,
  ModifyNutritionResults,
}

/**
 * The hook is called in `Steps`, so it runs beneath the questionnaire wrapper and not beside it.
 */
export default function OldModifyNutritionStack() {
  return (
    <LegacyQuestionnaire flow={FlowState.NutritionPartial}>
      <Steps />
    </LegacyQuestionnaire>
  )
}

/** Who keeps their weight isn't asked how fast to change it. */
const Steps = () => <LegacyStack steps={useFlowSteps()} screens={screens} />
