/*
 * Holds the rules and texts for a block's chosen weekdays. Counting and display both go through
 * `sortTrainingDays`, so the number and the list of names rest on the same reading of the days.
 */
import { getFrequenciesErrorMessage } from '#/engine/split/frequencies'
import { sortTrainingDays } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'

export const countTrainingDays = (trainingDays: Partial<TrainingDays>): number =>
  sortTrainingDays(trainingDays).length

/** Why a block can't be trained on these days; "" where it can. */
export function getDaysErrorMessage(
  trainingDays: Partial<TrainingDays>,
  frequencies: { squatFrequency: number; benchFrequency: number },
): string {
  const daysPerWeek = countTrainingDays(trainingDays)
  // Comes first, so the frequency check is only asked about 3 to 6 days: 2 and 7 both end here.
  if (daysPerWeek < 3 || daysPerWeek > 6) return 'You must select between 3 and 6 days per week.'
  return getFrequenciesErrorMessage({ daysPerWeek, ...frequencies })
}

/** "Mon, Tue, Thu" */
export const getDaysText = (trainingDays: Partial<TrainingDays>): string =>
  sortTrainingDays(trainingDays)
    .map(([day]) => capitalizeFirstLetter(day.slice(0, 3)))
    .join(', ')
