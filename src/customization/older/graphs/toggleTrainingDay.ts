import type { ProgramDetails } from '#/model/detailsTypes'
import type { TrainingDays, Weekday } from '#/model/types'
import { inTurn, newestFields } from '#/program/documents/documents'
import { selectProgram } from '#/program/documents/programDocuments'
import { programDetailsDoc, updateTrainingDay } from '#/program/making/detailsWriters'
import { Store } from '#/state/store'
import { countChangedDays } from './mainLifts'

/**
 * Takes a weekday into the lifter's week or out of it. Resolves with whether the week can have that many days. They are
 * counted one change after another: a second press comes before the store has heard of the first.
 */
export const toggleTrainingDay = (day: Weekday): Promise<boolean> =>
  inTurn(async () => {
    const { programDetails } = selectProgram(Store.getState())
    const newest = await newestFields<ProgramDetails>(programDetailsDoc(), programDetails)
    const trainingDays: Partial<TrainingDays> = newest?.userProgramData.trainingDays ?? {}
    const count = countChangedDays(trainingDays, day)
    if (count === undefined) return false
    await updateTrainingDay(day, !trainingDays[day], count)
    return true
  })
