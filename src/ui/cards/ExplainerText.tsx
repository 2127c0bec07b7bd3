import type { ReactNode } from 'react'
import { FootnoteText } from '#/theme/Text'

/** The line under a question or setting that explains it. */
export const ExplainerText = ({ children }: { children?: ReactNode }) => (
  <FootnoteText semanticColor="onSurfaceVariant">{children}</FootnoteText>
)
