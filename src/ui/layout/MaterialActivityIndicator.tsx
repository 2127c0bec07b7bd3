/*
 * Draws a spinner in the middle of a thin wash of the surface colour that is stretched over the
 * parent. The fill stands last in the style list, so containerStyle can move or resize the layer
 * but not recolour it.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'

export interface ActivityIndicatorProps {
  size?: 'small' | 'large'
  containerStyle?: StyleProp<ViewStyle>
}

/** Veils its parent and takes the touches meant for it. */
export function MaterialActivityIndicator({ size = 'large', containerStyle }: ActivityIndicatorProps) {
  const { colors } = useAppTheme()
  return (
    <View
      role="progressbar"
      accessibilityLabel="Loading"
      accessibilityViewIsModal
      style={[styles.layer, containerStyle, { backgroundColor: rgba(colors.surface, 0.25) }]}
    >
      <ActivityIndicator size={size} color={colors.primary} />
    </View>
  )
}

/**
 * absoluteFill is measured against the parent, and the zIndex lifts the layer over siblings that
 * come later in the tree.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2000, alignItems: 'center', justifyContent: 'center' },
})
