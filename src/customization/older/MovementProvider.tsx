/*
 * Keeps the index of the chosen lift and offers the matching code, lift and full name beside it.
 * Being placed above the tabs, it keeps the choice when the lifter moves to another kind of block.
 */
import { createContext, useContext, useState, type ReactNode } from 'react'
import { COMPETITION_LIFTS } from '#/model/meetDay'
import { MOVEMENT_CODES, MOVEMENTS_FULL_NAME } from '#/model/movements'
import type { CompetitionLift } from '#/model/types'

interface ChosenMovement {
  /** Squat, bench, deadlift. */
  selectedIndex: number
  setSelectedIndex: (index: number) => void
  movementCode: (typeof MOVEMENT_CODES)[number]
  movement: CompetitionLift
  movementFullName: string
}

const MovementContext = createContext<ChosenMovement | null>(null)

export function useMovementContext(): ChosenMovement {
  const context = useContext(MovementContext)
  if (!context) throw new Error('useMovementContext needs a MovementProvider around it.')
  return context
}

/** The lift whose settings are shown, the same in every kind of block. */
export function MovementProvider({ children }: { children?: ReactNode }) {
  const [selectedIndex, setSelectedIndex] = useState(0)
  // One index reads three tables, so they must share the same order. The assertions tell the
  // compiler that the index is in range; nothing checks it at run time, so setters must pass 0, 1
  // or 2.
  const context: ChosenMovement = {
    selectedIndex,
    setSelectedIndex,
    movementCode: MOVEMENT_CODES[selectedIndex]!,
    movement: COMPETITION_LIFTS[selectedIndex]!,
    movementFullName: MOVEMENTS_FULL_NAME[selectedIndex]!,
  }
  return <MovementContext value={context}>{children}</MovementContext>
}
