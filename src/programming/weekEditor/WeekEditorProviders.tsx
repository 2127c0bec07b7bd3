import { createContext, useContext, useState, type ReactNode } from 'react'
import type { WeekExerciseListItem } from '#/program/week/weekExercises'
import { useIncomingList } from './useIncomingList'
import { reconcileWithIncoming } from './weekList'

type Mode = 'default' | 'edit'

interface ModeContextValue {
  mode: Mode
  setMode: (mode: Mode) => void
}

interface UpdatedDayDataContextValue {
  /** The week with everything that the lifter has changed. */
  list: WeekExerciseListItem[]
  /** What the lifter has chosen for the slots isn't known yet. */
  isLoading: boolean
  /** The ids of the list as the lifter has put them; empty while it follows the stored week. */
  unsavedDragPositions: readonly string[]
  setUnsavedDragPositions: (list: readonly WeekExerciseListItem[]) => void
  /** The order stays as it is while the stored week loses this exercise, or gets a new one. */
  holdDragPositions: (deletedId?: string) => void
  resetDragPositions: () => void
  /** The lifter has arranged the week since the screen opened. */
  hasManualChanges: boolean
  raiseManualChanges: () => void
}

const ModeContext = createContext<ModeContextValue | null>(null)
const UpdatedDayDataContext = createContext<UpdatedDayDataContextValue | null>(null)

export function ModeProvider({ children }: { children: ReactNode }) {
  const [mode, setMode] = useState<Mode>('default')
  return <ModeContext value={{ mode, setMode }}>{children}</ModeContext>
}

export function useModeContext(): ModeContextValue {
  const context = useContext(ModeContext)
  if (!context) throw new Error('useModeContext needs a ModeProvider around it.')
  return context
}

const idsOf = (list: readonly WeekExerciseListItem[]) => list.map(({ id }) => id)

/** Keeps what the lifter changes until they save it. */
export function UpdatedDayDataProvider({ children }: { children: ReactNode }) {
  const { incoming, isLoading } = useIncomingList()
  const [unsavedDragPositions, setPositions] = useState<readonly string[]>([])
  const [hasManualChanges, setManualChanges] = useState(false)
  const list = reconcileWithIncoming(unsavedDragPositions, incoming)
  return (
    <UpdatedDayDataContext
      value={{
        list,
        isLoading,
        unsavedDragPositions,
        setUnsavedDragPositions: changed => setPositions(idsOf(changed)),
        holdDragPositions: deletedId =>
          setPositions(ids => (ids.length ? ids : idsOf(list)).filter(id => id !== deletedId)),
        resetDragPositions: () => setPositions([]),
        hasManualChanges,
        raiseManualChanges: () => setManualChanges(true),
      }}
    >
      {children}
    </UpdatedDayDataContext>
  )
}

export function useUpdatedDayDataContext(): UpdatedDayDataContextValue {
  const context = useContext(UpdatedDayDataContext)
  if (!context) throw new Error('useUpdatedDayDataContext needs an UpdatedDayDataProvider around it.')
  return context
}
