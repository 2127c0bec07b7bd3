/**
 * Holds the choices of the form about how a session went: its effort, why it couldn't be done, and
 * its length in hours and minutes. Reasons are stored by their index, so their order matters.
 */
export const sessionRPEs = [
  ['5', 'Very easy, did not take much work'],
  ['6', 'Easy, felt good and left with plenty of energy'],
  ['7', 'Average, felt good and left with more in the tank'],
  ['8', 'Moderate, everything felt doable and I could have done more '],
  ['9', 'Hard, the workout was challenging but I was able to complete'],
  ['10', 'Very Hard, I had to use everything I could to complete the workout'],
] as const

/**
 * An index into the list, here 5, not the rating "10" found there.
 */
export const HARDEST = sessionRPEs.length - 1

/** By `unableReason`. */
export const unableReasons = ['Session was too difficult as written', 'I ran out of time', 'Other']
export const TOO_DIFFICULT = 0

export interface TimeItem {
  label: string
  value: number
  key: number
}

/**
 * Values run from 0 to `count` - 1 and serve as keys too.
 */
const createItems = (count: number, labelOf: (value: number) => string): TimeItem[] =>
  Array.from({ length: count }, (_, value) => ({ label: labelOf(value), value, key: value }))

/**
 * 0 to 4 hours. `getSessionLength` takes its upper limit from the length of this list, so a longer
 * list also lets longer sessions count.
 */
export const hourItems = createItems(5, hours => `${hours} ${hours < 2 ? 'hour' : 'hours'}`)
export const minuteItems = createItems(60, minutes => `${minutes} ${minutes < 2 ? 'min' : 'mins'}`)
