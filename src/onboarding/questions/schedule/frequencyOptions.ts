import type { ChoiceOption } from '#/questions/SingleChoiceQuestion'
import { updateProgramData, type SignUpState } from '#/state/slices/signUp'

/** The ways in which the older engine spreads the lifts over a week; each kind of program has names of its own. */
export const mixedDays = (title: string): ChoiceOption => ({
  title,
  icon: { type: 'gear-2' },
  bulletPoints: [
    'Consolidates squat, bench, or deadlift volume into mixed workouts',
    'May have squats and deads on same day - or SBD days',
    'Maximizes SRA curve for performance',
  ],
})

export const separateDays = (title: string): ChoiceOption => ({
  title,
  icon: { type: 'gear-1' },
  bulletPoints: [
    'Keeps squats and deadlifts on separate days',
    'Attempts to keep squat, bench, and deadlift on their own days',
    'More even duration of workouts',
  ],
})

/** Stores an answer. Another one than before holds for every kind of block, also where the lifter had chosen one since. */
export const storeFrequency =
  (program: 'Powerlifting' | 'Powerbuilding') =>
  (answer: number, { userProgramData }: Pick<SignUpState, 'userProgramData'>) =>
    updateProgramData({
      [`frequencyPreference${program}`]: answer,
      ...(answer !== userProgramData[`frequencyPreference${program}`] && {
        [`frequencyPreferenceHyp${program}`]: undefined,
        [`frequencyPreferenceStr${program}`]: undefined,
        [`frequencyPreferencePeak${program}`]: undefined,
      }),
    })
