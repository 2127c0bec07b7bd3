/*
 * Answers the sign-in calls of browsers and phones, and the pages behind mail links. The returned
 * handler sends `/mail` to `showCodePage`; for other paths `run` works out the call's name, then
 * renews tokens or picks an entry of `calls`. Those entries check the ID token or the mailed code
 * where one is needed, and leave the changes to `accounts`, `actions` and `mails`. A `SignInFault`
 * becomes an answer with status 400. Answers, refusals included, wait for `settle` before they are
 * sent.
 */
import type { ServerResponse } from 'node:http'
import { DEFAULT_KEY, DEFAULT_PROJECT } from '../defaultProject'
import { sendJson, type Call } from '../http'
import { readEmail, SignInFault, type Account, type Accounts } from './accounts'
import type { CodeActions } from './codes'
import type { MailKind, Mails } from './mails'
import { showCodePage } from './page'
import { ID_TOKEN_SECONDS, type Tokens } from './tokens'

/** Deleting an account and changing how to get into it asks for a password given in the last five minutes. */
const RECENT_SECONDS = 5 * 60

/**
 * The parsed JSON is merely cast to this type, so at run time a field can hold something else.
 * That is why the account functions take `unknown` and check it.
 */
interface Body {
  idToken?: string
  email?: string
  newEmail?: string
  password?: string
  newPassword?: string
  oobCode?: string
  requestType?: MailKind
}

interface Options {
  accounts: Accounts
  tokens: Tokens
  mails: Mails
  actions: CodeActions
  now: () => number
  deleteAccount(uid: string): void
  settle(): Promise<void>
  log(line: string): void
}

/** Phones still ask by the calls' older names. */
const olderNames: Record<string, string> = {
  signupNewUser: 'accounts:signUp',
  verifyPassword: 'accounts:signInWithPassword',
  getAccountInfo: 'accounts:lookup',
  setAccountInfo: 'accounts:update',
  deleteAccount: 'accounts:delete',
  getOobConfirmationCode: 'accounts:sendOobCode',
  resetPassword: 'accounts:resetPassword',
}

/** Browsers send a form, phones send JSON. */
const readRefreshToken = (body: string): string =>
  (body.startsWith('{')
    ? (JSON.parse(body) as { refreshToken?: string }).refreshToken
    : new URLSearchParams(body).get('refresh_token')) ?? ''

