/*
 * Shows a bottom sheet with a list of movements and reports the one that is pressed. It starts
 * with a short part of the list, and a toggle at the end opens or folds the rest. The title, the
 * subtitle and the ref pass straight through to the sheet, so the owner opens and closes it.
 */
import { Fragment, useState, type Ref } from 'react'
import { StyleSheet } from 'react-native'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { accessoryChoices, movementChoices, type MovementChoice } from './choices'
import { PickerRow } from './PickerRow'

interface SelectExerciseBottomSheetProps {
  ref?: Ref<SheetHandle>
  title: string
  subtitle?: string
  /**
   * Leaves out squat, bench and deadlift.
   */
  accessoriesOnly?: boolean
  /** It stays open, unless its owner closes it. */
  onChange: (choice: MovementChoice) => void
}

/**
 * Relies on the order of the lists: the full one starts with squat, bench and deadlift, the
 * accessories with quadriceps, chest and lats.
 */
const SHOWN_AT_FIRST = 3

/** Offers the movements that a training split can hold. */
export function SelectExerciseBottomSheet({
  accessoriesOnly = false,
  onChange,
  ...sheet
}: SelectExerciseBottomSheetProps) {
  // Picking a movement doesn't fold the list again; it stays as it is while this component is
  // mounted.
  const [isExpanded, setExpanded] = useState(false)
  // Either 16 movements or the 13 accessories. Expanded, slice gets undefined as its end and so
  // returns the whole list.
  const choices = accessoriesOnly ? accessoryChoices : movementChoices
  return (
    <ModalBottomSheet {...sheet}>
      {choices.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map((choice, index) => (
        <Fragment key={choice.code}>
          {index > 0 && <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />}
          <PickerRow {...choice} name={choice.exerciseName} onPress={() => onChange(choice)} />
        </Fragment>
      ))}
      <Touchable aria-expanded={isExpanded} onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
        <BodyText1>{isExpanded ? 'See less' : 'See all'}</BodyText1>
        <SvgIcon type={isExpanded ? 'chevron-up' : 'chevron-down'} size={24} semanticColor="onSurface" />
      </Touchable>
    </ModalBottomSheet>
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingTop: spacing.s,
  },
})
