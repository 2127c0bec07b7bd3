/*
 * Wraps a short text in a small outlined box that can also act as a button. Placement, colour and
 * font size come from the caller, while border and padding follow the theme.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { TagsText } from '#/theme/Text'
import { Touchable } from '../buttons/Touchable'

interface InputTagProps {
  /**
   * Colours the text only; the border keeps the outline colour.
   */
  semanticColor?: SemanticColor
  /** Its own place across its parent. */
  align?: ViewStyle['alignSelf']
  /**
   * Left undefined, the text keeps the size that `TagsText` gives it.
   */
  fontSize?: number
  /**
   * Without it the box is disabled and serves as plain text.
   */
  onPress?: () => void
  /**
   * Comes after the box's own styles and so wins over them; `LargeInput` hides an empty tag this
   * way through the opacity.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A short advice beside a field. */
export function InputTag({
  semanticColor = 'onSurfaceVariant',
  align = 'flex-start',
  fontSize,
  onPress,
  style,
  children,
}: InputTagProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      style={[
        {
          alignSelf: align,
          paddingVertical: spacing.xs,
          paddingHorizontal: spacing.s,
          borderWidth: 1,
          borderColor: colors.outline,
          borderRadius: cornerRadius.XXXS,
        },
        style,
      ]}
    >
      <TagsText
        semanticColor={semanticColor}
        textAlign="center"
        style={fontSize !== undefined && { fontSize }}
      >
        {children}
      </TagsText>
    </Touchable>
  )
}
