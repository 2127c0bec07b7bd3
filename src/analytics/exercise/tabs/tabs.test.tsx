/*
 * Draws two parts of the exercise analytics and reads the page's text as the lifter would see it.
 * Dates are counted back from today, so the sets stay within their periods whenever the tests run.
 * Texts of neighbouring elements join without a space, which is why the expected strings look run
 * together.
 */
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { formatIsoDay, getCalendarDay, getMidnight } from '#/model/dates'
import { Store } from '#/state/store'
import { draw, press } from '#/ui/testing/draw'
import type { ExerciseAnalyticsRecord, SetRecord } from '../../history/exerciseRecords'
import {
  createRepsMaxIndex,
  formatRepLoadDateDataWithHeaviestDescriptionAndSets,
  groupByRep,
  mergeActualAndEstimated,
} from '../bests/repRecords'
import { RMSection } from '../bests/RMSection'
import { VolumeContent } from './VolumeContent'

/**
 * The day text and the timestamp come from the same day number and so can't disagree.
 */
const set = (weightKG: number, daysAgo: number) => {
  const day = getCalendarDay(new Date()) - daysAgo
  const seconds = getMidnight(day, null).getTime() / 1000
  const fields = { weightKG, weightLB: 2 * weightKG, unit: 'kg', reps: 5, RPE: 8 }
  return { ...fields, date: formatIsoDay(day), timestamp: { seconds } } as SetRecord
}

const pageText = () => document.body.textContent

test('the best record of a rep count is told, as lifted or as estimated', async () => {
  const lifted = [set(100, 1), set(90, 2)]
  const estimated = [set(120, 1), set(105, 2)]
  const onHighestValueChange = vi.fn()
  await draw(
    <RMSection
      allRepMaxData={mergeActualAndEstimated(createRepsMaxIndex(lifted), createRepsMaxIndex(estimated))}
      highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted={groupByRep(
        formatRepLoadDateDataWithHeaviestDescriptionAndSets(estimated, lifted),
      )}
      selectedMenuItemIndexHeader={4}
      onHighestValueChange={onHighestValueChange}
    />,
  )
  await press('button', 'Actual')
  await press('menuitem', 'Estimated')
  expect(pageText()).toContain('120 kg1x5x100 kg @8 RPE')
  // The callback reports the best lifted value first, and the estimated one after the menu
  // changes.
  expect(onHighestValueChange.mock.calls).toEqual([['100 kg'], ['120 kg']])
})

test('the volume of a period stands beside that of the one before', async () => {
  // Yesterday's two sets make 5 + 5 = 10 reps and 100 × 5 + 50 × 5 = 750 kg. The set of ten days
  // ago falls in the seven days before and makes 500 kg.
  const heaviest = [set(100, 10), set(100, 1), set(50, 1)]
  const show = (exercise: Partial<ExerciseAnalyticsRecord> | undefined) => (
    <Provider store={Store}>
      <VolumeContent intervalKey="IndividualExercise" exercise={exercise as ExerciseAnalyticsRecord} />
    </Provider>
  )
  const redraw = await draw(show({ heaviest }))
  expect(pageText()).toContain('10 RepsNumber of Lifts (NL)')
  expect(pageText()).toContain('7-Day ComparisonVolume is up compared to the previous period.')
  expect(pageText()).toContain('750 kg500 kg')
  // Without an exercise there are no records: the rep count becomes a dash, and two totals of 0
  // compare as the same.
  await redraw(show(undefined))
  expect(pageText()).toContain('- RepsNumber of Lifts (NL)Tonnage7-Day Comparison')
  expect(pageText()).toContain('Volume is the same')
})
