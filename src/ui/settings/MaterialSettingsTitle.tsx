/*
 * Shows a section's title as a large label in the onSurfaceVariant colour.
 */
import type { ReactNode } from 'react'
import { LabelLargeText } from '#/theme/Text'

export const MaterialSettingsTitle = ({ children }: { children?: ReactNode }) => (
  <LabelLargeText semanticColor="onSurfaceVariant">{children}</LabelLargeText>
)
