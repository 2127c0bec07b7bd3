import { createError, logError, type ErrorMessage } from '#/state/errors'

type Texts = Readonly<Record<string, string>>

const WRONG_LOGIN = 'Invalid email or password'
const OFFLINE_LOGIN = 'Unable to log in. Please check your connection and try again.'
const ADDRESS_IN_USE = 'Email address is already in use\nPlease go back and log in to your account'

const common: Texts = {
  'auth/invalid-email': 'Invalid email',
  'auth/weak-password': 'Please enter a stronger password',
  'auth/email-already-in-use': ADDRESS_IN_USE,
  'auth/network-request-failed': 'Network request failed. Please check your connection and try again.',
  'auth/too-many-requests': 'Too many attempts. Please wait a few minutes and try again.',
  'auth/user-disabled': 'This account has been disabled. Please contact support.',
}

/** What the user reads when the sign-in service refuses, by what they were doing. */
const texts = {
  createUser: common,
  login: {
    ...common,
    // The service tells an unknown address and a wrong password apart only where that is switched on.
    'auth/invalid-credential': WRONG_LOGIN,
    'auth/user-not-found': WRONG_LOGIN,
    'auth/wrong-password': 'Unable to log in. Please check your email and/or password',
    'auth/unknown': OFFLINE_LOGIN,
    'auth/network-request-failed': OFFLINE_LOGIN,
  },
  sendPasswordResetEmail: { ...common, 'auth/user-not-found': 'Account not found' },
  changeAccount: {
    ...common,
    'auth/email-already-in-use': 'Email address is already in use',
    'auth/invalid-credential': 'Your current password is incorrect, please try again',
    'auth/wrong-password': 'Your current password is incorrect, please try again',
  },
} satisfies Record<string, Texts>

export const accountNotFound = () => createError('Account not found')
export const wrongLogin = () => createError(WRONG_LOGIN)

/**
 * "Firebase: Too big. (storage/big)." or "[storage/big] Too big." without its code; nothing if that is all there is.
 */
const readableMessage = (message: string): string =>
  message
    .replace(/^\s*\[[\w-]+\/[\w-]+\]\s*/, '')
    .replace(/^Firebase:\s*/, '')
    .replace(/\s*\([\w-]+\/[\w-]+\)\.?\s*$/, '')
    .replace(/^Error$/, '')

/** Reports a failure and puts it into the user's words. */
export function describeFailure(error: unknown, doing: keyof typeof texts): ErrorMessage {
  logError(error, doing)
  const { code = '', message = '' } = error as { code?: string; message?: string }
  const known: Texts = texts[doing]
  return createError(known[code] ?? (readableMessage(message) || 'Something went wrong. Please try again.'))
}
