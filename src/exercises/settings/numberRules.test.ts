/*
 * Runs typed texts through the whole-number rule and both bar weight rules, and compares the
 * message that comes back with the expected one.
 */
import { expect, test } from 'vitest'
import type { Schema } from 'yup'
import { validationSchema as barWeightRule } from './barWeightRule'
import { validationSchema } from './numericValue'

const rules = {
  reps: validationSchema(0, 'Whole numbers'),
  kg: barWeightRule('kg'),
  lb: barWeightRule('lb'),
}

/**
 * Turns yup's rejection into a plain value: the message on a fault and undefined on a pass, which
 * is why passing rows need no third entry.
 */
const findFault = (rule: Schema, value: string) =>
  rule.validate({ value }).then(
    () => undefined,
    ({ message }: Error) => message,
  )

// "1234" fails as reps because the usual rule limits the digits, while the bar weight rule checks
// only the step and lets "1000" through.
test.each<[rule: keyof typeof rules, typed: string, fault?: string]>([
  ['reps', '10'],
  ['reps', '0'],
  ['reps', '12.5', 'Whole numbers'],
  ['reps', '1234', 'Whole numbers'],
  ['reps', 'ten', 'Whole numbers'],
  ['reps', '1e1', 'Whole numbers'],
  ['reps', '-1', 'Must be a positive number'],
  ['reps', ' ', 'Required'],
  ['kg', '20.25'],
  ['kg', '20,25', 'Must be a valid number'],
  ['kg', '1000'],
  ['kg', '20.1', 'Must be in 0.25kg increments'],
  ['kg', 'abc', 'Must be a valid number'],
  ['kg', '0x10', 'Must be a valid number'],
  ['kg', '-5', 'Must be a positive number'],
  ['kg', '', 'Required'],
  ['lb', '2.5'],
  ['lb', '2.25', 'Must be in 0.5lb increments'],
])('%s: "%s"', async (rule, typed, fault) => {
  expect(await findFault(rules[rule], typed)).toBe(fault)
})
