/*
 * Starts four listeners (database, auth, functions, food) that share one process and one set of
 * stored tables. `startBackend` loads the records from `dataDir` into in-memory collections,
 * builds the services around those same collections, then opens the listeners one after another.
 * The database, functions and food services are given the same `authenticate`, while the auth
 * service works on the tokens itself. The order matters: the signing key can only be looked up
 * after loading, and the real ports are known only after listening. The returned `stop` also
 * cleans up after a failed start.
 */
import { randomBytes } from 'node:crypto'
import type { Caller } from './database/access'
import { continueAfter } from './database/clock'
import { Database } from './database/database'
import { Documents } from './database/documents'
import { createPlainDatabase } from './database/plainDatabase'
import { createDatabaseService } from './database/service'
import { DEFAULT_PROJECT } from './defaultProject'
import { Fault } from './faults'
import { endpoints, functions as registered } from './functions'
import type { FoodAccount } from './food/relay'
import { createFoodService } from './food/service'
import { createFunctionService } from './functions/service'
import type { BackendFunction, FunctionDatabase } from './functions/types'
import { listen, type Listener } from './http'
import { Accounts, type Account } from './signIn/accounts'
import { CodeActions } from './signIn/codes'
import { Mails, type Mail, type StoredCode } from './signIn/mails'
import { createSignInService } from './signIn/service'
import { Tokens } from './signIn/tokens'
import { Records } from './storage/records'

export interface Ports {
  database: number
  auth: number
  functions: number
  food: number
}

export interface Backend {
  /** Where the services really listen. */
  ports: Ports
  /** The documents of `DEFAULT_PROJECT`, with every right. */
  db: FunctionDatabase
  databaseOf(project: string): FunctionDatabase
  /** The newest mails, oldest first. */
  mails: readonly Mail[]
  stop(): Promise<void>
}

interface Options {
  /** Where accounts and documents are kept. One back end at a time. */
  dataDir: string
  /** Port 0 takes any free one. */
  ports: Ports
  functions?: Record<string, BackendFunction>
  log?: (line: string) => void
  now?: () => number
  /** Opens every document to a server that sends it. For tests of code that runs as one. */
  administratorToken?: string
  /** This machine's address on the network: lets phones there in. Passwords then travel unencrypted. */
  phoneAddress?: string
  /** Foods come from a table of its own without one. */
  foodAccount?: FoodAccount
  /** Hears what the database sends to browsers. For measurements. */
  onSent?: (message: object) => void
}

function readKey(secrets: Map<string, string>, records: Records) {
  // A new key is made when none is stored, and committed at once, so that tokens from before a
  // restart can still be read with the same `dataDir`.
  const key = secrets.get('signing') ?? randomBytes(32).toString('base64')
  if (!secrets.has('signing')) records.commit([['secrets', 'signing', key]])
  return Buffer.from(key, 'base64')
}

export async function startBackend({
  dataDir,
  ports,
  functions = registered,
  log = console.log,
  now = Date.now,
  administratorToken,
  phoneAddress,
  foodAccount,
  onSent,
}: Options): Promise<Backend> {
  const documents = new Documents()
  const accountTable = new Map<string, Account>()
  const codes = new Map<string, StoredCode>()
  const secrets = new Map<string, string>()
  // The code below reads these collections directly, so it has to come after this await.
  const records = await Records.open(dataDir, { documents, accounts: accountTable, codes, secrets })
  // Runs before a listener opens, so no request is served until the clock has been given the
  // stored update times.
  for (const [, { updateTime }] of documents.entries()) continueAfter(updateTime)

  const settle = () => records.settle()
  const tokens = new Tokens(readKey(secrets, records), now)
  // `databaseService` is declared further down. That works because the name is looked up when a
  // password changes, not here.
  const endSessions = (uid: string) => databaseService.dismiss(uid) // who has a new token comes back at once
  const accounts = new Accounts(accountTable, records, now, endSessions)
  const database = new Database(documents, records)
  const databaseOf = (project: string) => createPlainDatabase(database, project)

  // No header means a caller without a uid, who is let through as such. A header that doesn't fit
  // throws instead of falling back to that.
  const authenticate = (authorization: string | undefined): Caller => {
    if (!authorization) return { uid: undefined }
    // Without the first test the text would read `Bearer undefined` when no token is set, and a
    // header saying so would match.
    if (administratorToken && authorization === `Bearer ${administratorToken}`) return 'administrator'
    const claims = tokens.read('JWT', authorization.replace(/^Bearer /, ''))
    const account = claims && accounts.get(claims.sub)
    // A token carries the session count of its time. After a password change from session 1 to 2,
    // a token with 1 is refused here even if it has not expired.
    const isCurrent = account && claims.session === account.session
    if (!isCurrent || tokens.isExpired(claims)) {
      throw new Fault('UNAUTHENTICATED', 'Please log in again') // the client gets a new token and tries again
    }
    return { uid: claims.sub }
  }

  const findUser = (project: string, email: string) => accounts.find(project, email)?.uid

  // Holds the requested ports until each listener is open: an `auth` of 0 stays 0 until then.
  // `linkOf` reads it anew for each mail, so links get the real port.
  const running = { ...ports }
  const linkOf = (code: string) => `http://127.0.0.1:${running.auth}/mail?code=${code}`
  const mails = new Mails(codes, records, now, linkOf, log)
  const databaseService = createDatabaseService({ database, authenticate, settle, onSent })
  const deleteAccount = (uid: string) => {
    // The account's removal goes along in the same call as the user's documents, and connections
    // are dismissed after it.
    database.deleteTree(`users/${uid}`, [['accounts', uid, undefined]])
    databaseService.dismiss(uid)
  }
  const actions = new CodeActions(accounts, mails)
  const handlers = {
    database: databaseService.handle,
    auth: createSignInService({ accounts, tokens, mails, actions, now, deleteAccount, settle, log }),
    functions: createFunctionService({ functions, endpoints, authenticate, databaseOf, findUser, settle }),
    food: createFoodService({ authenticate, account: foodAccount }),
  }

  const listeners: Listener[] = []
  // The records close last, because requests that are still being answered may need to commit or
  // settle.
  const stop = async () => {
    databaseService.close()
    await Promise.all(listeners.map(listener => listener.close()))
    await records.close()
  }
  try {
    for (const name of ['database', 'auth', 'functions', 'food'] as const) {
      const listener = await listen(
        ports[name],
        handlers[name],
        name === 'database' ? databaseService.connect : undefined,
        phoneAddress,
      )
      listeners.push(listener)
      running[name] = listener.port
    }
  } catch (error) {
    // Closes the listeners opened so far: if the port for `functions` is taken, those for
    // `database` and `auth` are let go again.
    await stop()
    throw error
  }
  return { ports: running, db: databaseOf(DEFAULT_PROJECT), databaseOf, mails: mails.sent, stop }
}
