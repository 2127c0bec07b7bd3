import type { ReactNode } from 'react'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StepPage } from '../kit/StepPage'

interface TrainingStepProps extends StepProps {
  isComplete: boolean
  /** What the button at the foot does, if it doesn't only open the next step. */
  onNext?: (goOn: () => void) => void
  children: ReactNode
}

/** A page of questions, which leads on once they are answered. */
export function TrainingStep({ isComplete, onNext = goOn => goOn(), children, ...step }: TrainingStepProps) {
  const goOn = useNextStep(step)
  return (
    <StepPage {...step} isDisabled={!isComplete} onPress={() => onNext(goOn)}>
      {children}
    </StepPage>
  )
}
