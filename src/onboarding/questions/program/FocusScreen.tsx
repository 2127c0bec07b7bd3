/*
 * Asks whether to focus on powerlifting or powerbuilding and stores both the position and the name
 * of the program. Choosing powerlifting also resets the powerbuilding data and skips ahead to its
 * own frequency question.
 */
import { resetPowerbuildingData, updateProgramData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { powerbuilding, powerlifting } from './focusOptions'

/**
 * Position of powerlifting in `options`; `store` and `next` both rely on it being first.
 */
const POWERLIFTING = 0

export const FocusScreen = singleChoiceScreen({
  sectionLabel: 'Periodization',
  title: 'Select what to focus on',
  options: [{ ...powerlifting, title: 'Powerlifting' }, powerbuilding],
  read: ({ userProgramData }) => userProgramData.programIndex,
  store: programIndex =>
    programIndex === POWERLIFTING
      ? [updateProgramData({ programIndex, program: 'powerlifting' }), resetPowerbuildingData()]
      : updateProgramData({ programIndex, program: 'powerbuilding' }),
  // The questions on powerbuilding stand between.
  next: programIndex => (programIndex === POWERLIFTING ? 'FrequencyPreferencePowerliftingScreen' : undefined),
})
