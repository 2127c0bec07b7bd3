import type { ReactNode } from 'react'
import { MaterialContentContainer } from './MaterialContentContainer'

export const CardListContainer = ({ children }: { children?: ReactNode }) => (
  <MaterialContentContainer>{children}</MaterialContentContainer>
)
