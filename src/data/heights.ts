import { deepFreeze } from '#/model/table'

const range = (first: number, last: number, unit: string) =>
  Array.from({ length: last - first + 1 }, (_, index) => `${first + index} ${unit}`)

/** What the height pickers offer. An item's number is its position plus the start value. */
export const HEIGHT_DATA = deepFreeze({
  standard: {
    feetStartValue: 3,
    feet: range(3, 8, 'ft'),
    inchesStartValue: 0,
    inches: range(0, 11, 'in'),
  },
  metric: { cmStartValue: 91, cm: range(91, 271, 'cm') },
})
