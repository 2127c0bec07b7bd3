/*
 * A text button whose right chevron is fixed, since it follows the spread.
 */
import { Button, type ButtonProps } from './Button'

export const ForwardButtonWithText = (props: Partial<Omit<ButtonProps, 'rightIcon'>>) => (
  <Button variant="text" size="nav" {...props} rightIcon="chevron-right" />
)
