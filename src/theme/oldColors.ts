/*
 * Keeps a flat table of named colours for each appearance and derives lighter steps from it. The
 * names give the type that both tables are checked against, so a new name does not compile until
 * it has a colour. The legacy widgets' theme takes a table for each mode and passes the same table
 * to `oldPalette`.
 */
import { lighten } from './color'

/** The oldest colour names. The tables are keyed by the texts that they stand for. */
export const OldColorTypes = {
  Primary: 'primary',
  Secondary: 'secondary',
  SkyBlue: 'skyBlue',
  Tertiary: 'tertiary',
  Gray1: 'gray1',
  Gray2: 'gray2',
  Gray3: 'gray3',
  Gray4: 'gray4',
  White: 'white',
  AppBlue: 'appBlue',
  AppPurple: 'appPurple',
  AppBluePurple: 'appBluePurple',
  AppPink: 'appPink',
  NavBlue: 'navBlue',
  BorderColor: 'borderColor',
  DescriptionGray: 'descriptionGray',
  DropShadow: 'dropShadow',
  ButtonUnselected: 'buttonUnselected',
  ButtonSelected: 'buttonSelected',
  Black: 'black',
  Yellow: 'yellow',
  Transparent: 'transparent',
  Error: 'error',
  Overlay: 'overlay',
} as const

/**
 * The union of the values, such as 'skyBlue', not of the capitalised keys.
 */
export type OldColorType = (typeof OldColorTypes)[keyof typeof OldColorTypes]

const oldDarkThemeColors: Record<OldColorType, string> = {
  primary: '#060c21',
  secondary: '#20273e',
  skyBlue: '#04e2e7',
  tertiary: '#a3a3cc',
  gray1: '#c2cee4',
  gray2: '#e0e6f1',
  gray3: '#edf1f7',
  gray4: '#f7f8fb',
  white: '#ffffff',
  appBlue: '#4678f0',
  appPurple: '#9b10f4',
  appBluePurple: '#7e38f4',
  appPink: '#ff47cc',
  navBlue: '#2d91e5',
  borderColor: 'rgba(255, 255, 255, 0.12)',
  descriptionGray: '#9c9fae',
  dropShadow: '#111312',
  buttonUnselected: '#20273e',
  buttonSelected: '#7e38f4',
  black: '#1e1e1e',
  yellow: '#ffd60a',
  transparent: 'transparent',
  error: 'red',
  overlay: 'rgba(0, 0, 0, 0.4)',
}

/**
 * Both modes share one object, so editing a colour above changes it in light and dark alike. A
 * light colour of its own needs a separate table here.
 */
const oldLightThemeColors = oldDarkThemeColors
export const oldColors = { light: oldLightThemeColors, dark: oldDarkThemeColors }

/**
 * `main` is the colour unchanged, and both lighter steps start from it, not from each other.
 */
const steps = (color: string) => ({ main: color, light: lighten(0.2, color), lighter: lighten(0.6, color) })

/** Lighter steps of the old colours. */
export const oldPalette = (colors: Record<OldColorType, string>) => ({
  primary: steps(colors.primary),
  secondary: steps(colors.secondary),
  skyBlue: steps(colors.skyBlue),
  tertiary: steps(colors.tertiary),
  gray1: steps(colors.gray1),
  gray2: steps(colors.gray2),
  gray3: steps(colors.gray3),
  gray4: steps(colors.gray4),
  white: steps(colors.white),
  appBlue: steps(colors.appBlue),
  appPurple: steps(colors.appPurple),
  appBluePurple: steps(colors.appBluePurple),
  appPink: steps(colors.appPink),
  navBlue: steps(colors.navBlue),
  borderColor: steps(colors.borderColor),
})
