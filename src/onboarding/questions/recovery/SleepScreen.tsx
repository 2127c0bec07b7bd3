/*
 * Asks for the average hours of sleep and keeps the answer in the sign-up bio data. There are only
 * three answers, so they carry their own icons: the shared icon helper takes exactly five titles.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

const icon = { variant: 'gestalt', size: 20 } as const

export const SleepScreen = singleChoiceScreen({
  sectionLabel: 'Non-training Variables',
  title: 'How much sleep do you get?',
  hint: 'Select your daily average hours of sleep.',
  options: [
    { title: 'Less than 5 hours', icon: { type: 'down-arrow', ...icon } },
    { title: 'Between 5 and 7 hours', icon: { type: 'level', ...icon } },
    { title: 'More than 7 hours', icon: { type: 'up-arrow', ...icon } },
  ],
  read: ({ userBioData }) => userBioData.sleep,
  store: sleep => updateBioData({ sleep }),
})
