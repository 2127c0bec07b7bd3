/*
 * Holds `confirmed` to its time limit without a real minute's wait.
 */
import { expect, test, vi } from 'vitest'
import { confirmed } from './backendFunctions'

test('a server that never answers is given up after a minute', async () => {
  vi.useFakeTimers()
  // Listens before the clock moves, so that the rejection finds a handler.
  const answer = expect(confirmed(new Promise(() => {}))).rejects.toMatchObject({ code: 'deadline-exceeded' })
  vi.advanceTimersByTime(60_000)
  await answer
  vi.useRealTimers()
})
