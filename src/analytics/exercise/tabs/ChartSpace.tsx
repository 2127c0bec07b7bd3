import type { ReactElement } from 'react'
import { View } from 'react-native'
import { EmptyChartData } from '../../kit/blocks'
import { CHART_WIDTH } from '../../kit/charts/chartWidth'
import { getChartDimensions } from '../../kit/charts/dimensions'
import type { ChartPoint } from '../../kit/periods'

interface ChartSpaceProps {
  data: readonly ChartPoint[]
  children: ReactElement
}

const { width, height } = getChartDimensions(CHART_WIDTH)

/** A period without points keeps its chart's place: what is below doesn't jump. */
export const ChartSpace = ({ data, children }: ChartSpaceProps) =>
  data.length ? (
    children
  ) : (
    <View style={{ width, height }}>
      <EmptyChartData />
    </View>
  )
