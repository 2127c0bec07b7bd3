import type { ReactNode } from 'react'
import { Column } from './Column'

export const RightAlignedColumn = ({ children }: { children?: ReactNode }) => (
  <Column alignItems="flex-end">{children}</Column>
)
