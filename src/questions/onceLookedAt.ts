/** Longer than a double tap takes, and shorter than anybody reads. */
const TIME_TO_LOOK = 400
/** A frame that took longer shows a device at work, on which the page can't be read yet. */
const LONGEST_FRAME = 50

/** Calls once the page has been drawn and has stood for a moment, however slow the device is. Returns how to stop waiting. */
export function onceLookedAt(listener: () => void): () => void {
  let [timeLeft, last] = [TIME_TO_LOOK, Infinity]
  const count = (now: number) => {
    timeLeft -= Math.min(Math.max(now - last, 0), LONGEST_FRAME)
    last = now
    if (timeLeft <= 0) listener()
    else frame = requestAnimationFrame(count)
  }
  let frame = requestAnimationFrame(count)
  return () => cancelAnimationFrame(frame)
}
