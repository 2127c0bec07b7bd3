import type { ReactNode } from 'react'
import { SFCompactRounded } from '#/theme/fonts'
import { Text } from '#/theme/Text'

/** A figure that stands out. */
export const ValueText = ({ children }: { children: ReactNode }) => (
  <Text
    variant="Header3"
    semanticColor="labelPrimary"
    style={{ fontFamily: SFCompactRounded.Semibold600, fontWeight: '600' }}
  >
    {children}
  </Text>
)
