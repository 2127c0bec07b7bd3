/*
 * Draws one option as a row whose background, text colour and check mark all follow isSelected. It
 * handles no presses, so single and multiple choices can both use it.
 */
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'

interface SelectItemProps {
  isSelected: boolean
  /**
   * Limited to a string because it is placed inside one text element.
   */
  children: string
}

/** An option of the form's sheets. */
export function SelectItem({ isSelected, children }: SelectItemProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <View
      style={[
        styles.row,
        { borderRadius: cornerRadius.M, backgroundColor: isSelected ? colors.gray1 : undefined },
      ]}
    >
      <BodyText1 semanticColor={isSelected ? 'tintSolid' : 'labelElevatedPrimary'} style={styles.text}>
        {children}
      </BodyText1>
      {isSelected && <SvgIcon type="check" size={22} semanticColor="tintSolid" />}
    </View>
  )
}

/**
 * The text fills the row, which keeps the check mark at the far end whatever the length of the
 * option.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  text: { flex: 1 },
})
