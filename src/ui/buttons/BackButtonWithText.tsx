/*
 * A text button that goes back by default; a caller can replace anything but the chevron, which
 * follows the spread.
 */
import { useNavigation } from '@react-navigation/native'
import { Button, type ButtonProps } from './Button'

export function BackButtonWithText({ children = 'Back', ...button }: Partial<Omit<ButtonProps, 'leftIcon'>>) {
  const navigation = useNavigation()
  return (
    <Button variant="text" size="nav" onPress={() => navigation.goBack()} {...button} leftIcon="chevron-left">
      {children}
    </Button>
  )
}
