/*
 * Renders the total cards and sheet pages against the real store and checks their text as the
 * workout history changes. Each step dispatches a query answer that holds the complete history and
 * then reads the page again. The store is shared by both tests: the first needs it before any
 * history has arrived, and the second begins by replacing what the first left behind.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { act } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { received, type Fields } from '#/state/mirror/slice'
import { Store } from '#/state/store'
import { draw } from '#/ui/testing/draw'
import { IntensityBottomSheetContent } from './IntensityBottomSheetContent'
import { OverallIntensity } from './OverallIntensity'
import { OverallVolume } from './OverallVolume'
import { VolumeBottomSheetContent } from './VolumeBottomSheetContent'
import { VolumeDistribution } from './VolumeDistribution'

/**
 * Joins all text without separators, which is why the expected strings run together.
 */
const pageText = () => document.body.textContent

/**
 * The set is logged twice, so createDay('5', '8') stands for 10 lifts at RPE 8 and, at 100 kg, for
 * 1000 kg of volume.
 */
const createDay = (reps: string, rpe: string) => {
  const set = { weight: '100', units: 'kg', reps, rpe }
  const exercise = { exerciseShortcode: 'SQ0', movement: 'SQ', type: 1 }
  return {
    performances: [
      { exerciseIndex: 0, performance: set, lift: { exercise, performance: { 1: set, 2: set } } },
    ],
  }
}

/** By how many days ago they were. */
function receive(history: Record<number, Fields>) {
  // Object keys come back as text, so they are made numbers again before being subtracted. Key 7
  // becomes the id of the day one week ago, which keeps the test independent of the date it runs
  // on.
  const documents = Object.entries(history).map(([daysAgo, day]) => ({
    id: formatIsoDay(getCalendarDay(new Date()) - Number(daysAgo)),
    fields: day,
  }))
  const answer = {
    name: 'workoutHistory',
    source: '',
    found: { kind: 'query', documents },
    fromServer: true,
  } as const
  // Waiting for act lets React finish rendering, so the assertions that follow see the new
  // history.
  return act(async () => void Store.dispatch(received(answer)))
}

test('the totals load, say when there is nothing to tell, and follow each logged set', async () => {
  await draw(
    <Provider store={Store}>
      <BottomSheetModalProvider>
        <OverallVolume />
        <OverallIntensity />
        <VolumeDistribution />
      </BottomSheetModalProvider>
    </Provider>,
  )
  // Nothing has been received yet, so each of the three cards shows its title and a loading sign.
  expect(document.querySelectorAll('[aria-label=Loading]')).toHaveLength(3)
  expect(pageText()).toBe('OVERALL VOLUMEOVERALL INTENSITYVOLUME DISTRIBUTION')

  // An empty answer ends the loading: the volume is 0, the intensity a dash, and the distribution
  // asks for workouts.
  await receive({})
  expect(pageText()).toBe(
    'OVERALL VOLUME0Number of liftsOVERALL INTENSITY-/10VOLUME DISTRIBUTIONLog workouts to generate data.',
  )

  // Days 0 and 7 fall into two different training weeks with 10 and 30 lifts. Their average is 20,
  // hence 50% lower, while RPE 8 after RPE 7 counts as increasing.
  await receive({ 0: createDay('5', '8'), 7: createDay('15', '7') })
  expect(pageText()).toContain('VOLUME10Number of lifts50% lower than your 2-week average.')
  expect(pageText()).toContain('INTENSITY8.0/10Mod-HighIncreasing the last two weeks.')
  expect(pageText()).toContain('Squat takes up the majority')
})

test('the sheets tell a period’s volume and intensity', async () => {
  await receive({})
  await draw(
    <Provider store={Store}>
      <VolumeBottomSheetContent intervalKey="Volume" />
      <IntensityBottomSheetContent intervalKey="Intensity" />
    </Provider>,
  )
  expect(pageText()).toContain('0.0 RepsNumber of Lifts (NL)\nH: 0 L: 0Volume Distribution')
  expect(pageText()).toContain('No workouts logged during this time period')
  expect(pageText()).not.toContain('Relative Intensity')

  // The first two days lie in the current 7 days and give 10 and 20 lifts, or 3000 kg. The day 9
  // days ago belongs to the period before, with 1000 kg.
  await receive({ 0: createDay('5', '8'), 2: createDay('10', '7'), 9: createDay('5', '7') })
  expect(pageText()).toContain('Relative Intensity')
  expect(pageText()).toContain('15.0 RepsNumber of Lifts (NL)\nH: 20 L: 10')
  expect(pageText()).toContain('100% of training sessions are from squat.')
  expect(pageText()).toContain('Volume is up compared to the previous period.')
  expect(pageText()).toContain('3000 kg1000 kg')
  // Both pairings of the last week occur twice. The label names RPE 8 because the higher RPE comes
  // first in the grid.
  expect(document.querySelector('[aria-label="Most often 5 reps at RPE 8.0"]')).not.toBeNull()
})
