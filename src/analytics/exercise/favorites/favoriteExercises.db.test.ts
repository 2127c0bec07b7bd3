/*
 * Runs the favourites operations through the real store and reads the result back from the
 * database as admin. The steps build on each other: each expectation starts from the row that the
 * step before has left.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../../backend/testing/admin'
import { deleteExercise } from '#/program/exercises/exerciseSettings'
import { arrival } from '#/program/testing'
import { Store } from '#/state/store'
import { signUpLifter } from '#/state/testing'
import { createDefaultValues, setFavorite } from './favoriteExercises'

test('favourites chosen in quick succession keep their order, close their gaps and stop at six', async () => {
  const uid = await signUpLifter()
  // Dispatches every change at once without waiting in between, so the changes overlap.
  const set = (isFavorite: boolean, ...codes: string[]) =>
    codes.map(code => Store.dispatch(setFavorite(code, isFavorite)))
  const stored = async () => {
    await arrival()
    return (await adminDb.get(`users/${uid}`))?.favoriteCardExercises
  }

  await Store.dispatch(createDefaultValues())
  expect(await stored()).toEqual(['', '', '', '', '', ''])
  // BN0 is added and taken out again, so LT1 moves up and DL0 lands third.
  await Promise.all([...set(true, 'SQ0', 'BN0', 'LT1'), ...set(false, 'BN0'), ...set(true, 'DL0')])
  expect(await stored()).toEqual(['SQ0', 'LT1', 'DL0', '', '', ''])
  // Another device may have opened the list without them.
  await Store.dispatch(createDefaultValues())
  // Three places are free, so A4 finds none.
  await Promise.all(set(true, 'A1', 'A2', 'A3', 'A4'))
  expect(await stored()).toEqual(['SQ0', 'LT1', 'DL0', 'A1', 'A2', 'A3'])
  // Deleting an exercise also removes it from the row, and A2 and A3 move up.
  await Store.dispatch(deleteExercise('A1'))
  expect(await stored()).toEqual(['SQ0', 'LT1', 'DL0', 'A2', 'A3', ''])
})
