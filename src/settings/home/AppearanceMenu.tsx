import { use } from 'react'
import { logError } from '#/state/errors'
import { saveTheme } from '#/state/profile'
import { themes } from '#/theme/appearance'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'
import { ThemeContext } from '#/theme/useThemeState'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { Row } from '#/ui/layout/Row'
import { Menu } from '#/ui/menus/Menu'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

const ICONS: Record<(typeof themes)[number], IconName> = {
  light: 'sun',
  dark: 'moon',
  system: 'calendar-person',
}

/** Light, dark, or as the device is set. */
export function AppearanceMenu() {
  const { themeState, updateThemeState } = use(ThemeContext)
  const choose = (index: number) => {
    const theme = themes[index]!
    updateThemeState(theme)
    saveTheme(theme).catch((error: unknown) => logError(error, 'saveTheme'))
  }
  return (
    <Menu title="APPEARANCE" menuItemsContainerStyle={{ paddingHorizontal: 0 }}>
      <MaterialButtonGroup
        accessibilityLabel="Appearance"
        data={themes}
        keyExtractor={theme => theme}
        selectedIndex={themes.indexOf(themeState)}
        onSelectedIndexChange={choose}
        backgroundColor="fillElevatedQuaternary"
        selectionColor="surfaceContainerHigh"
        renderItem={({ item, isSelected }) => (
          <Row gap="xs" style={{ opacity: isSelected ? 1 : 0.38 }}>
            <SvgIcon type={ICONS[item]} variant="filled" size={18} semanticColor="onSurface" />
            <LabelMediumText semanticColor="onSurface">{capitalizeFirstLetter(item)}</LabelMediumText>
          </Row>
        )}
      />
    </Menu>
  )
}
