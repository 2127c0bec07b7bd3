/*
 * Checks the hooks that plan a day's sets, and those for slot preferences, maxes and exercises
 * that stand around them, against a real store. Each test starts its own program, mounts its hooks
 * with `showHook` and polls their result, because written documents reach the hooks only through
 * listeners. Lifts that a hook takes as an argument come from the fixture through `dayOf`, whereas
 * readiness, preferences and records come from stored documents.
 */
import { expect, test } from 'vitest'
import { DAY } from '#/model/dates'
import { adminDb } from '../../../backend/testing/admin'
import { mirror } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { BlockPreferencesProvider, useBlockPreferencesContext } from '../slots/BlockPreferencesProvider'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { createFixtureProgram } from '../fixtureProgram'
import { useProtocolSetData } from '../slots/ProtocolsSetDataProvider'
import { getLocalDate } from './setRecords'
import { updateFirebase } from '../slots/slotWrites'
import { openTrainingDay, startProgram } from '../testing'
import type { ProgramDay } from '#/model/types'
import { useExercises } from '../exercises/useExercises'
import { useRollingMaxes } from '../exercises/useRollingMaxes'
import { useOrvaneSetValues } from './useOrvaneSetValues'
import { useSetValues } from './useSetValues'
import { useShifter } from './useShifter'

/**
 * The fixture keeps its documents by path. The tests take the first main lift of this day and
 * spread it into a copy before they change it.
 */
const dayOf = (engine: 'orvane' | 'pyrrel') =>
  createFixtureProgram(engine).documents['programDays/week1_1'] as unknown as ProgramDay

/**
 * The 200 kg are what the rolling maxes show as long as there are no records, and the measure
 * against which the 300 kg set further down stands out.
 */
const squat: ExerciseSettings = {
  exerciseShortcode: 'SQ0',
  units: 'kg',
  max: { amount: 200, units: 'kg', isEstimate: false, date: new Date() },
}

test('the older engine plans the open day’s sets, from the week before where a lift asks for it', async () => {
  const home = await startProgram('pyrrel')
  const day = dayOf('pyrrel')
  const lift = { ...day.mainLifts![0]!, isOrvaneProgram: false as const, shifter: 'PreviousWeekHeaviest' }
  const log = (weight: string) => ({ weight, reps: '5', rpe: '8', units: 'kg' as const })
  // The heaviest set is neither the first nor the last, so 110 can't come from simply taking one
  // end of the list.
  const performance = { 1: log('100'), 2: log('110'), 3: log('105') }
  // The sets are logged only in the stored week 1, and the `lift` given to the hooks isn't passed
  // them, so a shifter of 110 shows that the week before was read.
  await adminDb.write([
    { path: `${home}/programDays/week1_1`, merge: { mainLifts: [{ ...lift, performance }] } },
    { path: `${home}/programDays/week2_1`, merge: { readiness: [0, 2, 2, 2] } },
  ])
  await openTrainingDay(2, 1)

  // The same lift is asked about twice: in week 2 there is a week before to look at, in week 1
  // there is none, and the shifter is -1.
  const shown = showHook(() => ({
    shifter: useShifter({ lift, currentWeek: 2, exerciseDetails: squat }),
    first: useShifter({ lift, currentWeek: 1, exerciseDetails: squat }),
    ...useSetValues({ lift, exerciseDetails: squat }),
  }))
  await expect.poll(() => shown.current).toMatchObject({ shifter: 110, first: -1 })
  // A tired lifter does one set less.
  expect(shown.current?.setValues.map(({ shifter }) => shifter)).toEqual([110, 110])
})

test('the newer engine’s set count follows the slot’s preferences, the week, the lifter and a deload', async () => {
  const home = await startProgram()
  const lift = { ...dayOf('orvane').mainLifts![0]!, isOrvaneProgram: true as const }
  await adminDb.write([
    {
      path: `${home}/blockPreferences/hypertrophy/slots/SQ1`,
      set: { sets: 1, setProgression: [0, 0, 1, 0, 0, 0] },
    },
  ])
  await openTrainingDay(1, 1)
  const shown = showHook(() => useOrvaneSetValues({ lift }))
  await expect.poll(() => shown.current?.orvaneSetCount).toBe(2)
  // Each step reads `shown.current` anew and waits for its count before the next one, so that
  // every call uses the functions of the latest render. The count may go down to 0 and comes back
  // from there.
  for (const count of [1, 0]) {
    shown.current!.subtractSet()
    await expect.poll(() => shown.current?.orvaneSetCount).toBe(count)
  }
  for (const count of [1, 2]) {
    shown.current!.addSet()
    await expect.poll(() => shown.current?.orvaneSetCount).toBe(count)
  }
  // The steps above have brought the count back to 2, so the drop to 1 comes from the readiness
  // written here.
  await adminDb.write([{ path: `${home}/programDays/week1_1`, merge: { readiness: [5, 2, 2, 2] } }])
  await expect.poll(() => shown.current?.orvaneSetCount).toBe(1)
})

