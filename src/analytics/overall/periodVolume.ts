import { convertExactly } from '#/engine/loadUnits'
import { DAY, getIsoWeekday, getMidnight, parseIsoDay, type CalendarDay } from '#/model/dates'
import type { BothUnits, TrainedSet } from '../history/trainedSets'
import { timeFrames, type AnalyticsInterval, type ChartPoint } from '../kit/periods'
import { getFirstOfLastDays } from './lastDays'
import { createByMovement, findVolumeMovement, isMainSlot, type VolumeMovement } from './mainLifts'
import { sum } from './sum'

// The volume of a sheet's period: day by day, in longer ones week by week or month by month.

/** A set of a main lift. */
interface VolumeSet {
  day: CalendarDay
  movement: VolumeMovement
  reps: number
  /** Repetitions times weight. */
  tonnage: BothUnits
}

/** Entries from before slots had types are of main lifts. */
const findMovement = ({ slotType, movement, category }: TrainedSet) =>
  !slotType || isMainSlot(slotType) ? findVolumeMovement(movement || category) : undefined

/** Weights count without their fractions, in the unit that they were logged in. */
export const readVolumeSets = (sets: readonly TrainedSet[]): VolumeSet[] =>
  sets.flatMap(set => {
    const movement = findMovement(set)
    const reps = Math.trunc(set.reps)
    if (!movement || !reps) return []
    const weight = Math.trunc(set.weight[set.units])
    const tonnageIn = (unit: 'kg' | 'lb') => reps * convertExactly(weight, set.units, unit)
    return {
      day: parseIsoDay(set.day),
      movement,
      reps,
      tonnage: { kg: tonnageIn('kg'), lb: tonnageIn('lb') },
    }
  })

/** A week runs from Sunday to Saturday and goes by its Monday. */
const getWeek = (day: CalendarDay) => day - (getIsoWeekday(day) % 7) + 1
const getMonth = (day: CalendarDay) => day - new Date(day * DAY).getUTCDate() + 1

const getPartOf = (index: AnalyticsInterval) => [(day: CalendarDay) => day, getWeek, getMonth][index >> 1]!

/** The repetitions of each part of the period. */
function createPoints(sets: readonly VolumeSet[], getPart: (day: CalendarDay) => CalendarDay): ChartPoint[] {
  const parts = new Map<CalendarDay, number>()
  for (const { day, reps } of sets) parts.set(getPart(day), (parts.get(getPart(day)) ?? 0) + reps)
  return Array.from(parts, ([part, value]) => ({ date: getMidnight(part, null), value }))
}

const addTonnage = (sets: readonly VolumeSet[]): BothUnits => ({
  kg: Math.round(sum(sets.map(({ tonnage }) => tonnage.kg))),
  lb: Math.round(sum(sets.map(({ tonnage }) => tonnage.lb))),
})

/**
 * `sets` in the order of their days. A part is drawn when its first day is in the period, or the oldest one would look like
 * a week of rest; everything else counts the period's days.
 */
export function summarizeVolume(sets: readonly VolumeSet[], index: AnalyticsInterval, now?: Date) {
  const getPart = getPartOf(index)
  const firstOf = (periods: number) => parseIsoDay(getFirstOfLastDays(periods * timeFrames[index]!, now))
  const [first, previousFirst] = [firstOf(1), firstOf(2)]
  const current = sets.filter(({ day }) => day >= first)
  const previous = sets.filter(({ day }) => day >= previousFirst && day < first)
  return {
    points: createPoints(
      sets.filter(({ day }) => getPart(day) >= first),
      getPart,
    ),
    reps: createByMovement(movement => sum(current.map(set => (set.movement === movement ? set.reps : 0)))),
    tonnage: addTonnage(current),
    previousTonnage: addTonnage(previous),
  }
}

/** The smallest of 50, 100, 200, 500, 1000 and so on by which an axis up to `largest` has six steps at most. */
export function chooseAxisInterval(largest: number): number {
  for (let unit = 50; ; unit *= 10) {
    const interval = [unit, 2 * unit, 4 * unit].find(candidate => largest <= 6 * candidate)
    if (interval) return interval
  }
}
