/*
 * Runs the intensity page as a questionnaire of its own, with the steps that masterScreens lists
 * for UpdateIntensity.
 */
import { masterScreens } from '#/onboarding/masterScreens'
import { FlowState } from '#/state/slices/flowState'
import { LegacyStack } from '../flow/LegacyStack'
import UserIntensitySettings from './UserIntensitySettings'

const UpdateIntensityStack = () => (
  <LegacyStack steps={masterScreens[FlowState.UpdateIntensity]!} screens={{ UserIntensitySettings }} />
)
export default UpdateIntensityStack
