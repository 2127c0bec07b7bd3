import { createContext, useContext, type ReactNode } from 'react'
import type { WeeklySets } from '#/model/slotTypes'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockVolume } from '#/program/making/detailsWriters'
import { isSame } from '#/state/isSame'
import { useTypedSelector } from '#/state/store'
import { useEditedCopy } from '../useEditedCopy'

interface Volume {
  /** As edited. Missing when the block has none and nothing was edited. */
  volume: WeeklySets | undefined
  setVolume: (volume: WeeklySets) => void
  hasVolumeChanged: boolean
  /** Resolves with whether the block holds the edited sets now. */
  saveVolume: () => Promise<boolean>
}

const VolumeContext = createContext<Volume | null>(null)

export function useVolumeContext(): Volume {
  const context = useContext(VolumeContext)
  if (!context) throw new Error('useVolumeContext needs a VolumeProvider around it.')
  return context
}

/** A block's weekly sets, edited on a copy until they are saved. */
export function VolumeProvider({ block, children }: { block: BlockType; children?: ReactNode }) {
  const stored = useTypedSelector(
    state => selectProgramData(state)?.orvaneBlockTypePreferences?.[block]?.volume,
  )
  const [{ volume }, edit] = useEditedCopy({ block, volume: stored }) // two blocks may hold the same sets
  const hasVolumeChanged = !isSame(volume, stored)
  return (
    <VolumeContext
      value={{
        volume,
        setVolume: changed => edit({ block, volume: changed }),
        hasVolumeChanged,
        saveVolume: async () =>
          !volume ||
          !hasVolumeChanged ||
          (await updateOrvaneBlockVolume({ blockType: block, updatedVolume: volume })),
      }}
    >
      {children}
    </VolumeContext>
  )
}
