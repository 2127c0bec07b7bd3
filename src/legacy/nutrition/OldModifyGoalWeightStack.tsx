/*
 * Runs the goal weight questionnaire by joining its list of steps, read once on load, to the two
 * screens that show them.
 */
import { masterScreens } from '#/onboarding/masterScreens'
import { FlowState } from '#/state/slices/flowState'
import { LegacyQuestionnaire, LegacyStack, type StepScreens } from '../flow/LegacyStack'
import { UpdateGoalWeight } from './UpdateGoalWeight'
import { UserWeight } from './UserWeight'

/**
 * The lookup may be undefined by its type; the `!` asserts that this flow has an entry.
 */
const steps = masterScreens[FlowState.ModifyGoalWeight]!
const screens: StepScreens = { UserWeight, UpdateGoalWeight }

export default function OldModifyGoalWeightStack() {
  return (
    <LegacyQuestionnaire flow={FlowState.ModifyGoalWeight}>
      <LegacyStack steps={steps} screens={screens} />
    </LegacyQuestionnaire>
  )
}
