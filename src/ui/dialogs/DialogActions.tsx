import type { ReactNode } from 'react'
import { Row } from '../layout/Row'

/** The last action, the main one, comes to stand above the others where they don't fit into one row. */
export const DialogActions = ({ children }: { children?: ReactNode }) => (
  <Row justifyContent="flex-end" style={{ flexWrap: 'wrap-reverse' }}>
    {children}
  </Row>
)
