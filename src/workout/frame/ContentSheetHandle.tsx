/*
 * Draws the rounded top edge of the sheet with its handle bar, which fades as the sheet rises.
 */
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { HandleBar } from '#/ui/sheets/HandleBar'
import { BELOW_HEADER, BELOW_TITLE } from './sheetStops'

export function ContentSheetHandle({ animatedIndex }: { animatedIndex: SharedValue<number> }) {
  const { colors, cornerRadius } = useAppTheme()
  // Fully visible up to the stop below the title and gone at the one below the header. Only the
  // bar fades; the surface around it stays.
  const bar = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [BELOW_TITLE, BELOW_HEADER], [1, 0], Extrapolation.CLAMP),
  }))
  return (
    <Animated.View
      style={{
        backgroundColor: colors.surface,
        borderTopLeftRadius: cornerRadius.XXL,
        borderTopRightRadius: cornerRadius.XXL,
      }}
    >
      <Animated.View style={bar}>
        <HandleBar />
      </Animated.View>
    </Animated.View>
  )
}
