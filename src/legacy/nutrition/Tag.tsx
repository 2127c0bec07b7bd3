/*
 * Shows a short text on a small coloured label, centred under whatever it describes.
 */
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Typography } from '#/ui/text/Typography'

/**
 * The keys are also the values that the tone prop accepts, so a colour added here can be used at
 * once.
 */
const tones = { purple: '#7e38f4', pink: '#f322d6' }

interface TagProps {
  tone?: keyof typeof tones
  children: string
}

/** Says in a word or two what the number above it means. */
export const Tag = ({ tone = 'purple', children }: TagProps) => (
  <View style={[styles.tag, { backgroundColor: tones[tone] }]}>
    <Typography variant="recommendedText" textAlign="center" accessibilityLiveRegion="polite">
      {children}
    </Typography>
  </View>
)

/**
 * alignSelf keeps the label as wide as its text; in a column it would otherwise stretch across.
 */
const styles = StyleSheet.create({
  tag: { alignSelf: 'center', paddingHorizontal: spacing.s, paddingVertical: 2, borderRadius: 4 },
})
