import type { ReactNode } from 'react'
import { AndroidStatusBarOffset } from '#/ui/headers/AndroidStatusBarOffset'
import { useNextStep, type StepProps } from '../flow/LegacyStack'
import { StepPage, type StepPageProps } from '../kit/StepPage'

/** A page of questions on training. It has no header. */
export const TrainingPage = (page: Omit<StepPageProps, 'header' | 'footer'>) => (
  <StepPage header={<AndroidStatusBarOffset />} {...page} />
)

interface TrainingStepProps extends Pick<StepProps, 'navigation' | 'route'> {
  isComplete: boolean
  /** What the button at the foot does, if it doesn't only open the next step. */
  onNext?: (goOn: () => void) => void
  children: ReactNode
}

/** A page that leads on once its questions are answered. */
export function TrainingStep({
  navigation,
  route,
  isComplete,
  onNext = goOn => goOn(),
  children,
}: TrainingStepProps) {
  const goOn = useNextStep({ navigation, route })
  return (
    <TrainingPage isDisabled={!isComplete} onPress={() => onNext(goOn)}>
      {children}
    </TrainingPage>
  )
}
