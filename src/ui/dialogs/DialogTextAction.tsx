/*
 * A text button of medium size for a dialog's secondary actions; props given by the caller
 * override both defaults.
 */
import { Button, type ButtonProps } from '../buttons/Button'

export const DialogTextAction = (props: Partial<ButtonProps>) => (
  <Button variant="text" size="medium" {...props} />
)
