import { LAYOUT_DAYS } from '#/engine/split/olderWeek'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import type { GridCell, GridPositions } from '#/splits/structure/grid'

// The accessories of a week as a grid with a column for each weekday, and back.

export const ACCESSORIES = [
  { code: 'QD', name: 'Quadriceps', description: 'Squat pattern and knee extension' },
  { code: 'BK', name: 'Back', description: 'Back extension and pull' },
  { code: 'PC', name: 'Posterior Chain', description: 'Hip extension and knee flexion' },
  { code: 'SH', name: 'Shoulders', description: 'Shoulder abduction and flexion' },
  { code: 'TR', name: 'Triceps', description: 'Elbow extensions of all varieties' },
  { code: 'BI', name: 'Biceps', description: 'Curls and dominant bicep movements' },
  { code: 'AB', name: 'Abs', description: 'Core stability and flexion' },
] as const

/** An accessory's bar, or the end of a day, where more can be added. */
export interface AccessoryItem extends GridCell {
  id: string
  /** Bars only. */
  code?: string
}
export type AccessoryPositions = GridPositions<GridCell & { code?: string }>

/** By training day, `day1` being the week's first: "QD 1" or "QD 1-3". */
type AccessoryDays = { readonly [day in (typeof LAYOUT_DAYS)[number] | 'day7']?: readonly string[] }

/** How the database holds a layout. */
export type CustomAccessoryLayout = Record<keyof AccessoryDays, string[]> & { days: string }

const DAY_KEYS = [...LAYOUT_DAYS, 'day7'] as const

const getTrainingColumns = (trainingDays: Partial<TrainingDays>) =>
  WEEK_DAYS.flatMap((day, column) => (trainingDays[day] ? column : []))

/** Each training day of the layout has its end, also without any accessory. */
export const toItems = (days: AccessoryDays, trainingDays: Partial<TrainingDays>): AccessoryItem[] =>
  getTrainingColumns(trainingDays).flatMap((column, index): AccessoryItem[] => {
    const codes = days[DAY_KEYS[index]!]?.map(entry => entry.split(' ')[0]!)
    if (!codes) return []
    const bars = codes.map((code, row) => ({ id: `${code}-${row}-${column}`, code, row, column }))
    return [...bars, { id: `end-${column}`, row: codes.length, column }]
  })

export const toPositions = (items: readonly AccessoryItem[]): AccessoryPositions =>
  Object.fromEntries(items.map(({ id, ...cell }) => [id, cell]))

/** A new accessory stands last on its day. */
export function addAccessory(
  positions: AccessoryPositions,
  column: number,
  code: string,
): AccessoryPositions {
  const end = positions[`end-${column}`]
  if (!end) return positions
  let number = end.row
  while (positions[`${code}-${number}-${column}-new`]) number++
  return {
    ...positions,
    [`${code}-${number}-${column}-new`]: { code, row: end.row, column },
    [`end-${column}`]: { row: end.row + 1, column },
  }
}

export function decodePositions(
  positions: AccessoryPositions,
  trainingDays: Partial<TrainingDays>,
): CustomAccessoryLayout {
  const columns = getTrainingColumns(trainingDays)
  const bars = Object.values(positions)
    .filter(({ code }) => code)
    .sort((a, b) => a.row - b.row)
  const days = DAY_KEYS.map((key, index) => {
    const day = bars.filter(({ column }) => column === columns[index])
    return [key, day.map(({ code }) => `${code} 1`)]
  })
  return { ...Object.fromEntries(days), days: `${columns.length}Day` } as CustomAccessoryLayout
}

interface AccessoryTotal {
  code: string
  name: string
  count: number
  /** "33.3" */
  share: string
}

export function getTotals(items: readonly AccessoryItem[]): AccessoryTotal[] {
  const bars = items.filter(({ code }) => code)
  return ACCESSORIES.flatMap(({ code, name }) => {
    const count = bars.filter(bar => bar.code === code).length
    return count ? { code, name, count, share: ((100 * count) / bars.length).toFixed(1) } : []
  })
}
