/*
 * Ties a menu's row to a sheet: a press on the value expands the sheet through its ref, and a
 * choice there goes to the owner as an index. The owner holds that index, so the row's text
 * changes only when a new one is passed in. With -1 there is no option to look up, and the row
 * shows just its chevron unless `value` is given.
 */
import { useRef } from 'react'
import type { IconName } from '#/theme/icons/icons'
import type { SheetHandle } from '../platform/Sheet'
import { MenuItem } from './MenuItem'
import { MenuTextWithChevronRight } from './MenuTextWithChevronRight'
import { OptionSheet, type OptionSheetProps } from './OptionSheet'

interface OptionRowProps extends Omit<OptionSheetProps, 'ref'> {
  icon?: IconName
  label: string
  /** What the row shows; by default the chosen option's title. */
  value?: string
  closesOnChoice?: boolean
}

/** A menu's row that shows the chosen option and opens the others. */
export function OptionRow({
  icon,
  label,
  value,
  closesOnChoice = false,
  onSelectedIndexChange,
  ...options
}: OptionRowProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <MenuItem
        leftComponent={icon}
        rightComponent={
          <MenuTextWithChevronRight onPress={() => sheet.current?.expand()}>
            {value ?? options.options[options.selectedIndex]?.title}
          </MenuTextWithChevronRight>
        }
      >
        {label}
      </MenuItem>
      <OptionSheet
        ref={sheet}
        {...options}
        onSelectedIndexChange={index => {
          // The owner hears of the choice before the sheet is asked to close.
          onSelectedIndexChange(index)
          if (closesOnChoice) sheet.current?.close()
        }}
      />
    </>
  )
}
