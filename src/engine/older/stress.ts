import { average, clamp } from '#/model/numberLists'
import { findNearestRpe, ModernizedRPEChart } from '#/data/rpeChart'
import type { SetValue } from './setValue'

// How hard a set is on the lifter, by its reps and RPE.

interface SetStresses {
  total: number
  metabolic: number
  central: number
}

/** Rows for 1 to 15 reps, columns for RPE 10 down to 5 in half steps. */
// prettier-ignore
const metabolicStress = [
  [50, 50, 40, 40, 30, 30, 30, 20, 20, 20, 20],
  [90, 80, 70, 60, 60, 50, 40, 40, 30, 30, 30],
  [120, 110, 100, 80, 70, 70, 60, 50, 50, 40, 40],
  [140, 130, 110, 100, 90, 80, 70, 60, 50, 50, 40],
  [160, 140, 120, 110, 100, 90, 80, 70, 60, 50, 50],
  [170, 150, 130, 120, 100, 90, 80, 70, 60, 60, 50],
  [180, 160, 140, 120, 110, 100, 80, 70, 70, 60, 50],
  [180, 160, 140, 120, 110, 100, 90, 80, 70, 60, 50],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 50],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 60],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 60],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 60],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 60],
  [180, 160, 140, 130, 110, 100, 90, 80, 70, 60, 60],
  [180, 160, 140, 120, 110, 100, 90, 80, 70, 60, 60],
]

// prettier-ignore
const centralStress = [
  [250, 180, 130, 100, 80, 60, 50, 40, 30, 30, 20],
  [260, 200, 160, 130, 100, 80, 70, 50, 50, 40, 30],
  [240, 190, 150, 120, 100, 80, 70, 60, 50, 40, 30],
  [200, 160, 130, 110, 90, 70, 60, 50, 40, 40, 30],
  [160, 140, 110, 90, 80, 60, 50, 40, 40, 30, 30],
  [140, 110, 90, 80, 60, 50, 40, 40, 30, 30, 30],
  [110, 90, 80, 60, 50, 40, 40, 30, 30, 30, 20],
  [80, 70, 60, 50, 40, 40, 30, 30, 30, 20, 20],
  [70, 60, 50, 40, 40, 30, 30, 30, 20, 20, 20],
  [50, 50, 40, 40, 30, 30, 30, 20, 20, 20, 20],
  [50, 40, 40, 30, 30, 30, 20, 20, 20, 20, 20],
  [40, 40, 30, 30, 30, 20, 20, 20, 20, 20, 10],
  [30, 30, 30, 30, 20, 20, 20, 20, 20, 10, 10],
  [30, 30, 20, 20, 20, 20, 20, 20, 10, 10, 10],
  [30, 20, 20, 20, 20, 20, 20, 10, 10, 10, 10],
]

const AS_MANY_AS_POSSIBLE: SetStresses = { total: 120, metabolic: 180, central: 50 }

/** Nothing outside the tables. -1 reps are as many as possible. */
export function getSingleSetStresses({ reps, RPE }: { reps: number; RPE?: number }): SetStresses | undefined {
  if (reps === -1) return RPE === undefined || RPE === 10 ? AS_MANY_AS_POSSIBLE : undefined
  const column = (10 - (RPE ?? NaN)) * 2
  const metabolic = metabolicStress[reps - 1]?.[column]
  const central = centralStress[reps - 1]?.[column]
  if (metabolic === undefined || central === undefined) return undefined
  return { total: Math.round((metabolic + central) / 20) * 10, metabolic, central }
}

/** The RPE at which a percentage of the max would be done for these reps; nothing for reps beyond the chart. */
export function getNearestRPE(reps: number, percentage: number): number | undefined {
  const row = ModernizedRPEChart[reps]
  return row && findNearestRpe(row, percentage)
}

/** The set's mean fraction of the max, from its reps and RPE when the program gives no percentage. */
export function averagePercentageOf1RM({ percentage, reps, rpe }: SetValue): number {
  if (!((percentage[0] ?? 0) < 0)) return percentage.length > 0 ? average(percentage) : 0
  const cells = rpe.flatMap(value => ModernizedRPEChart[reps[0] ?? 0]?.[value] ?? [])
  return cells.length > 0 ? average(cells) / 100 : 0
}

/** Each set's stresses; nothing for sets outside the tables. */
export function getSetStresses(sets: readonly SetValue[]): (SetStresses | undefined)[] {
  let topReference: number | undefined
  return sets.map((set, index) => {
    let fraction = averagePercentageOf1RM(set)
    if (set.type === 'topSet' || (set.type === 'benchmarkSet' && index === 0)) {
      topReference = fraction
    } else if (set.type === 'dropSet' && set.hasDrop && topReference && sets[0]?.type === 'topSet') {
      // Planned drop sets are fractions of the top set.
      fraction *= topReference
    }
    const reps = set.reps[0] ?? 0
    const RPE = reps === -1 ? 10 : getNearestRPE(reps, fraction * 100)
    return RPE === undefined ? undefined : getSingleSetStresses({ reps, RPE: clamp(RPE, 5, 10) })
  })
}

/** Nothing when one of the sets has no stresses. */
export function sumSetCollectionStresses(sets: readonly SetValue[]): SetStresses | undefined {
  const sum: SetStresses = { total: 0, metabolic: 0, central: 0 }
  for (const stresses of getSetStresses(sets)) {
    if (!stresses) return undefined
    sum.total += stresses.total
    sum.metabolic += stresses.metabolic
    sum.central += stresses.central
  }
  return sum
}
