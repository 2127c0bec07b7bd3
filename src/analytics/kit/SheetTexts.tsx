/*
 * Presets three text styles for a sheet's figures; each component passes its props on to Text and
 * lets the caller's style override the preset.
 */
import { StyleSheet } from 'react-native'
import { Text, type TextProps } from '#/theme/Text'

/** The large number of a sheet. */
export const ValueText = ({ style, ...props }: TextProps) => <Text {...props} style={[styles.value, style]} />

/** Its unit, inside it. */
export const SuffixText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[styles.suffix, style]} />
)

/** The line under it. */
export const ValueDescriptionText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[styles.description, style]} />
)

/**
 * The suffix sets no line height: nested in the value's text, its 24 fits in that line's 44.
 */
const styles = StyleSheet.create({
  value: { fontSize: 36, lineHeight: 44, fontWeight: '500', letterSpacing: -0.094 },
  suffix: { fontSize: 24, fontWeight: '500', letterSpacing: -0.062 },
  description: { fontSize: 16, lineHeight: 22, fontWeight: '500', letterSpacing: -0.042, opacity: 0.65 },
})
