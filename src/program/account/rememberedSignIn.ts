import { deviceStorage } from '#/state/platform/deviceStorage'
import { secureStore } from '#/state/platform/secureStore'
import type { Credentials } from './accounts'

const keys = { email: 'EMAIL', password: 'PASSWORD' } as const

const write = (field: keyof typeof keys, value: string) =>
  secureStore.setItem(keys[field], JSON.stringify(value))

/** What the sign-in form is filled with next time; `null` empties it. A convenience: its failures don't matter. */
export async function rememberSignIn(credentials: Credentials | null): Promise<void> {
  const remembered = credentials
    ? [write('email', credentials.email), write('password', credentials.password)]
    : Object.values(keys).map(secureStore.removeItem)
  await Promise.allSettled([
    ...remembered,
    deviceStorage.setItem('REMEMBER_ME', JSON.stringify(credentials !== null)),
  ])
}
