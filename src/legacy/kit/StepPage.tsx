import type { ReactNode } from 'react'
import type { StepProps } from '../flow/LegacyStack'
import { MainWrapper, StyledAnchoredCtaWrapper, StyledCtaButton } from './page'

interface StepPageProps extends Pick<StepProps, 'header' | 'footer'> {
  action?: string
  isDisabled?: boolean
  onPress: () => void
  children: ReactNode
}

/** A step's page, with the button that leads on from it. */
export const StepPage = ({
  header,
  footer,
  action = 'NEXT',
  isDisabled,
  onPress,
  children,
}: StepPageProps) => (
  <>
    {header}
    <MainWrapper>
      {children}
      <StyledAnchoredCtaWrapper>
        <StyledCtaButton isDisabled={isDisabled} onPress={onPress}>
          {action}
        </StyledCtaButton>
      </StyledAnchoredCtaWrapper>
    </MainWrapper>
    {footer}
  </>
)
