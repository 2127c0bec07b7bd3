/*
 * Lays out a row of an element on the left, two lines of text, and an optional element at the end.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3 } from '#/theme/Text'

interface MaterialSettingsIconDualTextRowProps {
  left: ReactElement
  topText: string
  bottomText: string
  right?: ReactElement
  /**
   * Applied after the row's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>
}

export const MaterialSettingsIconDualTextRow = ({
  left,
  topText,
  bottomText,
  right,
  style,
}: MaterialSettingsIconDualTextRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.left}>{left}</View>
    <View style={styles.texts}>
      <BodyText2 textAlign="left">{topText}</BodyText2>
      <BodyText3 textAlign="left" semanticColor="onSurfaceVariant">
        {bottomText}
      </BodyText3>
    </View>
    {right}
  </View>
)

/**
 * The texts take the width that the two sides leave, so a long one wraps instead of pushing the
 * right element out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { marginRight: spacing.s },
  texts: { flex: 1 },
})
