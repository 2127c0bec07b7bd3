/*
 * Shows the chosen accessory in an outlined row, with a button that opens a sheet to pick another.
 * It keeps no choice of its own: a pick goes up through onChange, and the row shows it once the
 * parent renders again with the new name.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3, HeaderText4 } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import type { SheetHandle } from '#/ui/platform/Sheet'
import type { MovementChoice } from '../flow/pickers/choices'
import { SelectExerciseBottomSheet } from '../flow/pickers/SelectExerciseBottomSheet'

interface AccessorySelectorProps {
  /**
   * Shown as it comes. ExerciseSlots passes a prompt here when there is no accessory to name.
   */
  name: string
  /**
   * ExerciseSlots hands in its state setter, so a pick replaces the earlier one as a whole.
   */
  onChange: (accessory: MovementChoice) => void
}

/** Accessories are listed one kind at a time. */
export function AccessorySelector({ name, onChange }: AccessorySelectorProps) {
  const { colors, cornerRadius } = useAppTheme()
  const sheet = useRef<SheetHandle>(null)
  return (
    <View style={styles.column}>
      <BodyText3 semanticColor="labelSecondary">Select accessory</BodyText3>
      <View style={[styles.row, { borderRadius: cornerRadius.L, borderColor: colors.outline }]}>
        <HeaderText4 role="heading" style={styles.name}>
          {name}
        </HeaderText4>
        <IconButton
          variant="text"
          size="normal"
          icon="arrow-up-arrow-down"
          noMargin
          accessibilityLabel="Select accessory"
          onPress={() => sheet.current?.expand()}
        />
      </View>
      <SelectExerciseBottomSheet
        ref={sheet}
        accessoriesOnly
        title="Select Exercise To Add"
        subtitle="Does not impact total sets per week"
        onChange={choice => {
          // ExerciseSlots puts its key on the rows and not on this selector, so the sheet stays
          // mounted when the pick changes and can still be closed on the next line.
          onChange(choice)
          sheet.current?.close()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: spacing.xs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    paddingLeft: spacing.m,
  },
  name: { flexShrink: 1 },
})
