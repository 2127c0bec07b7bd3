/**
 * Builds one flat table of colours for forms, from a small set of named colours up to keys for
 * single states of a control. The named colours feed the scales, the scales feed the states,
 * buttons and block colours, and `appTheme` merges them all. Each layer reads the one before it
 * while the module loads, so their order matters. A change to a named colour therefore reaches
 * every key derived from it.
 */
const namedColors = {
  primary: '#060C21',
  secondary: '#20273E',
  skyBlue: '#04E2E7',
  tertiary: '#A3A3CC',
  gray1: '#C2CEE4',
  gray2: '#E0E6F1',
  gray3: '#EDF1F7',
  gray4: '#F7F8FB',
  white: '#FFFFFF',
  appBlue: '#4678F0',
  appPurple: '#9B10F4',
  appBluePurple: '#7E38F4',
  appPink: '#FF47CC',
  navBlue: '#2D91E5',
  borderColor: 'rgba(255, 255, 255, 0.12)',
  black: '#000000',
}
export default namedColors

const { primary, secondary, skyBlue, tertiary, gray1, white, appBlue, appPurple, appBluePurple, appPink } =
  namedColors

/**
 * A tuple and not an array, so a scale with eight or ten colours fails to compile instead of
 * leaving a step undefined or adding one.
 */
type Nine<Color> = readonly [Color, Color, Color, Color, Color, Color, Color, Color, Color]

/**
 * For roles that have a single colour at every step. It is written out because
 * `Array(9).fill(color)` has the type `string[]`, which isn't accepted as a tuple of nine.
 */
const nineOf = (color: string): Nine<string> => [
  color,
  color,
  color,
  color,
  color,
  color,
  color,
  color,
  color,
]

type Step = 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900
type TranslucentStep = 100 | 200 | 300 | 400 | 500 | 600
/**
 * The exact keys of one role's scale, fifteen in all. Because `Role` is a literal such as
 * 'danger', a misspelt key like `color-danger-550` is caught when it is read.
 */
type Scale<Role extends string> = Record<
  `color-${Role}-${Step}` | `color-${Role}-transparent-${TranslucentStep}`,
  string
>

/** Nine solid steps of a colour, and six translucent ones of `clear`. */
function createScale<Role extends string>(
  role: Role,
  solid: Nine<string>,
  clear: `${number}, ${number}, ${number}`,
): Scale<Role> {
  // Position gives the step: index 0 becomes 100 and index 8 becomes 900.
  const steps = solid.map((color, index) => [`color-${role}-${100 * (index + 1)}`, color])
  // Each step adds 0.08 of opacity, so step 300 of 'secondary' is `rgba(4, 226, 231, 0.24)`. The
  // list must stay as long as `TranslucentStep`.
  const translucent = [0.08, 0.16, 0.24, 0.32, 0.4, 0.48].map((alpha, index) => [
    `color-${role}-transparent-${100 * (index + 1)}`,
    `rgba(${clear}, ${alpha})`,
  ])
  // `Object.fromEntries` forgets which keys it was given, so the cast restores them. The compiler
  // takes it on trust: if the steps made above and the `Step` types part ways, a missing key reads
  // as undefined with no error.
  return Object.fromEntries([...steps, ...translucent]) as Scale<Role>
}

/**
 * The translucent base is passed apart from the solid steps, as three decimal numbers, and isn't
 * derived from them. For 'secondary' it is step 500, #04E2E7, written as 4, 226, 231; for 'basic'
 * it is step 600. When such a solid colour changes, its base has to be changed by hand. The keys
 * added after the scales lie outside the nine steps, so they replace none of them.
 */
const colors = {
  ...createScale(
    'secondary',
    ['#CAFCEA', '#95FADE', '#60F0D4', '#38E1CF', skyBlue, '#00A3B0', '#007B93', '#005976', '#004162'],
    '4, 226, 231',
  ),
  ...createScale(
    'basic',
    ['#F5F5F6', '#E4E4E9', '#D4D4DE', '#A9AAB7', '#7E8092', '#555665', '#494A55', primary, primary],
    '85, 86, 101',
  ),
  ...createScale(
    'primary',
    ['#FBF5FF', '#F9D4FF', '#EDA9FE', '#DC7DFB', appBluePurple, '#A92AF3', '#821ED0', '#6114AE', '#450D8C'],
    '199, 94, 248',
  ),
  ...createScale('success', nineOf(appPurple), '155, 16, 244'),
  ...createScale('info', nineOf(skyBlue), '4, 226, 231'),
  ...createScale('warning', nineOf(appPink), '155, 16, 244'),
  ...createScale(
    'danger',
    ['#FFE3D8', '#FFC1B2', '#FF978A', '#FF706C', '#FF3D49', '#DB2D48', '#B61E44', '#94123E', '#7B0B3B'],
    '255, 61, 73',
  ),
  'color-basic-1000': secondary,
  'color-basic-1100': secondary,
  'color-basic-disabled': tertiary,
  'background-basic-color-1': primary,
  'background-basic-color-2': primary,
  'background-basic-color-3': secondary,
  'background-basic-color-4': primary,
  'background-basic-color-5': primary,
  'background-basic-color-toggle-thumb': white,
  'color-pink': appPink,
  'color-purple': appBluePurple,
  'color-blue': appBlue,
  'color-navBlue': namedColors.navBlue,
  'color-skyBlue': skyBlue,
  'color-green': '#81CCCD',
}