test('sets of another exercise count, but the loads of the present one don’t follow from them', async () => {
  await startProgram()
  await openTrainingDay(1, 1)
  // At 300 kg for 5 reps this set lies far above the 200 kg max, so loads that followed from it
  // would differ visibly.
  const set = { weight: '300', reps: '5', rpe: '10', units: 'kg', exerciseShortcode: 'SQ5' } as const
  const newer = { ...dayOf('orvane').mainLifts![0]!, isOrvaneProgram: true as const }
  const older = { ...dayOf('pyrrel').mainLifts![0]!, isOrvaneProgram: false as const }
  // Gives the expected weights of both engines for the same logged sets, so that one comparison
  // covers them both.
  const useLoads = (performance?: Record<string, SetPerformance>) =>
    [
      useOrvaneSetValues({ lift: { ...newer, performance } }),
      useSetValues({ lift: { ...older, performance }, exerciseDetails: squat }),
    ].map(({ rows }) => rows.map(({ expectedPerformance }) => expectedPerformance.weight))
  // The loads without and with the logged set come from the same render, and so from the same
  // state of the store.
  const shown = showHook(() => [useLoads(), useLoads({ 1: { ...set, orvaneSetType: 'workSet' } })])
  // Waits until there are loads at all: two empty results would be equal too, and the comparison
  // would prove nothing.
  await expect.poll(() => shown.current?.[0]?.flat(2).length).toBeGreaterThan(2)
  expect(shown.current![1]).toEqual(shown.current![0])
})

test('an editor shows its change at once; all changes of a moment start the slot’s document together', async () => {
  const home = await startProgram()
  // The results of both hooks are merged into one object, so that the editor's view and the
  // preferences can be polled together. Both need the provider around them, which is told the
  // block and the lift.
  const shown = showHook(
    () => ({ ...useBlockPreferencesContext(), ...useProtocolSetData({ orvaneSet: 'workSet' }) }),
    ({ children }) => (
      <BlockPreferencesProvider
        blockType="hypertrophy"
        blockTypeShortCode="H42_1"
        unalteredLift={dayOf('orvane').mainLifts![0]!}
      >
        {children}
      </BlockPreferencesProvider>
    ),
  )
  await expect
    .poll(() => shown.current)
    .toMatchObject({ orvaneSlot: 'SQ1', currentWeek: 2, totalBlockLength: 2 })
  const reps = (count: number) => ({ wsPreferenceIsActive: true, wsIgnoreProgressions: true, reps: [count] })
  updateFirebase(reps(11), 'volume.orvaneWorkSets', 'hypertrophy', 'SQ1')
  // This follows without waiting for the change before it, so two fields of a slot without a
  // document are on their way at the same moment.
  updateFirebase(6, 'sets', 'hypertrophy', 'SQ1')
  // The short timeout is what "at once" means here: the editor must show the 11 within 200 ms.
  await expect.poll(() => shown.current?.setsData.baseReps, { timeout: 200 }).toEqual([11])
  // A second change of the same field replaces the first: 12 is stored and 11 is not, while the 6
  // for `sets` stays.
  updateFirebase(reps(12), 'volume.orvaneWorkSets', 'hypertrophy', 'SQ1')
  // `wsIsUsed` isn't among the values passed above; it is added on the way to the store. As
  // `toEqual` compares the whole document, nothing else may be in it.
  const stored = { sets: 6, volume: { orvaneWorkSets: { ...reps(12), wsIsUsed: true } } }
  await expect.poll(() => adminDb.get(`${home}/blockPreferences/hypertrophy/slots/SQ1`)).toEqual(stored)
  await expect.poll(() => shown.current?.orvaneBlockPreferencesForSlot).toEqual(stored)
  // The provider was given the unaltered lift, so the 6 shows that the preferences are laid over
  // it.
  expect(shown.current?.overriddenLift.sets).toBe(6)
})

test('rolling maxes come from the last weeks’ records', async () => {
  const home = await startProgram()
  const record = (id: string, daysAgo: number, weightKG: number) => ({
    path: `${home}/exercises/SQ0/highestEstimatedMaxes/${id}`,
    set: {
      date: getLocalDate(new Date(Date.now() - daysAgo * DAY)),
      weightKG,
      orvaneSetType: 'topSet',
    },
  })
  const shown = showHook(() => useRollingMaxes(squat))
  // Without records each of these values is the typed max of 200.
  await expect.poll(() => shown.current).toMatchObject({ average: 200, topSet: 200 })
  // Both records are top sets, but only the one from two days ago counts. It lifts `topSet` to
  // 210, while `workSet` has no record and stays at 200; the average of 205 lies midway between
  // them. The 150 from 100 days ago leaves no trace.
  await adminDb.write([record('a', 2, 210), record('b', 100, 150)])
  await expect.poll(() => shown.current).toMatchObject({ average: 205, topSet: 210, workSet: 200 })
})

test('the day’s exercises are one map, whichever group they arrive in', async () => {
  const home = await startProgram()
  await adminDb.write([
    { path: `${home}/exercises/SQ0`, merge: { weightIncrement: 1 } },
    { path: `${home}/exercises/BN0`, merge: { weightIncrement: 10 } },
  ])
  const shown = showHook(useExercises)
  // Before any listener has answered, the map is empty but not null, and only `allExercisesLoaded`
  // tells that it isn't complete.
  await expect.poll(() => shown.current).toEqual({ exercises: {}, allExercisesLoaded: false })
  // The `where` limits each group to one exercise, so a map with both can only come from joining
  // the two groups.
  const listen = (storeAs: 'exercises' | 'exercises2', shortcode: string) =>
    mirror.listen({ path: `${home}/exercises`, storeAs, where: [['exerciseShortcode', '==', shortcode]] })
  const leave = [listen('exercises', 'SQ0'), listen('exercises2', 'BN0')]
  await expect
    .poll(() => shown.current?.exercises)
    .toMatchObject({ SQ0: { weightIncrement: 1 }, BN0: { weightIncrement: 10 } })
  expect(shown.current!.allExercisesLoaded).toBe(true)
  // These listeners belong to the shared mirror and not to the hook, so the test closes them
  // itself.
  leave.forEach(close => close())
})
