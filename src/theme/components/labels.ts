/*
 * Builds the light and dark themes of labels and tags. Two functions choose the colours from a
 * scheme, tags also drawing on the button colours, and each dark theme is its light one with
 * `colors` replaced. The button tables must therefore be complete before this module runs, which
 * the import ensures.
 */
import { CORNER_RADIUS_MAP } from '../scales'
import { darkThemeColors, lightThemeColors } from '../schemes'
import { tokens } from '../tokens'
import { buttonDarkThemeColors, buttonLightThemeColors } from './button'

// White can't be read on the lightest hues.
const labelColors = (scheme: typeof lightThemeColors) => ({
  grey: tokens.neutral_Neutral60,
  onGrey: scheme.white100,
  orange: scheme.orange500,
  onOrange: scheme.orange0,
  yellow: scheme.yellow500,
  onYellow: scheme.yellow900,
  green: scheme.green500,
  onGreen: scheme.green900,
  mint: scheme.mint500,
  onMint: scheme.mint900,
  teal: scheme.teal500,
  onTeal: scheme.teal0,
  cyan: scheme.cyan500,
  onCyan: scheme.cyan900,
  blue: scheme.blue500,
  onBlue: scheme.blue0,
  indigo: scheme.indigo500,
  onIndigo: scheme.indigo0,
  purple: scheme.purple500,
  onPurple: scheme.purple0,
  brown: scheme.brown500,
  onBrown: scheme.brown0,
})

const labelLightThemeColors = labelColors(lightThemeColors)
/**
 * In the dark scheme teal takes the dark end of its scale for its text, where the light scheme
 * takes step 0. The override has to follow the spread, or the shared choice would win.
 */
const labelDarkThemeColors = { ...labelColors(darkThemeColors), onTeal: darkThemeColors.teal900 }

/**
 * Strokes are a ninth of the icon's size: 16 / 9 = 1.77778 and 11 / 9 = 1.22222.
 */
export const labelLightTheme = {
  cornerRadius: { regular: CORNER_RADIUS_MAP.XS, small: CORNER_RADIUS_MAP.XXS },
  padding: {
    regular: { horizontal: 8, iconSide: 4, vertical: 6 },
    small: { horizontal: 5, iconSide: 5, vertical: 4 },
  },
  icon: {
    spacing: { regular: 3, small: 2 },
    size: { regular: 16, small: 11 },
    strokeWidth: { regular: 1.77778, small: 1.22222 },
  },
  colors: labelLightThemeColors,
}
export const labelDarkTheme = { ...labelLightTheme, colors: labelDarkThemeColors }

/**
 * A tag that is on looks like a primary button, so it follows any change to that role. One that is
 * off uses the scheme's own fill and label colours.
 */
const tagColors = (scheme: typeof lightThemeColors, button: typeof buttonLightThemeColors) => ({
  toggleOn: button.primary,
  onToggleOn: button.onPrimary,
  toggleOff: scheme.fillTertiary,
  onToggleOff: scheme.labelSecondary,
})

const tagLightThemeColors = tagColors(lightThemeColors, buttonLightThemeColors)
/**
 * Scheme and button colours are separate arguments, and the types accept either scheme's tables,
 * so the caller has to pair dark with dark.
 */
const tagDarkThemeColors = tagColors(darkThemeColors, buttonDarkThemeColors)

/**
 * The same ratio of stroke to icon as in labels: 12 / 9 = 1.33333 for `inline`.
 */
export const tagLightTheme = {
  cornerRadius: { default: CORNER_RADIUS_MAP.S, inline: CORNER_RADIUS_MAP.XXXS },
  padding: {
    default: { horizontal: 12, iconSide: 6, vertical: 8 },
    inline: { horizontal: 5, iconSide: 5, vertical: 2 },
  },
  icon: {
    spacing: { default: 2, inline: 2 },
    size: { default: 16, inline: 12 },
    strokeWidth: { default: 1.77778, inline: 1.33333 },
  },
  colors: tagLightThemeColors,
}
export const tagDarkTheme = { ...tagLightTheme, colors: tagDarkThemeColors }
