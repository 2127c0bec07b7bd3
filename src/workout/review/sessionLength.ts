import type { SessionLength } from '#/model/types'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { hourItems } from './debriefOptions'

const MINUTE = 60_000
const LONGEST = hourItems.length - 1

/** The time between two moments; nothing when that is no session's length. */
export function getSessionLength(start: Date, end: Date): SessionLength | undefined {
  const minutes = Math.trunc((end.getTime() - start.getTime()) / MINUTE)
  const length = { hours: Math.trunc(minutes / 60), minutes: minutes % 60 }
  return minutes >= 0 && length.hours <= LONGEST ? length : undefined
}

/** When the app was opened or left for the last time. */
async function readLastSeen(): Promise<Date | undefined> {
  try {
    const text = await deviceStorage.getItem('@sessionTimer')
    return text === null ? undefined : new Date(JSON.parse(text) as string)
  } catch {
    return undefined
  }
}

/** A session that was left open lasted until the app was last seen. */
export async function estimateSessionLength(start: Date): Promise<SessionLength | undefined> {
  const lastSeen = await readLastSeen()
  return getSessionLength(start, new Date()) ?? (lastSeen && getSessionLength(start, lastSeen))
}
