/*
 * Asks how many years the lifter has trained with weights and keeps the answer in the sign-up bio
 * data. The four ranges run from shortest to longest, and their order matters because an answer is
 * a position in the list.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

export const TrainingHistoryScreen = singleChoiceScreen({
  sectionLabel: 'Non-training Variables',
  title: 'How long have you been training with weights?',
  hint: 'This will help us provide better initial training recommendations.',
  options: [
    { title: 'Less than 4 years', icon: { type: 'time', variant: 'gestalt' } },
    { title: '4 - 8 years', icon: { type: 'grad-cap' } },
    { title: '8 - 12 years', icon: { type: 'medal' } },
    { title: '12+ years', icon: { type: 'crown' } },
  ],
  read: ({ userBioData }) => userBioData.trainingHistory,
  store: trainingHistory => updateBioData({ trainingHistory }),
})
