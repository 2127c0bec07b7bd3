/*
 * Renders a form's title as a heading with space around it. The text and the box around it are
 * styled separately, and in both the caller's style is applied last.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { HeaderText4 } from '#/theme/Text'

export interface FormTitleProps {
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const FormTitle = ({ style, containerStyle, children }: FormTitleProps) => (
  <View style={[{ paddingTop: spacing.s, paddingBottom: spacing.l }, containerStyle]}>
    <HeaderText4 role="heading" style={style}>
      {children}
    </HeaderText4>
  </View>
)
