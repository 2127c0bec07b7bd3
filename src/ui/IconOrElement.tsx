import type { ComponentProps, ReactElement } from 'react'
import { isIconName, type IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'

/** Where a property takes either the name of an icon or something ready to be shown. */
export type IconSource = IconName | ReactElement | null

type IconOrElementProps = { icon?: IconSource } & Omit<ComponentProps<typeof SvgIcon>, 'type'>

/** Draws an icon given by name in the given look, and shows an element unchanged. */
export const IconOrElement = ({ icon, ...look }: IconOrElementProps) =>
  isIconName(icon) ? <SvgIcon type={icon} {...look} /> : icon
