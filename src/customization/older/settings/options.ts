import type { CompetitionLift } from '#/model/types'
import type { Option } from '#/ui/menus/OptionSheet'

// The stored value of a preference is the option's position in its list.

/** Also says what a row shows, which is shorter than in the list. */
interface NamedOption extends Option {
  style: string
}

const titles = (...names: string[]): Option[] => names.map(title => ({ title }))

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

export const intensityPreferenceTypes: readonly Option[] = [
  {
    title: 'Low Intensity',
    description: 'Average RPE 6-7, works well with higher volume/frequency',
  },
  { title: 'Moderate Intensity', description: 'Average RPE 7, middle of the road option' },
  {
    title: 'High Intensity',
    description: 'Average 7-8 RPE, works well with lower volume/frequency',
  },
]

export const liftPeriodizationPreferenceTypes = [
  { title: 'Linear', description: 'Increase intensity each week' },
  { title: 'Alternating', description: 'Increase intensity every other week' },
  { title: 'Undulating', description: 'Modulate Intensity throughout the block' },
] as const satisfies Option[]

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

/** -1 for a text that is none of them. No screen uses it. */
export const liftBlockOrDUPTypeIndexFromStyle = (style: string): number =>
  liftBlockOrDUPPreferenceTypes.findIndex(each => each.style === style)

export const liftPowerliftingVsPowerbuildingFocusPreferenceTypes = titles(
  'Most Compound Volume',
  'More Compound Volume',
  'Even Split',
  'More Isolation Volume',
  'Most Isolation Volume',
)

export const liftBodyPartFocusPreferenceTypes = {
  lower: titles('Calves', 'Glutes', 'Hamstrings', 'Quads'),
  upper: titles('Back', 'Biceps', 'Chest', 'Shoulders', 'Triceps'),
}

export const liftCompStylePreferenceTypes: Readonly<Record<CompetitionLift, readonly Option[]>> = {
  squat: titles('High Bar', 'Low Bar'),
  bench: titles('Narrow', 'Standard', 'Wide'),
  deadlift: titles('Conventional', 'Sumo'),
}

export const liftCompWeaknessPreferenceTypes: Readonly<Record<CompetitionLift, readonly NamedOption[]>> = {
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
