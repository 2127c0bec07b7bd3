/*
 * Defines a two-option question on how a lifter wants to deload and makes a screen of it. The
 * earlier answer comes from the sign-up state's bio data, and a new one goes back there through
 * the action that `store` returns.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen, type StoredChoice } from '#/questions/singleChoiceScreen'

/**
 * The position in `options` is what gets stored, 0 for traditional and 1 for reactive, so new
 * options belong at the end to keep stored answers valid.
 */
export const deloadPreferenceQuestion = {
  sectionLabel: 'Training Data',
  title: 'Select your deload preference',
  options: [
    {
      title: 'Traditional deload style',
      icon: { type: 'gear-2' },
      bulletPoints: [
        'Use a deload at the end of each block',
        'Lower intensity by around 80%',
        'Lower volume by around 50%',
      ],
    },
    {
      title: 'Reactive deload',
      icon: { type: 'gear-1' },
      bulletPoints: [
        'Ideal for people who feel worse after a deload',
        'Blocks will begin easier so you do not overtrain',
        'Deloads can always be triggered before training',
      ],
    },
  ],
  read: ({ userBioData }) => userBioData.deloadPreference,
  store: deloadPreference => updateBioData({ deloadPreference }),
} satisfies StoredChoice

export const DeloadPreferenceScreen = singleChoiceScreen(deloadPreferenceQuestion)
