import type { SemanticColor } from '#/theme/schemes'

const isFirst = (letter: string) => letter === 'A'

function getComboSetCircleColor(isComboSet: boolean, letter: string): SemanticColor {
  if (!isComboSet) return 'surfaceContainerLowester'
  return isFirst(letter) ? 'primaryContainer' : 'secondaryContainer'
}

function getComboSetCharacterColor(isComboSet: boolean, letter: string): SemanticColor {
  if (!isComboSet) return 'onSurface'
  return isFirst(letter) ? 'onPrimaryContainer' : 'onSecondaryContainer'
}

/** The small circle of a lift, in the header and in each of its sets. */
export const getBadgeLook = (letter: string, isComboSet = true) => ({
  size: 18,
  badgeColors: [
    getComboSetCircleColor(isComboSet, letter),
    getComboSetCharacterColor(isComboSet, letter),
  ] as const,
})
