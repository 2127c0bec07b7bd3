/*
 * Defines the question about sex as a single choice over three options, mapping the chosen index
 * to two stored fields and back.
 */
import { updateBioData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { leaveSignUp } from '../../account/leaveSignUp'

/**
 * The position of the third option below; reordering the options means changing this too.
 */
const PREFER_NOT_TO_SAY = 2

export const SexScreen = singleChoiceScreen({
  sectionLabel: 'Initial Data',
  title: 'What is your sex?',
  hint: 'Your selection will be used to help determine volume and intensity recommendations by lifter class.',
  options: [
    { title: 'Male', icon: { type: 'male', semanticColor: 'onSurfaceIcon' } },
    { title: 'Female', icon: { type: 'female', semanticColor: 'onSurfaceIcon' } },
    {
      title: 'Prefer not to say',
      icon: { type: 'circle', variant: 'gestalt', semanticColor: 'onSurfaceIcon' },
    },
  ],
  // The flag is looked at first, because genderIndex is 0 in that case and would otherwise select
  // Male.
  read: ({ userBioData }) => (userBioData.genderPreferNotToSay ? PREFER_NOT_TO_SAY : userBioData.genderIndex),
  store: index =>
    index === PREFER_NOT_TO_SAY
      ? updateBioData({ genderIndex: 0, genderPreferNotToSay: true })
      : updateBioData({ genderIndex: index, genderPreferNotToSay: false }),
  onBack: leaveSignUp,
})
