/*
 * Offers a choice between lower and higher reps and makes a screen of it. The earlier answer is
 * read from the bio data, and the new one is saved there with the action that `store` returns.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

export const RepPreferenceScreen = singleChoiceScreen({
  sectionLabel: 'Training Data',
  title: 'Select your rep preference',
  options: [
    {
      title: 'Lower rep focus',
      icon: { type: 'gear-2' },
      bulletPoints: [
        'Ideal for those who respond well to lower reps',
        'The majority of training blocks will be in the 3-6 rep range',
        'Greater focus on competition specific lifts',
      ],
    },
    {
      title: 'Higher rep focus',
      icon: { type: 'gear-1' },
      bulletPoints: [
        'Ideal for those who respond to higher reps',
        'Training blocks will be in the 6-10 rep range',
        'Greater focus on exercise variations',
      ],
    },
  ],
  read: ({ userBioData }) => userBioData.repPreference,
  // Saves the option's position, 0 for lower reps and 1 for higher, so the order of `options` has
  // to stay as it is.
  store: repPreference => updateBioData({ repPreference }),
})
