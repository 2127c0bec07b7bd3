import { masterScreens } from '#/onboarding/masterScreens'
import { FlowState } from '#/state/slices/flowState'
import { OlderQuestionnaire, OlderStack, type StepScreens } from '../flow/LegacyStack'
import { UpdateGoalWeight } from './UpdateGoalWeight'
import { UserWeight } from './UserWeight'

const steps = masterScreens[FlowState.ModifyGoalWeight]!
const screens: StepScreens = { UserWeight, UpdateGoalWeight }

export default function OldModifyGoalWeightStack() {
  return (
    <OlderQuestionnaire flow={FlowState.ModifyGoalWeight}>
      <OlderStack steps={steps} screens={screens} />
    </OlderQuestionnaire>
  )
}
