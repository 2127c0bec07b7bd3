/*
 * Checks for both fields that the clear button follows the text: absent at first, there after one
 * letter, and gone again once a press on it has emptied the input.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { controls, draw, press, write } from '../testing/draw'
import { Searchbar } from './Searchbar'
import { TextField } from './TextField'

interface FieldProps {
  value: string
  onChangeText: (text: string) => void
}

test.each([
  ['Searchbar', (field: FieldProps) => <Searchbar variant="surface" cornerType="round" {...field} />],
  ['TextField', (field: FieldProps) => <TextField variant="singleRow" placeholder="Search" {...field} />],
])('%s can be emptied as soon as it holds a letter', async (_name, renderField) => {
  // Stores the text as an owner does. With a fixed `value` of '' the button would never appear.
  function Owner() {
    const [value, onChangeText] = useState('')
    return renderField({ value, onChangeText })
  }
  await draw(<Owner />)
  expect(controls('button', 'Clear')).toHaveLength(0)
  await write('Search', 'a')
  await press('button', 'Clear')
  expect(document.querySelector('input')?.value).toBe('')
  expect(controls('button', 'Clear')).toHaveLength(0)
})
