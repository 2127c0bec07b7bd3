import { FlowState } from '#/state/slices/flowState'
import { OlderQuestionnaire, OlderStack, useFlowSteps, type StepScreens } from '../flow/LegacyStack'
import { ModifyNutritionResults } from './ModifyNutritionResults'
import { PreferredDiet } from './PreferredDiet'
import { Protein } from './Protein'
import { TargetWeight } from './TargetWeight'
import { UpdateGoalWeight } from './UpdateGoalWeight'
import { UserWeight } from './UserWeight'

const screens: StepScreens = {
  UserWeight,
  UpdateGoalWeight,
  UpdateProtein: Protein,
  UpdateTargetWeight: TargetWeight,
  PreferredDiet,
  ModifyNutritionResults,
}

export default function OldModifyNutritionStack() {
  return (
    <OlderQuestionnaire flow={FlowState.NutritionPartial}>
      <Steps />
    </OlderQuestionnaire>
  )
}

/** Who keeps his weight isn't asked how fast to change it. */
const Steps = () => <OlderStack steps={useFlowSteps()} screens={screens} />
