/*
 * Checks what the wellness widgets say while data is loading, when a period is empty, and when
 * readiness has not changed. The widgets are drawn inside the app's real store, and the tests read
 * the text of the whole page. The store is shared by all tests here, so the loading test has to
 * run before anything brings in check-ins, and an interval set in one test stays set for those
 * after it.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { act, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { received } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { draw } from '#/ui/testing/draw'
import { setSelectedIntervalIndex } from '../slice'
import { Mood } from './Mood'
import { ReadinessBottomSheetContent } from './ReadinessBottomSheet'
import { SleepBottomSheetContent } from './SleepBottomSheet'

const inApp = (widgets: ReactNode) => (
  <Provider store={Store}>
    <BottomSheetModalProvider>{widgets}</BottomSheetModalProvider>
  </Provider>
)
/**
 * A function, because the text has to be read afresh after each change.
 */
const page = () => document.body.textContent

test('a card loads until the check-ins have arrived, and says nothing before', async () => {
  await draw(inApp(<Mood />))
  expect(document.querySelector('[aria-label=Loading]')).not.toBeNull()
  expect(page()).toBe('TRAINING MOOD')

  // Without connection the cache of a new device has none.
  const receive = (name: string, ids: string[], fromServer: boolean) => {
    // The documents need no fields: the test is about whether they have arrived, not what they
    // hold.
    const documents = ids.map(id => ({ id, fields: {} }))
    return act(
      async () =>
        void Store.dispatch(received({ name, source: '', found: { kind: 'query', documents }, fromServer })),
    )
  }
  // An empty answer for the check-ins counts only when it comes from the server. The same empty
  // list from the cache leaves the card loading, and the server's turns it into a figure of 0.0.
  await receive('workoutHistory', ['2024-03-01'], true)
  await receive('readiness', [], false)
  expect(page()).toBe('TRAINING MOOD')
  await receive('readiness', [], true)
  expect(page()).toContain('0.0/5')
})

test('a period without check-ins has a notice in place of its figures, and keeps its texts', async () => {
  const sheet = (date: Date) =>
    inApp(
      <SleepBottomSheetContent
        intervalKey="Sleep"
        allSleepHoursByDate={[{ date, value: 5.5 }]}
        allSleepHoursByDateGroupedByWeek={[]}
        allSleepHoursByDateGroupedByMonth={[]}
        sleepTrend={2}
      />,
    )
  // A check-in of this moment falls within the seven days. As it is the only one, it is both ends
  // of the range.
  const redraw = await draw(sheet(new Date()))
  expect(page()).toContain('5.5/10')
  expect(page()).toContain(
    'between 5.5 and 5.5 over this seven day period. The most recent week is higher than average.',
  )
  expect(document.querySelector('[aria-label="Hours of sleep"]')).not.toBeNull()

  // The same check-in moved to 1970 lies outside the period, so the series has a point but the
  // period has none.
  await redraw(sheet(new Date(0)))
  // Anchored at the start and running on into "Summary", so no figure or chart text can stand
  // before the notice or after it.
  expect(page()).toMatch(/^Log workouts to generate data\.Summary/)
  expect(page()).toContain('between - and - over')
  expect(document.querySelector('[aria-label="Hours of sleep"]')).toBeNull()
})

test('unchanged readiness is close to its average, also over weeks with unequally many check-ins', async () => {
  const points = (values: number[]) => values.map(value => ({ date: new Date(), value }))
  // Index 2 is the interval of one month, which draws its chart from the weekly series.
  Store.dispatch(setSelectedIntervalIndex({ indices: { Readiness: 2 } }))
  await draw(
    inApp(
      <ReadinessBottomSheetContent
        intervalKey="Readiness"
        allReadinessByDate={points([50, 50, 80])}
        allReadinessByDateGroupedByWeek={points([50, 80])}
        allReadinessByDateGroupedByMonth={[]}
        baseline={60}
      />,
    ),
  )
  // The figure is the mean of the weeks, (50 + 80) / 2 = 65, but the comparison uses the
  // check-ins, (50 + 50 + 80) / 3 = 60, which equals the baseline. Comparing 65 with 60 would give
  // a ratio of about 1.08.
  expect(page()).toContain('one month period is 65, which is close to your previous 3 month average.')
})
