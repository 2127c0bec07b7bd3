/*
 * Draws the goal weight as a large number that can be edited in place. The parent owns the text:
 * each edit has its local decimal sign replaced with a dot, goes through the sanitizer and comes
 * back as the weight prop.
 */
import { StyleSheet, TextInput } from 'react-native'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { onSanitizeAsNumber } from '#/state/sanitizeNumber'
import { useStyledTheme } from '#/theme/styledTheme'
import { widthOfText } from '#/ui/inputs/widthOfText'
import { Amount } from './Amount'

/**
 * Shared by the info drawer, the alert for a refused goal and the sanitizer below, so it has to
 * make sense in each place.
 */
export const goalWeightHelp =
  'Please enter a goal +-30 lbs/15kg from your current weight. If you select a goal within 2 lbs or 1kg of your current weight this is considered maintenance.'

interface WeightAmountProps {
  /**
   * Kept as text and not as a number, so that the field shows what was typed without reformatting
   * it.
   */
  weight: string
  unitsIndex: number
  onChangeText: (text: string) => void
  onSubmit: () => void
}

/** The goal weight, to be typed. */
export function WeightAmount({ weight, unitsIndex, onChangeText, onSubmit }: WeightAmountProps) {
  const { oldColors, oldTypography } = useStyledTheme()
  return (
    <Amount label="Goal Weight" unit={getShownUnit(unitsIndex)}>
      <TextInput
        accessibilityLabel="Goal Weight"
        keyboardType="decimal-pad"
        selectTextOnFocus={!!weight}
        allowFontScaling={false}
        value={weight}
        onSubmitEditing={onSubmit}
        onChangeText={text =>
          onSanitizeAsNumber(replaceLocalDecimalWithDot(text), onChangeText, goalWeightHelp, 3, 1)
        }
        style={[oldTypography.percentage, styles.field, widthOfText(weight), { color: oldColors.white }]}
      />
    </Amount>
  )
}

/**
 * The width follows the text, and minWidth leaves room to tap when the field is empty.
 */
const styles = StyleSheet.create({ field: { minWidth: 50, padding: 0, textAlign: 'right', outlineWidth: 0 } })
