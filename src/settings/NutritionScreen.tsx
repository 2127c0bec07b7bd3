import { useState } from 'react'
import { openScreen } from '#/navigation/openScreen'
import { useRestoredAnswers } from '#/program/making/useRestoredAnswers'
import { setNavigationFlow, type NavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'

/** What changes a lifter's nutrition targets. */
export default function NutritionScreen() {
  const dispatch = useAppDispatch()
  const flow = useTypedSelector(({ signUp }) => signUp.navigationFlow)
  const [isOwnFlow] = useState(flow === 'Modify Goal Weight' || flow === 'Modify Nutrition Program')
  // A change of program may have been left half-way since the settings opened. Only the answers to these questions stay.
  useRestoredAnswers({ isNeeded: !isOwnFlow })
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
          rightComponent="chevron-right"
          onPress={() => open('Modify Goal Weight', 'ModifyGoalWeightStack')}
        >
          Modify Goal Weight
        </SettingsGroupItem>
        <SettingsGroupItem
          leftComponent="shuffle"
          rightComponent="chevron-right"
          onPress={() => open('Modify Nutrition Program', 'ModifyNutritionProgramStack')}
        >
          Modify Nutrition Program
        </SettingsGroupItem>
      </SettingsGroup>
    </SettingsScreen>
  )
}
