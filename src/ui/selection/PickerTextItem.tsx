import type { ReactNode } from 'react'
import { BodyText2 } from '#/theme/Text'

interface PickerTextItemProps {
  /** It then stands on the band of the wheel. */
  isSelected?: boolean
  children?: ReactNode
}

export const PickerTextItem = ({ isSelected = false, children }: PickerTextItemProps) => (
  <BodyText2
    textAlign="center"
    semanticColor={isSelected ? 'inverseOnSurface' : 'onSurfaceVariant'}
    style={{ width: '100%' }}
  >
    {children}
  </BodyText2>
)
