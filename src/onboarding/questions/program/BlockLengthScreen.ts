/*
 * Defines the block length question and builds its screen from it. The question is exported
 * separately, so it can be used without the screen.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen, type StoredChoice } from '#/questions/singleChoiceScreen'

export const blockLengthQuestion = {
  sectionLabel: 'Training Data',
  title: 'Select average block length',
  options: [
    { title: 'Standard length (4-5 weeks)', icon: { type: 'widget-1', size: 20 } },
    { title: 'Extended length (5-6 weeks)', icon: { type: 'bar-chart-1', strokeWidth: 1.35 } },
  ],
  explainer:
    'A block is a cohesive unit of training usually lasting 3-8 weeks themed around related ideas, typically ending in a peak condition.\n\nFor example, if this is your first time using block periodization, we advise choosing the standard length. If you know you respond well to longer block lengths, select extended length.',
  // The stored value is the option's position, 0 for standard and 1 for extended, so reordering
  // the options would change what stored answers mean.
  read: ({ userBioData }) => userBioData.blockLengthPreference,
  store: blockLengthPreference => updateBioData({ blockLengthPreference }),
} satisfies StoredChoice

export const BlockLengthScreen = singleChoiceScreen(blockLengthQuestion)
