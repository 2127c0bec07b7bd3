/*
 * Styled building blocks for an answer row and for a drawer's explanation. The row and its label
 * each choose a background from the theme by their own `isSelected`, so a caller passes the same
 * value to both. The other wrappers hold only layout. Each one puts the caller's `style` last, so
 * it adds to the built-in look and wins where they clash.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { useStyledTheme } from '#/theme/styledTheme'
import { Touchable, type TouchableProps } from '#/ui/buttons/Touchable'

// An answer with a picture, and what the drawer that explains a question holds.

interface RowProps extends TouchableProps {
  isSelected?: boolean
}

/**
 * The remaining props are spread after the role and the checked state, so a caller can replace
 * those two. `style` is taken out first; left among them, it would be lost to the row's own.
 */
export function IntensityItemWrapper({ isSelected = false, style, ...row }: RowProps) {
  const { oldColors } = useStyledTheme()
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      {...row}
      style={[
        styles.row,
        { backgroundColor: oldColors[isSelected ? 'buttonSelected' : 'buttonUnselected'] },
        style,
      ]}
    />
  )
}

/** The row's picture. */
export const LeftWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.picture, style]} />
)

/** The row's texts. */
export const RightWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.texts, style]} />
)

/** A word that stands out in a row. */
export function EmphaticTextWrapper({
  isSelected = false,
  style,
  ...view
}: ViewProps & { isSelected?: boolean }) {
  // The reverse of the row's choice: a selected row has the 'buttonSelected' colour and its label
  // turns white, while an unselected row lends that colour to the label. So the label stands out
  // in both states.
  const { oldColors } = useStyledTheme()
  return (
    <View
      {...view}
      style={[styles.label, { backgroundColor: oldColors[isSelected ? 'white' : 'buttonSelected'] }, style]}
    />
  )
}

export const ModalWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.explanation, style]} />
)

export const StyledIconWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ marginBottom: 12 }, style]} />
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 22,
    paddingVertical: 17,
    borderRadius: 8,
    marginBottom: 12,
  },
  picture: { width: 70, alignItems: 'center' },
  texts: { flex: 1, alignItems: 'flex-start' },
  label: { paddingVertical: 2, paddingHorizontal: 5, borderRadius: 4 },
  explanation: { alignItems: 'flex-start', paddingHorizontal: 28 },
})
