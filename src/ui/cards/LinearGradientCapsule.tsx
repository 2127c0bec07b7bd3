/*
 * Wraps its children in a padded, rounded gradient that is only as wide as they are.
 */
import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { GradientKey } from '#/theme/gradients'
import { spacing } from '#/theme/spacing'
import { LinearGradient } from '../layout/LinearGradient'

interface LinearGradientCapsuleProps {
  gradient: GradientKey
  /**
   * Comes after the capsule's own style, so it can replace the padding, the radius or the
   * alignment.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A small label on a gradient. */
export const LinearGradientCapsule = ({ gradient, style, children }: LinearGradientCapsuleProps) => (
  <LinearGradient gradient={gradient} style={[styles.capsule, style]}>
    {children}
  </LinearGradient>
)

/**
 * Without `alignSelf` the capsule would stretch across a column parent.
 */
const styles = StyleSheet.create({
  capsule: {
    alignSelf: 'flex-start',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 6,
  },
})
