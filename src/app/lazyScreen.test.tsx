/*
 * Checks when lazyScreen fetches code, what shows meanwhile and how it recovers from a failed
 * fetch. The tests share the module's queue of screens to fetch, so their order matters.
 */
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { draw } from '#/ui/testing/draw'
import { noteFirstPage } from './firstPage'
import { lazyScreen } from './lazyScreen'

test('behind the first page every screen is fetched, also those that a sign-in brings', async () => {
  const load = vi.fn(async () => ({ default: () => <Text>Train</Text> }))
  noteFirstPage()
  // The second screen is registered after the first was fetched, and still gets its turn.
  for (const count of [1, 2]) {
    lazyScreen(load)
    await vi.waitFor(() => expect(load).toHaveBeenCalledTimes(count))
  }
})

test('a screen whose code is still on its way hides no other page', async () => {
  // This promise never settles, so the queue stops here and later screens load only by being
  // drawn.
  const Review = lazyScreen(() => new Promise<never>(() => {}))
  await draw(
    <>
      <Text>Workout</Text>
      <Review />
    </>,
  )
  expect(document.body.textContent).toContain('Workout')
})

test('a screen whose code is lost on the way comes with the next try', async () => {
  const load = vi.fn(async () => ({ default: () => <Text>Review</Text> }))
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'))
  const Review = lazyScreen(load)
  await draw(<Review />)
  // The next try comes after a pause of 3 seconds, so the wait has to be longer.
  await vi.waitFor(() => expect(document.body.textContent).toContain('Review'), 8000)
})
