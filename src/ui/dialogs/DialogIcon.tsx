/*
 * Shows a centred icon in the surface's text colour at the head of a dialog, 36 wide unless told
 * otherwise.
 */
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { AlignCenter } from '../layout/AlignCenter'

export const DialogIcon = ({ icon, size = 36 }: { icon: IconName; size?: number }) => (
  <AlignCenter>
    <SvgIcon type={icon} size={size} semanticColor="onSurface" />
  </AlignCenter>
)
