/*
 * Draws a thin rounded bar filled with a gradient, as long as the given share of its parent's
 * width; the gradient spans the bar itself, not the whole track.
 */
import type { Gradient } from '#/theme/gradients'
import { LinearGradient } from '../layout/LinearGradient'

interface HorizontalLinearGradientBarProps {
  /** Of the width of what holds the bar. */
  percentage: number
  customGradient: Gradient
}

export const HorizontalLinearGradientBar = ({
  percentage,
  customGradient,
}: HorizontalLinearGradientBarProps) => (
  <LinearGradient
    customGradient={customGradient}
    style={{ width: `${percentage}%`, height: 5, borderRadius: 6, overflow: 'hidden' }}
  />
)
