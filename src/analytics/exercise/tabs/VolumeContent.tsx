import { EmptyChartData, HighlightedContent } from '../../kit/blocks'
import type { TabContentProps } from './TabContentProps'

export const VolumeContent = (_: TabContentProps) => (
  <HighlightedContent>
    <EmptyChartData />
  </HighlightedContent>
)
