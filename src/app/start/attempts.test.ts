/*
 * Drives `createAttempts` through its life with fake timers and a switch for whether the lifter is
 * free, counting the calls after each step.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createAttempts } from './attempts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('work that is left over is tried again, but not under a busy lifter’s hands and not after its end', async () => {
  let isFree = false
  const attempt = vi.fn(async () => {}) // ends without having done it
  const attempts = createAttempts(attempt, () => isFree)
  attempts.look()
  // Due while busy: nothing runs, but the work stays due, so the later `look` starts it.
  attempts.becomeDue()
  expect(attempt).not.toHaveBeenCalled()
  isFree = true
  attempts.look()
  expect(attempt).toHaveBeenCalledTimes(1)

  await vi.advanceTimersByTimeAsync(5_000)
  expect(attempt).toHaveBeenCalledTimes(2)
  // The second pause is 10 seconds. Its timer fires while the lifter is busy, so the third attempt
  // waits for `look`.
  isFree = false
  await vi.advanceTimersByTimeAsync(10_000)
  expect(attempt).toHaveBeenCalledTimes(2)
  isFree = true
  attempts.look()
  expect(attempt).toHaveBeenCalledTimes(3)

  attempts.end()
  // Twice the longest pause, so a timer that survived `end` would show.
  await vi.advanceTimersByTimeAsync(600_000)
  expect(attempt).toHaveBeenCalledTimes(3)
})
