import { accessoryDayLayouts } from '#/data/accessoryLayouts'
import { getFrequencyCode, getSplitStyle, LAYOUT_DAYS, type OlderWeekChoices } from './olderWeek'

/** Entries such as "QD 2"; few training days leave out the later ones. */
const LAST_ORDINALS: Readonly<Record<number, number>> = { 2: 1, 3: 1, 4: 2, 5: 2, 6: 3 }

/**
 * The accessories that the older engine puts on each day of a powerlifting week. Those of powerbuilding programs change
 * from week to week and follow no table.
 */
export function getDefaultAccessories(choices: OlderWeekChoices): string[][] | undefined {
  const { dayCount } = choices
  const [frequency, style] = [getFrequencyCode(choices), String(getSplitStyle(choices))]
  const row = accessoryDayLayouts[`${dayCount}Day`]?.find(
    each => each.mainLiftFrequency === frequency && each.style === style,
  )
  const isKept = (entry: string) => Number(entry.split(' ')[1]) <= (LAST_ORDINALS[dayCount] ?? Infinity)
  return row && LAYOUT_DAYS.map(day => row[day].filter(isKept))
}
