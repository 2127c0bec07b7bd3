/*
 * Tells the components below which kind of block they belong to, both as a code and as a display
 * name.
 */
import { createContext, useContext, type ReactNode } from 'react'
import type { VolumeBlockType } from '#/model/types'

/**
 * The check against VolumeBlockType makes a kind without a name fail to compile, while "as const"
 * keeps the names as literal types.
 */
export const BLOCK_NAMES = {
  hypertrophy: 'Hypertrophy',
  strength: 'Strength',
  peaking: 'Peaking',
} as const satisfies Record<VolumeBlockType, string>

interface Block {
  blockType: VolumeBlockType
  formattedBlockType: (typeof BLOCK_NAMES)[VolumeBlockType]
}

const BlockContext = createContext<Block | null>(null)

export function useBlockContext(): Block {
  const context = useContext(BlockContext)
  if (!context) throw new Error('useBlockContext needs a BlockProvider around it.')
  return context
}

/** Which kind of block is being shaped. */
export const BlockProvider = ({
  blockType,
  children,
}: Pick<Block, 'blockType'> & { children?: ReactNode }) => (
  <BlockContext value={{ blockType, formattedBlockType: BLOCK_NAMES[blockType] }}>{children}</BlockContext>
)
