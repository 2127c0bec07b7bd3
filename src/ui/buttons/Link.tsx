/*
 * Draws a pressable piece of text with the accessibility role of a link. Only a plain string is
 * wrapped in the themed, underlined text.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { SemanticColor } from '#/theme/schemes'
import { Text } from '#/theme/Text'
import type { TypographyKey } from '#/theme/typography'
import { TransparentButton } from './TransparentButton'

interface LinkProps {
  onPress: () => void
  disabled?: boolean
  variant?: TypographyKey
  semanticColor?: SemanticColor
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Text is underlined; anything else is shown as it is. */
  children: ReactNode
}

/**
 * With children that aren't a string, `variant`, `semanticColor` and `textStyle` have no effect.
 * For a string the underline comes last in the style list, so `textStyle` can move or recolour the
 * text but not remove the line.
 */
export const Link = ({
  onPress,
  disabled,
  variant = 'LabelMedium',
  semanticColor = 'onSurfaceVariant',
  style,
  textStyle,
  children,
}: LinkProps) => (
  <TransparentButton accessibilityRole="link" disabled={disabled} onPress={onPress} style={style}>
    {typeof children === 'string' ? (
      <Text
        variant={variant}
        semanticColor={semanticColor}
        style={[{ top: 3 }, textStyle, { textDecorationLine: 'underline' }]}
      >
        {children}
      </Text>
    ) : (
      children
    )}
  </TransparentButton>
)
