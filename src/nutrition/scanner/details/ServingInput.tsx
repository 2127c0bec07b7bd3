/*
 * Combines a number field with two ways to choose a unit: a panel that is there while the field
 * has the focus, and a sheet with all units. Quantity and unit belong to the parent and go back to
 * it by callbacks; only focus and the open sheet are state of this component. Opening the sheet
 * sends the keyboard away, so the sheet must not depend on the focus.
 */
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, TextInput, View } from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'
import type { ServingMeasurement } from '#/model/food'
import { replaceLocalDecimalWithDot } from '#/model/numbers'
import { onSanitizeAsNumber } from '#/state/sanitizeNumber'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { FootnoteText } from '#/theme/Text'
import { typography } from '#/theme/typography'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { ChooseServingUnitModal } from './ChooseServingUnitModal'
import { EditServingUnit } from './EditServingUnit'

interface ServingInputProps {
  /**
   * Used in the accessibility labels only, where it tells the fields of several foods apart.
   */
  foodName: string
  /**
   * Text, not a number: the field shows it as it is, and it may be empty while the user types.
   */
  quantity: string
  onQuantityChange: (quantity: string) => void
  units: readonly ServingMeasurement[]
  unitIndex: number
  onUnitIndexChange: (index: number) => void
  /**
   * Counts characters, the decimal separator included.
   */
  maxLength?: number
}

/** How much of a food, typed in place, and in which unit. */
export function ServingInput({
  foodName,
  quantity,
  onQuantityChange,
  units,
  unitIndex,
  onUnitIndexChange,
  maxLength = 6,
}: ServingInputProps) {
  const field = useRef<TextInput>(null)
  // Colours the border and mounts the panel. The panel has to keep the focus when it is pressed,
  // or the blur would remove it in the middle of the press.
  const [isFocused, setFocused] = useState(false)
  // Kept apart from the focus: the sheet stays open after the field has lost it.
  const [isChoosing, setChoosing] = useState(false)
  const { colors, cornerRadius } = useAppTheme()
  // An index of -1, for a unit that isn't in the list, gives an empty text here.
  const unit = units[unitIndex]?.measure ?? ''
  // Serves the panel's button and the unit's own. Nothing waits for the keyboard to go: the sheet
  // is already told to open, and a blur that follows removes only the panel.
  const showAll = () => {
    setChoosing(true)
    void KeyboardController.dismiss()
  }
  // The border is there without focus, too, only transparent. If it came with the focus, the
  // content would shift by its width.
  return (
    <Pressable
      accessible={false} // what is in it is
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[
        styles.pill,
        {
          backgroundColor: colors.bgSecondary,
          borderColor: isFocused ? colors.secondary : 'transparent',
          borderRadius: cornerRadius.M,
        },
      ]}
    >
      <TextInput
        ref={field}
        accessibilityLabel={`Quantity of ${foodName}`}
        keyboardType="decimal-pad"
        selectTextOnFocus={!!quantity}
        maxLength={maxLength}
        value={quantity}
        onChangeText={text =>
          onSanitizeAsNumber(replaceLocalDecimalWithDot(text), onQuantityChange, undefined, 3, 2)
        }
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[typography.Footnote, styles.quantity, { color: colors.onSurface }]}
      />
      {/* A finger on the unit goes to the quantity, too. Keys and screen readers, which can't leave that for the panel below, choose here. */}
      <View pointerEvents="none">
        <TransparentButton accessibilityLabel={`Unit of ${foodName}: ${unit}`} onPress={showAll}>
          <FootnoteText numberOfLines={1} style={styles.unit}>
            {unit}
          </FootnoteText>
        </TransparentButton>
      </View>
      {isFocused && (
        <EditServingUnit
          units={units}
          selectedIndex={unitIndex}
          onSelectedIndexChange={onUnitIndexChange}
          onMore={showAll}
        />
      )}
      <ChooseServingUnitModal
        units={units}
        selectedIndex={unitIndex}
        isVisible={isChoosing}
        onSelectedIndexChange={index => {
          // A choice in the sheet ends the choosing, whereas one in the panel leaves the panel
          // open, so that the quantity can be typed on.
          onUnitIndexChange(index)
          setChoosing(false)
        }}
        onClose={() => setChoosing(false)}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', minHeight: 40, borderWidth: 2 },
  quantity: { width: 60, padding: spacing.s, textAlign: 'right', outlineWidth: 0 },
  unit: { maxWidth: 80, paddingVertical: spacing.s, paddingRight: spacing.s },
})
