/*
 * Asks whether to start with a bridge block and, after a yes, for how many weeks. Whether there is
 * time for one follows from the other program answers through canHaveBridge. Without time, the
 * effect stores a no by itself and a yes is turned into a no, so the lifter can still go on.
 */
import { useEffect } from 'react'
import { canHaveBridge } from '#/onboarding/questions/schedule/schedule'
import { NO, YES } from '#/onboarding/questions/yesNo'
import { updateProgramData } from '#/state/slices/signUp'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import type { StepProps } from '../flow/LegacyStack'
import { ContentWrapper, StyledSectionDescription, StyledSectionHeader } from '../kit/page'
import { Answers, YesOrNo } from './Answers'
import { isAnswered } from './stepRules'
import { TrainingStep } from './TrainingStep'

const QUESTION = 'Do you want to start with a bridge block?'
const LENGTH_QUESTION = 'How many bridge weeks would you like?'
const lengths = [2, 3, 4, 5, 6, 7, 8].map(weeks => `${weeks} Weeks`)

/**
 * Clears the length together with the no, so a later yes starts with the length open and the page
 * incomplete until it is picked.
 */
const noBridge = updateProgramData({ bridgeBlocksYN: NO, bridgeBlocks: null })

export default function UserBridgeBlocks(step: StepProps) {
  const dispatch = useAppDispatch()
  const answers = useTypedSelector(({ signUp }) => signUp.userProgramData)
  const { bridgeBlocksYN, bridgeBlocks } = answers
  const hasTime = canHaveBridge(answers)
  // An earlier yes may still be stored when the meet has since moved closer. The effect depends on
  // hasTime, not on the answers, so its own dispatch doesn't set it off again.
  useEffect(() => {
    if (!hasTime) dispatch(noBridge)
  }, [dispatch, hasTime])
  // A no completes the page at once, a yes only with a length, and an open first question leaves
  // it incomplete.
  return (
    <TrainingStep
      {...step}
      isComplete={bridgeBlocksYN === NO || (bridgeBlocksYN === YES && isAnswered(bridgeBlocks))}
    >
      <StyledSectionHeader>{QUESTION}</StyledSectionHeader>
      <StyledSectionDescription>
        {hasTime
          ? 'Just had a meet? Start with a bridge block to give your body a break before hitting it hard again.'
          : 'Due to your meet being so close you cannot select any bridge blocks'}
      </StyledSectionDescription>
      <YesOrNo
        question={QUESTION}
        answer={bridgeBlocksYN}
        onAnswer={answer =>
          dispatch(hasTime && answer === YES ? updateProgramData({ bridgeBlocksYN: YES }) : noBridge)
        }
      />
      {bridgeBlocksYN === YES && (
        <ContentWrapper>
          <StyledSectionHeader>{LENGTH_QUESTION}</StyledSectionHeader>
          <Answers
            question={LENGTH_QUESTION}
            options={lengths}
            answer={bridgeBlocks}
            onAnswer={answer => dispatch(updateProgramData({ bridgeBlocks: answer }))}
          />
        </ContentWrapper>
      )}
    </TrainingStep>
  )
}
