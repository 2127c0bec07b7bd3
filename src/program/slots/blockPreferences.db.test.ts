/*
 * Runs the filling-in of slot documents against a database in which a new lifter already has some
 * of them, one with a choice of its own.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { signUpLifter, stateWhere } from '#/state/testing'
import { createBlockPreferences, createBlockPreferencesIfNotExists } from './blockPreferences'
import { SLOT_BLOCK_TYPES, slotExerciseAndProtocolPreferences, slotKeys } from '#/model/slotDefaults'

const list = (home: string, blockType: string) => adminDb.list(`${home}/blockPreferences/${blockType}/slots`)

test('a lifter gets the slot documents that they lack, and keeps those that they have', async () => {
  const uid = await signUpLifter()
  const home = `users/${uid}`
  const chosen = { exercises: { exerciseShortcode: 'SQ3' } }
  // Slots from the 21st key on exist beforehand, which leaves at most twenty to add for each block
  // type.
  const others = SLOT_BLOCK_TYPES.flatMap(blockType =>
    slotKeys.slice(20).map(key => ({ path: `${home}/blockPreferences/${blockType}/slots/${key}`, set: {} })),
  )
  await adminDb.write([{ path: `${home}/blockPreferences/strength/slots/SQ1`, set: chosen }, ...others])

  // Both entrances at once: a call that finds a run going on for the same uid joins it.
  await Promise.all([createBlockPreferences(uid), createBlockPreferencesIfNotExists()])
  await stateWhere(({ firebase }) => firebase.profile.hasAllBlockPreferences)
  await expect.poll(() => adminDb.get(home)).toMatchObject({ hasAllBlockPreferences: true })
  for (const blockType of SLOT_BLOCK_TYPES) {
    const slots = await list(home, blockType)
    // `sort` works in place, so it gets a copy of the shared `slotKeys`.
    expect(slots.map(({ id }) => id)).toEqual([...slotKeys].sort())
  }
  const [first, second] = (await list(home, 'strength')).filter(({ id }) => ['SQ1', 'SQ2'].includes(id))
  // Strict on purpose: defaults merged into the lifter's document would fail here too.
  expect(first!.fields).toEqual(chosen)
  expect(second!.fields).toEqual(slotExerciseAndProtocolPreferences)
})
