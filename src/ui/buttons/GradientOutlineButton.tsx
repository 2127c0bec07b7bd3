/*
 * Makes a gradient outline by laying an opaque-coloured view over a gradient and leaving a margin
 * around it. The gradient shows only in that margin, so `outlineWidth` is the thickness of the
 * line.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { GradientKey } from '#/theme/gradients'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LinearGradient } from '../layout/LinearGradient'
import { MaterialTouchable } from './MaterialTouchable'

interface GradientOutlineButtonProps {
  outline: GradientKey
  outlineWidth?: number
  backgroundColor?: SemanticColor
  onPress: () => void
  disabled?: boolean
  /**
   * Applies to the gradient, while `style` applies to the view on top of it; neither reaches the
   * touchable.
   */
  containerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Large enough to round the ends fully at any height up to 200.
 */
const RADIUS = 100

export function GradientOutlineButton({
  outline,
  outlineWidth = 1,
  backgroundColor = 'surface',
  onPress,
  disabled,
  containerStyle,
  style,
  children,
}: GradientOutlineButtonProps) {
  const { colors } = useAppTheme()
  // The outer radius is larger by the outline's width, which keeps the two curves parallel: with a
  // width of 2, 102 outside and 100 inside.
  return (
    <LinearGradient gradient={outline} style={[{ borderRadius: RADIUS + outlineWidth }, containerStyle]}>
      <View style={[styles.inner, { margin: outlineWidth, backgroundColor: colors[backgroundColor] }, style]}>
        <MaterialTouchable onPress={onPress} disabled={disabled} style={styles.surface}>
          {children}
        </MaterialTouchable>
      </View>
    </LinearGradient>
  )
}

/**
 * The inner view clips, so the touchable's square corners and its press feedback stay within the
 * pill.
 */
const styles = StyleSheet.create({
  inner: { borderRadius: RADIUS, overflow: 'hidden' },
  surface: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 1.5 * spacing.s,
    paddingHorizontal: spacing.l,
  },
})
