import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { KeyboardScrollView } from '../platform/KeyboardScrollView'
import { paddingStyle, type Paddings } from './spacingStyle'

interface ScrollContainerProps extends Paddings {
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A scrolling body that keeps some room between a focused field and the keyboard. */
export const ScrollContainer = ({
  padding = 'm',
  style,
  contentContainerStyle,
  children,
  ...paddings
}: ScrollContainerProps) => (
  <KeyboardScrollView
    bottomOffset={100}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={style}
    contentContainerStyle={[{ flexGrow: 1 }, paddingStyle({ padding, ...paddings }), contentContainerStyle]}
  >
    {children}
  </KeyboardScrollView>
)
