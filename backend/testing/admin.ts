/*
 * Gives tests administrator access to the back end, which runs in another process: each call is
 * packed, posted to the admin port and answered with a result or an error.
 */
import { inject } from 'vitest'
import { DEFAULT_PROJECT } from '../defaultProject'
import type { FunctionDatabase } from '../functions/types'
import type { Mail } from '../signIn/mails'
import { pack, unpack, type AdminCall } from './adminService'

async function call<T>(...parameters: AdminCall): Promise<T> {
  const response = await fetch(`http://127.0.0.1:${inject('adminPort')}`, {
    method: 'POST',
    body: pack(parameters),
  })
  const { result, error } = unpack(await response.text()) as { result: T; error?: unknown }
  // What was thrown in the back end is thrown again here, so a test can expect it as if the call
  // were local.
  if (error) throw error
  return result
}

export const adminDbOf = (project: string): FunctionDatabase => ({
  get: path => call(project, 'get', path),
  list: collection => call(project, 'list', collection),
  write: writes => call(project, 'write', writes),
})

/** Reads and writes the app's own project with every right. */
export const adminDb = adminDbOf(DEFAULT_PROJECT)

/** Oldest first. */
export async function mailsTo(address: string): Promise<Mail[]> {
  // The service returns the mails of all projects, whichever is named here.
  const mails = await call<Mail[]>(DEFAULT_PROJECT, 'mails', undefined)
  return mails.filter(mail => mail.to === address.toLowerCase())
}
