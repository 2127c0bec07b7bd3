import { openScreen } from '#/navigation/openScreen'
import { selectProgram } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Separator } from '#/ui/menus/Separator'

type Page = 'TrainingPreferenceScreen' | 'NutritionScreen' | 'AccountScreen' | 'AboutScreen'

const leadsTo = (screen: Page) => ({
  rightComponent: <ChevronRightForMenuItem />,
  onPress: () => openScreen('SettingsStack', { screen }),
})

/** Leads to the pages of the settings. */
export function SettingsMenu() {
  const hasNutrition = useTypedSelector(state => !!selectProgram(state).programDetails2)
  return (
    <Menu>
      <MenuItem leftComponent="dumbbell" {...leadsTo('TrainingPreferenceScreen')}>
        Training
      </MenuItem>
      <Separator />
      {hasNutrition && (
        <>
          <MenuItem
            leftComponent={<SvgIcon type="bread" size={24} semanticColor="primary" />}
            {...leadsTo('NutritionScreen')}
          >
            Nutrition
          </MenuItem>
          <Separator />
        </>
      )}
      <MenuItem leftComponent="user" {...leadsTo('AccountScreen')}>
        Account
      </MenuItem>
      <Separator />
      <MenuItem
        leftComponent={<SvgIcon type="book-open" variant="gestalt" semanticColor="primary" />}
        {...leadsTo('AboutScreen')}
      >
        About
      </MenuItem>
    </Menu>
  )
}
