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

const BLOCKS: Readonly<Record<string, readonly [name: string, color: BlockColor]>> = {
  B: ['Bridge', 'bridgeOn'],
  R: ['Preparatory', 'strengthOn'],
  W: ['Work Capacity', 'hypertrophyON'],
  H: ['Hypertrophy', 'hypertrophyON'],
  S: ['Strength', 'strengthOn'],
  P: ['Peaking', 'peakingOn'],
  F: ['Peaking', 'peakingOn'], // the final phase
}

/** Name and colour of a week's block, by its code. */
export function useBlockType({ blockType }: { blockType?: string | null }): {
  blockName: string
  blockColor: string
} {
  const colors = useBlockColors()
  const [blockName, color] = BLOCKS[blockType?.[0] ?? ''] ?? ['', 'inactiveBar']
  return { blockName, blockColor: colors[blockType?.startsWith('RH') ? 'hypertrophyON' : color] }
}
