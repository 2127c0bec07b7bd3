/*
 * Renders the options button of an exercise slot and the menu that it opens. The menu offers a
 * swap for each kind that still has a free slot of the same movement, then deletion. Choosing an
 * option closes the menu and passes an edit to the microcycle context; nothing is changed locally.
 */
import { Fragment } from 'react'
import { StyleSheet } from 'react-native'
import type { SlotKind } from '#/data/slots'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { MoreButton } from '#/ui/buttons/MoreButton'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { DropDown } from '#/ui/menus/DropDown'
import { changeSlotKind, deleteSlot, getFreeSlots } from './edits'
import { useMicrocycleContext } from './MicrocycleProvider'
import type { SlotEntry } from './slotList'

/**
 * The last word of a label is more than display text: it is compared with the entry's exerciseType
 * to hide the swap to the kind that the slot already has. Rewording a label can therefore bring
 * that option back.
 */
const SWAPS: readonly { label: string; kind: SlotKind }[] = [
  { label: 'Swap to Strength', kind: 'strength' },
  { label: 'Swap to Compound', kind: 'lowerRep' },
  { label: 'Swap to Isolation', kind: 'higherRep' },
  { label: 'Swap to Equipped', kind: 'supplement' },
]

/** Changes the kind of a slot, or deletes it. */
export function SlotMenu({ name, entry }: { name: string; entry: SlotEntry }) {
  const { microcycle, saveEditedStructure } = useMicrocycleContext()
  const { exercise, exerciseType } = entry
  const structure = microcycle.newStructure
  // A slot with the type "Strength" loses "Swap to Strength", and kinds without a free slot drop
  // out because their length is 0. Without a structure no swap remains, but deletion is still
  // offered.
  const swaps = SWAPS.filter(
    ({ label, kind }) =>
      !label.endsWith(exerciseType) &&
      structure &&
      getFreeSlots(exercise.slice(0, 2), structure, kind).length,
  )
  return (
    <DropDown
      anchor={open => (
        <MoreButton
          semanticIconColor="labelTertiary"
          noMargin
          accessibilityLabel={`Options of ${name}`}
          aria-haspopup="menu"
          onPress={open}
        />
      )}
    >
      {close => {
        // Builds a press handler around an edit. The edit is a function that runs on the split it
        // is given at saving, so changeSlotKind looks up the free slot again then, and keeps the
        // present slot if none is left.
        const choose = (edit: Parameters<typeof saveEditedStructure>[0]) => () => {
          // Closing comes first, since a deletion can take away the row that holds this menu.
          close()
          saveEditedStructure(edit)
        }
        // Thin lines stand between swaps, so three swaps get two of them. The thick band sets
        // deletion apart and is left out when there is no swap above it.
        return (
          <>
            {swaps.map(({ label, kind }, index) => (
              <Fragment key={label}>
                {index > 0 && <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />}
                <Option label={label} color="onSurface" onPress={choose(changeSlotKind(exercise, kind))} />
              </Fragment>
            ))}
            {swaps.length > 0 && <HorizontalLine thickness={spacing.s} semanticColor="black10" />}
            <Option label="Delete Exercise" color="error" onPress={choose(deleteSlot(exercise))} />
          </>
        )
      }}
    </DropDown>
  )
}

interface OptionProps {
  label: string
  color: SemanticColor
  onPress: () => void
}

function Option({ label, color, onPress }: OptionProps) {
  const { colors } = useAppTheme()
  return (
    <MaterialTouchable
      role="menuitem"
      rippleColor={rgba(colors.onSurface, 0.12)}
      onPress={onPress}
      style={styles.option}
    >
      <BodyText1 semanticColor={color} style={styles.label}>
        {label}
      </BodyText1>
      <SvgIcon type="placeholder" size={20} semanticColor={color} />
    </MaterialTouchable>
  )
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    minHeight: 48,
    paddingHorizontal: spacing.m,
  },
  label: { flexShrink: 1 },
})
