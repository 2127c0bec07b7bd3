/*
 * Keeps one record in the device's storage for the running workout: marking another day overwrites
 * it, unmarking removes it.
 */
import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'

/** Tells on this device which workout runs. */
export interface ActiveWorkout {
  day: number
  week: number
  status: 'active'
}

const KEY = '@activeWorkoutCheck'

/**
 * Null means that no workout is marked. A failing storage rejects here, as in
 * `unmarkActiveWorkout`; only marking logs the error and goes on.
 */
export async function readActiveWorkout(): Promise<ActiveWorkout | null> {
  const text = await deviceStorage.getItem(KEY)
  return text === null ? null : (JSON.parse(text) as ActiveWorkout)
}

/** A storage that fails stops no workout. */
export const markActiveWorkout = ({ week, day }: Omit<ActiveWorkout, 'status'>): Promise<void> =>
  deviceStorage
    .setItem(KEY, JSON.stringify({ day, week, status: 'active' } satisfies ActiveWorkout))
    .catch((error: unknown) => logError(error, 'active workout'))

export const unmarkActiveWorkout = (): Promise<void> => deviceStorage.removeItem(KEY)
