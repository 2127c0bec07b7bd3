/*
 * Checks isInModal on stacks of screens, listed from the bottom up.
 */
import { expect, test } from 'vitest'
import type { MainRoutes } from '#/navigation/routes'
import { isInModal } from './isInModal'

// The last case matters most: MeetDayReviewScreen is a card itself and counts as modal because
// EndOfProgramScreen lies below it.
test.each<[boolean, (keyof MainRoutes)[]]>([
  [false, ['Base']],
  [false, ['Base', 'SettingsScreen', 'EndOfWeekScreen']],
  [true, ['Base', 'EndOfProgramScreen']],
  [true, ['Base', 'EndOfProgramScreen', 'MeetDayReviewScreen']],
])('%s: the last of %j lies over the others as a modal screen', (expected, names) => {
  const routes = names.map(name => ({ key: name, name }))
  expect(isInModal(routes.at(-1)!, routes)).toBe(expected)
  expect(isInModal(routes[0]!, routes)).toBe(false)
})
