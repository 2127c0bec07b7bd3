/*
 * Holds the list of weight units and the menu row that picks one. A unit travels as an index: the
 * row shows the title for it, a press expands the sheet through a ref, and choosing a radio row
 * reports that row's index to the parent, which passes the new selection back down. The order of
 * the list therefore carries meaning, and unitOfIndex has to agree with it.
 */
import { useRef, type Ref } from 'react'
import type { WeightUnit } from '#/model/exerciseTypes'
import { BodyText1 } from '#/theme/Text'
import { RadioMark } from '#/ui/checks/RadioMark'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { RadioButtons } from '#/ui/selection/RadioButtons'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

/** By the index that the whole app uses for units. */
export const unitTypes = [
  { code: 'LB', title: 'Pounds' },
  { code: 'KG', title: 'Kilograms' },
] as const

/**
 * Keeps the order of unitTypes, so the same index fits both. These codes are upper case, unlike
 * the lower-case WeightUnit of records.
 */
export const unitTypeCodes = unitTypes.map(({ code }) => code)

/** As an exercise's record stores it. */
export const unitOfIndex = (index: number): WeightUnit => (index === 0 ? 'lb' : 'kg')

interface UnitsProps {
  /**
   * 0 is pounds; the row's title treats any other number as kilograms.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** A menu's row that shows the unit and lets the lifter choose another. */
export function Units({ selectedIndex, onSelectedIndexChange }: UnitsProps) {
  // Null until the sheet has mounted, hence the optional call on press.
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <MenuItem
        rightComponent={
          <MenuTextWithChevronRight onPress={() => sheet.current?.expand()}>
            {unitTypes[selectedIndex === 0 ? 0 : 1].title}
          </MenuTextWithChevronRight>
        }
      >
        Units
      </MenuItem>
      <UnitsBottomSheet
        ref={sheet}
        data={unitTypes}
        selectedIndex={selectedIndex}
        onSelectedIndexChange={onSelectedIndexChange}
      />
    </>
  )
}

interface UnitsBottomSheetProps extends UnitsProps {
  ref?: Ref<SheetHandle>
  data: typeof unitTypes
  onClose?: () => void
}

/**
 * The rest props carry data and selectedIndex on to the radio buttons.
 */
const UnitsBottomSheet = ({ ref, onClose, onSelectedIndexChange, ...units }: UnitsBottomSheetProps) => (
  <ModalBottomSheet ref={ref} title="Choose Units" onClose={onClose}>
    <RadioButtons
      {...units}
      keyExtractor={({ code }) => code}
      renderItem={({ item, index, isSelected }) => (
        <MenuItem
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onSelectedIndexChange(index)}
          rightComponent={<RadioMark isSelected={isSelected} />}
        >
          <BodyText1>{item.title}</BodyText1>
        </MenuItem>
      )}
    />
  </ModalBottomSheet>
)
