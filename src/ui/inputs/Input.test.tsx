/*
 * Checks that focusing an empty field doesn't leave the first typed letter selected.
 */
import { act, useState } from 'react'
import { expect, test } from 'vitest'
import { draw, write } from '../testing/draw'
import { Input } from './Input'

test('the first letter that is typed right after the focus is kept by the second', async () => {
  function Owner() {
    const [value, setValue] = useState('')
    return <Input title="First name" value={value} onChangeText={setValue} />
  }
  await draw(<Owner />)
  const field = document.querySelector('input')!
  act(() => field.focus())
  await write('First name', 'A')
  // Gives a selection that comes shortly after the focus time to happen; checking at once could
  // miss it.
  await new Promise(resolve => setTimeout(resolve, 20))
  // An empty slice means that the next letter would replace nothing.
  expect(field.value.slice(field.selectionStart!, field.selectionEnd!)).toBe('')
})
