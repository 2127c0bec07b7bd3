/*
 * Asks how a powerbuilding week is divided: answer 0 is full body days, answer 1 an upper/lower
 * split. A changed answer also clears the choices held per kind of block.
 */
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { mixedDays, separateDays, storeFrequency } from './frequencyOptions'

export const FrequencyPreferencePowerbuildingScreen = singleChoiceScreen({
  sectionLabel: 'Training Data',
  title: 'Select your powerbuilding frequency preference',
  options: [mixedDays('Full Body Days'), separateDays('Upper/Lower Split')],
  // Must name the same program as storeFrequency below, which compares a new answer with this
  // field.
  read: ({ userProgramData }) => userProgramData.frequencyPreferencePowerbuilding,
  store: storeFrequency('Powerbuilding'),
})
