// What both engines' lifters can focus on.

export const powerlifting = {
  icon: { type: 'dumbbell' },
  bulletPoints: [
    'Ideal for preparing for a meet or mock meet',
    'Focuses your training on getting strong in the squat, bench press, and deadlift',
    'Less focus on accessories',
  ],
} as const

/**
 * Used as it stands by both focus screens, title included, whereas `powerlifting` has no title
 * because each screen adds its own. A change here shows in both questionnaires.
 */
export const powerbuilding = {
  title: 'Powerbuilding',
  icon: { type: 'lightning' },
  bulletPoints: [
    'Ideal for general strength and physique development, as well as off-season powerlifting training',
    'Focuses your training on building muscle while improving your squat, bench press, and deadlift',
    'Much greater focus on accessories',
  ],
} as const
