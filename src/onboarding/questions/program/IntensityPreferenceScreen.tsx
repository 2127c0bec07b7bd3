/*
 * Shows three intensity options and handles the answer in one of two ways, depending on the
 * navigation flow in the sign-up state. In the questionnaire, the answer is stored and the next
 * question opens. When the running program is being changed, the answer stays in local state and
 * is handed to `ModifyIntensityDialog`, which makes the change after confirmation.
 */
import { useState } from 'react'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { SingleChoiceQuestion, type ChoiceOption } from '#/questions/SingleChoiceQuestion'
import { useStackNavigation } from '#/questions/useStackNavigation'
import { ModifyIntensityDialog } from './ModifyIntensityDialog'

/**
 * The position is the stored intensity: 0 low, 1 moderate, 2 high. Reordering the options would
 * change the meaning of stored values.
 */
const options: ChoiceOption[] = [
  {
    title: 'High volume / Low intensity',
    icon: { type: 'up-arrow', variant: 'gestalt' },
    bulletPoints: [
      'Average RPE: <RPE 6 - RPE 6',
      'Average relative intensity: 70% ',
      'Average training time: 2 - 2.5 hours',
    ],
  },
  {
    title: 'Moderate intensity / Moderate volume',
    icon: { type: 'level', variant: 'gestalt' },
    bulletPoints: [
      'Average RPE: RPE 7',
      'Average relative intensity: 75%',
      'Average training time: 1.5 - 2 hours',
    ],
  },
  {
    title: 'Low volume / High intensity',
    icon: { type: 'down-arrow', variant: 'gestalt' },
    bulletPoints: [
      'Average RPE: RPE 7 - 7.5',
      'Average relative intensity: 80%',
      'Average training time: 1 - 1.5 hours',
    ],
  },
]

const isChangingProgram = ({ signUp }: RootState) => signUp.navigationFlow === 'Modify Intensity Program'

/**
 * During a change the preselected option comes from the running program, not the questionnaire's
 * answers. If the program has intensity 2 and the answers hold 0, option 2 is shown; without a
 * program it falls back to 0.
 */
function selectIntensity(state: RootState) {
  if (!isChangingProgram(state)) return state.signUp.userProgramData.intensity
  return selectProgramData(state)?.intensity ?? 0
}

/** One of the questionnaire's questions, or a change of the running program, which has to be confirmed. */
export function IntensityPreferenceScreen() {
  const dispatch = useAppDispatch()
  const { goOn } = useStackNavigation()
  const isChange = useTypedSelector(isChangingProgram)
  const current = useTypedSelector(selectIntensity)
  // `current` only seeds this state. The dialog stays hidden until `submit` has put the lifter's
  // choice here.
  const [chosen, setChosen] = useState(current)
  const [isConfirming, setConfirming] = useState(false)

  function submit(intensity: number) {
    if (isChange) {
      // Nothing is dispatched yet, so cancelling the dialog leaves the running program and the
      // answers as they were.
      setChosen(intensity)
      setConfirming(true)
    } else {
      dispatch(updateProgramData({ intensity }))
      goOn()
    }
  }
  return (
    <>
      <SingleChoiceQuestion
        sectionLabel="Training Data"
        title="What is your intensity preference?"
        options={options}
        answer={current}
        explainer={
          'This question helps us understand how you like to consume workout stress. If you choose a high intensity option, we will lower baseline volume but ramp up the intensity, or, the opposite if you select low intensity.\n\nIf this is your first time using the app, we recommend that you try moderate volume.'
        }
        onSubmit={submit}
      />
      <ModifyIntensityDialog
        isVisible={isConfirming}
        onClose={() => setConfirming(false)}
        intensity={chosen}
      />
    </>
  )
}
