/*
 * Takes the time and weight of a new weighing and hands them to onSubmit once. The typed text is
 * converted to kilograms on each render, and both the button and the keyboard's submit key lead to
 * submit. That function refuses what isn't a positive number, shows a fault for an impossible
 * weight, and otherwise locks itself before passing the entry on.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { getShownUnit, toStoredWeight } from '#/model/shownWeight'
import type { WeightLogEntry } from '#/program/weight/weightLog'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { BottomSheetInput } from '#/ui/inputs/Input'
import { MealTimeButtons } from '../time/MealTimeButtons'
import { getMealTime } from '../time/mealTime'
import { useUnitsIndex } from './useUnitsIndex'
import { checkWeighing } from './weightText'

interface WeightEntryProps {
  onSubmit: (entry: WeightLogEntry) => void
  onViewBodyWeightHistory: () => void
}

/** A weighing: when it was, and the weight in the lifter's unit. */
export function WeightEntry({ onSubmit, onViewBodyWeightHistory }: WeightEntryProps) {
  const unitsIndex = useUnitsIndex()
  const [date, setDate] = useState(() => getMealTime())
  const [text, setText] = useState('')
  // Set by the first press with a number, so no error shows while the weight is still being typed.
  // After that the error follows the text.
  const [isChecked, setChecked] = useState(false)
  const weight = toStoredWeight(parseFloat(replaceLocalDecimalWithDot(text)), unitsIndex)
  // Looser than checkWeighing on purpose of the button: 804 kilograms leaves it enabled, so that a
  // press can show what is wrong.
  const isWeight = weight > 0 && Number.isFinite(weight)
  const fault = checkWeighing(weight)
  // A ref changes at once, whereas state would still be false for a second press before the next
  // render.
  const isSent = useRef(false)
  /** The sheet takes a moment to go, in which a second press would log a second weighing. */
  function submit() {
    // The keyboard's submit key gets here even while the button is disabled, so the weight is
    // tested again.
    if (!isWeight || isSent.current) return
    setChecked(true)
    if (fault) return
    isSent.current = true
    // The weight is in kilograms whatever the unit; weightUnit only tells which one it was typed
    // in.
    onSubmit({ date, weight, weightUnit: unitsIndex })
  }
  return (
    <View style={styles.column}>
      <MealTimeButtons timestamp={date} onChange={setDate} />
      <BottomSheetInput
        title="Weight"
        autoFocus
        keyboardType="decimal-pad"
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        error={isChecked ? fault : undefined}
        rightComponent={
          <LabelMediumText semanticColor="onSurfaceVariant">{getShownUnit(unitsIndex)}</LabelMediumText>
        }
      />
      <Button variant="primary" size="large" disabled={!isWeight} onPress={submit}>
        Log Weight
      </Button>
      <Button variant="text" size="normal" onPress={onViewBodyWeightHistory}>
        View/Edit Body Weight History
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: spacing.m, paddingTop: spacing.m } })
