import type { DimensionValue } from 'react-native'
import { HorizontalProgressBar } from '#/ui/progress/HorizontalProgressBar'

/** How far the lifter has come in a paged flow, such as "40%". */
export const FlowProgress = ({ progress }: { progress: DimensionValue }) => (
  <HorizontalProgressBar
    progress={progress}
    backgroundColor="surfaceContainer"
    progressColor="inverseSurface"
  />
)
