/*
 * Holds the option lists behind the training preferences, with lookups from a style back to its
 * position. Some lists are fixed, while others depend on a lift or body half and are reached
 * through getList and indexInList. As positions are what gets saved, reordering a list or
 * inserting anywhere but at its end changes the meaning of answers already stored.
 */
import type { CompetitionLift } from '#/model/types'
import { indexOfStyle } from '#/ui/menus/indexOfStyle'
import type { Option } from '#/ui/menus/OptionSheet'

// The stored value of a preference is the option's position in its list.

/** Also says what a row shows, which is shorter than in the list. */
interface NamedOption extends Option {
  /**
   * PreferenceRow shows the title by default, so a row that wants the style has to pass it as its
   * value.
   */
  style: string
}

/**
 * Makes options without a style or description, which are then looked up by title.
 */
const titles = (...names: string[]): Option[] => names.map(title => ({ title }))

/**
 * The positions are the guidance levels that saveGuidanceLevel acts on: 0 locks the lift's MEV and
 * MRV, and 2 also restores the volume in force. useGuidanceLevel assumes 2 where nothing is saved.
 */
export const manualCollaborativeSystemPreferenceTypes: readonly NamedOption[] = [
  {
    style: 'Fully Manual',
    icon: 'unlock-2',
    title: 'Fully Manual',
    description: 'Tovrin will not adjust these values',
  },
  {
    style: 'Collaborative',
    icon: 'link3',
    title: 'Coach me from here',
    description: 'Set starting point, let Tovrin adjust',
  },
  {
    style: 'Full AI',
    icon: 'ai-magic',
    iconVariant: 'filled',
    title: 'Use Tovrin Recommendations',
    description: 'Let Tovrin control volume ranges',
  },
]

/** No screen uses it. */
export const manualCollaborativeSystemPreferenceTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(manualCollaborativeSystemPreferenceTypes, style)

/**
 * The styles name intensity and volume together, while the titles shown to the lifter name
 * intensity alone.
 */
export const intensityPreferenceTypes: readonly NamedOption[] = [
  {
    style: 'Low Intensity High Volume',
    title: 'Low Intensity',
    description: 'Average RPE 6-7, works well with higher volume/frequency',
  },
  {
    style: 'Balanced',
    title: 'Moderate Intensity',
    description: 'Average RPE 7, middle of the road option',
  },
  {
    style: 'High Intensity Low Volume',
    title: 'High Intensity',
    description: 'Average 7-8 RPE, works well with lower volume/frequency',
  },
]

/** No screen uses it. */
export const intensityPreferenceTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(intensityPreferenceTypes, style)

/**
 * PeriodizationMenuItem writes the title into the volume data and later compares it with what it
 * reads there. Rewording a title would therefore leave stored ones without a match. The const
 * assertion keeps the titles as literal types.
 */
export const liftPeriodizationPreferenceTypes = [
  { style: 'linear', title: 'Linear', description: 'Increase intensity each week' },
  { style: 'alternating', title: 'Alternating', description: 'Increase intensity every other week' },
  { style: 'undulating', title: 'Undulating', description: 'Modulate Intensity throughout the block' },
] as const satisfies NamedOption[]

/** No screen uses it. */
export const liftPeriodizationTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(liftPeriodizationPreferenceTypes, style)

/**
 * BlockOrDUPMenuItem turns the blockOrDUP flag straight into 0 or 1, so flat reps must stay first
 * and DUP second.
 */
export const liftBlockOrDUPPreferenceTypes: readonly NamedOption[] = [
  {
    style: 'Flat Reps',
    title: 'Flat Reps Per Week',
    description: 'Reps for lifts will be mostly the same each week',
  },
  {
    style: 'DUP',
    title: 'Daily Undulating Programming',
    description: 'Reps for lifts will vary between days',
  },
]

/** No screen uses it. */
export const liftBlockOrDUPTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(liftBlockOrDUPPreferenceTypes, style)

/**
 * Runs from most compound to most isolation work, with the even split in the middle at 2.
 */
const liftPowerliftingVsPowerbuildingFocusPreferenceTypes = titles(
  'Most Compound Volume',
  'More Compound Volume',
  'Even Split',
  'More Isolation Volume',
  'Most Isolation Volume',
)

