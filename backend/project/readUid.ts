import type { IncomingMessage } from 'node:http'
import { getAuth } from 'firebase-admin/auth'

/** Who sends a request; nobody without a valid token. */
export async function readUid({ headers }: IncomingMessage): Promise<string | undefined> {
  const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]
  if (!token) return undefined
  const claims = await getAuth()
    .verifyIdToken(token)
    .catch(() => undefined)
  return claims?.uid
}
