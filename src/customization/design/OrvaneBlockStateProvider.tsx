import { createContext, useContext, type ReactNode } from 'react'
import { getBlockValues, type BlockValues } from '#/engine/split/blockValues'
import type { OrvaneBlockTypePreference, OrvaneProgramMode, UserProgramData } from '#/model/detailsTypes'
import type { TrainingStructure } from '#/model/slotTypes'
import type { BlockType } from '#/model/weekCode'
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateOrvaneBlockTypePreferences } from '#/program/making/detailsWriters'
import { useEditsUnderWay } from '#/programming/useEditsUnderWay'
import { getPreviewedWeek } from '#/programming/volume/previewedWeek'
import { useTypedSelector } from '#/state/store'

export interface OrvaneBlockState {
  block: BlockType
  mode: OrvaneProgramMode
  /** The training split that a "manual" block follows, else "". */
  programName: string
  /** The block's preference, or that split. */
  values: BlockValues
  /** Null when no layout fits. */
  week: TrainingStructure | null
  onChange: (data: Partial<OrvaneBlockTypePreference>) => void
}

const OrvaneBlockStateContext = createContext<OrvaneBlockState | null>(null)

export function useOrvaneBlockStateContext(): OrvaneBlockState {
  const context = useContext(OrvaneBlockStateContext)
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

function describeBlock(
  block: BlockType,
  preference: Partial<OrvaneBlockTypePreference>,
  userProgramData: UserProgramData | undefined,
): Omit<OrvaneBlockState, 'onChange'> {
  const { mode = 'system', programName = '', volume } = preference
  const splits = userProgramData?.customTrainingSplits?.manuallyCreated
  const split = mode === 'manual' ? getBlockValues(mode, splits, undefined, programName) : undefined
  // A split without a week leaves the block to its preference.
  const trained = split?.newStructure ? split : preference
  return {
    block,
    mode,
    programName,
    values: trained,
    week: userProgramData ? getPreviewedWeek({ userProgramData, block, values: trained, volume }) : null,
  }
}
