import type { NumericValueRouteParams } from '#/navigation/routes'
import { openScreen } from '#/navigation/openScreen'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'

/** A menu's row that shows a number with its unit, and opens the screen where it is typed. */
export const NumericValueRow = ({ label, ...editor }: NumericValueRouteParams & { label: string }) => (
  <MenuItem
    rightComponent={
      <MenuTextWithChevronRight onPress={() => openScreen('UpdateNumericValueScreen', editor)}>
        {`${editor.textInput.value} ${editor.textInput.affix}`}
      </MenuTextWithChevronRight>
    }
  >
    {label}
  </MenuItem>
)