/**
 * Maps the states of a control to steps of the secondary scale. Solid fills go one step lighter on
 * hover (400) and one darker on focus and active (600), while translucent fills only grow denser,
 * from 100 through 200 to 300. Disabled states leave the hue and take the translucent basic
 * colours. Among the solid states only focus has a border of its own here; the others get theirs
 * in `appTheme`, equal to the fill.
 */
const states = {
  'color-secondary-default': colors['color-secondary-500'],
  'color-secondary-focus': colors['color-secondary-600'],
  'color-secondary-hover': colors['color-secondary-400'],
  'color-secondary-active': colors['color-secondary-600'],
  'color-secondary-disabled': colors['color-basic-transparent-300'],
  'color-secondary-transparent-default': colors['color-secondary-transparent-100'],
  'color-secondary-transparent-focus': colors['color-secondary-transparent-300'],
  'color-secondary-transparent-hover': colors['color-secondary-transparent-200'],
  'color-secondary-transparent-active': colors['color-secondary-transparent-300'],
  'color-secondary-transparent-disabled': colors['color-basic-transparent-200'],
  'color-secondary-focus-border': colors['color-secondary-700'],
  'color-secondary-transparent-default-border': colors['color-secondary-500'],
  'color-secondary-transparent-focus-border': colors['color-secondary-500'],
  'color-secondary-transparent-hover-border': colors['color-secondary-500'],
  'color-secondary-transparent-active-border': colors['color-secondary-500'],
  'color-secondary-transparent-disabled-border': colors['color-basic-transparent-300'],
  'text-secondary-disabled-color': colors['color-secondary-400'],
  'border-secondary-color-1': colors['color-secondary-500'],
  'border-secondary-color-2': colors['color-secondary-600'],
  'border-secondary-color-3': colors['color-secondary-700'],
  'border-secondary-color-4': colors['color-secondary-800'],
  'border-secondary-color-5': colors['color-secondary-900'],
  'color-control-transparent-default': appBluePurple,
}

/**
 * An outlined button has no fill until it is active; then it takes the same fill as an active
 * filled one. The `btn-` borders have the same values as the matching
 * `color-secondary-transparent-` borders among the states, so the two sets should be changed
 * together.
 */
const buttons = {
  'button-outline-border-color-default': appBluePurple,
  'button-outline-background-color-default': 'transparent',
  'button-outline-text-color-default': gray1,
  'button-outline-border-color-active': appBluePurple,
  'button-outline-background-color-active': appPurple,
  'button-outline-text-color-active': white,
  'button-filled-border-color-default': appBluePurple,
  'button-filled-background-color-default': appBluePurple,
  'button-filled-text-color-default': white,
  'button-filled-border-color-active': appBluePurple,
  'button-filled-background-color-active': appPurple,
  'btn-color-secondary-transparent-default-border': skyBlue,
  'btn-color-secondary-transparent-focus-border': skyBlue,
  'btn-color-secondary-transparent-hover-border': skyBlue,
  'btn-color-secondary-transparent-active-border': skyBlue,
  'btn-color-secondary-transparent-disabled-border': colors['color-basic-transparent-300'],
}

/** What the blocks of a program are painted with. */
export const blockColors = {
  'block-color-bridge': colors['color-skyBlue'],
  'block-color-hypertrophy': colors['color-navBlue'],
  'block-color-strength': colors['color-purple'],
  'block-color-peaking': colors['color-pink'],
  'block-color-inactive': colors['color-basic-disabled'],
  'block-color-readiness': colors['color-navBlue'],
}

/** The colours of the legacy forms, by the keys of the Eva Design System. They are the same in either appearance. */
export const appTheme = {
  ...colors,
  ...states,
  ...buttons,
  'color-secondary-default-border': states['color-secondary-default'],
  'color-secondary-hover-border': states['color-secondary-hover'],
  'color-secondary-active-border': states['color-secondary-active'],
  'color-secondary-disabled-border': states['color-secondary-disabled'],
  'text-secondary-color': states['color-secondary-default'],
  'text-secondary-hover-color': states['color-secondary-hover'],
  'text-secondary-active-color': states['color-secondary-active'],
  'text-secondary-focus-color': states['color-secondary-focus'],
  'text-hint-color': colors['color-basic-400'],
  ...blockColors,
}
