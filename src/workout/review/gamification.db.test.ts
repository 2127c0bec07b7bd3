import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { startProgram } from '#/program/testing'
import { Store } from '#/state/store'
import { useGamification } from './gamification'

const HOUR = 3_600_000
const now = new Date('2026-03-03T00:30:00').getTime()

test('a session that was resumed after midnight keeps the records of its first sets', async () => {
  const home = await startProgram()
  const record = (weightKG: string, hoursAgo: number, session: { week: number; day: number }) => ({
    ...{ weightKG, weightLB: 0, reps: '5', RPE: '8', unit: 'kg', orvaneSetType: 'topSet', exerciseIndex: 0 },
    ...{ timestamp: new Date(now - hoursAgo * HOUR), ...session },
  })
  const records = [
    record('110', 24 * 7, { week: 1, day: 1 }), // of the program before
    record('115', 30, { week: 1, day: 2 }),
    record('120', 3, { week: 1, day: 1 }),
  ]
  await adminDb.write(records.map((set, index) => ({ path: `${home}/exercises/SQ0/heaviest/${index}`, set })))
  const day = { ...Store.getState().firestore.data.dayInfo!, sessionStart: new Date(now) }
  const awards = await useGamification(day).fetchExercisesDetails()
  expect(awards?.awardSet).toMatchObject({ SQ0: { rankAward: 'All-time PR', weightKG: '120' } })
})
