import { logError } from '#/state/errors'
import { deviceStorage } from '#/state/platform/deviceStorage'
import { secureStore } from '#/state/platform/secureStore'
import type { Credentials } from './accounts'

const keys = { email: 'EMAIL', password: 'PASSWORD' } as const
type Field = keyof typeof keys

const write = (field: Field, value: string) => secureStore.setItem(keys[field], JSON.stringify(value))

const read = async (field: Field) =>
  JSON.parse((await secureStore.getItem(keys[field])) ?? 'null') as string | null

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

const isSameAddress = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()

/**
 * The account with this address has changed, or is gone (`null`): if the remembered sign-in is its own, it follows.
 * Nothing is remembered that wasn't before.
 */
export async function updateRememberedSignIn(
  address: string,
  change: Partial<Credentials> | null,
): Promise<void> {
  try {
    const remembered = await read('email')
    if (!remembered || !isSameAddress(remembered, address)) return
    if (!change) return await rememberSignIn(null)
    if (change.email) await write('email', change.email)
    if (change.password && (await read('password'))) await write('password', change.password)
  } catch (error) {
    logError(error, 'remembered sign-in')
  }
}
