/**
 * Describes linear gradients as data and offers them by scheme and name. A gradient is an angle
 * with two parallel lists, colours and their places on the line. The names are derived from the
 * table itself, and the exported `gradient` must have every name under both schemes, so a lookup
 * by `GradientKey` always finds an entry.
 */
export interface Gradient {
  /** As in CSS: 0 points up, 90 to the right. */
  angle: number
  /**
   * Paired with `locations` by index, so both lists need the same length. The type doesn't enforce
   * this.
   */
  colors: readonly string[]
  /** Where along the gradient line each colour stands, from 0 to 1. */
  locations: readonly number[]
}

/**
 * Before the first location and after the last the end colours continue unblended, as in CSS.
 * `PurpleToWhite1` points left at 270, so it starts purple at the right and is plain white for the
 * last 22 percent, beyond 0.7781. Two equal stops give a flat colour, which lets a plain fill such
 * as `None` or `CheckpointCard` go wherever a gradient is expected. Locations must rise from first
 * to last.
 */
const darkThemeGradient = {
  Blue1: { angle: 98.99, colors: ['#2b56cc', '#afc4ff'], locations: [0.0629, 0.9106] },
  Cyan1: { angle: 98.99, colors: ['#03b5b9', '#9bf3f5'], locations: [0.0629, 0.9106] },
  CyanToPurple1: { angle: 98.99, colors: ['#03b5b9', '#671aea'], locations: [0.0629, 0.9106] },
  CyanToPurple1_2: { angle: 98.99, colors: ['#04e2e7', '#7e38f4'], locations: [0.0629, 0.9106] },
  CyanToPurple2: { angle: 98.99, colors: ['#02888b', '#5215bb'], locations: [0.0629, 0.9106] },
  TovrinLogoGradient: {
    angle: 90,
    colors: ['#03e4e7', '#0cc9ec', '#4a31ff', '#fa01bc', '#fa01bc'],
    locations: [0, 0.155, 0.484, 0.956, 1],
  },
  Pink1: { angle: 98.99, colors: ['#cc39a3', '#ffb5eb'], locations: [0.0629, 0.9106] },
  PinkToBlue1: { angle: 135, colors: ['#ff6cd6', '#4678ff'], locations: [0, 1] },
  PinkToBlue1_2: { angle: 98.99, colors: ['#cc39a3', '#2b56cc'], locations: [0.0629, 0.9106] },
  Purple1: { angle: 98.99, colors: ['#3e108c', '#c2a3f7'], locations: [0.0629, 0.9106] },
  Purple2: { angle: 260, colors: ['#7e38f4', '#611ada'], locations: [0.1007, 0.9731] },
  PurpleToPink1: { angle: 98.99, colors: ['#7e38f4', '#ff6cd6'], locations: [0.0629, 0.9106] },
  PinkToPurple2: { angle: 98.99, colors: ['#ff47cc', '#671aea'], locations: [0.0629, 0.9106] },
  NewWhite: {
    angle: 129,
    colors: ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0.05)'],
    locations: [0, 1],
  },
  PurpleToWhite1: { angle: 270, colors: ['#bc94ff', '#ffffff'], locations: [0, 0.7781] },
  CyanToWhite1: { angle: 270, colors: ['#63fbfe', '#ffffff'], locations: [0, 0.2937] },
  PinkToWhite1: { angle: 270, colors: ['#ff47cc', '#ffffff'], locations: [0, 0.6583] },
  BlueToWhite1: { angle: 270, colors: ['#7c9fff', '#ffffff'], locations: [0, 0.8198] },
  GradedSlider: {
    angle: 90,
    colors: ['rgba(0, 0, 0, 0.1)', 'rgba(0, 0, 0, 0.1)'],
    locations: [0.0756, 0.9676],
  },
  BlackGradedSlider: {
    angle: 90,
    colors: ['rgba(0, 0, 0, 1)', 'rgba(0, 0, 0, 1)'],
    locations: [0.0756, 0.9676],
  },
  ShineAnimation: {
    angle: 75,
    colors: ['rgba(0, 0, 0, 0.1)', '#000', 'rgba(0, 0, 0, 0.1)'],
    locations: [0.3, 0.5, 0.7],
  },
  CheckpointCard: { angle: 0, colors: ['#9c9c9c', '#9c9c9c'], locations: [0, 1] },
  OnboardingBentoStroke: {
    angle: 159,
    colors: ['rgba(255, 255, 255, 0.25)', 'rgba(255, 255, 255, 0.01)'],
    locations: [0.0925, 1],
  },
  OnboardingBentoBg: { angle: 159, colors: ['#1c1921', '#151318'], locations: [0.0925, 0.8923] },
  OnboardingBentoText: { angle: 161, colors: ['#cfb5fc', '#492f77'], locations: [0.2191, 0.9025] },
  OnboardingSquatStroke: { angle: 180, colors: ['#81cccd', '#2f6667'], locations: [0, 1] },
  OnboardingSquatDetailsValue: { angle: 180, colors: ['#81cccd', '#1b5859'], locations: [0, 1] },
  OnboardingBenchStroke: { angle: 180, colors: ['#cd81b8', '#70255c'], locations: [0, 1] },
  OnboardingBenchDetailsValue: { angle: 180, colors: ['#cd81b8', '#793b68'], locations: [0, 1] },
  OnboardingDeadliftStroke: { angle: 180, colors: ['#7c92cd', '#182c61'], locations: [0, 1] },
  OnboardingDeadliftDetailsValue: { angle: 180, colors: ['#7c92cd', '#3b5290'], locations: [0, 1] },
  OnboardingCarbsText: { angle: 161, colors: ['#b5ebfc', '#173b40'], locations: [0.2191, 0.9025] },
  OnboardingProteinText: { angle: 161, colors: ['#fcb5f9', '#5e2867'], locations: [0.2191, 0.9025] },
  TransparentToOpaque: { angle: 0, colors: ['transparent', 'white'], locations: [0.1, 0.5] },
  None: { angle: 0, colors: ['transparent', 'transparent'], locations: [0, 1] },
} satisfies Record<string, Gradient>

/**
 * This yields the actual names because the table is checked with `satisfies`. Annotating it as
 * `Record<string, Gradient>` would turn the type into plain `string`, and misspelt names would
 * pass.
 */
export type GradientKey = keyof typeof darkThemeGradient

/**
 * The same object, not a copy, so both schemes show identical gradients and an edit to one entry
 * changes both. To give the light scheme its own version of a gradient, spread the dark table into
 * a new object and override the entry there.
 */
const lightThemeGradient = darkThemeGradient
/**
 * The annotation widens each entry to `Gradient`, so callers can treat all of them alike whatever
 * their number of colours, and a scheme that lacks a name fails to compile.
 */
export const gradient: Record<'light' | 'dark', Record<GradientKey, Gradient>> = {
  light: lightThemeGradient,
  dark: darkThemeGradient,
}