export function createSignInService(options: Options) {
  const { accounts, tokens, mails, actions, now, deleteAccount, settle, log } = options

  const seconds = () => Math.floor(now() / 1000)
  // `authTime` is when the password was last given. A fresh sign-in takes the current second; a
  // renewal or an update passes the old time on, so that it doesn't count as giving the password
  // again.
  const grant = (account: Account, authTime = seconds()) => ({
    ...tokens.issue(account, authTime),
    expiresIn: String(ID_TOKEN_SECONDS),
    localId: account.uid,
    email: account.email,
  })
  // A deleted account is told apart from an outdated token. The session must match as well: once a
  // new password raises it from 1 to 2, tokens with 1 count as expired.
  const signedIn = (idToken = '') => {
    const claims = tokens.read('JWT', idToken)
    if (!claims) throw new SignInFault('INVALID_ID_TOKEN')
    const account = accounts.get(claims.sub)
    if (!account) throw new SignInFault('USER_NOT_FOUND')
    if (tokens.isExpired(claims) || claims.session !== account.session) throw new SignInFault('TOKEN_EXPIRED')
    return { account, authTime: claims.auth_time }
  }
  const recentlySignedIn = (idToken?: string) => {
    const current = signedIn(idToken)
    // Both times are in whole seconds: a difference of 300 passes, 301 is refused.
    if (seconds() - current.authTime > RECENT_SECONDS) throw new SignInFault('CREDENTIAL_TOO_OLD_LOGIN_AGAIN')
    return current
  }

  const calls: Record<string, (body: Body, project: string) => unknown> = {
    'accounts:signUp': async ({ email, password }, project) =>
      grant(await accounts.create(project, email, password)),

    'accounts:signInWithPassword': async ({ email, password }, project) => ({
      registered: true,
      ...grant(await accounts.signIn(project, email, password)),
    }),

    'accounts:lookup': ({ idToken }) => {
      // Picks single fields, so the password hash and the session count stay out of the answer.
      // The times are sent as strings.
      const { uid, email, emailVerified, createdAt, lastLoginAt } = signedIn(idToken).account
      const providerUserInfo = [{ providerId: 'password', email, federatedId: email, rawId: email }]
      const times = { createdAt: String(createdAt), lastLoginAt: String(lastLoginAt) }
      return { users: [{ localId: uid, email, emailVerified, ...times, providerUserInfo }] }
    },

    'accounts:update': async ({ idToken, oobCode, email, password }) => {
      // The mailed code is permission enough, so no ID token is asked for and other fields in the
      // body are ignored.
      if (oobCode !== undefined) {
        const account = actions.verify(oobCode)
        return { localId: account.uid, email: account.email, emailVerified: true }
      }
      const { account, authTime } = recentlySignedIn(idToken)
      // A new password makes the caller's own token outdated too. The fresh one in this answer
      // keeps this client signed in.
      return grant(await accounts.changeCredentials(account.uid, { email, password }), authTime)
    },

    'accounts:delete': ({ idToken }) => {
      deleteAccount(recentlySignedIn(idToken).account.uid)
      return {}
    },

    'accounts:sendOobCode': ({ requestType, idToken, email, newEmail }, project) => {
      // Whoever forgot the password can't sign in, so this kind goes by the address alone, without
      // a token.
      if (requestType === 'PASSWORD_RESET') {
        const account = accounts.find(project, readEmail(email))
        if (!account) throw new SignInFault('EMAIL_NOT_FOUND')
        mails.send(requestType, account)
        return { email: account.email }
      }
      if (requestType === 'VERIFY_EMAIL') {
        const { account } = signedIn(idToken)
        mails.send(requestType, account)
        return { email: account.email }
      }
      if (requestType !== 'VERIFY_AND_CHANGE_EMAIL') throw new SignInFault('MISSING_REQ_TYPE')
      const { account } = recentlySignedIn(idToken)
      const address = readEmail(newEmail)
      // An early answer for the user. The address isn't reserved by it, so `verifyEmail` checks
      // again when the mail is answered.
      if (accounts.find(account.project, address)) throw new SignInFault('EMAIL_EXISTS')
      mails.send(requestType, account, address)
      return { email: account.email }
    },

    /** Without a password it only asks what the code is for. */
    'accounts:resetPassword': async ({ oobCode = '', newPassword }) => {
      // Read before the reset, which spends the code: afterwards it could no longer be looked up.
      const { kind, email, newEmail } = actions.read(oobCode)
      if (newPassword !== undefined) await actions.resetPassword(oobCode, newPassword)
      return { requestType: kind, email, newEmail }
    },
  }

  // `isExpired` isn't asked here, so an old session can go on as long as its count matches the
  // account's. The original `auth_time` is kept, and `recentlySignedIn` still sees how long ago
  // the password was given.
  const renew = (body: string) => {
    const claims = tokens.read('refresh', readRefreshToken(body))
    if (!claims) throw new SignInFault('INVALID_REFRESH_TOKEN')
    const account = accounts.get(claims.sub)
    if (!account) throw new SignInFault('USER_NOT_FOUND')
    if (claims.session !== account.session) throw new SignInFault('TOKEN_EXPIRED')
    const { idToken, refreshToken, expiresIn } = grant(account, claims.auth_time)
    return {
      access_token: idToken,
      id_token: idToken,
      refresh_token: refreshToken,
      expires_in: expiresIn,
      token_type: 'Bearer',
      user_id: account.uid,
    }
  }

  const run = ({ url, body }: Call) => {
    // A path ending in `/v3/relyingparty/verifyPassword` gives `verifyPassword`, and so
    // `accounts:signInWithPassword`. One ending in `/v1/token` has no such part; `older` is then
    // empty and the text after `/v1/` is the name.
    const [, older = ''] = url.pathname.split('/v3/relyingparty/')
    const name = olderNames[older] ?? url.pathname.split('/v1/')[1] ?? ''
    // Comes before the JSON parsing below, because browsers send this body as a form.
    if (name === 'token') return renew(body)
    // Only the object's own entries count. A plain lookup would also find inherited ones such as
    // `toString`.
    const call = Object.hasOwn(calls, name) ? calls[name] : undefined
    if (!call) {
      log(`Unknown sign-in call: ${url.pathname}`) // the rest of it may hold passwords and tokens
      throw new SignInFault('OPERATION_NOT_ALLOWED')
    }
    const key = url.searchParams.get('key') ?? ''
    // The API key itself serves as the project's name, except for the default key. Accounts made
    // under different keys are therefore separate.
    return call(JSON.parse(body) as Body, key === DEFAULT_KEY ? DEFAULT_PROJECT : key)
  }

  return async (call: Call, response: ServerResponse) => {
    if (call.url.pathname === '/mail') {
      // A sent form without the field gives an empty string, which still counts as sent. Undefined
      // stands for merely opening the page.
      const password =
        call.method === 'POST' ? (new URLSearchParams(call.body).get('password') ?? '') : undefined
      const html = await showCodePage(actions, call.url.searchParams.get('code') ?? '', password)
      // The page may say that something was changed, so it waits for the records first.
      await settle()
      response.setHeader(
        'Content-Security-Policy',
        "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'",
      )
      return response.setHeader('Content-Type', 'text/html; charset=utf-8').end(html)
    }
    let status = 200
    let result: unknown
    try {
      result = await run(call)
    } catch (error) {
      // Any other fault cuts the connection: clients take every answer but a network fault as the end of the session.
      if (!(error instanceof SignInFault)) throw error
      status = 400
      result = { error: { code: 400, message: error.message } }
    }
    await settle()
    sendJson(response, status, result)
  }
}
