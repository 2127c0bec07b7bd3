/*
 * Leads from a finished program to the questions for the next one. The button asks for the meet
 * results first if they haven't been reviewed, and otherwise goes straight to the confirmation;
 * skipping the results ends up there too. Confirming runs `begin`, which makes the final volume if
 * it is still due and only then starts the change of program.
 */
import { useState } from 'react'
import { openScreen } from '#/navigation/openScreen'
import { selectProgram } from '#/program/documents/programDocuments'
import { beginProgramChange } from '#/program/making/beginProgramChange'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { BackButtonWithText } from '#/ui/buttons/BackButtonWithText'
import { Button } from '#/ui/buttons/Button'
import { Header } from '#/ui/headers/Header'
import { Step } from '#/ui/headers/Step'
import { MainContainer } from '#/ui/layout/MainContainer'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { selectMeetDay } from './meetDay'
import { MeetDayNotCompleteBottomSheet } from './MeetDayNotCompleteBottomSheet'
import { ProceedDialog } from './ProceedDialog'
import { createFinalVolume } from './submitMeetReview'

/**
 * Each text is also its own React key, so no two may be the same.
 */
const paragraphs = [
  "Great Work! You've worked hard and finished this program. Take a moment and appreciate that you stayed the course and finished a training cycle!",
  'Be sure to update any training splits or block preferences in settings before kicking off the next cycle as well. Then, when ready, configure your next block. Stay on the gains!',
]

/** Ends a program: the lifter goes on to the questions for their next one. */
export default function EndOfProgramScreen() {
  const dispatch = useAppDispatch()
  // Read from the store, so a review that is completed on the other screen changes the path of the
  // button here.
  const isReviewed = useTypedSelector(state => selectMeetDay(state)?.status === 'completed')
  // Without a cycle structure this is false, and the volume counts as not yet adjusted.
  const isAdjusted = useTypedSelector(state => !!selectProgram(state).cycleStructure?.volumeAdjusted)
  // One value for both questions, so the sheet and the dialog can't be open together. Setting
  // `proceed` from the sheet hides it and shows the dialog in one go.
  const [question, setQuestion] = useState<'results' | 'proceed'>()
  const close = () => setQuestion(undefined)

  async function begin() {
    // Comes before the waiting, so the dialog is gone while the requests run and can't be
    // confirmed a second time.
    close()
    // The next program is made of the adjusted volume. Without connection none can be made anyway.
    if (isReviewed && !isAdjusted && !(await dispatch(createFinalVolume()))) return
    // Has to follow the final volume. A lifter who skipped the results gets here without one, as
    // `isReviewed` is still false for them.
    const questionnaire = await dispatch(beginProgramChange())
    // With nothing returned there is no screen to open, and the lifter stays here.
    if (questionnaire) openScreen(questionnaire)
  }

  return (
    <MainContainer>
      <Header
        leftContentPadding={false}
        leftComponent={
          <BackButtonWithText leftIconSemanticColor="onSurface">Basic Details</BackButtonWithText>
        }
      />
      <Step
        title="Congratulations"
        footer={
          <Button
            variant="primary"
            size="large"
            onPress={() => setQuestion(isReviewed ? 'proceed' : 'results')}
          >
            Configure Next Training Cycle
          </Button>
        }
      >
        {paragraphs.map(text => (
          <BodyText1 key={text}>{text}</BodyText1>
        ))}
      </Step>
      <BottomSafeArea />
      <MeetDayNotCompleteBottomSheet
        isVisible={question === 'results'}
        onClose={close}
        onEnterPress={() => {
          // Without this the sheet would still be open when the lifter comes back from the review.
          close()
          openScreen('MeetDayReviewScreen')
        }}
        onSkipPress={() => setQuestion('proceed')}
      />
      <ProceedDialog isVisible={question === 'proceed'} onClose={close} onLetsGoPress={() => void begin()} />
    </MainContainer>
  )
}
