/*
 * Draws text in the theme's typography and colours. `Text` turns a variant and a semantic colour
 * into styles, and the other components here build on it: `textOf` binds one variant to each named
 * component, while the helper and error texts add styles of their own. A caller's `style` is put
 * last throughout, so it wins.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, Text as PlatformText, type TextStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { getInk, useAppTheme } from './appTheme'
import type { SemanticColor } from './schemes'
import { spacing } from './spacing'
import { typography, type TypographyKey } from './typography'

export interface TextProps extends ComponentProps<typeof PlatformText> {
  variant?: TypographyKey
  semanticColor?: SemanticColor
  textAlign?: TextStyle['textAlign']
}

export function Text({
  variant = 'Body1',
  semanticColor = 'onSurface',
  textAlign,
  style,
  ...platformProps
}: TextProps) {
  const color = getInk(useAppTheme(), semanticColor)
  // Later styles override earlier ones: with `style={{ color: 'red' }}` the text is red, whatever
  // `semanticColor` says.
  return <PlatformText {...platformProps} style={[typography[variant], { color, textAlign }, style]} />
}

export const AnimatedText = Animated.createAnimatedComponent(Text)

/**
 * Call it at module level only. A component made during rendering would be a new type each time,
 * and React would mount its text afresh.
 */
const textOf = (variant: TypographyKey) =>
  function VariantText(props: TextProps) {
    // The props follow `variant`, so a caller can still replace it. Passing `variant={undefined}`
    // does so too, and `Text` then falls back to 'Body1'.
    return <Text variant={variant} {...props} />
  }

export const DisplayText = textOf('Display') // no screen uses it
export const HeaderText1 = textOf('Header1')
export const HeaderText2 = textOf('Header2')
export const HeaderText3 = textOf('Header3')
export const HeaderText4 = textOf('Header4')
export const HeaderText5 = textOf('Header5')
export const HeaderText6 = textOf('Header6') // no screen uses it
export const HeadlineText = textOf('Headline')
/**
 * The same component under a second name.
 */
export const Headline = HeadlineText
export const BodyText1 = textOf('Body1')
export const BodyText2 = textOf('Body2')
export const BodyText3 = textOf('Body3')
export const LabelLargeText = textOf('LabelLarge')
export const LabelMediumText = textOf('LabelMedium')
export const LabelSmallText = textOf('LabelSmall')
export const LabelExtraSmallText = textOf('LabelExtraSmall')
export const SubtitleText = textOf('Subtitle')
export const CaptionText = textOf('Caption')
export const OverlineText = textOf('Overline')
export const ButtonNavText = textOf('ButtonNav') // no screen uses it
export const ButtonLargeText = textOf('ButtonLarge')
export const ButtonNormalText = textOf('ButtonNormal') // no screen uses it
export const ButtonMediumText = textOf('ButtonMedium')
export const ButtonSmallText = textOf('ButtonSmall')
export const ButtonTinyText = textOf('ButtonTiny')
export const ButtonMicroText = textOf('ButtonMicro')
export const ButtonIconText = textOf('ButtonIcon')
export const FootnoteText = textOf('Footnote')
export const TagsText = textOf('Tags')
/**
 * Here the typography key itself ends in `Text`, unlike the others.
 */
export const SegmentSliderText = textOf('SegmentSliderText') // no screen uses it

export const HelperText = ({ style, ...props }: TextProps) => (
  <LabelMediumText {...props} style={[styles.helper, style]} />
)

/** The line under a form field that says what is wrong with it. */
export const ErrorText = ({ style, ...props }: TextProps) => (
  <Text semanticColor="error" {...props} style={[styles.error, style]} />
)

/**
 * These reach `Text` as `style` and so override the variant: `ErrorText` has the 'Body1'
 * typography, but at size 13.5.
 */
const styles = StyleSheet.create({
  helper: { paddingVertical: spacing.s, paddingHorizontal: spacing.m },
  error: { fontSize: 13.5, fontWeight: '400' },
})
