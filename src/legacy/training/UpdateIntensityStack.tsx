import { masterScreens } from '#/onboarding/masterScreens'
import { FlowState } from '#/state/slices/flowState'
import { OlderStack } from '../flow/LegacyStack'
import UserIntensitySettings from './UserIntensitySettings'

const UpdateIntensityStack = () => (
  <OlderStack steps={masterScreens[FlowState.UpdateIntensity]!} screens={{ UserIntensitySettings }} />
)
export default UpdateIntensityStack
