/*
 * Turns the palette into the colours of one mode, as a flat table from colour name to colour text.
 * Most names are looked up through a table of sources, which gives one source for both modes or a
 * light and dark pair. The rest comes from small builders for data ramps, tints, fills, labels and
 * fixed blacks and whites. `schemeColors` first collects the mode's hue ramps, because the source
 * lookup and the data ramps both read from them, and then merges all the groups. The result is
 * spread over the library's colours, so a name defined here replaces the library's one.
 */
import { rgba } from './color'
import {
  HUES,
  HUE_STEPS,
  hueTokenKey,
  tokens,
  type Hue,
  type HueStep,
  type Mode,
  type TokenKey,
} from './tokens'

/**
 * Short names such as `red600`. The name is the same in both modes, but the colour is not: #c14032
 * in light and #bd4337 in dark. The `red_Red600` token is something else, a single #cd2f26 for
 * both.
 */
type HueKey = `${Lowercase<Hue>}${HueStep}`

/** A token, a step of the mode's own hue ramps, or a colour. */
type Source = TokenKey | HueKey | `rgba(${string})`

// One source for both modes, or the light and the dark one.
const sources = {
  // Roles
  primary: 'red_Red500',
  onPrimary: 'red_Red10',
  primaryContainer: ['red_Red100', 'red_Red700'],
  onPrimaryContainer: ['red_Red900', 'red_Red100'],
  primaryFixed: 'red_Red100',
  primaryFixedDim: 'red_Red200',
  onPrimaryFixed: 'red_Red900',
  onPrimaryFixedVariant: 'red_Red700',
  inversePrimary: ['red_Red200', 'red_Red800'],
  secondary: 'blueHighContrast_BlueHighContrast500',
  onSecondary: 'blueHighContrast_BlueHighContrast0',
  secondaryContainer: ['blueHighContrast_BlueHighContrast100', 'blueHighContrast_BlueHighContrast400'],
  onSecondaryContainer: ['blueHighContrast_BlueHighContrast900', 'blueHighContrast_BlueHighContrast0'],
  secondaryFixed: 'blueHighContrast_BlueHighContrast100',
  secondaryFixedDim: 'blueHighContrast_BlueHighContrast200',
  onSecondaryFixed: 'blueHighContrast_BlueHighContrast900',
  onSecondaryFixedVariant: 'blueHighContrast_BlueHighContrast700',
  tertiary: ['neutral_Neutral65', 'neutral_Neutral30'],
  onTertiary: ['neutral_Neutral10', 'neutral_Neutral0'],
  tertiaryContainer: ['neutral_Neutral80', 'neutral_Neutral50'],
  onTertiaryContainer: 'neutral_Neutral5',
  tertiaryFixed: 'neutral_Neutral10',
  tertiaryFixedDim: 'neutral_Neutral20',
  onTertiaryFixed: 'neutral_Neutral90',
  onTertiaryFixedVariant: 'neutral_Neutral70',

  // Lift colours
  squatText: 'red_Red150',
  squatData: 'red_Red150',
  squatDataSecondary: ['red_Red150', 'red_Red100'],
  onSquatData: ['utility_Blacks_Black100', 'red_Red950'],
  onSquatDataSecondary: ['utility_Blacks_Black60', rgba('#200605', 0.5)],
  squatContainer: 'red_Red150',
  onSquatContainer: ['utility_Blacks_Black100', 'red_Red950'],
  onSquatContainerSecondary: ['utility_Blacks_Black60', rgba('#290806', 0.5)],
  squatContainerLight: [rgba('#ff8983', 0.3), rgba('#f9cac5', 0.5)],
  onSquatContainerLight: ['red_Red400', 'red_Red100'],
  benchText: ['red_Red500', 'red_Red400'],
  benchData: 'red_Red400',
  benchDataSecondary: ['red_Red500', 'red_Red400_65'],
  onBenchData: 'red_Red950',
  onBenchDataSecondary: 'red_Red950_50',
  benchContainer: 'red_Red400',
  onBenchContainer: 'utility_Whites_White100',
  onBenchContainerSecondary: ['utility_Blacks_Black60', rgba('#290806', 0.5)],
  benchContainerLight: [rgba('#ff6259', 0.3), rgba('#ff6a61', 0.2)],
  onBenchContainerLight: 'red_Red400',
  deadliftText: ['red_Red700', 'red_Red600'],
  deadliftData: ['red_Red700', 'red_Red600'],
  deadliftDataSecondary: ['red_Red600', 'red_Red500'],
  onDeadliftData: ['utility_Whites_White100', 'utility_Blacks_Black100'],
  onDeadliftDataSecondary: ['utility_Blacks_Black60', 'utility_Whites_White60'],
  deadliftContainer: ['red_Red700', 'red_Red600'],
  onDeadliftContainer: 'utility_Whites_White100',
  onDeadliftContainerSecondary: ['utility_Blacks_Black60', rgba('#290806', 0.5)],
  deadliftContainerLight: [rgba('#9c231d', 0.3), rgba('#cf372e', 0.2)],
  onDeadliftContainerLight: ['red_Red700', 'red_Red600'],

  // Status
  error: 'red600',
  onError: 'red0',
  errorContainer: 'red300',
  onErrorContainer: 'red900',
  warning: ['yellow800', 'yellow400'],
  onWarning: ['yellow200', 'yellow800'],
  warningContainer: ['yellow300', 'yellow600'],
  onWarningContainer: ['yellow900', 'yellow0'],
  success: ['green500', 'green300'],
  pillSuccessIcon: ['green500', 'utility_Whites_White100'],
  onSuccess: ['green50', 'green800'],
  successContainer: ['green150', 'green600'],
  onSuccessContainer: ['green900', 'green50'],

  // Greys
  gray1: 'neutral_Neutral45',
  gray2: ['neutral_Neutral32', 'neutral_Neutral61'],
  gray3: ['neutral_Neutral22', 'neutral_Neutral70'],
  gray4: ['neutral_Neutral19', 'neutral_Neutral77'],
  gray5: ['neutral_Neutral10', 'neutral_Neutral83'],
  gray6: ['neutral_Neutral6', 'neutral_Neutral89'],

  // Surfaces, outlines and content
  surfaceDim: ['neutral_Neutral17', 'neutral_Neutral94'],
  onSurfaceDim: rgba('#e4e1e9', 0.65),
  surface: ['neutral_Neutral6', 'neutral_Neutral100'],
  surfaceBright: ['neutral_Neutral0', 'neutral_Neutral90'],
  inverseSurface: ['neutral_Neutral90', 'neutral_Neutral5'],
  inverseOnSurface: ['neutral_Neutral5', 'neutral_Neutral80'],
  surfaceContainerLowester: ['neutral_Neutral30', 'neutral_Neutral99'],
  surfaceContainerLowest: ['neutral_Neutral13', 'neutral_Neutral96'],
  surfaceContainerLow: ['neutral_Neutral10', 'neutral_Neutral94'],
  surfaceContainer: ['neutral_Neutral6', 'neutral_Neutral92'],
  surfaceContainerHigh: ['neutral_Neutral1', 'neutral_Neutral87'],
  surfaceContainerHighest: ['neutral_Neutral0', 'neutral_Neutral82'],
  onSurface: ['neutral_Neutral94', 'neutral_Neutral0'],
  onSurfaceVariant: ['neutral_Neutral44', 'neutral_Neutral43'],
  onSurfaceLight: ['neutral_Neutral24', 'neutral_Neutral71'],
  onSurfaceIcon: ['neutral_Neutral25', 'neutral_Neutral65'],
  background: ['neutral_Neutral5', 'neutral_Neutral100'],
  onBackground: ['neutral_Neutral87', 'neutral_Neutral0'],
  outline: ['neutral_Neutral50', 'neutral_Neutral55'],
  outlineVariant: ['neutral_Neutral20', 'neutral_Neutral65'],
  textHighContrast: ['utility_Whites_White100', 'utility_Blacks_Black100'],
  scrim: 'neutral_Neutral100',
  shadow: 'neutral_Neutral100',

  // Backgrounds
  bgPrimary: ['neutral_Neutral0', 'neutral_Neutral100'],
  bgSecondary: ['neutral_Neutral6', 'neutral_Neutral89'],
  bgTertiary: ['neutral_Neutral0', 'neutral_Neutral83'],
  bgElevatedPrimary: ['neutral_Neutral6', 'neutral_Neutral89'],
  bgElevatedSecondary: ['neutral_Neutral0', 'neutral_Neutral83'],
  bgElevatedTertiary: ['neutral_Neutral6', 'neutral_Neutral77'],
  bgGroupedPrimary: ['neutral_Neutral6', 'neutral_Neutral100'],
  bgGroupedSecondary: ['neutral_Neutral0', 'neutral_Neutral89'],
  bgGroupedTertiary: ['neutral_Neutral6', 'neutral_Neutral83'],
} satisfies Record<string, Source | [light: Source, dark: Source]>

