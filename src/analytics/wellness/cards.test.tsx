import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { draw } from '#/ui/testing/draw'
import { Mood } from './Mood'
import { SleepBottomSheetContent } from './SleepBottomSheet'

const inApp = (widgets: ReactNode) => (
  <Provider store={Store}>
    <BottomSheetModalProvider>{widgets}</BottomSheetModalProvider>
  </Provider>
)
const page = () => document.body.textContent

test('a card loads until the check-ins have arrived, and says nothing before', async () => {
  await draw(inApp(<Mood />))
  expect(document.querySelector('[aria-label=Loading]')).not.toBeNull()
  expect(page()).toBe('TRAINING MOOD')
})

test('a period without check-ins has a notice in place of its chart, and keeps its texts', async () => {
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
  const redraw = await draw(sheet(new Date()))
  expect(page()).toContain('5.5/10')
  expect(page()).toContain(
    'between 5.5 and 5.5 over this seven day period. The most recent week is higher than average.',
  )
  expect(document.querySelector('[aria-label="Hours of sleep"]')).not.toBeNull()

  await redraw(sheet(new Date(0)))
  expect(page()).toContain('-/1010 is highestLog workouts to generate data.')
  expect(page()).toContain('between - and - over')
  expect(document.querySelector('[aria-label="Hours of sleep"]')).toBeNull()
})
