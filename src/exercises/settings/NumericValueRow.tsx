import type { NumericValueRouteParams } from '#/navigation/routes'
import { openScreen } from '#/navigation/openScreen'
import type { IconName } from '#/theme/icons/icons'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'

interface NumericValueRowProps extends NumericValueRouteParams {
  icon?: IconName
  label: string
}

/** A menu's row that shows a number with its unit, and opens the screen where it is typed. */
export const NumericValueRow = ({ icon, label, ...editor }: NumericValueRowProps) => (
  <MenuItem
    leftComponent={icon}
    rightComponent={
      <MenuTextWithChevronRight onPress={() => openScreen('UpdateNumericValueScreen', editor)}>
        {`${editor.textInput.value} ${editor.textInput.affix}`}
      </MenuTextWithChevronRight>
    }
  >
    {label}
  </MenuItem>
)
