import { EmptyChartData, HighlightedContent } from '../../kit/blocks'
import type { TabContentProps } from './TabContentProps'

export const IntensityContent = (_: TabContentProps) => (
  <HighlightedContent>
    <EmptyChartData />
  </HighlightedContent>
)
