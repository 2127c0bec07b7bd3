import { createContext, useContext, type ReactNode } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { editMicrocycle, type SplitEdit } from '#/program/week/trainingSplits'
import { useMicrocycle } from '../useMicrocycle'

interface EditedMicrocycle {
  /** As it is stored: an edit shows when the store has it. */
  microcycle: CustomTrainingSplit
  saveEditedStructure: (edit: SplitEdit) => void
}

const MicrocycleContext = createContext<EditedMicrocycle | null>(null)

export function useMicrocycleContext(): EditedMicrocycle {
  const context = useContext(MicrocycleContext)
  if (!context) throw new Error('useMicrocycleContext needs a MicrocycleProvider around it.')
  return context
}

/** The training split whose week is edited; nothing when there is none of that name. */
export function MicrocycleProvider({ programName, children }: { programName: string; children?: ReactNode }) {
  const microcycle = useMicrocycle(programName)
  if (!microcycle) return null
  const saveEditedStructure = (edit: SplitEdit) => void editMicrocycle(programName, edit)
  return <MicrocycleContext value={{ microcycle, saveEditedStructure }}>{children}</MicrocycleContext>
}
