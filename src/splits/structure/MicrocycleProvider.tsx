import { createContext, useContext, useRef, useState, type ReactNode } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import { editMicrocycle, type SplitEdit } from '#/program/week/trainingSplits'
import { isSame } from '#/state/isSame'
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

interface Edited {
  split: CustomTrainingSplit
  /** What the store held before, and each stored edit: these still come by, one after another. */
  records: (CustomTrainingSplit | undefined)[]
  isSaved: boolean
}

/** The store has come to the last edit, or to something that another device did. */
const hasArrived = ({ records, isSaved }: Edited, stored: CustomTrainingSplit | undefined) =>
  isSaved && (isSame(records.at(-1), stored) || !records.some(record => isSame(record, stored)))

/** A stored split, with the lifter's edits from the moment that they make them. */
function useEditedMicrocycle(programName: string) {
  const stored = useMicrocycle(programName)
  const onTheirWay = useRef(0)
  const [edited, setEdited] = useState<Edited>()
  if (edited && hasArrived(edited, stored)) setEdited(undefined)

  async function save(edit: SplitEdit) {
    onTheirWay.current++
    setEdited(
      ({ split = stored, records = [stored] }: Partial<Edited> = {}) =>
        split && { split: edit(split), records, isSaved: false },
    )
    const record = await editMicrocycle(programName, edit)
    const isLast = --onTheirWay.current === 0
    setEdited(current => {
      if (!current || !record) return isLast ? undefined : current
      return {
        split: isLast ? record : current.split,
        records: [...current.records, record],
        isSaved: isLast,
      }
    })
  }
  return { microcycle: edited?.split ?? stored, saveEditedStructure: (edit: SplitEdit) => void save(edit) }
}

/** The training split whose week is edited; nothing when there is none of that name. */
export function MicrocycleProvider({ programName, children }: { programName: string; children?: ReactNode }) {
  const { microcycle, saveEditedStructure } = useEditedMicrocycle(programName)
  if (!microcycle) return null
  return <MicrocycleContext value={{ microcycle, saveEditedStructure }}>{children}</MicrocycleContext>
}
