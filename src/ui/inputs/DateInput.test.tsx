/*
 * Drives the date field through its accessible button names, from opening the picker to confirming
 * it.
 */
import { expect, test, vi } from 'vitest'
import { controls, draw, press } from '../testing/draw'
import { DateInput } from './DateInput'

/**
 * Months count from 0, so this is 3 May 2010, shown as 05/03/2010.
 */
const lastBirthday = new Date(2010, 4, 3)

test.each([
  { value: new Date(2001, 0, 9), picked: new Date(2001, 0, 9) },
  { value: undefined, picked: lastBirthday }, // today is beyond it
])('the picker starts at $value and within the bounds', async ({ value, picked }) => {
  const onDateChange = vi.fn()
  await draw(<DateInput title="Born" value={value} max={lastBirthday} onDateChange={onDateChange} />)
  await press('button', value ? 'Born, 01/09/2001' : 'Born, not set')
  await press('button', 'OK')
  // Exactly one call, with the date as its only argument.
  expect(onDateChange.mock.calls).toEqual([[picked]])
  // Only the field's own button is left, so the picker has closed.
  expect(controls('button')).toHaveLength(1)
})

test('a date that can only be read opens nothing', async () => {
  await draw(<DateInput title="Born" value={lastBirthday} />)
  expect(document.body.textContent).toContain('05/03/2010')
  expect(controls('button')).toEqual([])
})
