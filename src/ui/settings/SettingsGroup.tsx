/*
 * Turns its children into the rows of one card, each in a padded view of its own, with a line
 * before every row but the first. A text title above the card gets the muted label style, and an
 * element is shown as given.
 */
import { Children, Fragment, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { HorizontalLine } from '../layout/HorizontalLine'

interface SettingsGroupProps {
  title?: string | ReactElement
  /** The card. */
  style?: StyleProp<ViewStyle>
  /**
   * Goes on the view around each row, after the default padding, which it can override.
   */
  rowStyle?: StyleProp<ViewStyle>
  separatorContainerStyle?: StyleProp<ViewStyle>
  /** The rows. */
  children?: ReactNode
}

/** Rows in a card, with lines between them. */
export function SettingsGroup({
  title,
  style,
  rowStyle,
  separatorContainerStyle,
  children,
}: SettingsGroupProps) {
  const { colors, cornerRadius } = useAppTheme()
  // `toArray` drops null, undefined and booleans, so a row left out by a condition leaves no
  // padding or stray line behind: [A, false, B] gives two rows and one line. A fragment counts as
  // one row.
  const rows = Children.toArray(children)
  return (
    <View style={styles.group}>
      {typeof title === 'string' ? (
        <LabelLargeText semanticColor="onSurfaceVariant" style={styles.title}>
          {title}
        </LabelLargeText>
      ) : (
        title
      )}
      <View
        style={[
          styles.card,
          { borderRadius: cornerRadius.L, backgroundColor: colors.surfaceContainerHighest },
          style,
        ]}
      >
        {rows.map((row, index) => (
          <Fragment key={index}>
            {index > 0 && (
              <View style={[styles.separator, separatorContainerStyle]}>
                <HorizontalLine thickness={1} semanticColor="inverseTintLighter" />
              </View>
            )}
            <View style={[styles.row, rowStyle]}>{row}</View>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

/**
 * By default the card's 2 and a row's 13 put 15 above the first row. Separators start 16 in, level
 * with the rows' content.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  title: { paddingLeft: spacing.s },
  card: { alignSelf: 'stretch', paddingVertical: 2 },
  row: { paddingHorizontal: 16, paddingVertical: 13 },
  separator: { width: '100%', height: 1, paddingLeft: 16 },
})
