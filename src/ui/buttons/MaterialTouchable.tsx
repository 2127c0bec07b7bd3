import type { ComponentProps, ReactNode } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { TouchableRipple } from 'react-native-paper'

export type MaterialTouchableProps = Omit<ComponentProps<typeof TouchableRipple>, 'children' | 'onPress'> & {
  onPress?: (event: GestureResponderEvent) => void
  children?: ReactNode
}

/** A pressable surface with a ripple in `rippleColor`. Without `onPress` it is read as what it holds. */
export const MaterialTouchable = ({ children, ...props }: MaterialTouchableProps) => (
  <TouchableRipple accessibilityRole={props.onPress && 'button'} {...props}>
    <>{children}</>
  </TouchableRipple>
)