/**
 * Only the hue is lowered: 'Red' and 50 give `red50`. The cast is needed because `toLowerCase`
 * returns a plain string.
 */
const hueKey = (hue: Hue, step: HueStep) => `${hue.toLowerCase()}${step}` as HueKey

/**
 * Gives the mode's ramps their short keys, 13 hues by 15 steps, so 195 entries. `red500` is read
 * from `utility_LightMode_RedLightMode_RedLightMode500` in light and from the matching dark token
 * in dark, so callers need not know the mode.
 */
const hueColors = (mode: Mode) =>
  Object.fromEntries(
    HUES.flatMap(hue => HUE_STEPS.map(step => [hueKey(hue, step), tokens[hueTokenKey(mode, hue, step)]])),
  ) as Record<HueKey, string>

/**
 * Resolves the table of sources for one mode. `hues` must be the ramps of the same mode, or names
 * like `error` would get the other mode's colour while the pairs still followed `mode`.
 */
function resolveSources(mode: Mode, hues: Partial<Record<string, string>>) {
  // The same object under a looser type: any text may be looked up, and the result may be
  // undefined, which the fallback below depends on.
  const palette: Partial<Record<string, string>> = tokens
  const resolve = (source: Source | [Source, Source]) => {
    // Pairs are ordered light, then dark. `surface` gives `neutral_Neutral6` (#f2f2ef) in light
    // and `neutral_Neutral100` (#000000) in dark; a single text serves both.
    const ofMode = typeof source === 'string' ? source : source[mode === 'Light' ? 0 : 1]
    // Tries a hue step, then a token, and otherwise returns the text itself, which is how
    // `rgba(...)` sources pass through. Token names contain an underscore and hue keys do not, so
    // the first two cannot clash. A misspelt name would also pass through as text; the `satisfies`
    // check on the table is what stops it.
    return hues[ofMode] ?? palette[ofMode] ?? ofMode
  }
  // `Object.fromEntries` forgets the exact keys, so the cast restores them. It holds because each
  // source yields one entry under its own key.
  return Object.fromEntries(Object.entries(sources).map(([key, source]) => [key, resolve(source)])) as Record<
    keyof typeof sources,
    string
  >
}

