/*
 * Builds the measures and colours of buttons and icon buttons for the light and the dark scheme.
 * Each of the two families has one table of measures, keyed by property and then by size, which is
 * spread into a light and a dark theme that differ only in `colors`. Both families take the same
 * two colour tables, so changing a role recolours buttons and icon buttons alike. Everything is
 * computed once, when the module loads.
 */
import { CORNER_RADIUS_MAP } from '../scales'
import { darkThemeColors, lightThemeColors } from '../schemes'
import { tokens } from '../tokens'

/**
 * Measures that don't depend on the scheme. A new size needs an entry in every inner table, since
 * a component looks each property up on its own. `iconSide` is smaller than `horizontal` at every
 * size but `nav`, where it is 3 against 1.
 */
const buttonCommonTheme = {
  cornerRadius: {
    nav: CORNER_RADIUS_MAP.none,
    large: CORNER_RADIUS_MAP.L,
    normal: CORNER_RADIUS_MAP.round,
    medium: CORNER_RADIUS_MAP.round,
    small: CORNER_RADIUS_MAP.round,
    tiny: CORNER_RADIUS_MAP.round,
    micro: CORNER_RADIUS_MAP.round,
  },
  padding: {
    nav: { horizontal: 1, iconSide: 3, vertical: 7 },
    large: { horizontal: 20, iconSide: 18, vertical: 14 },
    normal: { horizontal: 18, iconSide: 14, vertical: 15 },
    medium: { horizontal: 14, iconSide: 12, vertical: 10 },
    small: { horizontal: 13, iconSide: 10, vertical: 8 },
    tiny: { horizontal: 10, iconSide: 7, vertical: 5 },
    micro: { horizontal: 5, iconSide: 3, vertical: 2 },
  },
  icon: {
    spacing: { nav: 0, large: 4, normal: 4, medium: 4, small: 4, tiny: 3, micro: 2 },
    size: { nav: 30, large: 20, normal: 20, medium: 18, small: 16, tiny: 16, micro: 11 },
    strokeWidth: { nav: 2.5, large: 2, normal: 2, medium: 2, small: 1.75, tiny: 1.75, micro: 1.25 },
  },
}

/** Each role is a fill; what is drawn on it takes the `on` role of the same name. */
export const buttonLightThemeColors = {
  primary: lightThemeColors.primary,
  onPrimary: lightThemeColors.onPrimary,
  secondary: lightThemeColors.surfaceContainerLowest,
  onSecondary: lightThemeColors.primary,
  text: lightThemeColors.transparent,
  onText: tokens.utility_LightMode_RedLightMode_RedLightMode500,
  tonal: tokens.utility_LightMode_RedLightMode_RedLightMode100,
  onTonal: tokens.utility_LightMode_RedLightMode_RedLightMode600,
  greytone: lightThemeColors.surfaceContainerLow,
  onGreytone: tokens.utility_LightMode_RedLightMode_RedLightMode500,
  inversePrimary: lightThemeColors.inverseSurface,
  onInversePrimary: lightThemeColors.inverseOnSurface,
  inverseSecondary: lightThemeColors.surfaceContainerLow,
  onInverseSecondary: tokens.utility_Blacks_Black100,
  outlined: lightThemeColors.onSurfaceLight,
  onOutlined: tokens.utility_Blacks_Black100,
  warning: tokens.utility_LightMode_YellowLightMode_YellowLightMode500,
  onWarning: tokens.utility_LightMode_YellowLightMode_YellowLightMode850,
  success: tokens.utility_LightMode_GreenLightMode_GreenLightMode500,
  onSuccess: tokens.utility_LightMode_GreenLightMode_GreenLightMode850,
  error: tokens.utility_LightMode_RedLightMode_RedLightMode500,
  onError: tokens.utility_LightMode_RedLightMode_RedLightMode0,
  softError: lightThemeColors.surfaceContainerLowest,
  onSoftError: lightThemeColors.onSurfaceVariant,
  onImage: tokens.utility_Whites_White100,
  onOnImage: tokens.utility_Blacks_Black100,
  passthrough: lightThemeColors.tintLight,
  onPassthrough: tokens.utility_Whites_White100,
}

/**
 * The type is taken from the light table, so a role that is missing or misspelt here fails to
 * compile, and a role added there must be added here too. The roles aren't mirrored one to one:
 * `secondary` is the lowest surface container in light but the highest in dark, and its `on`
 * colour goes from primary to white. `onImage` and `onOnImage` are the same white and black in
 * both, because an image doesn't change with the scheme.
 */
