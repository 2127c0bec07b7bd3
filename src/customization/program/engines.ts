/** Training engines, the newest first. */
export const ENGINES = [
  {
    engine: 'orvane',
    title: 'Orvane',
    isRecommended: true,
    subtitle: 'Tovrin’s newest training engine.',
    description: 'Reworked from the ground up to align with modern training practices.',
  },
  {
    engine: 'pyrrel',
    title: 'Pyrrel',
    isRecommended: false,
    subtitle: 'Tovrin’s first training engine.',
    description:
      'Sound training principles that lean toward higher rep counts and more block-to-block variation.',
  },
] as const

/**
 * Derived from the list, whose `as const` keeps the names as literals: 'orvane' | 'pyrrel'. An
 * engine added there joins this type without a second edit.
 */
export type Engine = (typeof ENGINES)[number]['engine']
