/*
 * Writes a gradient of the theme as a CSS linear-gradient string.
 */
import type { Gradient } from '#/theme/gradients'

/**
 * Locations run from 0 to 1 and become percentages: angle 135 with '#051b58' at 0 and '#7e38f4' at
 * 1 gives linear-gradient(135deg, #051b58 0%, #7e38f4 100%). A colour without a location is put at
 * 0%.
 */
export const cssGradient = ({ angle, colors, locations }: Gradient) =>
  `linear-gradient(${angle}deg, ${colors.map((color, index) => `${color} ${100 * (locations[index] ?? 0)}%`).join(', ')})`
