/*
 * Lets the user pick one text out of a list through a chip and a drop-down. The owner holds the
 * selected index: it decides the text on the chip and which row is greyed, and a press on another
 * row only reports that row's index. The chip opens the menu through the callback that DropDown
 * hands to its anchor, and a row closes it through the one handed to the content.
 */
import { Fragment } from 'react'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { MaterialTouchable } from '../buttons/MaterialTouchable'
import { HorizontalLine } from '../layout/HorizontalLine'
import { DropDown } from '../menus/DropDown'
import { FilterChip } from './FilterChip'

interface FilterChipMenuProps {
  /**
   * The texts must differ from each other, since each one is also the React key of its row.
   */
  menuItems: readonly string[]
  /**
   * An index outside the list, such as -1, leaves the chip without text and every row open to a
   * press.
   */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
  chip?: typeof FilterChip
}

/** A chip that shows the chosen filter and opens a menu of all of them. */
export function FilterChipMenu({
  menuItems,
  selectedIndex,
  onSelectedIndexChange,
  chip: Chip = FilterChip,
}: FilterChipMenuProps) {
  const { colors } = useAppTheme()
  return (
    <DropDown
      anchor={open => (
        <Chip aria-haspopup="menu" onPress={open}>
          {menuItems[selectedIndex]}
        </Chip>
      )}
    >
      {close =>
        menuItems.map((item, index) => {
          // With index 1 of three items, the second row is disabled and greyed, so choosing the
          // current filter again reports nothing.
          const isSelected = index === selectedIndex
          return (
            <Fragment key={item}>
              {index > 0 && <HorizontalLine thickness={1} semanticColor="outlineVariant" />}
              <MaterialTouchable
                role="menuitem"
                disabled={isSelected}
                rippleColor={rgba(colors.onSurface, 0.12)}
                onPress={() => {
                  onSelectedIndexChange(index)
                  close()
                }}
                style={{ paddingVertical: spacing.sm, paddingHorizontal: spacing.m }}
              >
                <BodyText1 semanticColor={isSelected ? 'onSurfaceDisabled' : 'onSurface'}>{item}</BodyText1>
              </MaterialTouchable>
            </Fragment>
          )
        })
      }
    </DropDown>
  )
}
