import { inject } from 'vitest'
import { DEFAULT_PROJECT } from '../backend/defaultProject'
import { adminDb } from '../backend/testing/admin'
import { createFixtureProgram } from '#/program/fixtureProgram'
import { newAddress } from './phone'

export const PASSWORD = 'deadlift-day'

/** An account with the small program, made without the app. */
export async function createLifter() {
  const email = newAddress()
  const service = `http://127.0.0.1:${inject('backendPorts').auth}/identitytoolkit.googleapis.com/v1`
  const response = await fetch(`${service}/accounts:signUp?key=${DEFAULT_PROJECT}`, {
    method: 'POST',
    body: JSON.stringify({ email, password: PASSWORD }),
  })
  const { localId } = (await response.json()) as { localId: string }
  const home = `users/${localId}`
  const { profile, documents } = createFixtureProgram()
  await adminDb.write([
    { path: home, merge: profile },
    ...Object.entries(documents).map(([path, fields]) => ({ path: `${home}/${path}`, set: fields })),
  ])
  return { email, home }
}
