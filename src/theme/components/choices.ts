/*
 * Holds the measures of chips, segmented buttons and tab bars. There are no colours here, so one
 * set serves both schemes.
 */
import { CORNER_RADIUS_MAP } from '../scales'

/** A chip's border, 1 wide, lies within its margins. */
export const chipTheme = {
  cornerRadius: CORNER_RADIUS_MAP.S,
  margin: { horizontal: 8, iconSide: 6, vertical: 4 },
  padding: { horizontal: 4, vertical: 3 },
  icon: { spacing: 4, size: 16, strokeWidth: 1.77778 },
}

export const segmentedButtonsTheme = {
  padding: {
    container: { default: 4, thin: 2 },
    button: { default: 8, thin: 4 },
  },
  cornerRadius: { container: CORNER_RADIUS_MAP.L, button: CORNER_RADIUS_MAP.S },
  verticalLineWidth: { default: 1, thin: 1 },
}

/**
 * `as const` keeps `shadow` as the literal 'containerFaint' instead of a plain string, so it can
 * serve as a typed key.
 */
const primaryTabButtonTheme = {
  cornerRadius: CORNER_RADIUS_MAP.S,
  padding: { horizontal: 12, iconSide: 14, vertical: 17 },
  icon: { spacing: 12, size: 20 },
  shadow: 'containerFaint',
} as const

/**
 * Unlike the other two kinds it has no icon measures, so code that handles all three must check
 * for `icon` first.
 */
const secondaryTabButtonTheme = {
  cornerRadius: CORNER_RADIUS_MAP.round,
  padding: { horizontal: 13, vertical: 8 },
}

const tertiaryTabButtonTheme = {
  cornerRadius: CORNER_RADIUS_MAP.M,
  padding: { horizontal: 18, iconSide: 10, vertical: 10 },
  icon: { spacing: 4, size: 20 },
}

/**
 * The keys of `gap` and `button` have to match, as one kind of tab picks from both.
 */
export const tabbarTheme = {
  gap: { primary: 12, secondary: 4, tertiary: 8 },
  button: {
    primary: primaryTabButtonTheme,
    secondary: secondaryTabButtonTheme,
    tertiary: tertiaryTabButtonTheme,
  },
}
