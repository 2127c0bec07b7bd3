/*
 * Draws one icon's path as an SVG in a single paint, taken from the theme or from the caller. The
 * name and variant pick the path, and the variant also decides whether the paint fills the shape
 * or strokes its outline.
 */
import type { ComponentProps } from 'react'
import Svg, { Path } from 'react-native-svg'
import { getInk, useAppTheme } from '../appTheme'
import type { SemanticColor } from '../schemes'
import { iconDrawing, type IconName, type IconVariant } from './icons'

/**
 * The remaining Svg props are spread last, so a caller's own `width` or `fill` replaces the
 * computed one.
 */
export type SvgIconProps = Omit<ComponentProps<typeof Svg>, 'color'> & {
  type: IconName
  variant?: IconVariant
  size?: number
  semanticColor?: SemanticColor
  /** Used when no `semanticColor` is given. */
  color?: string
  strokeWidth?: number
}

/** One icon of the set. A name without a drawing for the variant draws nothing. */
export function SvgIcon({
  type,
  variant = 'line',
  size = 24,
  semanticColor,
  color,
  strokeWidth = 1.5,
  ...svgProps
}: SvgIconProps) {
  const theme = useAppTheme()
  const drawing = iconDrawing(type, variant)
  if (!drawing) return null

  const paint = semanticColor ? getInk(theme, semanticColor) : (color ?? theme.colors.onSurfaceIcon)
  // The other two variants are stroked outlines without a fill, and `strokeWidth` has an effect
  // only on those.
  const isFilled = variant === 'filled' || variant === 'mono'
  return (
    <Svg
      viewBox="0 0 24 24"
      width={size}
      height={size}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...(isFilled ? { fill: paint } : { fill: 'none', stroke: paint, strokeWidth })}
      {...svgProps}
    >
      <Path d={drawing} fillRule="evenodd" />
    </Svg>
  )
}
