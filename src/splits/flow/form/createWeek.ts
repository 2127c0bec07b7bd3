import { splitAllCombinedContainersIntoSeperateContainers } from '#/engine/split/containers'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import type { UserProgramData } from '#/model/detailsTypes'
import type { TrainingStructure } from '#/model/slotTypes'
import type { SplitValues } from './formValues'

/** The week of a new split; null when none fits. Each container holds one slot. */
export function createWeek(
  { squatFrequency, benchFrequency, deadliftFrequency, daysPerWeek }: SplitValues,
  userProgramData: Partial<UserProgramData>,
): TrainingStructure | null {
  const week = processTrainingStructure({
    userProgramData,
    squatFrequency,
    benchFrequency,
    deadliftFrequency,
    daysPerWeek,
  })
  return week && splitAllCombinedContainersIntoSeperateContainers(week)
}
