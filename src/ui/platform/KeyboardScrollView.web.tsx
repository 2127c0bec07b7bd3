import type { Ref } from 'react'
import { ScrollView } from 'react-native'
import type { KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller'

/** The browser itself scrolls a focused field clear of the keyboard. */
export const KeyboardScrollView = ({
  bottomOffset: _bottomOffset,
  disableScrollOnKeyboardHide: _disableScrollOnKeyboardHide,
  enabled: _enabled,
  extraKeyboardSpace: _extraKeyboardSpace,
  mode: _mode,
  ScrollViewComponent: _ScrollViewComponent,
  ...props
}: KeyboardAwareScrollViewProps & { ref?: Ref<ScrollView> }) => <ScrollView {...props} />
