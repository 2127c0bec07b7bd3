import { StyleSheet, View } from 'react-native'
import { SFProRounded } from '#/theme/fonts'
import type { SemanticColor } from '#/theme/schemes'
import { SuffixText, ValueDescriptionText, ValueText } from './SheetTexts'

interface SheetValueProps {
  /** Absent: "-". */
  value: string | number | undefined
  /** Such as "kg" or "/5". */
  suffix?: string
  suffixColor?: SemanticColor
  /** Can have several lines. */
  description: string
}

/** What a section is about in one number. */
export const SheetValue = ({ value = '-', suffix, suffixColor, description }: SheetValueProps) => (
  <View style={styles.block}>
    <ValueText style={styles.figures}>
      {value}
      {suffix && (
        <SuffixText semanticColor={suffixColor} style={styles.figures}>
          {suffix.startsWith('/') ? suffix : ` ${suffix}`}
        </SuffixText>
      )}
    </ValueText>
    <ValueDescriptionText>{description}</ValueDescriptionText>
  </View>
)

const styles = StyleSheet.create({
  // At the right a sheet can have a menu.
  block: { flexShrink: 1, maxWidth: '75%' },
  figures: { fontFamily: SFProRounded.Medium500, fontVariant: ['tabular-nums'] },
})
