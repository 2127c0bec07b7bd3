import type { UserLiftingData } from '#/model/detailsTypes'
import { updateLiftingData, updateProgramData, type SignUpState } from '#/state/slices/signUp'

export const ORVANE = 0
export const PYRREL = 1

/** The engines ask for weaknesses of their own, so the positions in their lists mean different things. */
const withoutWeaknesses = ({ squat, bench, deadlift }: UserLiftingData) => ({
  squat: { ...squat, weakness: -1 },
  bench: { ...bench, weakness: -1 },
  deadlift: { ...deadlift, weakness: -1 },
})

/** The actions that store which engine makes the next program. */
export function chooseEngine(
  zandrelEngineIndex: number,
  { userProgramData, userLiftingData }: Pick<SignUpState, 'userProgramData' | 'userLiftingData'>,
) {
  const isOrvane = zandrelEngineIndex === ORVANE
  const engine = isOrvane ? 'orvane' : 'pyrrel'
  const answer = updateProgramData({ zandrelEngineIndex, zandrelEngine: engine, nextZandrelEngine: engine })
  const isOther = isOrvane !== (userProgramData.zandrelEngine === 'orvane')
  return isOther ? [answer, updateLiftingData(withoutWeaknesses(userLiftingData))] : [answer]
}
