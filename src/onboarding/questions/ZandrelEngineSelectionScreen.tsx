/*
 * Asks which engine makes the program, stores the choice, and sends the lifter to the
 * questionnaire that belongs to it.
 */
import { updateProgramData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

/**
 * Position of the first option; any other index counts as Pyrrel.
 */
const ORVANE = 0

export const ZandrelEngineSelectionScreen = singleChoiceScreen({
  sectionLabel: 'Periodization',
  title: 'Select which Zandrel Engine to use',
  options: [
    {
      title: 'Orvane',
      icon: { type: 'lightning' },
      bulletPoints: [
        'Our Newest System',
        'Developed with the the most recent research and proven coaching practices in mind',
        'Increased user control and flexibility',
      ],
    },
    {
      title: 'Pyrrel',
      icon: { type: 'dumbbell' },
      bulletPoints: [
        'Our legacy zandrel',
        'Utilizes a more traditional block coaching approach',
        'Less user control and flexibility',
      ],
    },
  ],
  read: ({ userProgramData }) => userProgramData.zandrelEngineIndex,
  store: zandrelEngineIndex => {
    // One name goes into both fields, so the current and the next engine agree after this answer.
    const engine = zandrelEngineIndex === ORVANE ? 'orvane' : 'pyrrel'
    return updateProgramData({ zandrelEngineIndex, zandrelEngine: engine, nextZandrelEngine: engine })
  },
  // The newer engine has a questionnaire of its own, which is shorter for a lifter with block preferences.
  next: (index, { userProgramData: { orvaneBlockTypePreferences = {} } }) => {
    // Missing preferences default to an empty object, whose zero keys lead to the full stack; a
    // single key is enough for the shorter one.
    if (index !== ORVANE) return undefined
    return Object.keys(orvaneBlockTypePreferences).length
      ? 'ChangeOrvaneProgramStackCurrentUser'
      : 'ChangeOrvaneProgramStack'
  },
})
