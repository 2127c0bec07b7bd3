/*
 * Puts together the ordered screens of two questionnaires, one for a new sign-up and one for a
 * lifter who already has an account, and makes the sign-up one the default of a context. Both are
 * spread from the same three lists, so a change to one of these reaches both flows. The existing
 * user's flow is made of nothing else and has 10 screens; sign-up adds its own questions before
 * and between them and has 25.
 */
import { createContext } from 'react'
import type { MasterScreenName } from './masterScreens'

interface FlowDescription {
  type: 'existingUserProgram' | 'newSignUp'
  screens: readonly { name: MasterScreenName; description: string }[]
}

/**
 * Closes both flows. The annotation matters here: without it the names would widen to plain
 * strings and no longer satisfy FlowDescription below.
 */
const programScreens: FlowDescription['screens'] = [
  { name: 'TrainingDays', description: 'Which days do you train?' },
  { name: 'UserMeetDay', description: 'Time to plan the big day!' },
  { name: 'UserPeriodization', description: 'How should your reps change over time?' },
  { name: 'UserBridgeBlocks', description: 'Ease into the program first?' },
  { name: 'UserMaxes', description: 'How strong are you today?' },
  { name: 'UserTechnique', description: 'How do you lift?' },
  { name: 'UserWeaknesses', description: 'Where do your lifts get stuck?' },
]

/**
 * Opens the existing user's flow, but in sign-up comes 17th and 18th, just before programScreens.
 */
const selection: FlowDescription['screens'] = [
  { name: 'ProgramSelection', description: 'Pick your kind of program.' },
  { name: 'UserProgramFocus', description: 'What matters most to you?' },
]
/**
 * A list of its own because its place differs: third for an existing user, right after the
 * selection, but tenth in sign-up, ahead of the other training questions.
 */
const reps: FlowDescription['screens'] = [
  { name: 'UserRepPreference', description: 'Few heavy reps, or more lighter ones?' },
]

/** What the legacy questionnaires are for. */
const creationFlow = {
  existingUserScreens: {
    type: 'existingUserProgram',
    screens: [...selection, ...reps, ...programScreens],
  },
  signUpScreens: {
    type: 'newSignUp',
    screens: [
      { name: 'UserBioData', description: 'Tell us about yourself.' },
      { name: 'UserHeightWeight', description: 'How tall and heavy are you?' },
      { name: 'UserGoal', description: 'What do you want to reach?' },
      { name: 'GoalWeight', description: 'Where should the scale end up?' },
      { name: 'Results', description: 'Here are your targets.' },
      { name: 'Protein', description: 'How much protein suits you?' },
      { name: 'PreferredDiet', description: 'How do you like to eat?' },
      { name: 'TargetWeight', description: 'How fast should your weight change?' },
      { name: 'BodyfatLevel', description: 'A rough guess is enough.' },
      ...reps,
      { name: 'UserIntensity', description: 'How hard do you like to train?' },
      { name: 'UserTrainingHistory', description: 'How long have you been lifting?' },
      { name: 'UserHistoricWorkload', description: 'How much have you done lately?' },
      { name: 'UserRecovery', description: 'How fast do you bounce back?' },
      { name: 'UserSleep', description: 'How much do you sleep?' },
      { name: 'UserStress', description: 'How busy is your day?' },
      ...selection,
      ...programScreens,
    ],
  },
} satisfies Record<string, FlowDescription>

/** Holds what a questionnaire is for. Nothing reads it yet: the steps know their own titles. */
export const FlowContext = createContext<FlowDescription>(creationFlow.signUpScreens)
