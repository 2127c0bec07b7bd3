import { getEstimatedMaxRange } from '#/engine/estimatedMax'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSets, type LoggedSet } from '#/engine/loggedSets'
import { splitByExercise } from '#/engine/swappedSets'
import type { MaxHistoryEntry } from '#/model/exerciseTypes'
import { getProgramId } from '#/model/programDates'
import type { ProgramDay } from '#/model/types'
import { getZone } from '../program/answers'
import { pathOf } from './programDocuments'
import { readDays, type StoredProgram } from './storedProgram'
import { getSessionDate, getTrainedExercise } from './trainedSets'
import { learnMaxes } from './trainingMaxes'
import type { FunctionContext, FunctionWrite } from './types'

// The best heavy set of each competition lift and week. The attempts at the meet are worked out from them.

const COMPETITION_EXERCISES = ['SQ0', 'BN0', 'DL0']
const LEAST_RPE = 8

const estimate = ({ weight, reps, rpe, units }: LoggedSet): number => {
  // Steps of five pounds, always upwards, would name attempts that are too heavy.
  const weightIncrement = units === 'lb' ? 1 : 0
  const [low, high] = getEstimatedMaxRange({ weight, reps, rpe, units, weightIncrement })
  return (low + high) / 2
}

function findHeavySets(
  days: readonly ProgramDay[],
  code: string,
  getDate: (day: ProgramDay) => Date,
): MaxHistoryEntry[] {
  return days.flatMap(day =>
    (day.mainLifts ?? [])
      .flatMap(splitByExercise)
      .filter(lift => getTrainedExercise(lift) === code)
      .flatMap(({ performance = {} }) => {
        // Bands change what the bar weighs.
        const plain = Object.entries(performance).filter(([, set]) => !set.bands)
        return [...readLoggedSets(Object.fromEntries(plain)).values()]
      })
      .filter(({ rpe }) => rpe >= LEAST_RPE)
      .map(set => ({
        type: 'rpe10' as const,
        amount: estimate(set),
        units: set.units,
        reps: set.reps,
        date: getDate(day),
      }))
      .filter(({ amount }) => amount > 0),
  )
}

async function recordHeavySets(
  context: FunctionContext,
  { details, weeks }: StoredProgram,
  lastWeek: number,
): Promise<FunctionWrite[]> {
  const week = weeks[`week${lastWeek}`]
  // Attempts follow the mean of all records, and what was lifted months before the meet says too little.
  if (week?.blockType[0] !== 'P') return []

  const zone = getZone(details)
  const programId = getProgramId(details.userProgramData.startDate, zone)
  const days = await readDays(context, week)
  const kilograms = ({ amount, units }: MaxHistoryEntry) => convertExactly(amount, units, 'kg')
  return COMPETITION_EXERCISES.flatMap(code => {
    const [heaviest] = findHeavySets(days, code, day => getSessionDate(day, week, zone)).sort(
      (a, b) => kilograms(b) - kilograms(a),
    )
    const path = pathOf(context, `exercises/${code}/history/${programId}_${lastWeek}_rpe10`)
    return heaviest ? [{ path, set: { ...heaviest } }] : []
  })
}

/** What an ended week leaves behind: its heavy sets, and maxes that keep up with them. */
export const recordTraining = async (
  ...week: Parameters<typeof recordHeavySets>
): Promise<FunctionWrite[]> => [...(await recordHeavySets(...week)), ...(await learnMaxes(...week))]
