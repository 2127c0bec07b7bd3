/*
 * Draws the two guides of a drag: a dashed outline at the place where the bar would land, and an
 * area for deleting. Both stay mounted and read the shared values of the grid, fading in while
 * heldId is set and out when it is cleared. Nothing here changes those values, and neither guide
 * takes touches, so the drag itself is left undisturbed.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { mix } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { BarGrid } from './useBarDrag'

/** Shows where the bar that a finger holds would stand. */
export function DashedBar({
  grid: { positions, heldId, toPlace },
  style,
}: {
  grid: BarGrid
  style: StyleProp<ViewStyle>
}) {
  const { colors, cornerRadius } = useAppTheme()
  // The offsets have shared values of their own, so that they can run behind the target and be
  // animated towards it.
  const translateX = useSharedValue(0)
  const translateY = useSharedValue(0)
  // Runs again when the held bar or its position in the grid changes, and toPlace turns that
  // position into offsets.
  useAnimatedReaction(
    () => ({ id: heldId.get(), ...toPlace(positions.get()[heldId.get()]) }),
    ({ id, x, y }, before) => {
      // On release the offsets stay as they are, so the outline fades out where it last stood.
      if (!id) return
      const isNew = id !== before?.id // It appears under a bar, and then glides along.
      // A bar that is picked up again counts as new, because heldId was cleared in between.
      // Without the jump the outline would glide across the graph from its last place.
      translateX.set(isNew ? x : withTiming(x))
      translateY.set(isNew ? y : withTiming(y))
    },
  )
  // Only the opacity is animated here. The offsets are already animated by the reaction above,
  // which sets them.
  const place = useAnimatedStyle(() => ({
    opacity: withTiming(heldId.get() ? 1 : 0),
    transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }],
  }))
  return (
    <Animated.View
      style={[
        styles.dashed,
        {
          borderRadius: cornerRadius.XXS,
          borderColor: colors.onSurface,
          backgroundColor: colors.inverseTintLightest,
        },
        style,
        place,
      ]}
    />
  )
}

/** Bars that are dropped here are deleted. It shows while a finger holds one. */
export function DeleteSection({
  grid: { heldId, isNearDeleteIcon },
  style,
}: {
  grid: BarGrid
  style: StyleProp<ViewStyle>
}) {
  const { colors, cornerRadius } = useAppTheme()
  const shown = useAnimatedStyle(() => ({ opacity: withTiming(heldId.get() ? 1 : 0) }))
  // Applied to the inner view, so the icon grows by half when a bar comes near while the dashed
  // area keeps its size.
  const grown = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(isNearDeleteIcon.get() ? 1.5 : 1) }],
  }))
  return (
    <Animated.View
      style={[
        styles.dashed,
        styles.delete,
        {
          borderRadius: cornerRadius.XXS,
          borderColor: colors.error,
          backgroundColor: mix(0.12, colors.error, colors.bgSecondary),
        },
        style,
        shown,
      ]}
    >
      <Animated.View style={grown}>
        <SvgIcon type="trash" strokeWidth={1} semanticColor="errorContainer" />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  dashed: { position: 'absolute', borderWidth: 1.5, borderStyle: 'dashed', pointerEvents: 'none' },
  delete: { left: 0, right: 0, bottom: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
})
