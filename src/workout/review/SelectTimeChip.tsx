/*
 * Joins a chip that shows the chosen item with a bottom sheet that lists them all. The caller
 * holds the value, and the sheet is opened through its ref, without any state here.
 */
import { useRef } from 'react'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import type { TimeItem } from './debriefOptions'
import { RadioRows } from './RadioRows'

interface SelectTimeChipProps {
  /** An item's place is its value. */
  data: readonly TimeItem[]
  value: number
  onValueChange: (value: number) => void
  placeholder: string
  /**
   * Also begins the chip's name for screen readers, as in "Select Hours: 0 hours".
   */
  bottomSheetTitle: string
}

/** Shows one part of a length of time, and opens a sheet to change it. */
export function SelectTimeChip({
  data,
  value,
  onValueChange,
  placeholder,
  bottomSheetTitle,
}: SelectTimeChipProps) {
  const sheet = useRef<SheetHandle>(null)
  // A value of 0 shows the first item. The placeholder is only for a value without an item.
  const shown = data[value]?.label ?? placeholder
  return (
    <>
      <DropdownChip
        accessibilityLabel={`${bottomSheetTitle}: ${shown}`}
        onPress={() => sheet.current?.expand()}
      >
        {shown}
      </DropdownChip>
      <ModalBottomSheet ref={sheet} title={bottomSheetTitle}>
        <RadioRows
          labels={data.map(({ label }) => label)}
          selectedIndex={value}
          onSelectedIndexChange={onValueChange}
        />
      </ModalBottomSheet>
    </>
  )
}
