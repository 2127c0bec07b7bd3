/*
 * Makes a gradient outline out of two nested gradients: the outer one shows only where the inner
 * one's margin leaves it uncovered.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Gradient, GradientKey } from '#/theme/gradients'
import { spacing } from '#/theme/spacing'
import { LinearGradient } from '../layout/LinearGradient'

interface GradientOutlineCardProps {
  outline?: GradientKey
  customOutline?: Gradient
  outlineWidth?: number
  borderRadius?: number
  /** The gradient within the outline. */
  background?: GradientKey
  outlineStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The outer radius is the inner one plus the outline, 18 + 1 = 19 by default, which keeps the line
 * even around the corners. `outlineStyle` can't override it, whereas `style` comes last and can
 * change the inner margin, radius and padding.
 */
export const GradientOutlineCard = ({
  outline = 'OnboardingBentoStroke',
  customOutline,
  outlineWidth = 1,
  borderRadius = 18,
  background = 'OnboardingBentoBg',
  outlineStyle,
  style,
  children,
}: GradientOutlineCardProps) => (
  <LinearGradient
    gradient={outline}
    customGradient={customOutline}
    style={[outlineStyle, { borderRadius: borderRadius + outlineWidth }]}
  >
    <LinearGradient
      gradient={background}
      style={[{ margin: outlineWidth, borderRadius, padding: spacing.m, gap: 10, overflow: 'hidden' }, style]}
    >
      {children}
    </LinearGradient>
  </LinearGradient>
)
