/*
 * Draws a Text with the font and colour tables of one theme. The styles are merged from left to
 * right: the variant's font, then colour and alignment, then the paragraph margin, and last the
 * caller's own style, which therefore wins over all of them.
 */
import { Text, type TextProps, type TextStyle } from 'react-native'
import type { OldColorType } from '#/theme/oldColors'
import type { OldTypographyType } from '#/theme/oldTypography'
import { theme, useStyledTheme } from '#/theme/styledTheme'

export interface StyledTypographyProps extends TextProps {
  variant?: OldTypographyType
  color?: OldColorType
  alignSelf?: TextStyle['alignSelf']
  textAlign?: TextStyle['textAlign']
  /** Leaves room below the text. */
  paragraph?: boolean
  /** Draws in this theme's colours, whatever the current appearance. */
  themeOverride?: keyof typeof theme
}

/** Text of the oldest screens. */
export function StyledTypography({
  variant,
  color = 'white',
  alignSelf,
  textAlign,
  paragraph = false,
  themeOverride,
  style,
  ...text
}: StyledTypographyProps) {
  // Called even when themeOverride makes its result unneeded, because React requires the same
  // hooks in each render.
  const current = useStyledTheme()
  const { oldTypography, oldColors } = themeOverride ? theme[themeOverride] : current
  return (
    <Text
      {...text}
      style={[
        variant && oldTypography[variant],
        { color: oldColors[color], alignSelf, textAlign, textAlignVertical: 'center', flexWrap: 'wrap' },
        paragraph && { marginBottom: 16 },
        style,
      ]}
    />
  )
}
