/*
 * Checks that the chart's week count follows the store's documents, first counted from the week
 * documents and then taken from the cycle's structure once that arrives.
 */
import { act } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { received, type Fields } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { draw } from '#/ui/testing/draw'
import { TrainingChart } from './TrainingChart'

/**
 * Plays the server's answer to a query. The async `act` lets the chart redraw before the next
 * expectation reads the page.
 */
const receive = (name: string, documents: { id: string; fields: Fields }[]) =>
  act(async () => {
    Store.dispatch(received({ name, source: '', found: { kind: 'query', documents }, fromServer: true }))
  })

test('the program has all weeks of its final phase, which is one document', async () => {
  await draw(
    <Provider store={Store}>
      <TrainingChart />
    </Provider>,
  )
  const weeks = [1, 2, 3].map(startingWeek => ({ id: `week${startingWeek}`, fields: { startingWeek } }))
  await receive('programWeeks', weeks)
  expect(document.body.textContent).toBe('WEEK1/3')
  // With both present, the 4 of `cycleWeeks` wins over the three week documents.
  await receive('userProgram', [{ id: 'cycleStructure', fields: { cycleWeeks: 4 } }])
  expect(document.body.textContent).toBe('WEEK1/4')
})
