/*
 * Checks, through MessageDialog, who gets to handle Escape and the OK button while a dialog is
 * open and after it is hidden. Mock functions stand for the dialog's owner and for a sheet beneath
 * it.
 */
import { act } from 'react'
import { expect, test, vi } from 'vitest'
import { onBack } from '#/state/platform/onBack'
import { controls, draw, press } from '../testing/draw'
import { MessageDialog } from './MessageDialog'

/**
 * Sends a whole key stroke, down and up, and lets React finish the updates it causes.
 */
const escape = () =>
  act(async () => {
    for (const type of ['keydown', 'keyup'])
      document.body.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', bubbles: true }))
  })

test('a dialog reports the wish to leave once, stays until its owner hides it, and shields what lies below', async () => {
  const [onClose, closeSheetBelow] = [vi.fn(), vi.fn()]
  const forget = onBack(closeSheetBelow)
  const redraw = await draw(
    <MessageDialog isVisible onClose={onClose}>
      Saved.
    </MessageDialog>,
  )
  await escape()
  expect(onClose).toHaveBeenCalledOnce()
  await press('button', 'OK')
  expect(onClose).toHaveBeenCalledTimes(2)
  // Two calls of onClose have not hidden the dialog, since isVisible is still true.
  expect(controls('button', 'OK')).toHaveLength(1)

  await redraw(
    <MessageDialog isVisible={false} onClose={onClose}>
      Saved.
    </MessageDialog>,
  )
  expect(closeSheetBelow).not.toHaveBeenCalled()
  // With the dialog hidden, the same key reaches the handler registered before it was drawn.
  await escape()
  expect(closeSheetBelow).toHaveBeenCalledOnce()
  expect(onClose).toHaveBeenCalledTimes(2)
  forget()
})