/**
 * One value for the whole role and the same in both modes, so the object below is built once and
 * not per call.
 */
const quaternary = tokens.utility_Whites_White100
const quaternaryRole = {
  quaternary,
  onQuaternary: quaternary,
  quaternaryContainer: quaternary,
  onQuaternaryContainer: quaternary,
  quaternaryFixed: quaternary,
  quaternaryFixedDim: quaternary,
  onQuaternaryFixed: quaternary,
  onQuaternaryFixedVariant: quaternary,
  inverseQuaternary: quaternary,
}

/**
 * Green, orange and indigo run from step 700 at the lowest level to step 150 at the highest, so
 * higher means lighter in both modes. The colours still differ by mode, since `hues` does:
 * `primaryDataLowest` is #3b7934 in light and #41833b in dark.
 */
const dataRamps = (hues: Record<HueKey, string>) => ({
  primaryDataLowest: hues.green700,
  primaryDataLow: hues.green600,
  primaryDataMiddle: hues.green500,
  primaryDataHigh: hues.green300,
  primaryDataHighest: hues.green150,
  secondaryDataLowest: hues.orange700,
  secondaryDataLow: hues.orange600,
  secondaryDataMiddle: hues.orange500,
  secondaryDataHigh: hues.orange300,
  secondaryDataHighest: hues.orange150,
  tertiaryDataLowest: hues.indigo700,
  tertiaryDataLow: hues.indigo600,
  tertiaryDataMiddle: hues.indigo500,
  tertiaryDataHigh: hues.indigo300,
  tertiaryDataHighest: hues.indigo150,
  quaternaryDataLowest: hues.pink700,
  quaternaryDataLow: hues.pink700,
  quaternaryDataMiddle: hues.pink700,
  quaternaryDataHigh: hues.pink700,
  quaternaryDataHighest: hues.pink700,
})

/**
 * A tint is white in light mode and black in dark, and the inverse is the opposite. `tintLight` is
 * therefore #ffffff33 in light and #00000033 in dark.
 */
