/*
 * Shares the index of the selected movement between the selector that sets it and the components
 * that read it. It starts at 0, the squat, and is kept for as long as the provider stays mounted.
 */
import { createContext, useContext, useState, type ReactNode } from 'react'

interface MovementIndex {
  /** Squat, bench, deadlift, all accessories. */
  movementIndex: number
  setMovementIndex: (index: number) => void
}

const MovementIndexContext = createContext<MovementIndex | null>(null)

export function useMovementIndexContext(): MovementIndex {
  const context = useContext(MovementIndexContext)
  if (!context) throw new Error('useMovementIndexContext needs a MovementIndexProvider around it.')
  return context
}

/** Which movement's volume is being adjusted. */
export function MovementIndexProvider({ children }: { children?: ReactNode }) {
  const [movementIndex, setMovementIndex] = useState(0)
  return <MovementIndexContext value={{ movementIndex, setMovementIndex }}>{children}</MovementIndexContext>
}
