import type { ReactNode } from 'react'

export interface ModalWindowProps {
  isVisible: boolean
  /** The user wants to leave the window, which its owner then hides. */
  onClose: () => void
  children?: ReactNode
}
