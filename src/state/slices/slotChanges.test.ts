/*
 * Runs sequences of actions through the `slotChanges` reducer, without a store, and looks at what
 * is shown for one slot.
 */
import { expect, test } from 'vitest'
import { received } from '../mirror/slice'
import { slotChanged, slotChanges, slotRefused, slotStored } from './slotChanges'

const path = 'users/lifter/blockPreferences/strength/slots/SQ1'
const news = received({
  name: path,
  source: '',
  found: { kind: 'document', id: 'SQ1', fields: {} },
  fromServer: false,
})
const sets = (count: number) => ({ path, fields: { sets: count } })
const showAfter = (...actions: Parameters<typeof slotChanges>[1][]) =>
  actions.reduce(slotChanges, {})[path]?.shown

test('a change is shown until the slot’s listener tells it, and no earlier news undoes it', () => {
  const first = [slotChanged(sets(4)), news, slotStored(sets(4))]
  expect(showAfter(...first)).toEqual({ sets: 4 })
  // The first `news` came before `slotStored` and ended nothing; this one comes after it and ends
  // the change.
  expect(showAfter(...first, news)).toBeUndefined()
  // `stored` still says 4 while 5 is shown, so the values differ and 5 stays.
  expect(showAfter(...first, slotChanged(sets(5)), news)).toEqual({ sets: 5 })
  expect(showAfter(slotChanged(sets(4)), slotChanged(sets(5)), slotRefused(sets(4)))).toEqual({ sets: 5 })
  expect(showAfter(slotChanged(sets(4)), slotRefused(sets(4)))).toBeUndefined()
})
