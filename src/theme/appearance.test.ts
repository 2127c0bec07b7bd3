/*
 * Checks how a choice becomes light or dark, and when a held choice gives way to the profile.
 */
import { expect, test } from 'vitest'
import { followProfile, resolveTheme, type HeldChoice } from './appearance'

test.each([
  { choice: 'system', platform: 'dark', theme: 'dark' },
  { choice: 'system', platform: 'light', theme: 'light' },
  { choice: 'system', platform: null, theme: 'light' },
  { choice: 'system', platform: 'unspecified', theme: 'light' },
  { choice: 'dark', platform: 'light', theme: 'dark' },
  { choice: 'light', platform: 'dark', theme: 'light' },
] as const)('$choice on a device in $platform is $theme', ({ choice, platform, theme }) => {
  expect(resolveTheme(choice, platform)).toBe(theme)
})

test('a choice holds until the profile changes', () => {
  const shown: string[] = []
  let held: HeldChoice = { choice: 'system', stored: undefined }
  const profileHolds = (stored: string | undefined) => {
    held = followProfile(held, stored)
    shown.push(held.choice)
  }
  // `stored` keeps its value, so the profile's next 'dark' counts as no change and 'light' stays.
  const choose = (choice: HeldChoice['choice']) => (held = { ...held, choice })

  profileHolds('dark')
  choose('light')
  profileHolds('dark') // the write is under way
  // The choice stays 'light', but `stored` moves from 'dark' to 'light'. Without that, the 'dark'
  // that follows would look like old news.
  profileHolds('light') // it has arrived
  profileHolds('dark') // chosen on another device
  profileHolds(undefined) // signed out
  expect(shown).toEqual(['dark', 'light', 'light', 'dark', 'system'])
})
