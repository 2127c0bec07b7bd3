import type { Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'

/** Phones read only `accessibilityRole` from this touchable, not `role`. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & { ref?: Ref<View> }

/** A pressable area that dims while it is pressed. Without `onPress` it is read as what it holds. */
export const Touchable = (props: TouchableProps) => (
  <TouchableOpacity accessibilityRole={props.onPress && 'button'} {...props} />
)
