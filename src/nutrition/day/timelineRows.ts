import type { LoggedFood } from '#/model/food'

interface HourRow {
  isHeader: true
  id: string
  /** When the hour starts. */
  date: number
}

interface FoodRow {
  isHeader: false
  id: string
  date: number
  food: LoggedFood
}

export type TimelineRow = HourRow | FoodRow

const HOURS = Array.from({ length: 24 }, (_, hour) => hour)

/** All hours of the day that `shownDay` lies in, each followed by what was eaten in it. */
export function buildTimelineRows(items: readonly LoggedFood[], shownDay: number): TimelineRow[] {
  const day = new Date(shownDay)
  const foods = items.map(food => ({ ...food, date: food.date || 0 })).sort((a, b) => a.date - b.date)
  return HOURS.flatMap((hour): TimelineRow[] => {
    const date = new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour).getTime()
    const eaten = foods.filter(food => new Date(food.date).getHours() === hour)
    const header = { isHeader: true as const, id: `hour ${hour}`, date }
    const isSkipped = new Date(date).getHours() !== hour // on the day when summer time begins
    return [
      ...(isSkipped ? [] : [header]),
      ...eaten.map(food => ({ isHeader: false as const, id: food.id, date: food.date, food })),
    ]
  })
}

/** The hour to which the row at a place belongs: the last one that starts above it. */
export const findHour = (rows: readonly Pick<TimelineRow, 'isHeader' | 'date'>[], index: number) =>
  rows.slice(0, index).findLast(({ isHeader }) => isHeader)?.date
