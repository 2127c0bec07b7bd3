/**
 * The text that names one week of the macrocycle, read character by character: block letter, block length
 * (in a preparatory week the letter of the block it leads into), week number or T1/T2 for a transition week,
 * "_" and the block's version. H42_1 is week 2 of a four-week hypertrophy block of version 1.
 */
export type WeekBlockCode = `${BlockLetter}${string}_${number}`

/** The meet phase stands in `blockType` under this word and has no week code. */
export type FinalPhase = 'FinalPhase'

/** Work capacity, hypertrophy, strength, peaking, bridge, preparatory. */
export type BlockLetter = 'W' | 'H' | 'S' | 'P' | 'B' | 'R'

/** The four block types of a macrocycle; preferences and volumes are stored under these keys. */
export type BlockType = 'workCapacity' | 'hypertrophy' | 'strength' | 'peaking'

type Code = string | null | undefined

export function isFinalPhase(code: Code): code is FinalPhase {
  return code === 'FinalPhase'
}

/** A preparatory week is the partial first week of a program. */
export function isPreparatoryWeek(code: Code): boolean {
  return code?.[0] === 'R'
}

export function isBridgeWeek(code: Code): boolean {
  return code?.[0] === 'B'
}

/** The number of a transition week (1 or 2) in front of its block, else null. */
export function getTransitionWeek(code: Code): 1 | 2 | null {
  if (code?.[2] !== 'T') return null
  return code[3] === '2' ? 2 : 1
}

/** The week's number within its block, from 1; null for transition and preparatory weeks and the final phase. */
export function getWeekInBlock(code: Code): number | null {
  if (!code || isPreparatoryWeek(code) || isFinalPhase(code)) return null
  const digit = Number.parseInt(code[2] ?? '', 10)
  return Number.isNaN(digit) ? null : digit
}

/** The number of coded weeks in the block, transition weeks left out. */
export function getBlockLength(code: Code): number | null {
  if (!code || isPreparatoryWeek(code) || isFinalPhase(code)) return null
  const digit = Number.parseInt(code[1] ?? '', 10)
  return Number.isNaN(digit) ? null : digit
}

/** Selects the variant of the block's tables; "1" when there is no code. */
export function getBlockVersion(code: Code): string {
  return code && !isFinalPhase(code) ? code.slice(-1) : '1'
}

export function isLastWeekOfBlock(code: Code): boolean {
  const length = getBlockLength(code)
  return length !== null && length === getWeekInBlock(code)
}

/** The key of the week's block in the cycle structure: H42_1 and H4T1_1 both give H41. */
export function getBlockKey(code: string): string {
  return code.slice(0, 2) + code.slice(-1)
}

/**
 * The week's block in the cycle structure. Stored structures may lack the exact key: then the block of the same
 * letter with the highest number stands in.
 */
export function findBlockKey(code: string, structure: Readonly<Record<string, unknown>>): string | null {
  const exact = getBlockKey(code)
  if (structure[exact]) return exact
  const numberOf = (key: string) => Number.parseInt(key.slice(1), 10) || 0
  const sameLetter = Object.keys(structure).filter(key => key[0] === code[0])
  return sameLetter.reduce<string | null>(
    (best, key) => (best === null || numberOf(key) > numberOf(best) ? key : best),
    null,
  )
}

/** By the first letter of a week's code. */
export const BLOCK_TYPES: Readonly<Record<string, BlockType | 'bridge'>> = {
  W: 'workCapacity',
  H: 'hypertrophy',
  S: 'strength',
  P: 'peaking',
  B: 'bridge',
}

/** A preparatory week counts as the block it leads into; anything unknown, the final phase too, as hypertrophy. */
export function getBlockTypeFromWeek(code: Code): BlockType | 'bridge' | '' {
  if (!code) return ''
  const leadsInto = code[0] === 'R' && 'WHS'.includes(code[1] ?? '-') ? code[1]! : code[0]!
  return BLOCK_TYPES[leadsInto] ?? 'hypertrophy'
}

const SHORT_NAMES = { workCapacity: 'WKCP', hypertrophy: 'HYP', strength: 'STR', peaking: 'PEAK', bridge: '' }

export function getBlockTypeShortNameFromWeek(code: Code): string {
  return SHORT_NAMES[getBlockTypeFromWeek(code) || 'hypertrophy']
}

/** Preferences and weekly sets exist for the four block types only, not for a bridge. */
export function isBlockType(value: unknown): value is BlockType {
  return value === 'workCapacity' || value === 'hypertrophy' || value === 'strength' || value === 'peaking'
}
