/*
 * Defines the look of search bars and the measures of text fields. Search bars come in a light and
 * a dark theme, whose colours are picked from a scheme by one function; text fields have measures
 * only, looked up by variant.
 */
import { CORNER_RADIUS_MAP } from '../scales'
import { darkThemeColors, lightThemeColors } from '../schemes'

/**
 * Picks the same roles from whichever scheme it is given, so the two search bars can't drift apart
 * in their choice of roles. There are two sets, plain and bright, each a fill with its text and
 * placeholder colours.
 */
const searchbarColors = (scheme: typeof lightThemeColors) => ({
  surface: scheme.fillPrimary,
  onSurface: scheme.labelPrimary,
  onSurfacePlaceholder: scheme.gray1,
  bright: scheme.fillTertiary,
  onBright: scheme.labelPrimary,
  onBrightPlaceholder: scheme.gray2,
})

const searchbarLightThemeColors = searchbarColors(lightThemeColors)
const searchbarDarkThemeColors = searchbarColors(darkThemeColors)

/**
 * Each stroke is a ninth of its icon's size: 16 / 9 = 1.77778 and 18 / 9 = 2. Change the two
 * together to keep the weight of the line.
 */
export const searchbarLightTheme = {
  cornerRadius: { roundedRectangle: CORNER_RADIUS_MAP.M, round: CORNER_RADIUS_MAP.round },
  padding: {
    roundedRectangle: { horizontal: 8, vertical: 0 },
    round: { horizontal: 12, vertical: 0 },
  },
  icon: {
    spacing: { roundedRectangle: 4, round: 5 },
    size: { roundedRectangle: 16, round: 18 },
    strokeWidth: { roundedRectangle: 1.77778, round: 2 },
  },
  colors: searchbarLightThemeColors,
}
/**
 * Only `colors` is replaced; the measures are the same objects as in the light theme.
 */
export const searchbarDarkTheme = { ...searchbarLightTheme, colors: searchbarDarkThemeColors }

/**
 * The base of every variant's padding. Variants that name it directly share this one object, so a
 * variant that needs another value must spread it into a new one, as `wide` does.
 */
const row = { horizontal: 16, iconSide: 12, vertical: 13, inputVertical: 0 }

export const textFieldTheme = {
  padding: {
    singleRow: row,
    // Room for the label, which rises above the text once there is one.
    singleRowStacked: { ...row, vertical: 12, inputVertical: 10 },
    singleRowTwoLine: row,
    inlineLeft: row,
    inlineSpaced: row,
    fullWidth: { ...row, vertical: 18 },
    textArea: { ...row, iconSide: 16 },
    groupedTop: row,
    groupedMiddle: row,
    groupedBottom: row,
    wide: { ...row, horizontal: 20, iconSide: 16 },
  },
  cornerRadius: {
    singleRow: CORNER_RADIUS_MAP.M,
    singleRowStacked: CORNER_RADIUS_MAP.M,
    singleRowTwoLine: CORNER_RADIUS_MAP.M,
    inlineLeft: CORNER_RADIUS_MAP.M,
    inlineSpaced: CORNER_RADIUS_MAP.none,
    fullWidth: CORNER_RADIUS_MAP.none,
    textArea: CORNER_RADIUS_MAP.L,
    groupedTop: CORNER_RADIUS_MAP.M,
    groupedMiddle: CORNER_RADIUS_MAP.none,
    groupedBottom: CORNER_RADIUS_MAP.M,
    wide: CORNER_RADIUS_MAP.round,
  },
  icon: {
    spacing: 8,
    size: {
      singleRow: 20,
      singleRowStacked: 20,
      singleRowTwoLine: 20,
      inlineLeft: 20,
      inlineSpaced: 20,
      fullWidth: 20,
      textArea: 20,
      groupedTop: 20,
      groupedMiddle: 20,
      groupedBottom: 20,
      wide: 20,
    },
    strokeWidth: 2,
  },
}

/**
 * Taken from the padding table. A new variant needs a corner radius and an icon size under the
 * same key as well.
 */
export type TextFieldVariant = keyof typeof textFieldTheme.padding
