/*
 * Draws the small triangles that join a callout to the element it explains.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'

/**
 * Also used by `Callout` to keep the pointer clear of the card's rounded corners.
 */
export const POINTER_WIDTH = 23.8

interface PointerProps {
  color: SemanticColor
  style?: StyleProp<ViewStyle>
}

/** A triangle: an empty view between whose borders the bottom one tapers. */
export function UpPointer({ color, style }: PointerProps) {
  const { colors } = useAppTheme()
  return <View style={[styles.triangle, { borderBottomColor: colors[color] }, style]} />
}

/**
 * The rotation sits on an inner view because a `transform` in `style` would replace it; `Callout`
 * passes one to shift the pointer sideways.
 */
export const DownPointer = ({ color, style }: PointerProps) => (
  <View style={style}>
    <UpPointer color={color} style={styles.turned} />
  </View>
)

/**
 * Two side borders of 11.9 make up the width of 23.8, and the bottom border makes the height of
 * 17.
 */
const styles = StyleSheet.create({
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: POINTER_WIDTH / 2,
    borderRightWidth: POINTER_WIDTH / 2,
    borderBottomWidth: 17,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  turned: { transform: [{ rotate: '180deg' }] },
})
