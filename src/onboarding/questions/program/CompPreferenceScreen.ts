/*
 * Builds a screen with one question and two options on how much exercise variation a lifter wants.
 * `singleChoiceScreen` turns the question object into the screen, `read` supplies the earlier
 * answer from the bio data, and `store` returns the action that saves a new one.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen, type StoredChoice } from '#/questions/singleChoiceScreen'

export const compPreferenceQuestion = {
  sectionLabel: 'Training Data',
  title: 'Select your specificity preference',
  options: [
    {
      title: 'More Exercise Variation',
      icon: { type: 'gear-1' },
      bulletPoints: [
        'Use more varied exercises for weakpoints',
        'Historically proven to be effective',
        '0-2x comp lifts per week (depending on block)',
      ],
    },
    {
      title: 'Less Exercise Variation',
      icon: { type: 'gear-2' },
      bulletPoints: [
        'Use more powerlifting specific movements',
        'Higher exercise specificity to dial in form',
        '1-3x comp lifts per week (depending on block)',
      ],
    },
  ],
  read: ({ userBioData }) => userBioData.compPreference,
  // The answer is an option's position, 0 for more variation and 1 for less, so reordering
  // `options` would change what stored answers mean.
  store: compPreference => updateBioData({ compPreference }),
} satisfies StoredChoice

export const CompPreferenceScreen = singleChoiceScreen(compPreferenceQuestion)
