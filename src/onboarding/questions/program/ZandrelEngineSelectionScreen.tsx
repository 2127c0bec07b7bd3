/*
 * Asks which engine should make the next program. `chooseEngine` turns the answer into the actions
 * to store, comparing the sign-up answers with the running program, and `next` picks the
 * questionnaire that follows.
 */
import { selectProgramData } from '#/program/documents/programDocuments'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'
import { Store } from '#/state/store'
import { chooseEngine, ORVANE } from './chooseEngine'

export const ZandrelEngineSelectionScreen = singleChoiceScreen({
  sectionLabel: 'Periodization',
  title: 'Select which Zandrel Engine to use',
  options: [
    {
      title: 'Orvane',
      icon: { type: 'lightning' },
      bulletPoints: [
        'Our Newest System',
        'Developed with the most recent research and proven coaching practices in mind',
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
  // `store` is a plain function where hooks cannot run, so it reads the running program straight
  // from `Store` at the moment of answering.
  store: (index, answers) => chooseEngine(index, answers, selectProgramData(Store.getState())),
  // The newer engine has a questionnaire of its own, which is shorter for a lifter with block preferences.
  next: (index, { userProgramData: { orvaneBlockTypePreferences = {} } }) => {
    // Preferences default to an empty object, so a lifter without any gets the full stack, while a
    // single key is enough for the shorter one.
    if (index !== ORVANE) return undefined
    return Object.keys(orvaneBlockTypePreferences).length
      ? 'ChangeOrvaneProgramStackCurrentUser'
      : 'ChangeOrvaneProgramStack'
  },
})
