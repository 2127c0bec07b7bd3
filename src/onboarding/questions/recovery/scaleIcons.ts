import type { ChoiceOption } from '#/questions/SingleChoiceQuestion'

const icons = ['rewind', 'left-arrow', 'hexagon', 'right-arrow', 'fast-forward'] as const

/** Five answers from the least to the most. */
export const withScaleIcons = (titles: readonly [string, string, string, string, string]): ChoiceOption[] =>
  titles.map((title, index) => ({ title, icon: { type: icons[index]!, strokeWidth: 1.25 } }))