export const buttonDarkThemeColors: typeof buttonLightThemeColors = {
  primary: darkThemeColors.primary,
  onPrimary: darkThemeColors.onPrimary,
  secondary: darkThemeColors.surfaceContainerHighest,
  onSecondary: tokens.utility_Whites_White100,
  text: darkThemeColors.transparent,
  onText: darkThemeColors.primary,
  tonal: tokens.utility_DarkMode_RedDarkMode_RedDarkMode200,
  onTonal: darkThemeColors.onPrimaryFixed,
  greytone: darkThemeColors.surfaceContainerHigh,
  onGreytone: tokens.utility_DarkMode_RedDarkMode_RedDarkMode500,
  inversePrimary: darkThemeColors.inverseSurface,
  onInversePrimary: darkThemeColors.inverseOnSurface,
  inverseSecondary: darkThemeColors.surfaceContainerHighest,
  onInverseSecondary: tokens.utility_Whites_White100,
  outlined: darkThemeColors.onSurfaceLight,
  onOutlined: tokens.utility_Whites_White100,
  warning: tokens.utility_DarkMode_YellowDarkMode_YellowDarkMode500,
  onWarning: tokens.utility_DarkMode_YellowDarkMode_YellowDarkMode850,
  success: tokens.utility_DarkMode_GreenDarkMode_GreenDarkMode500,
  onSuccess: tokens.utility_DarkMode_GreenDarkMode_GreenDarkMode850,
  error: tokens.utility_DarkMode_RedDarkMode_RedDarkMode500,
  onError: tokens.utility_DarkMode_RedDarkMode_RedDarkMode0,
  softError: darkThemeColors.surfaceContainer,
  onSoftError: darkThemeColors.onSurfaceVariant,
  onImage: tokens.utility_Whites_White100,
  onOnImage: tokens.utility_Blacks_Black100,
  passthrough: darkThemeColors.tintLight,
  onPassthrough: tokens.utility_Whites_White100,
}

/**
 * Derived from the corner radii alone, so a size exists for callers as soon as it has a radius
 * there.
 */
export type ButtonSize = keyof typeof buttonCommonTheme.cornerRadius

/**
 * The spread is shallow: the light and dark themes share the very same padding, radius and icon
 * objects. Treat them as read-only, since a write through one theme would show in the other.
 */
export const buttonLightTheme = { ...buttonCommonTheme, colors: buttonLightThemeColors }
export const buttonDarkTheme = { ...buttonCommonTheme, colors: buttonDarkThemeColors }

/**
 * Icon buttons have no `nav` or `micro` size, and only `large` has an icon spacing, so code that
 * looks spacing up by size must allow for its absence. Padding is one number for all sides and
 * doesn't shrink steadily with the size, but the sum with the icon does: 24 + 2 × 15.5 = 55 for
 * `large`, then 40, 32, 28, and 14 + 2 × 6 = 26 for `tiny`.
 */
const iconButtonCommonTheme = {
  cornerRadius: {
    large: CORNER_RADIUS_MAP.L,
    normal: CORNER_RADIUS_MAP.round,
    medium: CORNER_RADIUS_MAP.round,
    small: CORNER_RADIUS_MAP.round,
    tiny: CORNER_RADIUS_MAP.round,
  },
  margin: {
    large: { horizontal: 10, vertical: 7 },
    normal: { horizontal: 4, vertical: 4 },
    medium: { horizontal: 4, vertical: 4 },
    small: { horizontal: 4, vertical: 4 },
    tiny: { horizontal: 4, vertical: 4 },
  },
  padding: { large: 15.5, normal: 8, medium: 5, small: 4, tiny: 6 },
  icon: {
    spacing: { large: 4 },
    size: { large: 24, normal: 24, medium: 22, small: 20, tiny: 14 },
    strokeWidth: { large: 2, normal: 2, medium: 2, small: 1.75, tiny: 1.75 },
  },
}

/**
 * A narrower set than `ButtonSize`: a button size can't be passed on to an icon button without
 * ruling out `nav` and `micro`.
 */
export type IconButtonSize = keyof typeof iconButtonCommonTheme.cornerRadius

export const iconButtonLightTheme = { ...iconButtonCommonTheme, colors: buttonLightThemeColors }
export const iconButtonDarkTheme = { ...iconButtonCommonTheme, colors: buttonDarkThemeColors }
