/*
 * Reads how the next block is set up and shares one edited state of it. `useNextBlock` gives what
 * is stored, `useEditedNextBlock` adds the changes under way, and the provider calls the latter
 * once so that everything below sees the same edits.
 */
import { createContext, useContext, type ReactNode } from 'react'
import { getOrvaneProgramMode, getTrainingDaysFromMicrocycle } from '#/engine/split/blockValues'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { useEditsUnderWay } from '#/programming/useEditsUnderWay'
import { useTypedSelector } from '#/state/store'

/** How the block behind this one is set up. Blocks are counted from 0. */
export function useNextBlock(currentBlockNumber: number) {
  const programData = useTypedSelector(selectProgramData)
  const programBlocks = useTypedSelector(({ firestore }) => firestore.data.programBlocks)
  // Asked for the number after the finished block, so "current" in these field names means the
  // next block here: finished block 2 asks for 3.
  const {
    currentBlockType: block,
    orvaneProgramMode: programMode,
    currentBlockTypeTrainingStructure: blockValue,
  } = getOrvaneProgramMode(programData, currentBlockNumber + 1, programBlocks)
  return { block, programMode, blockValue }
}

function useEditedNextBlock(currentBlockNumber: number) {
  const { block, programMode, blockValue: stored } = useNextBlock(currentBlockNumber)
  // Changes are written under the type of the next block, not under its number.
  const [blockValue, changeBlock] = useEditsUnderWay(stored, data =>
    updateOrvaneBlockTypePreferences({ blockType: block, data }),
  )
  // An edited mode wins over the stored one, and the days are derived from the edited values, so
  // both follow a change.
  return {
    block,
    programMode: blockValue.mode ?? programMode,
    blockValue,
    selectedDays: getTrainingDaysFromMicrocycle(blockValue),
    changeBlock,
  }
}

/**
 * Null marks a missing provider, which the hook below turns into an error.
 */
const ReadinessContext = createContext<ReturnType<typeof useEditedNextBlock> | null>(null)

export function useReadinessContext() {
  const context = useContext(ReadinessContext)
  if (!context) throw new Error('useReadinessContext needs a ReadinessStateProvider around it.')
  return context
}

interface ReadinessStateProviderProps {
  currentBlockNumber: number
  children: ReactNode
}

/** For all that shows or changes how the next block is set up. */
export const ReadinessStateProvider = ({ currentBlockNumber, children }: ReadinessStateProviderProps) => (
  <ReadinessContext value={useEditedNextBlock(currentBlockNumber)}>{children}</ReadinessContext>
)
