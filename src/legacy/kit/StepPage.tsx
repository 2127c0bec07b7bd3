/*
 * Frames a step as header, scrolling content and footer, where only the content scrolls. The
 * button comes last inside the scrolled wrapper, so it follows long content instead of covering
 * it.
 */
import type { ReactElement, ReactNode } from 'react'
import { MainWrapper, StyledAnchoredCtaWrapper, StyledCtaButton } from './page'

export interface StepPageProps {
  header: ReactElement
  footer?: ReactElement
  action?: string
  /**
   * Left out, the button can be pressed.
   */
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
