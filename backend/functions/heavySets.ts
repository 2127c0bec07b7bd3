import { getEstimatedMaxRange } from '#/engine/estimatedMax'
import { convertExactly } from '#/engine/loadUnits'
import { readLoggedSets, type LoggedSet } from '#/engine/loggedSets'
import { splitByExercise } from '#/engine/swappedSets'
import type { MaxHistoryEntry } from '#/model/exerciseTypes'
import { getProgramId } from '#/model/programDates'
import type { ProgramDay, ProgramWeek } from '#/model/types'
import { isBridgeWeek, isPreparatoryWeek } from '#/model/weekCode'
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

/** Preparatory and bridge weeks end without the back end, and are caught up on with the next one. */
function getEndedWeeks({ weeks }: StoredProgram, last: number): ProgramWeek[] {
  const ended: ProgramWeek[] = []
  for (let number = last; number > 0; number--) {
    const week = weeks[`week${number}`]
    if (!week || (number < last && !isPreparatoryWeek(week.blockType) && !isBridgeWeek(week.blockType))) break
    ended.push(week)
  }
  return ended
}

async function recordHeavySets(
  context: FunctionContext,
  program: StoredProgram,
  lastWeek: number,
): Promise<FunctionWrite[]> {
  const { details } = program
  const zone = getZone(details)
  const programId = getProgramId(details.userProgramData.startDate, zone)
  // What he lifted months ago says too little: attempts follow the mean of all records.
  const isRecent = ({ blockType }: ProgramWeek) => blockType[0] === 'P'
  const writes = getEndedWeeks(program, lastWeek)
    .filter(isRecent)
    .map(async (week): Promise<FunctionWrite[]> => {
      const days = await readDays(context, week)
      return COMPETITION_EXERCISES.flatMap(code => {
        const kilograms = ({ amount, units }: MaxHistoryEntry) => convertExactly(amount, units, 'kg')
        const sets = findHeavySets(days, code, day => getSessionDate(day, week, zone)).sort(
          (a, b) => kilograms(b) - kilograms(a),
        )
        const path = pathOf(context, `exercises/${code}/history/${programId}_${week.startingWeek}_rpe10`)
        return sets[0] ? [{ path, set: { ...sets[0] } }] : []
      })
    })
  return (await Promise.all(writes)).flat()
}

/** What an ended week leaves behind: its heavy sets, and maxes that keep up with them. */
export const recordTraining = async (
  ...week: Parameters<typeof recordHeavySets>
): Promise<FunctionWrite[]> => [...(await recordHeavySets(...week)), ...(await learnMaxes(...week))]
