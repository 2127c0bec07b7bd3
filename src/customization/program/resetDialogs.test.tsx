/*
 * Presses through the two reset dialogs: a fresh start up to its typed confirmation, and a change
 * of intensity that is dismissed, reopened and cancelled. The first test reads its result from the
 * store, the second from the page.
 */
import { act, useState } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { Store } from '#/state/store'
import { controls, draw, press, write } from '#/ui/testing/draw'
import { FreshStartDialog, ModifyIntensityDialog } from './resetDialogs'

test('the questions of a fresh start end in a new program', async () => {
  await draw(
    <Provider store={Store}>
      <FreshStartDialog isVisible onClose={() => {}} />
    </Provider>,
  )
  await press('button', 'New Program')
  await write('Confirmation', 'Overwrite')
  // The same name as two steps before, but now the button of the typed check, which has replaced
  // the warning.
  await press('button', 'New Program')
  expect(Store.getState().signUp).toMatchObject({
    navigationFlow: 'Fresh Start', // by which the last question knows
    userProgramData: { zandrelEngine: 'pyrrel' }, // whose questions they are
  })
})

/**
 * Holds the visibility that the dialog leaves to its parent. The dialog stays mounted while
 * hidden, and so its step can outlast a dismissal.
 */
function Host() {
  const [isVisible, setVisible] = useState(false)
  return (
    <Provider store={Store}>
      <button role="link" onClick={() => setVisible(true)}>
        Open
      </button>
      <ModifyIntensityDialog isVisible={isVisible} onClose={() => setVisible(false)} />
    </Provider>
  )
}

test('dismissed at the typed check, a reset opens there again; cancelled, at its start', async () => {
  const asksForWord = () => document.querySelector('input[aria-label="Confirmation"]') !== null
  await draw(<Host />)
  await press('link', 'Open')
  await press('button', 'New Program')
  // Escape goes through the dialog's own `onClose`, which with `keepsStep` leaves the step alone;
  // Cancel resets it.
  await act(async () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })))
  expect(controls('button', 'New Program')).toEqual([])
  await press('link', 'Open')
  expect(asksForWord()).toBe(true)
  await press('button', 'Cancel')
  await press('link', 'Open')
  expect(asksForWord()).toBe(false)
})
