export type BlockName =
  | 'preparatory'
  | 'workCapacity'
  | 'hypertrophy'
  | 'strength'
  | 'peaking'
  | 'bridge'
  | 'FinalPhase'
  | 'unknown'

const NAMES_BY_LETTER = new Map<string, BlockName>([
  ['r', 'preparatory'],
  ['w', 'workCapacity'],
  ['h', 'hypertrophy'],
  ['s', 'strength'],
  ['p', 'peaking'],
  ['b', 'bridge'],
  ['f', 'FinalPhase'],
])

/** The block type behind a letter, in either case. */
export const blockNiceName = (letter: string | null | undefined): BlockName =>
  NAMES_BY_LETTER.get(letter?.toLowerCase() ?? '') ?? 'unknown'

const DISPLAY_NAMES = new Map([
  ['preparatory', 'Prep'],
  ['Preparatory', 'Prep'],
  ['workCapacity', 'Work Capacity'],
  ['WorkCapacity', 'Work Capacity'],
  ['Work Capacity', 'Work Capacity'],
  ['hypertrophy', 'Hypertrophy'],
  ['Hypertrophy', 'Hypertrophy'],
  ['peaking', 'Peaking'],
  ['Peaking', 'Peaking'],
  ['strength', 'Strength'],
  ['Strength', 'Strength'],
  ['bridge', 'Bridge'],
  ['Bridge', 'Bridge'],
  ['FinalPhase', 'Final Phase'],
  ['Final Phase', 'Final Phase'],
])

/** A block type as the lifter reads it. Stored files spell the types in several ways. */
export const fullBlockNiceName = (blockType: string | null | undefined): string =>
  DISPLAY_NAMES.get(blockType ?? '') ?? 'Unknown'
