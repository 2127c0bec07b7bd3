/*
 * Lists buttons that lead to the program, training, weight and nutrition screens, with signing out
 * at the end. Some entries just navigate; others first change the store, which the opened screens
 * share.
 */
import { SignOutButton } from '#/auth/SignOutButton'
import { beginProgramChange } from '#/program/making/beginProgramChange'
import { setNavigationFlow } from '#/state/slices/signUp'
import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { openScreen } from '#/navigation/openScreen'
import { Placeholder } from './Placeholder'

/** Opens what the settings will open. */
export default function SettingsPlaceholder() {
  const dispatch = useAppDispatch()

  // `beginProgramChange` is awaited first, and a falsy result opens nothing. Otherwise the result
  // is itself the name of the screen to open, unless the engine is to be chosen: then
  // `ChangeProgramStack` opens instead.
  async function changeProgram(choosesEngine: boolean) {
    const questionnaire = await dispatch(beginProgramChange())
    if (questionnaire) openScreen(choosesEngine ? 'ChangeProgramStack' : questionnaire)
  }
  const entries: [title: string, open: () => void][] = [
    ['Create New Macrocycle', () => void changeProgram(false)],
    ['Change Engine', () => void changeProgram(true)],
    ['Training', () => openScreen('SettingsStack', { screen: 'TrainingPreferenceScreen' })],
    [
      'Change Goal Weight',
      () => {
        // The flow is set before the stack opens, so that its first render already finds it in the
        // store.
        dispatch(setNavigationFlow({ navigationFlow: 'Modify Goal Weight' }))
        openScreen('ModifyGoalWeightStack')
      },
    ],
    [
      'Change Nutrition Program',
      () => {
        dispatch(setNavigationFlow({ navigationFlow: 'Modify Nutrition Program' }))
        openScreen('ModifyNutritionProgramStack')
      },
    ],
  ]
  return (
    <Placeholder>
      {entries.map(([title, open]) => (
        <Button key={title} variant="secondary" size="medium" onPress={open}>
          {title}
        </Button>
      ))}
      <SignOutButton />
    </Placeholder>
  )
}
