/*
 * Works out which single movement is adjusted, from the selected index and the accessory's name,
 * and shares its code through a context. It reads the index from a MovementIndexProvider, which
 * therefore has to stand further out.
 */
import { createContext, useContext, type ReactNode } from 'react'
import { getExerciseShortcode, isMovementCode, orvaneMainLiftShortcodes } from '#/model/orvaneMovements'
import type { MovementCode } from '#/model/slotTypes'
import { useMovementIndexContext } from './MovementIndexProvider'

interface ExerciseCode {
  /** Missing while all accessories are adjusted together. */
  code: MovementCode | undefined
}

const ExerciseCodeContext = createContext<ExerciseCode | null>(null)

export function useExerciseCodeContext(): ExerciseCode {
  const context = useContext(ExerciseCodeContext)
  if (!context) throw new Error('useExerciseCodeContext needs an ExerciseCodeProvider around it.')
  return context
}

interface ExerciseCodeProviderProps {
  /** By its name. */
  selectedAccessory: string
  children?: ReactNode
}

/** The movement whose sets are being adjusted. */
export function ExerciseCodeProvider({ selectedAccessory, children }: ExerciseCodeProviderProps) {
  const { movementIndex } = useMovementIndexContext()
  const accessory = getExerciseShortcode(selectedAccessory) || 'UB'
  // An index with a main lift wins, whatever accessory is chosen. For other indices the
  // accessory's code is taken if it is a movement code; otherwise `code` is undefined.
  const code = orvaneMainLiftShortcodes[movementIndex] ?? (isMovementCode(accessory) ? accessory : undefined)
  return <ExerciseCodeContext value={{ code }}>{children}</ExerciseCodeContext>
}
