import { Button, type ButtonProps } from '../buttons/Button'

export const DialogPrimaryAction = (props: Partial<ButtonProps>) => (
  <Button variant="primary" size="medium" {...props} />
)
