const RETRY = 1_000

/** Sends an answer, after those before it and once everything so far is on disk. */
export type Post = (send: () => void) => void

export function createOutbox(settle: () => void): Post {
  let waiting: (() => void)[] = []
  const flush = () => {
    try {
      settle()
    } catch (error) {
      console.error(`Nothing can be confirmed, because the disk refuses: ${String(error)}`)
      setTimeout(flush, RETRY).unref()
      return
    }
    const answers = waiting
    waiting = []
    for (const send of answers) send()
  }
  return send => {
    if (waiting.push(send) === 1) setImmediate(flush) // one write to the disk for all answers of a moment
  }
}
