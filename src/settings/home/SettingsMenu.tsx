import { ENGINES } from '#/customization/program/engines'
import { openScreen } from '#/navigation/openScreen'
import { selectProgram, selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { Separator } from '#/ui/menus/Separator'
import { selectCalories } from '../nutritionValues'

type Page = 'TrainingPreferenceScreen' | 'NutritionScreen' | 'AccountScreen' | 'AboutScreen'

const open = (screen: Page) => () => openScreen('SettingsStack', { screen })

/** Leads to the pages of the settings. */
export function SettingsMenu() {
  const engine = useTypedSelector(state => selectProgramData(state)?.zandrelEngine)
  const calories = useTypedSelector(selectCalories)
  const email = useTypedSelector(state => state.firebase.auth.email)
  const hasNutrition = useTypedSelector(state => !!selectProgram(state).programDetails2)
  return (
    <Menu>
      <MenuItem
        leftComponent="dumbbell"
        rightComponent={
          <MenuTextWithChevronRight>
            {ENGINES.find(known => known.engine === engine)?.title}
          </MenuTextWithChevronRight>
        }
        onPress={open('TrainingPreferenceScreen')}
      >
        Training
      </MenuItem>
      <Separator />
      {hasNutrition && (
        <>
          <MenuItem
            leftComponent={<SvgIcon type="bread" size={24} semanticColor="primary" />}
            rightComponent={<MenuTextWithChevronRight>{calories}</MenuTextWithChevronRight>}
            onPress={open('NutritionScreen')}
          >
            Nutrition
          </MenuItem>
          <Separator />
        </>
      )}
      <MenuItem
        leftComponent="user"
        rightComponent={<MenuTextWithChevronRight>{email}</MenuTextWithChevronRight>}
        onPress={open('AccountScreen')}
      >
        Account
      </MenuItem>
      <Separator />
      <MenuItem
        leftComponent={<SvgIcon type="book-open" variant="gestalt" semanticColor="primary" />}
        rightComponent={<MenuTextWithChevronRight />}
        onPress={open('AboutScreen')}
      >
        About
      </MenuItem>
    </Menu>
  )
}
