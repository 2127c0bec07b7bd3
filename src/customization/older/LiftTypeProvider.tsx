/*
 * Holds the choice between main lifts and accessories as an index, and derives the flag that the
 * older screens branch on.
 */
import { createContext, useContext, useState, type ReactNode } from 'react'

/**
 * The order matters: isMainLiftExpanded tests for index 0, so "Main Lift" must stay first.
 */
export const LIFT_TYPES = ['Main Lift', 'Accessories'] as const

interface LiftType {
  selectedIndex: number
  setSelectedIndex: (index: number) => void
  isMainLiftExpanded: boolean
}

const LiftTypeContext = createContext<LiftType | null>(null)

export function useLiftTypeContext(): LiftType {
  const context = useContext(LiftTypeContext)
  if (!context) throw new Error('useLiftTypeContext needs a LiftTypeProvider around it.')
  return context
}

/** Whether the main lifts or the accessories are being shaped. */
export function LiftTypeProvider({ children }: { children?: ReactNode }) {
  const [selectedIndex, setSelectedIndex] = useState(0)
  return (
    <LiftTypeContext value={{ selectedIndex, setSelectedIndex, isMainLiftExpanded: selectedIndex === 0 }}>
      {children}
    </LiftTypeContext>
  )
}
