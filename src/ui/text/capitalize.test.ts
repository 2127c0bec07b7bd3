/*
 * Shows that blanks survive and that an accented first letter is passed over for the next plain
 * one.
 */
import { expect, test } from 'vitest'
import { capitalizeFullString } from './capitalize'

test.each([
  ['first week', 'First Week'],
  ['a-b c', 'A-b C'],
  ['(x', '(X'],
  ['élan', 'éLan'],
  ['  two  blanks', '  Two  Blanks'],
  ['', ''],
])('%j becomes %j', (text, capitalized) => expect(capitalizeFullString(text)).toBe(capitalized))
