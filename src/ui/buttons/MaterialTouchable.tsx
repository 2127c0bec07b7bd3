import type { ComponentProps, ReactNode } from 'react'
import { TouchableRipple } from 'react-native-paper'

export type MaterialTouchableProps = Omit<ComponentProps<typeof TouchableRipple>, 'children'> & {
  children?: ReactNode
}

/** A pressable surface with a ripple in `rippleColor`. */
export const MaterialTouchable = ({ children, ...props }: MaterialTouchableProps) => (
  <TouchableRipple accessibilityRole="button" {...props}>
    <>{children}</>
  </TouchableRipple>
)
