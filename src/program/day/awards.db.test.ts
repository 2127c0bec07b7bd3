/*
 * Posts the awards of one session twice and compares the whole stored document. Both calls share
 * macrocycle 4, week 2 and day 3, so they write to the same `4_2_3`.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { db, Timestamp, waitForPendingWrites } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { postAwards } from './awards'
import type { AwardRecord } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'

test("a session's awards name the exercise that was done, have no gaps and replace an earlier review's", async () => {
  const home = `users/${await signUpLifter()}`
  // The first lift has a substitute and the second has none, which covers both ways to name the
  // exercise that was done.
  const day = {
    week: 2,
    day: 3,
    mainLifts: [
      { liftID: 0, exercise: { exerciseShortcode: 'SQ0', blockPreferenceExerciseShortcode: 'SQ5' } },
      { liftID: 1, exercise: { exerciseShortcode: 'BN0', blockPreferenceExerciseShortcode: null } },
    ],
  } as ProgramDay
  const timestamp = Timestamp.fromMillis(1_800_000_000_000)
  // The missing `reps` must be stored as an empty text, while the timestamp must come through
  // unchanged and not be taken apart like a plain object.
  const award = { lift: 'Squat', rankPoints: 1000, reps: undefined, timestamp } as unknown as AwardRecord
  const storedAward = { lift: 'Squat', rankPoints: 1000, reps: '', timestamp: timestamp.toDate() }

  // `DL0` must be gone after the second call, which replaces the document instead of merging into
  // it.
  await Store.dispatch(postAwards({ DL0: award }, day, 4))
  await Store.dispatch(postAwards({ SQ5: award, BN0: award }, day, 4))
  // The admin client reads the server, so the app's writes have to arrive there first.
  await waitForPendingWrites(db)
  expect(await adminDb.get(`${home}/awardHistory/4_2_3`)).toEqual({
    SQ5: {
      ...storedAward,
      originalExerciseShortcode: 'SQ5',
      actualExerciseUsed: 'SQ5',
      blockPreferenceExerciseShortcode: 'SQ5',
    },
    BN0: { ...storedAward, originalExerciseShortcode: 'BN0', actualExerciseUsed: 'BN0' },
    timestamp: expect.any(Date),
  })
})
