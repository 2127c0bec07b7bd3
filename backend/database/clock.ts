let last = 0

/**
 * Strictly increasing, because clients order versions by it. Nine digits, because clients send times back that way and
 * equal lengths let us compare times as text.
 */
export function nextTime(): string {
  last = Math.max(Date.now() * 1000, last + 1)
  const micros = String(last % 1000).padStart(3, '0')
  return new Date(Math.floor(last / 1000)).toISOString().replace('Z', `${micros}000Z`)
}

/** Versions on disk may be newer than the machine's clock, when that was set back. */
export function continueAfter(time: string) {
  last = Math.max(last, Date.parse(time.slice(0, 23) + 'Z') * 1000 + Number(time.slice(23, 26)))
}
