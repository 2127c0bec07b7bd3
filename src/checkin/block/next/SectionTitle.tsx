/*
 * Gives a section's title the heading role for screen readers.
 */
import { LabelLargeText } from '#/theme/Text'

export const SectionTitle = ({ children }: { children: string }) => (
  <LabelLargeText role="heading" semanticColor="onSurfaceVariant">
    {children}
  </LabelLargeText>
)
