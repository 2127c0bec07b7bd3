/*
 * Builds the two screens that ask whether squat and deadlift share a day, one for powerlifting and
 * one for powerbuilding. They share options, storing and routing, and differ in title and in the
 * field that shows the earlier answer. Where the lifter goes next depends on the flow and on
 * whether training days are known.
 */
import { selectProgramData } from '#/program/documents/programDocuments'
import { updateProgramData, type SignUpState } from '#/state/slices/signUp'
import { Store } from '#/state/store'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { answerTrainingSplit } from './trainingSplit'

/**
 * Reads the store directly because it is called from a callback outside a component, where hooks
 * can't be used. Being a function, it gets the program as it is when the question is answered.
 */
const getCurrentProgram = () => selectProgramData(Store.getState())

/** A new program keeps the days of the one before. */
const hasTrainingDays = ({ navigationFlow, userProgramData }: SignUpState) =>
  navigationFlow !== 'Onboarding' &&
  navigationFlow !== 'OnboardingFromSignIn' &&
  userProgramData.trainingDaysPerWeek !== 0

const frequencyPreferenceScreen = (
  title: string,
  field: 'frequencyPreferenceOrvanePowerlifting' | 'frequencyPreferenceOrvanePowerbuilding',
) =>
  singleChoiceScreen({
    sectionLabel: 'Training Data',
    title,
    options: [
      {
        title: 'Squat and Deadlift on Same Day',
        icon: { type: 'gear-2' },
        bulletPoints: ['More likely to result in SBD sessions', 'More variability in session difficulties'],
      },
      {
        title: 'Squat and Deadlift on Separate Days',
        icon: { type: 'gear-1' },
        bulletPoints: [
          'Typically results in a more balanced training week',
          'This is our recommended option for most lifters',
        ],
      },
    ],
    read: ({ userProgramData }) => userProgramData[field],
    // The index is not simply written to the field: answerTrainingSplit derives the update from
    // it, the present answers and the current program.
    store: (index, { userProgramData }) =>
      updateProgramData(answerTrainingSplit(index, userProgramData, getCurrentProgram())),
    // In the Change Program flow with 4 days stored, the question about days is skipped. In both
    // onboarding flows it is asked even if days are stored.
    next: (_index, answers) =>
      hasTrainingDays(answers) ? 'TrainingDaysStartDateScreen' : 'TrainingDaysScreen',
  })

export const FrequencyPreferenceOrvanePowerliftingScreen = frequencyPreferenceScreen(
  'Select your powerlifting frequency preference',
  'frequencyPreferenceOrvanePowerlifting',
)
export const FrequencyPreferenceOrvanePowerbuildingScreen = frequencyPreferenceScreen(
  'Select your Powerbuilding frequency preference',
  'frequencyPreferenceOrvanePowerbuilding',
)
