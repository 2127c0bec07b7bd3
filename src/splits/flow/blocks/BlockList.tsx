/*
 * Shows the block types as a multiple choice and writes each change at once. The stored selection
 * is turned into a record of booleans, useEditsUnderWay takes that record with a function that
 * writes an edit, and the cards are drawn from the assignment it returns.
 */
import { BLOCKS } from '#/model/movements'
import type { BlockType } from '#/model/weekCode'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { useRevertBlock } from '#/programming/blockPreferences/useRevertBlock'
import { useEditsUnderWay } from '#/programming/useEditsUnderWay'
import { MultiSelect } from '#/ui/selection/MultiSelect'
import { useBlocksWithMicrocycle } from '../../useBlocksWithMicrocycle'
import { BlockCard } from './BlockCard'

/**
 * Has an entry for each block type, whereas an edit holds only the blocks that change.
 */
type Assignment = Record<BlockType, boolean>

/** Gives a stored split to block types, or these back to the system. */
export function BlockList({ microcycleKey }: { microcycleKey: string }) {
  const selectedBlocks = useBlocksWithMicrocycle(microcycleKey)
  const revert = useRevertBlock()
  // With only the first block assigned, that block maps to true and the rest to false.
  const stored = Object.fromEntries(
    BLOCKS.map(block => [block, selectedBlocks.includes(block)]),
  ) as Assignment
  // An edit of true assigns the split to that block and false reverts the block. The writes of one
  // edit run side by side and count as a success only if each of them succeeds.
  const [assignment, assign] = useEditsUnderWay(stored, async edit => {
    const writes = (Object.keys(edit) as BlockType[]).map(block =>
      edit[block] ? assignMicrocycleToBlock(microcycleKey, block) : revert(block),
    )
    return (await Promise.all(writes)).every(Boolean)
  })
  // The index passed on a change is looked up in BLOCKS, so the data must keep the order of BLOCKS
  // without filtering or sorting.
  return (
    <MultiSelect
      data={BLOCKS.map(block => ({ block, isSelected: assignment[block] }))}
      keyExtractor={({ block }) => block}
      renderItem={({ item }) => <BlockCard {...item} />}
      onSelectedIndexChange={(index, isSelected) => assign({ [BLOCKS[index]!]: isSelected })}
    />
  )
}
