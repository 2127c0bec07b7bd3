/*
 * Defines the choice between block and undulating style and builds its screen. The definition is
 * exported as well, for use apart from the screen.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen, type StoredChoice } from '#/questions/singleChoiceScreen'

export const blockPreferenceQuestion = {
  sectionLabel: 'Training Data',
  title: 'Select your rep variance',
  options: [
    { title: 'Block / Traditional Style', icon: { type: 'widget-1', size: 20 } },
    { title: 'DUP / Undulating Style', icon: { type: 'bar-chart-1', strokeWidth: 1.35 } },
  ],
  explainer:
    'Traditionally, block periodization uses a narrow range of reps within a block, while DUP (daily undulating periodization) uses a wider range of reps per exercise.\n\nFor example, traditional block style might have sets of 6 twice a week, whereas DUP might have sets of 6, sets of 4, and sets of 2.',
  // Reads the same field that store writes, as an option's position: 0 is block style, 1 is DUP.
  // New options belong at the end, or stored answers shift.
  read: ({ userBioData }) => userBioData.blockOrDUPPreference,
  store: blockOrDUPPreference => updateBioData({ blockOrDUPPreference }),
} satisfies StoredChoice

export const BlockPreferenceScreen = singleChoiceScreen(blockPreferenceQuestion)
