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
