import type { ReactNode } from 'react'
import { useNextStep, type StepProps } from '../flow/OlderStack'
import { MainWrapper, StyledAnchoredCtaWrapper, StyledCtaButton } from '../kit/page'

interface TrainingStepProps extends StepProps {
  isComplete: boolean
  /** On the button at the foot. */
  label?: string
  /** What that button does, if it doesn't only open the next step. */
  onNext?: (goOn: () => void) => void
  children: ReactNode
}

/** A page of questions, which leads on once they are answered. */
export function TrainingStep({
  header,
  footer,
  isComplete,
  label = 'NEXT',
  onNext = goOn => goOn(),
  children,
  ...step
}: TrainingStepProps) {
  const goOn = useNextStep(step)
  return (
    <>
      {header}
      <MainWrapper>
        {children}
        <StyledAnchoredCtaWrapper>
          <StyledCtaButton isDisabled={!isComplete} onPress={() => onNext(goOn)}>
            {label}
          </StyledCtaButton>
        </StyledAnchoredCtaWrapper>
      </MainWrapper>
      {footer}
    </>
  )
}
