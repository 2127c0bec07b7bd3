/*
 * Asks whether a finished split should be used now, as a screen with two steps. Using it later
 * goes back to where the lifter came from, while a new cycle swaps the question for the warning
 * page. One flag holds the step, and the header's button and the device's way back both reset it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import type { MainRoutes } from '#/navigation/routes'
import { SingleChoiceQuestion, type ChoiceOption } from '#/questions/SingleChoiceQuestion'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Header } from '#/ui/headers/Header'
import { MainContainer } from '#/ui/layout/MainContainer'
import { usePageBack } from '../usePageBack'
import { ChangeTrainingCycle } from './ChangeTrainingCycle'
import { NEW_CYCLE_INDEX, planningChoices } from './planningChoices'

/**
 * The question gets each text as a single bullet point, with title and icon unchanged.
 */
const options = planningChoices.map(
  ({ text, ...choice }): ChoiceOption => ({ ...choice, bulletPoints: [text] }),
)

/** The flow's planning as a screen of its own. */
export default function FinalizeTrainingSplitFlowScreen({
  navigation,
}: NativeStackScreenProps<MainRoutes, 'FinalizeTrainingSplitFlowScreen'>) {
  const [isNewCycle, setNewCycle] = useState(false)
  const stepBack = () => setNewCycle(false)
  // Stands before the early return, since hooks must run on every render in the same order.
  usePageBack(isNewCycle, stepBack)
  if (isNewCycle)
    return (
      <MainContainer>
        <Header leftComponent={<BackButtonWithText onPress={stepBack} />} />
        <ChangeTrainingCycle />
      </MainContainer>
    )
  return (
    <SingleChoiceQuestion
      hideProgressBar
      sectionLabel="Periodization"
      title="You’re done! Last thing, do you want to use this training split now?"
      options={options}
      answer={undefined}
      onSubmit={index => {
        // Index 0 leaves the screen with nothing more to do; index 1 turns to the warning.
        if (index !== NEW_CYCLE_INDEX) navigation.goBack()
        else setNewCycle(true)
      }}
    />
  )
}
