import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { Separator } from '#/ui/menus/Separator'
import { Sample } from './Sample'

const noop = () => {}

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