function tints(mode: Mode) {
  // `as const` keeps the two prefixes as exact texts, so the token names put together below are
  // checked by the compiler. Both pairs must end in the colour word, because the step is appended
  // directly.
  const [tint, inverse] =
    mode === 'Light'
      ? (['Whites_White', 'Blacks_Black'] as const)
      : (['Blacks_Black', 'Whites_White'] as const)
  return {
    tintLightest: tokens[`utility_${tint}05`],
    tintLighter: tokens[`utility_${tint}10`],
    tintLight: tokens[`utility_${tint}20`],
    tintMedium: tokens[`utility_${tint}30`],
    tintHeavy: tokens[`utility_${tint}60`],
    tintSolid: tokens[`utility_${tint}100`],
    inverseTintLightest: tokens[`utility_${inverse}05`],
    inverseTintLighter: tokens[`utility_${inverse}10`],
    inverseTintLight: tokens[`utility_${inverse}20`],
    inverseTintMedium: tokens[`utility_${inverse}30`],
    inverseTintHeavy: tokens[`utility_${inverse}60`],
    inverseTintSolid: tokens[`utility_${inverse}100`],
  }
}

/**
 * 100 is left out because `fixed` adds it as the plain colour name, without an alpha. Unlike the
 * translucent tokens, these have no leading zero: `black5`, not `black05`.
 */
const PERCENTS = [1, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 95] as const
/**
 * The empty text admits the bare name, so `black` and `black100` are both keys, and they hold the
 * same value.
 */
type FixedKey<Name extends string> = `${Name}${(typeof PERCENTS)[number] | 100 | ''}`

/** The same in both modes. Their alphas are exact fractions, which those of the translucent tokens are not. */
const fixed = <Name extends 'black' | 'white'>(name: Name) =>
  Object.fromEntries([
    ...PERCENTS.map(percent => [`${name}${percent}`, rgba(name, percent / 100)]),
    [`${name}100`, name],
    [name, name],
  ]) as Record<FixedKey<Name>, string>

/**
 * One mid grey at four strengths. The elevated fills repeat the plain ones, so a change to an
 * opacity reaches both sets.
 */
function fills(mode: Mode) {
  // Strongest first, and stronger throughout in dark mode: the primary fill is 0.2 in light and
  // 0.36 in dark. The order must match the names on the left.
  const [primary, secondary, tertiary, fourth] =
    mode === 'Light' ? [0.2, 0.16, 0.12, 0.08] : [0.36, 0.32, 0.24, 0.18]
  // Both lists hold four opacities, so the default of 0 is not reached.
  const fill = (opacity = 0) => rgba(tokens.neutral_Neutral53, opacity)
  return {
    fillPrimary: fill(primary),
    fillSecondary: fill(secondary),
    fillTertiary: fill(tertiary),
    fillQuaternary: fill(fourth),
    fillElevatedPrimary: fill(primary),
    fillElevatedSecondary: fill(secondary),
    fillElevatedTertiary: fill(tertiary),
    fillElevatedQuaternary: fill(fourth),
  }
}

/**
 * The primary label is opaque, and the others fade one softer grey to 0.6, 0.3 and 0.18. Only the
 * base colours depend on the mode; the opacities do not.
 */
function labels(mode: Mode) {
  // Neutral steps run from white at 0 to black at 100, so light mode takes the high end and dark
  // mode the low one.
  const solid = mode === 'Light' ? tokens.neutral_Neutral100 : tokens.neutral_Neutral0
  // #3b3b3a in light and #ededea in dark, each a little short of the solid colour before any
  // fading.
  const faded = mode === 'Light' ? tokens.neutral_Neutral77 : tokens.neutral_Neutral8
  return {
    labelPrimary: solid,
    labelSecondary: rgba(faded, 0.6),
    labelTertiary: rgba(faded, 0.3),
    labelQuaternary: rgba(faded, 0.18),
    labelElevatedPrimary: solid,
    labelElevatedSecondary: rgba(faded, 0.6),
    labelElevatedTertiary: rgba(faded, 0.3),
    labelElevatedQuaternary: rgba(faded, 0.18),
  }
}

/** The system's own colours of a mode: what it lays over the material library's baseline scheme. */
export function schemeColors(mode: Mode) {
  // Read once and used three times below: for the sources, for the data ramps and as keys of the
  // scheme itself.
  const hues = hueColors(mode)
  // No two groups share a key, so their order does not decide any colour. If a new name were to
  // appear in two groups, the later one would win silently.
  return {
    ...resolveSources(mode, hues),
    ...quaternaryRole,
    ...dataRamps(hues),
    ...tints(mode),
    ...fixed('black'),
    ...fixed('white'),
    ...hues,
    ...fills(mode),
    ...labels(mode),
    transparent: 'transparent',
  }
}
