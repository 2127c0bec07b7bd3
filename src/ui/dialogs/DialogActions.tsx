import type { ReactNode } from 'react'
import { Row } from '../layout/Row'

export const DialogActions = ({ children }: { children?: ReactNode }) => (
  <Row justifyContent="flex-end">{children}</Row>
)
