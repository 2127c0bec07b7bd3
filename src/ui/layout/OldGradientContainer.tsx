/*
 * Fills the room its parent gives it with one fixed two-colour gradient and lays the children on
 * top.
 */
import type { ReactNode } from 'react'
import { LinearGradient } from './LinearGradient'

/**
 * Colours and locations are paired by index, so both lists must keep the same length.
 */
const diagonal = { angle: 135, colors: ['#051b58', '#7e38f4'], locations: [0, 1] }

/** No screen uses it. */
export const OldGradientContainer = ({ children }: { children?: ReactNode }) => (
  <LinearGradient customGradient={diagonal} style={{ flex: 1 }}>
    {children}
  </LinearGradient>
)
