import type { ReactNode, Ref } from 'react'
import type { ScrollView } from 'react-native'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller'

/** Its `ref` has a method more than any other scroll view's, which nobody needs. */
export const KeyboardScrollView = KeyboardAwareScrollView as (
  props: KeyboardAwareScrollViewProps & { ref?: Ref<ScrollView> },
) => ReactNode
