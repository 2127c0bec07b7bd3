/*
 * Presets large rounded type for a figure, with digits of equal width; the caller's style comes
 * last and so overrides the preset.
 */
import { StyleSheet } from 'react-native'
import { SFCompactRounded } from '#/theme/fonts'
import { Text, type TextProps } from '#/theme/Text'

/** The large value of a card. */
export const ValueText = ({ style, ...props }: TextProps) => <Text {...props} style={[styles.value, style]} />

const styles = StyleSheet.create({
  value: {
    fontFamily: SFCompactRounded.Regular400,
    fontSize: 42,
    lineHeight: 50,
    fontWeight: '400',
    fontVariant: ['tabular-nums'],
  },
})
