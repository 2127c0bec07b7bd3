/*
 * Posts check-ins and overrides through the store and polls the server for the session, day and
 * profile documents that they should leave. Each test starts a new program and works on week 1,
 * day 1. The answers are fixed, so their scores can be given as numbers.
 */
import { beforeEach, expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { computeReadinessScores } from '#/engine/readiness'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { stateWhere } from '#/state/testing'
import { startProgram } from '../../testing'
import { postReadiness, updateReadiness } from './readiness'
import { sessionDoc } from './sessionDocument'

let home: string
beforeEach(async () => {
  home = await startProgram()
})

/**
 * Polled, as an operation may resolve before the server has its writes.
 */
const stored = (path: string) => expect.poll(() => adminDb.get(path))
const session = () => sessionDoc(Store.getState(), { week: 1, day: 1 }).path

const fresh = { userPec: 2, userLat: 2, userLB: 2, userGlutes: 2, userQuads: 2 }
const answers = { userSleep: 0, userMotivation: 2, userBody: 2, userDiet: 2, userBodyParts: fresh }

function report() {
  const { dataPoints, ...scores } = computeReadinessScores(answers)
  return {
    ...{ scores, dataPoints, readinessScoreIndex: answers, sessionMindset: 'Stay tight' },
    bodyweight: { weight: '180', units: 'lb' as const },
    rehab: { movementsToRehab: { squat: false }, rehabWeeks: { squat: 0 } },
  }
}

test('a check-in rates the day without a connection, and is stored with its answers', async () => {
  await disableNetwork(db)
  expect(await Store.dispatch(postReadiness(report()))).toBe(true)
  // Ratings lie one below the scores: the score of 1 gives a rating of 0 for each of the four
  // movements.
  await stateWhere(({ firestore }) => firestore.data.dayInfo?.readiness?.join() === '0,0,0,0')
  await enableNetwork(db)
  await stored(session()).toMatchObject({
    ...{ week: 1, day: 1, rehab: false, sessionMindset: 'Stay tight', dataValues: answers },
    initialScore: { score: 1, squat: 1 },
    bodyweight: { weight: '180', units: 'lb' },
  })
  await stored(home).toMatchObject({
    bodyweight: { value: 180, units: 'lb' },
    activeWorkout: { week: 1, day: 1 },
  })
})

test('a second check-in takes the place of the first, with the review of a finished session', async () => {
  await adminDb.write([{ path: session(), merge: { postSessionReview: { sessionRPE: 8 } } }])
  await Store.dispatch(postReadiness(report()))
  // The check-in is written without merging, so the earlier review goes.
  await stored(session()).not.toHaveProperty('postSessionReview')
})

test('an override changes the ratings, and keeps what it has no rating for', async () => {
  await Store.dispatch(postReadiness(report()))
  await Store.dispatch(updateReadiness([0, 4, 5]))
  await stored(`${home}/programDays/week1_1`).toMatchObject({ readiness: [0, 4, 5] })
  // Ratings 0 and 4 become scores 1 and 5, and the deload rating 5 becomes the neutral 3. Three
  // ratings leave upperPull at the check-in's 1, until a fourth, 2, makes it 3.
  const initialScore = { score: 1, squat: 1, bench: 5, deadlift: 3 }
  await stored(session()).toMatchObject({ initialScore: { ...initialScore, upperPull: 1 } })
  await Store.dispatch(updateReadiness([0, 4, 5, 2]))
  await stored(session()).toMatchObject({ initialScore: { ...initialScore, upperPull: 3 } })
})
