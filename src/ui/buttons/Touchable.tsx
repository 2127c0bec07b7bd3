import type { Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'

/** Phones read only `accessibilityRole` from this touchable, not `role`. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & { ref?: Ref<View> }

/** A pressable area that dims while it is pressed. */
export const Touchable = (props: TouchableProps) => <TouchableOpacity accessibilityRole="button" {...props} />
