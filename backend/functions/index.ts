import type { BackendFunction } from './types'

/** The functions that the app can call, by name. */
export const functions: Record<string, BackendFunction> = {}
