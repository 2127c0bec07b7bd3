/*
 * Asks whether the program is for powerlifting or powerbuilding, and stores both the index and the
 * name of the choice. The answer also decides which questions follow.
 */
import { resetPowerbuildingData, updateProgramData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/ui/questions/singleChoiceScreen'

/**
 * The position of the option in the list below. Whoever reorders the options has to change it, or
 * the wrong program is stored.
 */
const POWERLIFTING = 0

export const FocusScreen = singleChoiceScreen({
  sectionLabel: 'Periodization',
  title: 'Select what to focus on',
  options: [
    {
      title: 'Powerlifting',
      icon: { type: 'dumbbell' },
      bulletPoints: [
        'Ideal for preparing for a meet or mock meet',
        'Focuses your training on getting strong in the squat, bench press, and deadlift',
        'Less focus on accessories',
      ],
    },
    {
      title: 'Powerbuilding',
      icon: { type: 'lightning' },
      bulletPoints: [
        'Ideal for general strength and physique development, as well as off-season powerlifting training',
        'Focuses your training on building muscle while improving your squat, bench press, and deadlift',
        'Much greater focus on accessories',
      ],
    },
  ],
  // Powerlifting also resets the powerbuilding data, so answers to the detail questions from an
  // earlier choice do not linger.
  read: ({ userProgramData }) => userProgramData.programIndex,
  store: programIndex =>
    programIndex === POWERLIFTING
      ? [updateProgramData({ programIndex, program: 'powerlifting' }), resetPowerbuildingData()]
      : updateProgramData({ programIndex, program: 'powerbuilding' }),
  // The questions on powerbuilding stand between.
  next: programIndex => (programIndex === POWERLIFTING ? 'FrequencyPreferencePowerliftingScreen' : undefined),
})
