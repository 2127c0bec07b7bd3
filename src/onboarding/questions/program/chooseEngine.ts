import { shallowEqual } from 'react-redux'
import { isNewerEngine } from '#/model/engines'
import type { UserLiftingData, UserProgramData } from '#/model/detailsTypes'
import { moveTraining } from '#/model/trainingDays'
import { updateLiftingData, updateProgramData, type SignUpState } from '#/state/slices/signUp'

export const ORVANE = 0
export const PYRREL = 1

/** The engines ask for weaknesses of their own, so the positions in their lists mean different things. */
const withoutWeaknesses = ({ squat, bench, deadlift }: UserLiftingData) => ({
  squat: { ...squat, weakness: -1 },
  bench: { ...bench, weakness: -1 },
  deadlift: { ...deadlift, weakness: -1 },
})

/**
 * The newer engine's blocks still have the days of its last program. Those that the lifter has named since count,
 * unless they have named no others: then single blocks may have days of their own.
 */
function movePreviousBlocks(answers: UserProgramData, currentProgram: UserProgramData | undefined) {
  const { trainingDays, trainingDaysPerWeek } = answers
  const isUpToDate = isNewerEngine(currentProgram) && shallowEqual(currentProgram?.trainingDays, trainingDays)
  return isUpToDate ? {} : moveTraining(answers, { trainingDays, trainingDaysPerWeek })
}

/** The actions that store which engine makes the next program. */
export function chooseEngine(
  zandrelEngineIndex: number,
  { userProgramData, userLiftingData }: Pick<SignUpState, 'userProgramData' | 'userLiftingData'>,
  currentProgram?: UserProgramData,
) {
  const isNewer = zandrelEngineIndex === ORVANE
  const engine = isNewer ? 'orvane' : 'pyrrel'
  const isOther = isNewer !== isNewerEngine(userProgramData)
  const answer = updateProgramData({
    ...(isOther && isNewer && movePreviousBlocks(userProgramData, currentProgram)),
    zandrelEngineIndex,
    zandrelEngine: engine,
    nextZandrelEngine: engine,
  })
  return isOther ? [answer, updateLiftingData(withoutWeaknesses(userLiftingData))] : [answer]
}
