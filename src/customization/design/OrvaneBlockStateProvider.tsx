/*
 * Gives the components of a block card one shared description of that block and one way to change
 * it. The stored preference is read from the program data in the store, passed through
 * useEditsUnderWay together with its writer, and then turned into mode, values and week by
 * describeBlock. A change passed to onChange thus leads to a new description for the consumers.
 */
import { createContext, useContext, type ReactNode } from 'react'
import type { OrvaneBlockTypePreference } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { useEditsUnderWay } from '#/programming/useEditsUnderWay'
import { useTypedSelector } from '#/state/store'
import { describeBlock, type BlockDescription } from './describeBlock'

export interface OrvaneBlockState extends BlockDescription {
  /**
   * Takes just the fields that change; the block type is added by the provider.
   */
  onChange: (data: Partial<OrvaneBlockTypePreference>) => void
}

const OrvaneBlockStateContext = createContext<OrvaneBlockState | null>(null)

export function useOrvaneBlockStateContext(): OrvaneBlockState {
  const context = useContext(OrvaneBlockStateContext)
  // Throwing here lets consumers use the state without a null check.
  if (!context) throw new Error('useOrvaneBlockStateContext needs an OrvaneBlockStateProvider around it.')
  return context
}

interface OrvaneBlockStateProviderProps {
  block: BlockType
  children: ReactNode
}

/** How a block type is set up, with the changes that are still being stored. */
export function OrvaneBlockStateProvider({ block, children }: OrvaneBlockStateProviderProps) {
  const userProgramData = useTypedSelector(selectProgramData)
  // A block without a stored preference starts from an empty object, which describeBlock reads as
  // mode "system" with no split.
  const [preference, onChange] = useEditsUnderWay<Partial<OrvaneBlockTypePreference>>(
    userProgramData?.orvaneBlockTypePreferences?.[block] ?? {},
    data => updateOrvaneBlockTypePreferences({ blockType: block, data }),
  )
  return (
    <OrvaneBlockStateContext value={{ ...describeBlock(block, preference, userProgramData), onChange }}>
      {children}
    </OrvaneBlockStateContext>
  )
}
