/*
 * Asks what a program of the newer engine should focus on, stores the choice in the program data,
 * and picks the frequency question that follows. The position of the chosen option drives all of
 * it, through `programs` and `isPowerbuilding`.
 */
import { resetPowerbuildingData, updateProgramData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { powerbuilding, powerlifting } from './focusOptions'

/**
 * Runs parallel to `options` below: position 1 is powerbuilding in both, so the two lists must
 * change together.
 */
const programs = ['powerliftingOrvane', 'powerbuildingOrvane', 'equippedOrvane'] as const
const isPowerbuilding = (index: number) => programs[index] === 'powerbuildingOrvane'

export const FocusOrvaneScreen = singleChoiceScreen({
  sectionLabel: 'Periodization',
  title: 'Select what to focus on',
  options: [
    { ...powerlifting, title: 'Powerlifting (Raw)' },
    powerbuilding,
    {
      title: 'Powerlifting (Equipped)',
      icon: { type: 'lightning' },
      bulletPoints: [
        'Ideal for training for equipped powerlifting competitions',
        'Focuses your training on getting strong in the squat, bench press, and deadlift',
        'Uses equipped squat, bench and deadlift closest to competition',
      ],
    },
  ],
  read: ({ userProgramData }) => userProgramData.programIndexOrvane,
  store: index => {
    const answer = updateProgramData({
      programIndexOrvane: index,
      programOrvane: programs[index],
      programIndex: 0, // the newer engine's programs all come from one generator
    })
    // Either kind of powerlifting also clears the powerbuilding answers, so that none linger from
    // an earlier choice.
    return isPowerbuilding(index) ? answer : [answer, resetPowerbuildingData()]
  },
  next: index =>
    isPowerbuilding(index)
      ? 'FrequencyPreferenceOrvanePowerbuildingScreen'
      : 'FrequencyPreferenceOrvanePowerliftingScreen',
})
