import { View } from 'react-native'
import type { KeyboardStickyViewProps } from 'react-native-keyboard-controller'

/** A bar that rises with a phone's keyboard. In a browser, which has none of its own, it stays at the bottom. */
export const AboveKeyboard = ({ offset: _offset, enabled: _enabled, ...props }: KeyboardStickyViewProps) => (
  <View {...props} />
)
