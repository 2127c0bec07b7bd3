/*
 * Stacks a screen from top to bottom as header, scrolling children and footer. Only the children
 * are inside the scroll container, so the header stays put too.
 */
import type { ReactElement, ReactNode } from 'react'
import type { SpacingType } from '#/theme/deviceMetrics'
import { MainContainer } from '../layout/MainContainer'
import { ScrollContainer } from '../layout/ScrollContainer'

interface SettingsScreenProps {
  header?: ReactElement
  /**
   * Goes to the scroll container alone, not to header or footer.
   */
  padding?: SpacingType
  /** Stays below the scrolling area. */
  footer?: ReactElement
  children?: ReactNode
}

export const SettingsScreen = ({ header, padding, footer, children }: SettingsScreenProps) => (
  <MainContainer>
    {header}
    <ScrollContainer padding={padding}>{children}</ScrollContainer>
    {footer}
  </MainContainer>
)
