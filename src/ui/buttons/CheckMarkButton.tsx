/*
 * An icon button whose check icon can't be replaced, because it follows the spread.
 */
import { IconButton, type IconButtonProps } from './IconButton'

export const CheckMarkButton = (props: Partial<Omit<IconButtonProps, 'icon'>>) => (
  <IconButton variant="text" size="medium" {...props} icon="check" />
)
