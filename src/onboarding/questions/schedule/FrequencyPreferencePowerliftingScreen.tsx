/*
 * Asks how a powerlifting week is divided, with one option more than powerbuilding has. Answers 0
 * and 1 are the shared mixed and separate layouts, and 2 is the SBD preference, so a new option
 * belongs at the end if stored answers are to keep their meaning.
 */
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { mixedDays, separateDays, storeFrequency } from './frequencyOptions'

export const FrequencyPreferencePowerliftingScreen = singleChoiceScreen({
  sectionLabel: 'Training Data',
  title: 'Select your powerlifting frequency preference',
  options: [
    mixedDays('Traditional Split'),
    separateDays('Lift Specific Days'),
    {
      title: 'SBD Day Preference',
      icon: { type: 'gear-1' },
      bulletPoints: [
        'Combines lift styles as often as possible',
        'Attempts to keep squat, bench, and deadlift on each day',
        'Spreads skill development throughout the week',
      ],
    },
  ],
  read: ({ userProgramData }) => userProgramData.frequencyPreferencePowerlifting,
  store: storeFrequency('Powerlifting'),
  next: () => 'TrainingDaysScreen', // the same question for powerbuilding stands between
})
