/*
 * Shows menus built from rows and separators, with the different things a row can carry at its
 * ends. The rows of the plain menus do nothing when pressed. The option row is the exception: it
 * keeps a selection of its own, so a choice made there is seen in the row.
 */
import { useState } from 'react'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { OptionRow } from '#/ui/menus/OptionRow'
import { Separator } from '#/ui/menus/Separator'
import { Sample } from './Sample'

const noop = () => {}

/**
 * Holds the selection apart from Menus, so a new choice renders this row again and not the whole
 * section.
 */
function RepStyle() {
  // Position 1 is Medium, which is also the recommended option. High, at 2, is disabled, so the
  // three options cover a plain, a recommended and a disabled one. Reordering the options changes
  // what this number selects.
  const [selectedIndex, setSelectedIndex] = useState(1)
  return (
    <OptionRow
      label="Preferred rep style"
      title="Choose a rep style"
      options={[
        { title: 'Low', icon: 'arrow-bottom', description: 'Fewer reps with more weight' },
        { title: 'Medium', icon: 'minus', description: 'A bit of both', isRecommended: true },
        { title: 'High', icon: 'arrow-top', description: 'More reps with less weight', isDisabled: true },
      ]}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
    />
  )
}

/**
 * The rows are chosen for their extremes: a list of days long enough to crowd its label, a text
 * with a chevron but no words, and a chevron alone. An end component may be an icon name or an
 * element. Separators are placed by hand between rows, so a new row needs its own.
 */
export const Menus = () => (
  <>
    <Sample of="Menu">
      <Menu
        title="Training"
        subtitle="How your program is made"
        description="Changes take effect from next week."
      >
        <MenuItem
          leftComponent="scale-1"
          rightComponent={<MenuTextWithChevronRight onPress={noop}>Kilograms</MenuTextWithChevronRight>}
        >
          Units
        </MenuItem>
        <Separator />
        <MenuItem
          leftComponent="calendar-event"
          rightComponent={
            <MenuTextWithChevronRight onPress={noop}>
              Monday, Tuesday, Thursday and Saturday
            </MenuTextWithChevronRight>
          }
        >
          Training days
        </MenuItem>
        <Separator />
        <MenuItem leftComponent="bell" rightComponent={<MenuTextWithChevronRight onPress={noop} />}>
          Reminders
        </MenuItem>
        <Separator />
        <MenuItem leftComponent="user" rightComponent={<ChevronRightForMenuItem />} onPress={noop}>
          Account
        </MenuItem>
      </Menu>
    </Sample>
    <Sample of="OptionRow">
      <Menu>
        <RepStyle />
      </Menu>
    </Sample>
    <Sample of="Menu without texts around it">
      <Menu>
        <MenuItem
          leftComponent="trash"
          leftComponentColor="error"
          semanticColor="error"
          rightComponent="info"
          onPress={noop}
        >
          Delete account
        </MenuItem>
      </Menu>
    </Sample>
  </>
)
