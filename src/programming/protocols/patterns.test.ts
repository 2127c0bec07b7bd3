/*
 * Checks which patterns are offered for reps, what choosing an RPE pattern stores, and that a
 * stored choice leads back to its name.
 */
import { expect, test } from 'vitest'
import { chooseRpePattern, findRpePattern, REP_PATTERNS, RPE_PATTERNS } from './patterns'

test('reps go by the patterns that have steps for them, and an RPE pattern leaves them alone', () => {
  expect(RPE_PATTERNS.filter(name => !REP_PATTERNS.includes(name))).toEqual([
    ...['+0.5 INT (Linear)', '-0.5 INT (Linear)', 'Alternating A', 'Alternating B'],
  ])
  // toEqual also rules out a wsRepProgression among the changes.
  expect(chooseRpePattern('ws', 'Pacing B')).toEqual({
    wsLoadProgression: [-0.025, -0.0125, 0, 0.025, 0.05, 0.025],
    wsRirProgression: [1, 0.5, 0, -1, -2, 1],
    wsRpeProgression: [-1, -0.5, 0, 1, 2, 1],
    ...{ wsIsUsed: true, wsIgnoreProgressions: true, wsPreferenceIsActive: true },
  })
})

test('the chosen pattern is known again, also by steps that another one shares', () => {
  const chosen = RPE_PATTERNS.map(name => chooseRpePattern('ws', name))
  // By the RPE steps alone, the later of two patterns that share them would be found as the
  // earlier.
  const found = chosen.map(group => findRpePattern(group.wsRpeProgression!, group.wsLoadProgression!))
  expect(found).toEqual(RPE_PATTERNS)
})
