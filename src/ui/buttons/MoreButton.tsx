/*
 * An icon button with presets that the caller's props can override.
 */
import { IconButton, type IconButtonProps } from './IconButton'

export const MoreButton = (props: Partial<IconButtonProps>) => (
  <IconButton variant="text" size="medium" icon="more-horiz" iconVariant="filled" {...props} />
)
