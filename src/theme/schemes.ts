import { MD3DarkTheme, MD3LightTheme } from 'react-native-paper'
import { schemeColors } from './schemeColors'

export const lightThemeColors = { ...MD3LightTheme.colors, ...schemeColors('Light') }
export const darkThemeColors: typeof lightThemeColors = { ...MD3DarkTheme.colors, ...schemeColors('Dark') }

/** The name of a colour of the current scheme. (`elevation` is a table of the material library, not a colour.) */
export type SemanticColor = Exclude<keyof typeof lightThemeColors, 'elevation'>
