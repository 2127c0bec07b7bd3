import type { ReactNode } from 'react'
import { MaterialContentContainer } from './MaterialContentContainer'

/** No screen uses it. */
export const CardListContainer = ({ children }: { children?: ReactNode }) => (
  <MaterialContentContainer>{children}</MaterialContentContainer>
)
