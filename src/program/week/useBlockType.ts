import { BLOCK_TITLES, BLOCKS_BY_LETTER, type BlockName } from '#/data/blockNames'
import { useStyledTheme } from '#/theme/styledTheme'

/** What every screen paints the blocks of a program with. */
export function useBlockColors() {
  const { oldColors } = useStyledTheme()
  return {
    bridgeOn: oldColors.skyBlue,
    hypertrophyON: oldColors.navBlue,
    strengthOn: oldColors.appBluePurple,
    peakingOn: oldColors.appPink,
    inactiveBar: oldColors.tertiary,
    readinessOn: oldColors.navBlue,
  }
}

type BlockColor = keyof ReturnType<typeof useBlockColors>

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
  const colors = useBlockColors()
  const block = BLOCKS_BY_LETTER[blockType?.[0] ?? '']
  if (!block) return { blockName: '', blockColor: colors.inactiveBar }
  return {
    blockName: BLOCK_TITLES[block === 'FinalPhase' ? 'peaking' : block],
    blockColor: colors[blockType?.startsWith('RH') ? 'hypertrophyON' : COLORS[block]],
  }
}
