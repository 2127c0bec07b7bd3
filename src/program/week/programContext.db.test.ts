/*
 * Mounts the week and program hooks together inside an `ActiveWeekProvider` and follows which week
 * they show. The steps build on each other: the lifter's own week ends at 2, and each later choice
 * has to be undone in a different way.
 */
import { expect, test } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { updateProfile } from '#/state/profile'
import { setActiveDay } from '#/state/slices/userProgram'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { ActiveWeekProvider, useActiveWeekContext } from './ActiveWeekProvider'
import { useDayNumber, useMeetDate, useProgramId } from './programContext'
import { openTrainingDay, startProgram } from '../testing'

test("screens show the lifter's week, or the one they have chosen until they come to the next", async () => {
  const home = await startProgram()
  // The open day is in week 2 while the lifter is in week 1, which shows that opening a day
  // doesn't move the shown week.
  await openTrainingDay(2, 2)
  const shown = showHook(
    () => ({ ...useActiveWeekContext(), ...useProgramId(), ...useMeetDate(), day: useDayNumber() }),
    ActiveWeekProvider,
  )
  await expect
    .poll(() => shown.current)
    .toMatchObject({
      currentWeek: 1,
      activeWeek: { startingWeek: 1 },
      day: 2,
      timezone: 'UTC',
      programId: expect.stringMatching(/^\d{8}$/),
      meetDate: expect.any(Number),
    })
  const shownWeek = () => shown.current?.activeWeek?.startingWeek
  shown.current?.setActiveWeek(3)
  await expect.poll(shownWeek).toBe(3)
  // The first change drops the choice of week 3. Going back to 1 counts as well, since any
  // different week resets it.
  for (const currentWeek of [2, 1, 2]) {
    await updateProfile({ currentWeek })
    await expect.poll(shownWeek).toBe(currentWeek)
  }
  shown.current?.setActiveWeek(1)
  await expect.poll(shownWeek).toBe(1)
  shown.current?.resetActiveWeek()
  await expect.poll(shownWeek).toBe(2)

  shown.current?.setActiveWeek(3)
  await expect.poll(shownWeek).toBe(3)
  // `currentWeek` stays 2 here, so it is the listener for this action that drops the choice.
  Store.dispatch(setActiveDay({ activeWeek: null, activeDay: null })) // as an old week's end does
  await expect.poll(shownWeek).toBe(2)

  shown.current?.setActiveWeek(3)
  await expect.poll(shownWeek).toBe(3)
  // The choice is still 3, but without that document the provider falls back to the lifter's own
  // week.
  await adminDb.write([{ path: `${home}/programWeeks/week3`, delete: true }])
  await expect.poll(shownWeek).toBe(2)
})
