/*
 * Joins a keyboard-aware scroll view to the padding keys of the spacing scale. The paddings go to
 * the content and not to the frame, so they scroll along with it. Through flexGrow a short content
 * still fills the visible height, and taps that a child handles leave the keyboard open.
 */
import type { ReactNode, Ref } from 'react'
import type { ScrollView, StyleProp, ViewStyle } from 'react-native'
import { KeyboardScrollView } from '../platform/KeyboardScrollView'
import { paddingStyle, type Paddings } from './spacingStyle'

/**
 * A single side beats the general padding: paddingTop 'l' alone gives l at the top and the default
 * m on the other three sides.
 */
interface ScrollContainerProps extends Paddings {
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<ScrollView>
}

/** A scrolling body that keeps some room between a focused field and the keyboard. */
export const ScrollContainer = ({
  padding = 'm',
  style,
  contentContainerStyle,
  children,
  ref,
  ...paddings
}: ScrollContainerProps) => (
  <KeyboardScrollView
    ref={ref}
    bottomOffset={100}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={style}
    contentContainerStyle={[{ flexGrow: 1 }, paddingStyle({ padding, ...paddings }), contentContainerStyle]}
  >
    {children}
  </KeyboardScrollView>
)
