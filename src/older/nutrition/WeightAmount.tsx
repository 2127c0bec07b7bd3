/*
 * Draws the goal weight field and passes typed text to the parent, with the decimal separator made
 * a dot before the sanitizer sees it.
 */
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { getShownUnit } from '#/model/shownWeight'
import { onSanitizeAsNumber } from '#/state/sanitizeNumber'
import { LargeInput } from '#/ui/inputs/LargeInput'

/**
 * Exported, and also handed to the sanitizer with each change.
 */
export const goalWeightHelp =
  'Please enter a goal +-30 lbs/15kg from your current weight. If you select a goal within 2 lbs or 1kg of your current weight this is considered maintenance.'

interface WeightAmountProps {
  /**
   * The field shows just this, so the parent must store what onChangeText brings.
   */
  weight: string
  unitsIndex: number
  onChangeText: (text: string) => void
}

export const WeightAmount = ({ weight, unitsIndex, onChangeText }: WeightAmountProps) => (
  <LargeInput
    title="Goal Weight"
    suffix={getShownUnit(unitsIndex)}
    keyboardType="decimal-pad"
    value={weight}
    onChangeText={text =>
      onSanitizeAsNumber(replaceLocalDecimalWithDot(text), onChangeText, goalWeightHelp, 3, 1)
    }
  />
)
