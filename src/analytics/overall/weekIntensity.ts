/*
 * Rates how hard the main lifts of each week were by the mean RPE of every slot's last set.
 * Grouped days go in, each day is reduced to its last sets, and those that count are summed per
 * movement and overall. The result can then be set beside recent weeks or put in words.
 */
import type { PerformanceDay } from '#/model/exerciseTypes'
import type { ById } from '#/state/mirror/documents'
import { readTrainedDay, type TrainedSet } from '../history/trainedSets'
import { isMainSlot } from './mainLifts'
import { compareNewest, type WeekGroups } from './weekGroups'

/**
 * Includes UP, which the volume leaves out.
 */
const MOVEMENTS = ['SQ', 'BN', 'DL', 'OP', 'UP'] as const

interface Effort {
  totalRPE: number
  count: number
}

interface WeekIntensity extends Record<(typeof MOVEMENTS)[number], Effort>, Effort {
  /** NaN when no effort was logged. */
  averageRPE: number
}

/** Each slot speaks with its last set, however many it had. */
const findLastSets = (sets: readonly TrainedSet[]): TrainedSet[] =>
  sets.filter((set, place) => {
    // Sets of one slot must be adjacent. After the final set next is undefined, which differs from
    // any index, so that set is kept.
    const next = sets[place + 1]
    return next?.exerciseIndex !== set.exerciseIndex || next.sessionCode !== set.sessionCode
  })

/**
 * The default satisfies the optional type; rateWeek is given sets with a known RPE.
 */
const sumEffort = (sets: readonly TrainedSet[]): Effort => ({
  totalRPE: sets.reduce((sum, { rpe = 0 }) => sum + rpe, 0),
  count: sets.length,
})

function rateWeek(sets: readonly TrainedSet[]): WeekIntensity {
  const of = (movement: string) => sumEffort(sets.filter(set => set.movement === movement))
  const total = sumEffort(sets)
  return {
    SQ: of('SQ'),
    BN: of('BN'),
    DL: of('DL'),
    OP: of('OP'),
    UP: of('UP'),
    ...total,
    averageRPE: total.totalRPE / total.count,
  }
}

/** How hard the main lifts were, week by week. */
export const calculateIntensityData = (
  history: ById<PerformanceDay>,
  weeks: WeekGroups,
): Map<number, WeekIntensity> =>
  new Map(
    Array.from(weeks, ([week, days]) => {
      // Last sets are picked before the filter: a slot whose last set has no RPE drops out and
      // doesn't fall back on an earlier set.
      const sets = days.flatMap(day => findLastSets(readTrainedDay(day, history[day]!)))
      return [week, rateWeek(sets.filter(isCounted))]
    }),
  )

const isCounted = ({ slotType, movement, rpe }: TrainedSet) =>
  isMainSlot(slotType) && MOVEMENTS.some(known => known === movement) && rpe !== undefined

const RECENT = 4

/** The newest week beside the recent ones, itself among them. `weeks` begins with the newest. */
export function calculateWeekData(weeks: readonly Pick<WeekIntensity, 'averageRPE'>[] = []) {
  // Counts entries, not calendar weeks, so with gaps in training the four can reach further back.
  const averages = weeks.slice(0, RECENT).map(({ averageRPE }) => averageRPE)
  return {
    /** Their positions. */
    last4Weeks: [...averages.keys()],
    percentage: compareNewest(averages),
    lastSevenDaysOverallIntensity: averages[0] ?? 0,
  }
}

/**
 * Must stay in ascending order, since the first bound that isn't exceeded wins: 6.6 passes 6.5 and
 * becomes Low-Mod.
 */
const LEVELS: readonly (readonly [upTo: number, word: string])[] = [
  [5, 'Very Low'],
  [6.5, 'Low'],
  [7, 'Low-Mod'],
  [7.5, 'Moderate'],
  [8, 'Mod-High'],
  [8.5, 'High'],
]

export const describeIntensity = (rpe: number): string =>
  LEVELS.find(([upTo]) => rpe <= upTo)?.[1] ?? 'Very High'
