/** Sends an answer, after those before it and once everything so far is on disk. */
export type Post = (send: () => void) => void

export function createOutbox(settle: () => Promise<void>): Post {
  const waiting: (() => void)[] = []
  const flush = async () => {
    while (waiting.length) {
      const answers = [...waiting] // those that join meanwhile may tell of commits that are not on disk yet
      await settle()
      for (const send of answers) {
        try {
          send()
        } catch (error) {
          console.error('An answer could not be sent:', error) // the others must arrive
        }
      }
      waiting.splice(0, answers.length)
    }
  }
  return send => {
    if (waiting.push(send) > 1) return
    setImmediate(() => void flush()) // one write to the disk for all answers of a moment
  }
}
