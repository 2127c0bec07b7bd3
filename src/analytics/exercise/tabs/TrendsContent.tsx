import { EmptyChartData, HighlightedContent } from '../../kit/blocks'
import type { TabContentProps } from './TabContentProps'

export const TrendsContent = (_: TabContentProps) => (
  <HighlightedContent>
    <EmptyChartData />
  </HighlightedContent>
)
