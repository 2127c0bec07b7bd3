import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import { needWorkoutHistory } from '#/program/documents/readHistory'
import { startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { useGamification } from './gamification'

const HOUR = 3_600_000
const now = new Date('2026-03-03T00:30:00').getTime()

test('a session that was resumed after midnight keeps the records of its first sets', async () => {
  const home = await startProgram()
  const log = (weight: string, hoursAgo: number, currentWeek: number, currentDay: number) => {
    const loggedAt = now - hoursAgo * HOUR
    const performance = { weight, reps: '5', rpe: '8', units: 'kg', loggedAt }
    const lift = { exercise: { exerciseShortcode: 'SQ0' }, performance: { 1: performance } }
    const post = { lift, performance, setIndex: 1, exerciseIndex: 0, currentWeek, currentDay }
    const date = formatIsoDay(getCalendarDay(new Date(loggedAt)))
    return { path: `${home}/workoutHistory/${date}`, set: { performances: [post] } }
  }
  await adminDb.write([
    log('110', 24 * 7, 1, 1), // of the program before
    log('115', 30, 1, 2),
    log('120', 3, 1, 1),
  ])
  const day = { ...Store.getState().firestore.data.dayInfo!, sessionStart: new Date(now) }
  const awards = await useGamification(day).fetchExercisesDetails()
  expect(awards?.awardSet).toMatchObject({ SQ0: { rankAward: 'All-time PR', weightKG: '120' } })
})

test('without signal nobody waits for a history that the workout has already had read', async () => {
  await startProgram()
  await disableNetwork(db)
  try {
    void Store.dispatch(needWorkoutHistory())
    await stateWhere(({ firestore }) => firestore.data.workoutHistory)
    const start = Date.now()
    const awards = await useGamification(Store.getState().firestore.data.dayInfo).fetchExercisesDetails()
    expect(awards).toBeDefined()
    expect(Date.now() - start).toBeLessThan(1500)
  } finally {
    await enableNetwork(db)
  }
})
