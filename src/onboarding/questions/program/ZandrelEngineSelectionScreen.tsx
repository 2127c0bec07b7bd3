import type { UserLiftingData } from '#/model/detailsTypes'
import { updateLiftingData, updateProgramData } from '#/state/slices/signUp'
import { singleChoiceScreen } from '#/questions/singleChoiceScreen'

const ORVANE = 0

/** The engines ask for weaknesses of their own, so the positions in their lists mean different things. */
const withoutWeaknesses = ({ squat, bench, deadlift }: UserLiftingData) => ({
  squat: { ...squat, weakness: -1 },
  bench: { ...bench, weakness: -1 },
  deadlift: { ...deadlift, weakness: -1 },
})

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
  store: (zandrelEngineIndex, { userProgramData, userLiftingData }) => {
    const isOrvane = zandrelEngineIndex === ORVANE
    const engine = isOrvane ? 'orvane' : 'pyrrel'
    const answer = updateProgramData({ zandrelEngineIndex, zandrelEngine: engine, nextZandrelEngine: engine })
    const isOther = isOrvane !== (userProgramData.zandrelEngine === 'orvane')
    return isOther ? [answer, updateLiftingData(withoutWeaknesses(userLiftingData))] : answer
  },
  // The newer engine has a questionnaire of its own, which is shorter for a lifter with block preferences.
  next: (index, { userProgramData: { orvaneBlockTypePreferences = {} } }) => {
    if (index !== ORVANE) return undefined
    return Object.keys(orvaneBlockTypePreferences).length
      ? 'ChangeOrvaneProgramStackCurrentUser'
      : 'ChangeOrvaneProgramStack'
  },
})
