/*
 * Asks for daily activity outside the gym, in five step ranges from least to most, and stores the
 * answer in the sign-up bio data. The field it reads and writes is lifeStress, although the
 * question is about steps.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { withScaleIcons } from './scaleIcons'

export const LifeStressScreen = singleChoiceScreen({
  sectionLabel: 'Non-training Variables',
  title: 'What is your activity level outside the gym?',
  options: withScaleIcons([
    'Very low (<5k steps/day)',
    'Low (5 - 10k steps/day)',
    'Moderate (10 - 15k steps/day)',
    'High (15 - 20k steps/day)',
    'Very high (20k+ steps/day)',
  ]),
  explainer: '80% of people are Low or Very Low (i.e. less than 10,000 steps a day)',
  read: ({ userBioData }) => userBioData.lifeStress,
  store: lifeStress => updateBioData({ lifeStress }),
})
