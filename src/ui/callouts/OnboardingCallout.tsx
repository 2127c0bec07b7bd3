/*
 * Fills a callout's footer with the step count and a next button. That button calls
 * `onClosePress`, just as closing does, so the owner can't tell the two apart by the call.
 */
import { Callout, type CalloutProps } from './Callout'
import { OnboardingCalloutFooter } from './OnboardingCalloutFooter'

interface OnboardingCalloutProps extends Omit<CalloutProps, 'footer'> {
  current: number
  total: number
  nextLabel: string
}

/** One of a row of callouts that lead through a screen. */
export const OnboardingCallout = ({ current, total, nextLabel, ...callout }: OnboardingCalloutProps) => (
  <Callout
    {...callout}
    footer={
      <OnboardingCalloutFooter
        current={current}
        total={total}
        nextLabel={nextLabel}
        onNextPress={callout.onClosePress}
      />
    }
  />
)
