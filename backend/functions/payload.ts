import { FunctionError, type Fields, type FunctionContext } from './types'

// Clients can send anything.

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * What a function was called with; nothing counts as an empty payload. Clients send fields that they leave open as null:
 * these are left out. Nobody acts for another user.
 */
export function readPayload(data: unknown, { uid }: FunctionContext): Fields {
  if (!isRecord(data ?? {})) throw invalid('payload')
  const payload = Object.fromEntries(Object.entries(data ?? {}).filter(([, value]) => value !== null))
  if (payload.userID !== undefined && payload.userID !== uid)
    throw new FunctionError('permission-denied', 'You can change your own program only.')
  return payload
}

export const invalid = (name: string) => new FunctionError('invalid-argument', `The ${name} is not valid.`)
