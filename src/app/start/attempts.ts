import { logError } from '#/state/errors'

const FIRST_PAUSE = 5_000
const LONGEST_PAUSE = 5 * 60_000

/**
 * Runs `attempt` once it is due and the lifter `isFree`, and again after longer and longer pauses until somebody ends it:
 * a server that answers one question may still leave the next one waiting.
 */
export function createAttempts(attempt: () => Promise<unknown>, isFree: () => boolean) {
  let isDue = false
  let hasEnded = false
  let pause = FIRST_PAUSE
  let timer: ReturnType<typeof setTimeout> | undefined

  function becomeDue() {
    isDue = true
    look()
  }
  function look() {
    if (hasEnded || !isDue || !isFree()) return
    isDue = false
    clearTimeout(timer)
    void attempt()
      .catch((error: unknown) => logError(error, 'waiting work'))
      .finally(() => {
        if (hasEnded) return
        clearTimeout(timer)
        timer = setTimeout(becomeDue, pause)
        pause = Math.min(pause * 2, LONGEST_PAUSE)
      })
  }
  return {
    /** The server is reached, for the first time or again. */
    becomeDue() {
      pause = FIRST_PAUSE
      becomeDue()
    },
    /** For each moment at which the lifter may have become free. */
    look,
    end() {
      hasEnded = true
      clearTimeout(timer)
    },
  }
}
