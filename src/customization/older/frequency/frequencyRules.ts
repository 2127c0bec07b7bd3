// A weekly frequency such as 2.5: its whole part counts full sessions, and a fraction stands for one that is lighter.

/** What the last session of the week is: a full one, a light or heavy accessory, or technique work. */
const LAST_SESSIONS = [1, 0.5, 0.75, 0.25]

export const MOST_SESSIONS = 5

interface FrequencyChoice {
  /** Sessions a week, the last one included. 0 where nothing is chosen yet. */
  sessions: number
  /** Position in the options for the last session. */
  lastSession: number
}

export function readFrequency(frequency: number): FrequencyChoice {
  const sessions = Math.ceil(frequency)
  const last = frequency - (sessions - 1)
  const option = LAST_SESSIONS.findIndex(each => Math.abs(each - last) < 1e-9)
  return { sessions: sessions <= MOST_SESSIONS ? sessions : 0, lastSession: Math.max(option, 0) }
}

export const toFrequency = ({ sessions, lastSession }: FrequencyChoice): number =>
  sessions - 1 + LAST_SESSIONS[lastSession]!
