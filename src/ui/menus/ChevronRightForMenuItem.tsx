import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'

/**
 * An undefined `color` takes the default too, so a caller can hand on an optional one.
 */
export const ChevronRightForMenuItem = ({ color = 'onSurfaceIcon' }: { color?: SemanticColor }) => (
  <SvgIcon type="chevron-right" semanticColor={color} />
)
