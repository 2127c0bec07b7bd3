import type { ReactElement } from 'react'
import { View } from 'react-native'
import { EmptyChartData } from './blocks'
import { CHART_WIDTH } from './charts/chartWidth'
import { getChartDimensions } from './charts/dimensions'
import type { ChartPoint } from './periods'

interface ChartSpaceProps {
  data: readonly ChartPoint[]
  /** Of the band below the chart. */
  legendHeight?: number
  children: ReactElement
}

const { width, height } = getChartDimensions(CHART_WIDTH)

/** A period without points keeps its chart's place: what is below doesn't jump. */
export const ChartSpace = ({ data, legendHeight = 0, children }: ChartSpaceProps) =>
  data.length ? (
    children
  ) : (
    <View style={{ width, height: height + legendHeight }}>
      <EmptyChartData />
    </View>
  )
