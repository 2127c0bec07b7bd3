import type { ReactNode } from 'react'
import { BodyText3 } from '#/theme/Text'

/** Text, or text with parts in another style, is set as a message; anything else is shown as it is. */
export function DialogContent({ children }: { children?: ReactNode }) {
  const first: unknown = Array.isArray(children) ? children[0] : children
  return typeof first === 'string' ? (
    <BodyText3 semanticColor="onSurfaceVariant">{children}</BodyText3>
  ) : (
    children
  )
}
