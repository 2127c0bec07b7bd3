import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'

/**
 * Who has asked for their deletion and has no answer yet. It may come when the app has been closed and opened again.
 */
interface Leaving {
  uid: string
  email: string
}

const KEY = 'leaving'

export const noteLeaving = (user: Leaving): Promise<void> =>
  deviceStorage.setItem(KEY, JSON.stringify(user)).catch(logError)

export const readLeaving = async (): Promise<Leaving | null> =>
  JSON.parse((await deviceStorage.getItem(KEY).catch(logError)) ?? 'null') as Leaving | null

export const noLongerLeaving = (): Promise<void> => deviceStorage.removeItem(KEY).catch(logError)
