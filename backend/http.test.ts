/*
 * Checks on a fake clock that large bodies are read in turn, and that a silent client loses its
 * turn.
 */
import { PassThrough } from 'node:stream'
import { expect, onTestFinished, test, vi } from 'vitest'
import { readBody } from './http'

test('a large upload waits for the one before it, which is cut off when it falls silent', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  // One MiB above the size from which a body needs a turn.
  const large = 'x'.repeat(33 * 1024 * 1024)
  const [stalled, next] = [new PassThrough(), new PassThrough()]
  stalled.write(large)
  // Attached before the clock moves, or the rejection would count as unhandled.
  const cutOff = expect(readBody(stalled)).rejects.toThrow()
  next.end(large)
  const isRead = vi.fn()
  const reading = readBody(next).then(isRead)

  await vi.advanceTimersByTimeAsync(9_000)
  expect(isRead).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1_000)
  await cutOff
  await reading
  expect(isRead.mock.lastCall?.[0]).toHaveLength(large.length)
})
