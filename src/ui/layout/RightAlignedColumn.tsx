import type { ReactNode } from 'react'
import { Column } from './Column'

/** No screen uses it. */
export const RightAlignedColumn = ({ children }: { children?: ReactNode }) => (
  <Column alignItems="flex-end">{children}</Column>
)
