/*
 * Runs the awards against a real database client, from the logged history to the ranking. The
 * first test writes two days of sets and expects the later one to win; the second cuts the
 * connection and measures that the awards still come quickly. Both start a program first, since
 * the day is read from the store.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { getLocalDate } from '#/program/day/setRecords'
import { needWorkoutHistory } from '#/program/documents/readHistory'
import { startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { useGamification } from './gamification'

test('the awards of a session come from the history', async () => {
  const home = await startProgram()
  const log = (date: string, weight: string) => {
    const performance = { weight, reps: '5', rpe: '8', units: 'kg' }
    // A lift keeps its performances by set index, so the key 1 has to match `setIndex` in the
    // post.
    const lift = { exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: performance } }
    const post = { lift, performance, setIndex: 1, exerciseIndex: 0, currentWeek: 1, currentDay: 1 }
    return { path: `${home}/workoutHistory/${date}`, set: { performances: [post] } }
  }
  // Today's date must come from the same function as in the ranking, or the 120 kg would count as
  // a past set and there would be no award.
  await adminDb.write([log('2026-01-05', '110'), log(getLocalDate(new Date()), '120')])
  const { dayInfo } = Store.getState().firestore.data
  const awards = await useGamification(dayInfo).fetchExercisesDetails()
  expect(awards?.awardSet).toMatchObject({ SQ0: { rankAward: 'All-time PR', weightKG: '120' } })
  // A day without exercises gives up before any history is read.
  expect(await useGamification({ ...dayInfo!, exercises: undefined }).fetchExercisesDetails()).toBeUndefined()
})

test('without signal nobody waits for a history that the workout has already had read', async () => {
  await startProgram()
  await disableNetwork(db)
  try {
    // Not awaited: what counts is the moment the history shows up in the store, which the next
    // line waits for.
    void Store.dispatch(needWorkoutHistory())
    await stateWhere(({ firestore }) => firestore.data.workoutHistory)
    const start = Date.now()
    const awards = await useGamification(Store.getState().firestore.data.dayInfo).fetchExercisesDetails()
    // Awards without a single entry are still defined; undefined would mean that the reading
    // failed.
    expect(awards).toBeDefined()
    expect(Date.now() - start).toBeLessThan(1500)
  } finally {
    // Runs after a failure as well, so the client doesn't stay offline for what follows.
    await enableNetwork(db)
  }
})
