import { BLOCK_TYPES, type BlockType } from '#/model/weekCode'

/** What a week can belong to. */
export type BlockName = BlockType | 'preparatory' | 'bridge' | 'FinalPhase'

/** By the first letter of a week's code. */
export const BLOCKS_BY_LETTER: Readonly<Record<string, BlockName>> = {
  ...BLOCK_TYPES,
  R: 'preparatory',
  F: 'FinalPhase',
}

export const BLOCK_TITLES: Readonly<Record<BlockName, string>> = {
  preparatory: 'Preparatory',
  workCapacity: 'Work Capacity',
  hypertrophy: 'Hypertrophy',
  strength: 'Strength',
  peaking: 'Peaking',
  bridge: 'Bridge',
  FinalPhase: 'Final Phase',
}

/** The block type behind a letter, in either case. */
export const blockNiceName = (letter: string | null | undefined): BlockName | 'unknown' =>
  BLOCKS_BY_LETTER[letter?.toUpperCase() ?? ''] ?? 'unknown'

/** Stored files spell the types in several ways: workCapacity, WorkCapacity, Work Capacity. */
const TITLES_BY_SPELLING = new Map(
  Object.entries(BLOCK_TITLES).flatMap(([type, title]) =>
    [type, title, title.replace(' ', '')].map(spelling => [spelling, title]),
  ),
)

/** A block type as the lifter reads it where there is little room. */
export function fullBlockNiceName(blockType: string | null | undefined): string {
  const title = TITLES_BY_SPELLING.get(blockType ?? '') ?? 'Unknown'
  return title === BLOCK_TITLES.preparatory ? 'Prep' : title
}
