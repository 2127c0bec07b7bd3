import { BLOCKS_BY_LETTER } from '#/data/blockNames'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import type { MacrocycleGraphPoint } from './macrocyclePoints'

const BLOCK_COLORS: Readonly<Record<MacrocycleGraphPoint['blockType'], SemanticColor>> = {
  workCapacity: 'tertiaryDataMiddle',
  hypertrophy: 'primaryDataMiddle',
  strength: 'secondaryDataMiddle',
  peaking: 'quaternaryDataMiddle',
  bridge: 'onSurface',
  '': 'surfaceContainerLowest',
}

/** Each block in its colour and the viewed week in the strongest; or one kind of block lit up among all. */
export function useBarColor(focusedBlock?: string) {
  const { colors } = useAppTheme()
  return ({ blockType }: MacrocycleGraphPoint, isViewed: boolean): string => {
    if (!focusedBlock) return colors[isViewed ? 'primary' : BLOCK_COLORS[blockType]]
    const isFocused = BLOCKS_BY_LETTER[focusedBlock[0]!] === blockType
    return colors[isViewed ? 'secondary' : isFocused ? 'primary' : 'surfaceContainerLowest']
  }
}
