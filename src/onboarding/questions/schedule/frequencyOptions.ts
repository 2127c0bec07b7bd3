import type { ChoiceOption } from '#/questions/SingleChoiceQuestion'

/** The ways in which the older engine spreads the lifts over a week; each kind of program has names of its own. */
export const mixedDays = (title: string): ChoiceOption => ({
  title,
  icon: { type: 'gear-2' },
  bulletPoints: [
    'Consolidates squat, bench, or deadlift volume into mixed workouts',
    'May have squats and deads on same day - or SBD days',
    'Maximizes SRA curve for performance',
  ],
})

export const separateDays = (title: string): ChoiceOption => ({
  title,
  icon: { type: 'gear-1' },
  bulletPoints: [
    'Keeps squats and deadlifts on separate days',
    'Attempts to keep squat, bench, and deadlift on their own days',
    'More even duration of workouts',
  ],
})
