import { openScreen } from '#/navigation/openScreen'
import { setNavigationFlow, type NavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { selectCalories, selectGoalWeight } from './nutritionValues'

/** A number at the right of a row is whole or useless: the long label breaks its line instead. */
const Value = ({ children }: { children?: string }) => (
  <Row gap="xs">
    <BodyText1 semanticColor="onSurfaceVariant">{children}</BodyText1>
    <ChevronRightForMenuItem />
  </Row>
)

/** What changes a lifter's nutrition targets. */
export default function NutritionScreen() {
  const dispatch = useAppDispatch()
  const goalWeight = useTypedSelector(selectGoalWeight)
  const calories = useTypedSelector(selectCalories)
  const open = (
    navigationFlow: NavigationFlow,
    stack: 'ModifyGoalWeightStack' | 'ModifyNutritionProgramStack',
  ) => {
    dispatch(setNavigationFlow({ navigationFlow }))
    openScreen(stack)
  }
  return (
    <SettingsScreen>
      <SettingsGroup title="MODIFY PROGRAM">
        <SettingsGroupItem
          leftComponent="scale-1"
          rightComponent={<Value>{goalWeight}</Value>}
          onPress={() => open('Modify Goal Weight', 'ModifyGoalWeightStack')}
        >
          Modify Goal Weight
        </SettingsGroupItem>
        <SettingsGroupItem
          leftComponent="shuffle"
          rightComponent={<Value>{calories}</Value>}
          onPress={() => open('Modify Nutrition Program', 'ModifyNutritionProgramStack')}
        >
          Modify Nutrition Program
        </SettingsGroupItem>
      </SettingsGroup>
    </SettingsScreen>
  )
}
