/*
 * Draws the icon set once per variant, skipping the names for which iconDrawing finds nothing in
 * that variant.
 */
import { iconDrawing, svgIconList, type IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Sample } from './Sample'

/**
 * The type doesn't force this list to be complete: a new variant must be added here to be shown.
 */
const variants: IconVariant[] = ['line', 'gestalt', 'filled', 'mono']

export const Icons = () =>
  variants.map(variant => (
    <Sample key={variant} of={variant} inRow>
      {svgIconList
        .filter(name => iconDrawing(name, variant))
        .map(name => (
          <SvgIcon key={name} type={name} variant={variant} semanticColor="onSurface" />
        ))}
    </Sample>
  ))
