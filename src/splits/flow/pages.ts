import type { BlockType } from '#/model/weekCode'

/** The pages of the flow. A block type stands for the page of its volume. */
export type FlowPage =
  | 'TrainingSplit'
  | 'Structure'
  | 'AssignToBlock'
  | BlockType
  | 'Summary'
  | 'Planning'
  | 'ChangeTrainingCycle'

export const getPages = (selectedBlocks: readonly BlockType[]): FlowPage[] => [
  'TrainingSplit',
  'Structure',
  'AssignToBlock',
  ...selectedBlocks,
  'Summary',
  'Planning',
  'ChangeTrainingCycle',
]

/**
 * How much of the flow is done with a page, from 0 to 1. The blocks' pages share one step, the one to the summary: the bar
 * mustn't step back when a block is chosen.
 */
export function getProgress(page: FlowPage, selectedBlocks: readonly BlockType[]): number {
  const steps = getPages([])
  const block = selectedBlocks.findIndex(each => each === page)
  if (block < 0) return (steps.indexOf(page) + 1) / steps.length
  return (steps.indexOf('AssignToBlock') + 1 + (block + 1) / (selectedBlocks.length + 1)) / steps.length
}
