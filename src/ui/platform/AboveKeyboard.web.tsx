import { View } from 'react-native'
import type { KeyboardStickyViewProps } from 'react-native-keyboard-controller'

/** A bar that rises with the keyboard. A browser gives the page less height instead, so the bar stays where it is. */
export const AboveKeyboard = ({ offset: _offset, enabled: _enabled, ...props }: KeyboardStickyViewProps) => (
  <View {...props} />
)
