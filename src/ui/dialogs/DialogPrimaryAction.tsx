import { Button, type ButtonProps } from '../buttons/Button'
import { keepFocus } from '../keepFocus'

/** Leaves the focus in the dialog's field: its error line would move this button away from under the finger. */
export const DialogPrimaryAction = (props: Partial<ButtonProps>) => (
  <Button {...keepFocus} variant="primary" size="medium" {...props} />
)
