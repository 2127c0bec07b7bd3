import { useAppTheme } from './appTheme'
import { gradient } from './gradients'
import { color } from './legacyColors'
import { oldColors, oldPalette } from './oldColors'
import { oldTypography } from './oldTypography'
import { darkThemeColors, lightThemeColors } from './schemes'
import { spacing } from './spacing'
import { typography } from './typography'

const dark = {
  semanticColor: darkThemeColors,
  color: color.dark,
  gradient: gradient.dark,
  typography,
  spacing,
  oldColors: oldColors.dark,
  palette: oldPalette(oldColors.dark),
  oldTypography,
}

type StyledTheme = typeof dark

const light: StyledTheme = {
  ...dark,
  semanticColor: lightThemeColors,
  color: color.light,
  gradient: gradient.light,
  oldColors: oldColors.light,
  palette: oldPalette(oldColors.light),
}

/** No screen uses it. */
export const ThemeTypes = { LIGHT: 'light', DARK: 'dark' } as const
/** No screen uses it. */
export const themeOptions = [ThemeTypes.DARK, ThemeTypes.LIGHT] as const

/** What the legacy widgets are styled from. */
export const theme = { light, dark }

/** The legacy widgets' theme of the current appearance. */
export const useStyledTheme = () => (useAppTheme().dark ? theme.dark : theme.light)
