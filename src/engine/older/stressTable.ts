import { getSingleSetStresses } from './stress'
import { roundDecimals } from '#/model/numbers'
import { lazyTable } from '#/model/table'

const LIFTS = { SQ: 1, BN: 0.8, DL: 1.2, UP: 0.6 }

/** A usual set of each block: hypertrophy, strength, peaking. */
const SETS = {
  H: { reps: 8, RPE: 7 },
  S: { reps: 5, RPE: 8 },
  P: { reps: 3, RPE: 8.5 },
}

/** "SQ_H": the squat in a hypertrophy block. */
type StressIndexColumn = `${keyof typeof LIFTS}_${keyof typeof SETS}`

const columns = Object.entries(LIFTS).flatMap(([lift, share]) =>
  Object.entries(SETS).map(
    ([block, set]) => [`${lift}_${block}`, (share * getSingleSetStresses(set)!.total) / 10] as const,
  ),
)

const createRow = (weeklySets: number) =>
  Object.fromEntries(columns.map(([column, stress]) => [column, roundDecimals(weeklySets * stress, 1)]))

export const FEWEST_WEEKLY_SETS = 1
export const MOST_WEEKLY_SETS = 35
const ROWS = Array.from({ length: 4 * (MOST_WEEKLY_SETS - FEWEST_WEEKLY_SETS) + 1 }, (_, step) =>
  String(FEWEST_WEEKLY_SETS + step / 4),
)

/** How hard a week is on the lifter. The rows are weekly sets in quarters: "1", "1.25" ... "35". */
export const stressIndexByWeeklySets: Readonly<Record<string, Readonly<Record<StressIndexColumn, number>>>> =
  lazyTable(ROWS, weeklySets => createRow(Number(weeklySets)) as Record<StressIndexColumn, number>)
