import { BLOCK_TITLES, BLOCKS_BY_LETTER, type BlockName } from '#/data/blockNames'
import { blockColors } from '#/theme/formTheme'

/** For the readiness graph and the program's review. The graph of the whole program has colours of its own. */
const colors = {
  bridgeOn: blockColors['block-color-bridge'],
  hypertrophyON: blockColors['block-color-hypertrophy'],
  strengthOn: blockColors['block-color-strength'],
  peakingOn: blockColors['block-color-peaking'],
  inactiveBar: blockColors['block-color-inactive'],
  readinessOn: blockColors['block-color-readiness'],
}

export const useBlockColors = () => colors

type BlockColor = keyof typeof colors

const COLORS: Readonly<Record<BlockName, BlockColor>> = {
  preparatory: 'strengthOn',
  workCapacity: 'hypertrophyON',
  hypertrophy: 'hypertrophyON',
  strength: 'strengthOn',
  peaking: 'peakingOn',
  bridge: 'bridgeOn',
  FinalPhase: 'peakingOn',
}

/** Name and colour of a week's block, by its code. The final phase counts as peaking here. */
export function useBlockType({ blockType }: { blockType?: string | null }): {
  blockName: string
  blockColor: string
} {
  const block = BLOCKS_BY_LETTER[blockType?.[0] ?? '']
  if (!block) return { blockName: '', blockColor: colors.inactiveBar }
  return {
    blockName: BLOCK_TITLES[block === 'FinalPhase' ? 'peaking' : block],
    blockColor: colors[blockType?.startsWith('RH') ? 'hypertrophyON' : COLORS[block]],
  }
}
