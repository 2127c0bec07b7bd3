/*
 * Holds the parts of a text field's look that depend on its variant: the icon colour, the corners
 * and the position of the text. These are tables and functions without state, whose results
 * `TextField` merges into its styles.
 */
import type { TextStyle } from 'react-native'
import type { MaterialTheme } from '#/theme/appTheme'
import type { TextFieldVariant } from '#/theme/components/fields'
import type { SemanticColor } from '#/theme/schemes'

/**
 * `satisfies` rejects an unknown name but doesn't notice a missing one, so a new variant has to be
 * added here by hand. The `Record` below does demand an entry for it.
 */
export const textFieldVariants = [
  'singleRow',
  'singleRowStacked',
  'singleRowTwoLine',
  'inlineLeft',
  'inlineSpaced',
  'fullWidth',
  'textArea',
  'groupedTop',
  'groupedMiddle',
  'groupedBottom',
  'wide',
] as const satisfies TextFieldVariant[]

const iconColors: Record<TextFieldVariant, SemanticColor> = {
  singleRow: 'gray2',
  singleRowStacked: 'gray2',
  singleRowTwoLine: 'gray2',
  inlineLeft: 'onSurfaceVariant',
  inlineSpaced: 'onSurfaceVariant',
  fullWidth: 'gray1',
  textArea: 'gray1',
  groupedTop: 'gray4',
  groupedMiddle: 'gray4',
  groupedBottom: 'gray4',
  wide: 'gray1',
}

export const textFieldIconColor = (variant: TextFieldVariant, disabled: boolean) =>
  disabled ? 'gray3' : iconColors[variant]

/** Grouped fields join into one box, so only its outer corners are round. */
export function textFieldCorners(variant: TextFieldVariant, { components }: MaterialTheme) {
  const radius = components.textField.cornerRadius[variant]
  if (variant === 'groupedTop') return { borderTopLeftRadius: radius, borderTopRightRadius: radius }
  if (variant === 'groupedBottom') return { borderBottomLeftRadius: radius, borderBottomRightRadius: radius }
  // `groupedMiddle` comes here too, so its corners are as round as its radius in the theme.
  return { borderRadius: radius }
}

/** Where the typed text stands in its row. */
export function textFieldInputStyle(
  variant: TextFieldVariant,
  isFilled: boolean,
  hasError: boolean,
  paddingVertical: number | undefined,
): TextStyle | undefined {
  switch (variant) {
    case 'singleRowStacked':
      // The text moves down by 10 while the label goes up by 20. Transforms leave the layout
      // alone, so the field keeps its height.
      return { paddingVertical, transform: isFilled ? [{ translateY: 10 }] : [] } // under the raised label
    case 'inlineSpaced':
      return { textAlign: 'right' }
    case 'fullWidth':
      return hasError ? { transform: [{ translateY: -6.6 }] } : undefined // over the error
    case 'textArea':
      return { height: 100, textAlignVertical: 'top' }
  }
}
