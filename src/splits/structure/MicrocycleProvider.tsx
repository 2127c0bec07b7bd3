import { createContext, useContext, type ReactNode } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { editMicrocycle, type SplitEdit } from '#/program/week/trainingSplits'
import { useEditedCopy } from '#/programming/useEditedCopy'
import { useMicrocycle } from '../useMicrocycle'

interface EditedMicrocycle {
  /** With the lifter's last change, which may not be stored yet. */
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
  const stored = useMicrocycle(programName)
  const [microcycle, show] = useEditedCopy(stored)
  if (!microcycle) return null

  async function saveEditedStructure(edit: SplitEdit) {
    show(edit(microcycle!))
    if (!(await editMicrocycle(programName, edit))) show(stored)
  }
  return (
    <MicrocycleContext value={{ microcycle, saveEditedStructure: edit => void saveEditedStructure(edit) }}>
      {children}
    </MicrocycleContext>
  )
}
