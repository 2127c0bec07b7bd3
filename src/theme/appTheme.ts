/*
 * Joins colours, sizes and component styles into a light and a dark theme on top of Paper's own,
 * and gives components access to the current one. The light theme sets the shape that the dark one
 * must match.
 */
import { MD3DarkTheme, MD3LightTheme, useTheme } from 'react-native-paper'
import {
  buttonDarkTheme,
  buttonLightTheme,
  iconButtonDarkTheme,
  iconButtonLightTheme,
} from './components/button'
import { chipTheme, segmentedButtonsTheme, tabbarTheme } from './components/choices'
import { searchbarDarkTheme, searchbarLightTheme, textFieldTheme } from './components/fields'
import { labelDarkTheme, labelLightTheme, tagDarkTheme, tagLightTheme } from './components/labels'
import { CORNER_RADIUS_MAP, PADDING_HORIZONTAL, PADDING_VERTICAL, shadows } from './scales'
import { darkThemeColors, lightThemeColors, type SemanticColor } from './schemes'

const scales = {
  cornerRadius: CORNER_RADIUS_MAP,
  paddingHorizontal: PADDING_HORIZONTAL,
  paddingVertical: PADDING_VERTICAL,
  shadows,
}

/**
 * `colors` replaces Paper's palette as a whole, without merging. `dark`, which `getInk` reads,
 * comes from the Paper theme spread first.
 */
export const lightTheme = {
  ...MD3LightTheme,
  colors: lightThemeColors,
  components: {
    button: buttonLightTheme,
    chip: chipTheme,
    iconButton: iconButtonLightTheme,
    label: labelLightTheme,
    searchbar: searchbarLightTheme,
    segmentedButtons: segmentedButtonsTheme,
    tag: tagLightTheme,
    tabbar: tabbarTheme,
    textField: textFieldTheme,
  },
  ...scales,
}

export type MaterialTheme = typeof lightTheme

/**
 * Chips, segmented buttons, the tab bar and text fields keep their light entries. A component
 * added to the light theme shows up here unchanged until it gets a dark entry.
 */
export const darkTheme: MaterialTheme = {
  ...MD3DarkTheme,
  colors: darkThemeColors,
  components: {
    ...lightTheme.components,
    button: buttonDarkTheme,
    iconButton: iconButtonDarkTheme,
    label: labelDarkTheme,
    searchbar: searchbarDarkTheme,
    tag: tagDarkTheme,
  },
  ...scales,
}

/** The theme of the current appearance. */
export const useAppTheme = () => useTheme<MaterialTheme>()

/** Of a text or an icon. The red of errors is dark enough to bear white text, so on dark ground a lighter one is read. */
export const getInk = ({ colors, dark }: MaterialTheme, color: SemanticColor): string =>
  colors[dark && color === 'error' ? 'errorContainer' : color]
