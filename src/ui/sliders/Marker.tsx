/*
 * Draws one small dot at a given distance from its parent's left edge. The caller's `style` comes
 * last, so it can replace the usual colour, and the remaining view props go to the view.
 */
import { View, type ViewProps } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { MARKER_SIZE } from './materialScale'

interface MarkerProps extends ViewProps {
  size?: number
  /** Its left edge. */
  position: number
}

/** A tick mark on a slider's bar. */
export function Marker({ size = MARKER_SIZE, position, style, ...view }: MarkerProps) {
  const { colors } = useAppTheme()
  return (
    <View
      {...view}
      style={[
        {
          position: 'absolute',
          left: position,
          width: size,
          height: size,
          borderRadius: size,
          backgroundColor: colors.onSurfaceVariant,
        },
        style,
      ]}
    />
  )
}
