/*
 * Draws the upright line between a plot and the labels at its right, as an SVG element that needs
 * an `Svg` around it.
 */
import { Line } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { STROKE_WIDTH } from './strokeWidth'

interface YAxisBorderProps {
  width: number
  height: number
  /** The room for the labels at the right of the plot. */
  yAxisFrameWidth: number
}

export function YAxisBorder({ width, height, yAxisFrameWidth }: YAxisBorderProps) {
  const { colors } = useAppTheme()
  // With a width of 300 and 40 for the labels, the line stands at 260.
  const x = width - yAxisFrameWidth
  return (
    <Line
      x1={x}
      x2={x}
      y1={STROKE_WIDTH}
      y2={height - STROKE_WIDTH}
      stroke={colors.outlineVariant}
      strokeWidth={STROKE_WIDTH}
    />
  )
}
