/*
 * Asks how quickly the lifter recovers and keeps the answer in the sign-up bio data. The five
 * titles run from slowest to fastest and get their icons by position, so a new order would change
 * both the icons and the meaning of an answer kept as a position.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { withScaleIcons } from './scaleIcons'

export const HistoricRecoveryScreen = singleChoiceScreen({
  sectionLabel: 'Non-training Variables',
  title: 'How quickly do you recover from a workout?',
  hint: 'Recovery is one of the most important factors in training.',
  options: withScaleIcons([
    'Very slowly',
    'Slower than most people',
    'Normal pace',
    'Quicker than most people',
    'Very quickly',
  ]),
  explainer:
    'If you can recover from heavy training in 24 hours, you likely recover very quickly. If you need a week between heavy training, you likely recover more slowly.',
  read: ({ userBioData }) => userBioData.historicRecovery,
  store: historicRecovery => updateBioData({ historicRecovery }),
})
