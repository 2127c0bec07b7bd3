import { Rect } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { STROKE_WIDTH } from './strokeWidth'

/** The line around a plot, just inside a drawing of this size. */
export function Frame({ width, height }: { width: number; height: number }) {
  const { colors } = useAppTheme()
  return (
    <Rect
      x={STROKE_WIDTH}
      y={STROKE_WIDTH}
      width={Math.max(0, width - 2 * STROKE_WIDTH)}
      height={Math.max(0, height - 2 * STROKE_WIDTH)}
      rx={8}
      fill="none"
      stroke={colors.outlineVariant}
      strokeWidth={STROKE_WIDTH}
    />
  )
}
