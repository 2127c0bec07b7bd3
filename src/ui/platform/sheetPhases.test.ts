/*
 * Plays lists of events through `sheetStep`, beginning with `closedSheet`, and compares the
 * commands that come out, in their order.
 */
import { expect, test } from 'vitest'
import { closedSheet, sheetStep, type SheetEvent } from './sheetPhases'

function commandsFor(events: SheetEvent[]) {
  let state = closedSheet
  // Each step starts from the state the last one left. A step without a command gives an empty
  // array, which `flatMap` drops.
  return events.flatMap(event => {
    const [next, command] = sheetStep(state, event)
    state = next
    return command ?? []
  })
}

// In the third row `open` comes during closing and yields nothing yet; `disappeared` then brings
// the second `present`.
test.each<[string, SheetEvent[], string[]]>([
  [
    'opens, grows and closes',
    ['open', 'appeared', 'open', 'close', 'disappeared'],
    ['present', 'expand', 'dismiss'],
  ],
  ['closed while it opens', ['open', 'close', 'appeared', 'disappeared'], ['present', 'dismiss']],
  [
    'opened again while it closes',
    ['open', 'appeared', 'close', 'open', 'disappeared', 'appeared'],
    ['present', 'dismiss', 'present'],
  ],
  [
    'dragged down, then opened again',
    ['open', 'appeared', 'disappeared', 'close', 'open'],
    ['present', 'present'],
  ],
  ['closed before it was ever open', ['close', 'open', 'open'], ['present']],
])('a sheet is told what it can follow: %s', (_case, events, commands) => {
  expect(commandsFor(events)).toEqual(commands)
})
