/*
 * Draws a disc filled with a gradient and centres its children in it. `style` comes last, so it
 * can override the size and the centring.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Gradient } from '#/theme/gradients'
import { LinearGradient } from '../layout/LinearGradient'

interface GradientCircleProps {
  customGradient: Gradient
  /**
   * Also the corner radius: anything from half the side upwards gives a full circle.
   */
  size: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const GradientCircle = ({ customGradient, size, style, children }: GradientCircleProps) => (
  <LinearGradient
    customGradient={customGradient}
    style={[
      { width: size, height: size, borderRadius: size, alignItems: 'center', justifyContent: 'center' },
      style,
    ]}
  >
    {children}
  </LinearGradient>
)