/**
 * Hands out the same array on each call, so callers must not change it.
 */
export const getLiftPowerliftingVsPowerbuildingFocusPreferenceTypes = () =>
  liftPowerliftingVsPowerbuildingFocusPreferenceTypes

/** No screen uses it. */
export const liftPowerliftingVsPowerbuildingFocusTypeIndexFromStyle = (style: string): number =>
  indexOfStyle(liftPowerliftingVsPowerbuildingFocusPreferenceTypes, style)

/**
 * Keys are plain strings, so a lookup may find nothing; both helpers below allow for that.
 */
type Lists<Listed extends Option> = Readonly<Record<string, readonly Listed[]>>

/** The key's case doesn't matter. One without a list has no options. */
const getList = <Listed extends Option>(lists: Lists<Listed>, key: string): readonly Listed[] =>
  lists[key.toLowerCase()] ?? []

/** Absent for a key without a list. */
const indexInList = (lists: Lists<Option>, key: string, style: string): number | undefined =>
  lists[key] && indexOfStyle(lists[key], style)

/**
 * Keys must be lower case, because getList lowers the key it is asked for before looking it up.
 */
const liftBodyPartFocusPreferenceTypes = {
  lower: titles('Calves', 'Glutes', 'Hamstrings', 'Quads'),
  upper: titles('Back', 'Biceps', 'Chest', 'Shoulders', 'Triceps'),
}

/**
 * "Upper" and "upper" both give the five upper body options; an unknown group gives an empty list.
 */
export const getLiftBodyPartFocusPreferenceTypes = (group: string) =>
  getList(liftBodyPartFocusPreferenceTypes, group)

/** No screen uses it. */
export const liftBodyPartFocusTypeIndexFromStyle = (style: string, group: string) =>
  indexInList(liftBodyPartFocusPreferenceTypes, group, style)

/**
 * The Record type demands a list for each competition lift, so a lift added to CompetitionLift
 * fails to compile until it has one.
 */
const liftCompStylePreferenceTypes: Readonly<Record<CompetitionLift, readonly Option[]>> = {
  squat: titles('High Bar', 'Low Bar'),
  bench: titles('Narrow', 'Standard', 'Wide'),
  deadlift: titles('Conventional', 'Sumo'),
}

/**
 * Accepts any string, so a lift that isn't a competition lift gets an empty list instead of an
 * error.
 */
export const getLiftCompStylePreferenceTypes = (lift: string) => getList(liftCompStylePreferenceTypes, lift)

/** No screen uses it. */
export const liftCompStyleTypeIndexFromStyle = (style: string, lift: string) =>
  indexInList(liftCompStylePreferenceTypes, lift, style)

/**
 * A saved position means something only together with its lift: 2 is "Lockout" for bench and
 * deadlift but "Above Parallel" for squat.
 */
const liftCompWeaknessPreferenceTypes: Readonly<Record<CompetitionLift, readonly NamedOption[]>> = {
  squat: [
    { style: 'Rounding', title: 'Rounding Over' },
    { style: 'In the Hole', title: 'In the Hole' },
    { style: 'Above Parallel', title: 'Above Parallel' },
  ],
  bench: [
    { style: 'Off Chest', title: 'Off the Chest' },
    { style: 'Mid-Range', title: 'Mid-Range' },
    { style: 'Lockout', title: 'Lockout' },
  ],
  deadlift: [
    { style: 'Off Floor', title: 'Off Floor' },
    { style: 'Mid-Range', title: 'Mid-Range' },
    { style: 'Lockout', title: 'Lockout' },
  ],
}

/**
 * Returns the options with their styles, which can differ from the titles, as "Off Chest" does
 * from "Off the Chest".
 */
export const getLiftCompWeaknessPreferenceTypes = (lift: string) =>
  getList(liftCompWeaknessPreferenceTypes, lift)

/** No screen uses it. */
export const liftCompWeaknessTypeIndexFromStyle = (style: string, lift: string) =>
  indexInList(liftCompWeaknessPreferenceTypes, lift, style)
