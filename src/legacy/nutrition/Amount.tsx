/*
 * Stacks a label above a row with the value and, if given, its unit. A string is wrapped in large
 * text; other content, such as a field, is placed as it is.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { Typography } from '#/ui/text/Typography'

/**
 * A number has to be passed as a string, since React Native doesn't accept bare text in a View.
 */
interface AmountProps {
  label: string
  unit?: string
  /** The number, or a field for it. */
  children: ReactNode
}

/** A large number with its unit, in the middle of the page. */
export const Amount = ({ label, unit, children }: AmountProps) => (
  <View style={styles.column}>
    <Typography variant="sectionDescription">{label}</Typography>
    <View style={styles.row}>
      {typeof children === 'string' ? (
        <Typography variant="percentage" allowFontScaling={false}>
          {children}
        </Typography>
      ) : (
        children
      )}
      {unit && (
        <Typography variant="sectionHeader" style={styles.unit}>
          {unit}
        </Typography>
      )}
    </View>
  </View>
)

/**
 * The row aligns at the bottom, and the unit's margin lifts it from there.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', marginTop: spacing.s },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  unit: { marginLeft: spacing.xs, marginBottom: 22 },
})
