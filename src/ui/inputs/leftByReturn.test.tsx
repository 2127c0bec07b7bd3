/*
 * Sends an Enter key to a multi-line `MaterialInput` that has the `leftByReturn` props, and checks
 * that no line is begun and the focus is gone.
 */
import { act } from 'react'
import { expect, test } from 'vitest'
import { draw } from '../testing/draw'
import { leftByReturn } from './leftByReturn'
import { MaterialInput } from './MaterialInput'

test('the return key leaves a field of several lines, and adds none', async () => {
  await draw(<MaterialInput multiline {...leftByReturn} />)
  const field = document.querySelector('textarea')!
  act(() => field.focus())
  // It must be cancelable, or `defaultPrevented` would stay false whatever the field does.
  const press = new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true })
  await act(async () => {
    field.dispatchEvent(press)
    await new Promise(resolve => setTimeout(resolve, 20)) // the focus goes a moment later
  })
  expect(press.defaultPrevented).toBe(true)
  expect(document.activeElement).not.toBe(field)
})
