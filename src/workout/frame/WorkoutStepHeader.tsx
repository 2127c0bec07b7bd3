/*
 * Puts a back and a forward button into the shared header. The caller steers just the forward one,
 * through `onNext` and `isNextDisabled`; "Prev" gets no handler from here.
 */
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { ForwardButtonWithText } from '#/ui/buttons/ForwardButtonWithText'
import { Header } from '#/ui/headers/Header'

interface WorkoutStepHeaderProps {
  isNextDisabled?: boolean
  onNext: () => void
}

/** On the screens between the training day and the first set. */
export const WorkoutStepHeader = ({ isNextDisabled, onNext }: WorkoutStepHeaderProps) => (
  <Header
    leftComponent={<BackButtonWithText>Prev</BackButtonWithText>}
    rightComponent={
      <ForwardButtonWithText disabled={isNextDisabled} onPress={onNext}>
        Next
      </ForwardButtonWithText>
    }
  />
)
