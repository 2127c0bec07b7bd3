/*
 * Plays a check-in that is begun offline and put off with "Later", then lets the hook resume it
 * against the test backend. The first resumed request is refused because the program has too few
 * training days. After the days are corrected in the database, the hook's next attempt must clear
 * the waiting check-in.
 */
import { expect, test, vi } from 'vitest'
import { adminDb } from '../../../backend/testing/admin'
import { createTrainingDays } from '#/model/trainingDays'
import { navigationRef } from '#/navigation/openScreen'
import { endOfWeekCheckin } from '#/program/checkin/endOfWeekCheckin'
import { selectWaitingCheckin } from '#/program/checkin/waitingCheckin'
import { answerCheckin, startProgram } from '#/program/testing'
import { db, disableNetwork, enableNetwork } from '#/state/firebase/client'
import { Store } from '#/state/store'
import { showHook } from '#/state/testingHooks'
import { useWaitingCheckin } from './useWaitingCheckin'

// jsdom draws no dialogs.
HTMLDialogElement.prototype.showModal = () => {}
HTMLDialogElement.prototype.close = () => {}

test('a waiting check-in goes out once the server is reached, and again only after a failure', async () => {
  const home = await startProgram()
  vi.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  // No index and no nested state: the hook falls back to route 0, finds nothing opened in it, and
  // so takes the lifter to be free.
  const tabs = { routes: [{ name: 'DashboardTab' }] }
  const atTab = { routes: [{ name: 'AfterAuthStack', state: { routes: [{ name: 'Base', state: tabs }] } }] }
  vi.spyOn(navigationRef, 'getRootState').mockReturnValue(atTab as never)
  answerCheckin(1)
  const onLine = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await disableNetwork(db)
  // Not awaited yet, since it ends only after the dialog has been answered below.
  const checkedIn = Store.dispatch(endOfWeekCheckin({ withProgramModifications: false }))
  const findLater = () => document.querySelector<HTMLButtonElement>('[role=alertdialog] button:last-of-type')
  await vi.waitFor(() => expect(findLater()?.textContent).toBe('Later'), 20_000)
  findLater()!.click()
  await checkedIn

  // Spied on only now, so that requests made before the hook is shown don't count.
  const fetched = vi.spyOn(globalThis, 'fetch')
  const answers = () =>
    fetched.mock.results.filter((_, index) => String(fetched.mock.calls[index]![0]).includes('weekToWeek'))
  showHook(useWaitingCheckin)
  onLine.mockRestore()
  await enableNetwork(db)
  await expect.poll(answers, { timeout: 5000 }).toHaveLength(1)
  expect(await answers()[0]!.value).toMatchObject({ ok: false }) // the small program has too few days
  const trainingDays = createTrainingDays('monday', 'tuesday', 'friday')
  await adminDb.write([
    { path: `${home}/program/programDetails`, merge: { userProgramData: { trainingDays } } },
  ])
  // The hook pauses 10 seconds after an attempt, so this wait has to be longer than that.
  await expect.poll(() => selectWaitingCheckin(Store.getState()), { timeout: 15_000 }).toBeUndefined()
  // One refused and one accepted: no further request may have gone out in between.
  expect(answers()).toHaveLength(2)
})
