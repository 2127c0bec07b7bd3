/*
 * Calls draw during rendering, passing onOpen as the opener.
 */
import type { ReactNode } from 'react'

interface AnchorProps {
  draw: (open: () => void) => ReactNode
  onOpen: () => void
}

/** What opens a sheet. */
export const Anchor = ({ draw, onOpen }: AnchorProps) => draw(onOpen)
