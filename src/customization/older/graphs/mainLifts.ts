import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays, Weekday } from '#/model/types'
import type { GraphDays } from '../graphData/graphData'

export interface MainLiftSegment {
  /** "SQ" */
  movementCode: string
  quantity: number
}

/** A weekday with its sessions, the lowest segment first. */
export interface MainLiftBar {
  day: Weekday
  isTrainingDay: boolean
  segments: MainLiftSegment[]
  total: number
}

function readSegment(entry: string): MainLiftSegment {
  const [movementCode = '', session = ''] = entry.split(' ')
  return { movementCode, quantity: Number.parseInt(session.split('-')[1] ?? '', 10) || 0 }
}

/** The layout's days on the lifter's training days, in the order of the week. */
export function transformData(
  updatedDays: GraphDays,
  trainingDays: Partial<TrainingDays> | undefined,
): MainLiftBar[] {
  let count = 0
  return WEEK_DAYS.map(day => {
    const isTrainingDay = trainingDays?.[day] === true
    const entries = isTrainingDay ? (updatedDays[`day${++count}` as 'day1'] ?? []) : []
    const segments = entries.map(readSegment).reverse()
    return { day, isTrainingDay, segments, total: segments.reduce((sum, { quantity }) => sum + quantity, 0) }
  })
}

export const countSets = (bars: readonly MainLiftBar[], movementCode: string): number =>
  bars
    .flatMap(({ segments }) => segments)
    .reduce((sum, segment) => sum + (segment.movementCode === movementCode ? segment.quantity : 0), 0)

const FEWEST_DAYS = 3
const MOST_DAYS = 6

/** How many training days there are once a weekday has changed; nothing when that is not allowed. */
export function countChangedDays(trainingDays: Partial<TrainingDays>, day: Weekday): number | undefined {
  const changed = { ...trainingDays, [day]: !trainingDays[day] }
  const count = WEEK_DAYS.filter(each => changed[each]).length
  return count >= FEWEST_DAYS && count <= MOST_DAYS ? count : undefined
}
