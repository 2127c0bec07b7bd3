import type { ReactNode } from 'react'
import { BodyText1 } from '#/theme/Text'
import { Column } from '#/ui/layout/Column'

// The content of sheets that explain a term of training.

export const InfoSheetContent = ({ children }: { children: ReactNode }) => <Column gap="s">{children}</Column>

export const InfoSheetText = ({ children }: { children: ReactNode }) => (
  <BodyText1 semanticColor="onSurface">{children}</BodyText1>
)
