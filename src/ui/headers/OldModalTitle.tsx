/*
 * Draws its text in the `modalHeader` variant of `Typography`.
 */
import { Typography } from '../text/Typography'

export const OldModalTitle = ({ children }: { children?: string }) => (
  <Typography variant="modalHeader">{children}</Typography>
)
