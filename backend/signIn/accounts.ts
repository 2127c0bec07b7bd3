/*
 * Holds the rules for accounts: which emails and passwords are accepted, who owns an address, and
 * when sessions end. Lookups read the shared `table`, while changes end in `store`, which commits
 * the whole account under its uid instead of setting it in the map itself. Hashing is slow and
 * awaited, so state that could change meanwhile is read after it, with no further await before the
 * commit. Failures are thrown as `SignInFault`.
 */
import { randomBytes } from 'node:crypto'
import type { Records } from '../storage/records'
import { hashPassword, isPassword, type PasswordHash } from './passwords'

export interface Account {
  uid: string
  /** The API key that the app gave. Each has its own accounts. */
  project: string
  email: string
  emailVerified: boolean
  password: PasswordHash
  /** Counts the passwords so far. */
  session: number
  createdAt: number
  lastLoginAt: number
}

/** Its message is one of the codes by which the client's sign-in part tells faults apart. */
export class SignInFault extends Error {}

const MIN_PASSWORD = 6

function checkPassword(password: unknown): asserts password is string {
  // An empty string counts as missing, not as weak: '' gives MISSING_PASSWORD, 'short' with its 5
  // characters gives WEAK_PASSWORD.
  if (typeof password !== 'string' || !password) throw new SignInFault('MISSING_PASSWORD')
  if (password.length < MIN_PASSWORD) {
    throw new SignInFault(`WEAK_PASSWORD : Password should be at least ${MIN_PASSWORD} characters`)
  }
}

/**
 * Lower case lets `find` compare with `===`. The pattern wants one @ with text and no spaces on
 * both sides, so `a@b` passes and `a@b@c` doesn't.
 */
export function readEmail(email: unknown): string {
  if (typeof email !== 'string' || !email) throw new SignInFault('MISSING_EMAIL')
  if (!/^[^\s@]+@[^\s@]+$/.test(email)) throw new SignInFault('INVALID_EMAIL')
  return email.toLowerCase()
}

export class Accounts {
  constructor(
    private readonly table: Map<string, Account>,
    private readonly records: Records,
    private readonly now: () => number,
    private readonly onNewPassword: (uid: string) => void,
  ) {}

  get = (uid: string) => this.table.get(uid)

  /**
   * Walks through the accounts, and expects an address that `readEmail` has already put in lower
   * case.
   */
  find(project: string, email: string) {
    for (const account of this.table.values()) {
      if (account.email === email && account.project === project) return account
    }
    return undefined
  }

  async create(project: string, givenEmail: unknown, password: unknown): Promise<Account> {
    const email = readEmail(givenEmail)
    checkPassword(password)
    const hash = await hashPassword(password)
    // Checked after the hash is ready. Of two sign-ups for one address that hash at the same time,
    // the later one finds the other's account here; an earlier check would let both through.
    this.checkFree(project, email)
    const now = this.now()
    return this.store({
      uid: randomBytes(14).toString('hex'),
      project,
      email,
      emailVerified: false,
      password: hash,
      session: 1,
      createdAt: now,
      lastLoginAt: now,
    })
  }

  async signIn(project: string, givenEmail: unknown, password: unknown): Promise<Account> {
    const email = readEmail(givenEmail)
    if (typeof password !== 'string' || !password) throw new SignInFault('MISSING_PASSWORD')
    const account = this.find(project, email)
    // One answer for both: it doesn't tell who has an account.
    if (!account || !(await isPassword(password, account.password))) {
      throw new SignInFault('INVALID_LOGIN_CREDENTIALS')
    }
    // `change` reads the account again, as it may have been altered or deleted while the password
    // was compared.
    return this.change(account.uid, { lastLoginAt: this.now() })
  }

  /** Both changes or neither. A new password ends all other sessions. */
  async changeCredentials(uid: string, { email, password }: { email?: unknown; password?: unknown }) {
    const changes: Partial<Account> = {}
    if (password !== undefined) {
      checkPassword(password)
      changes.password = await hashPassword(password)
    }
    // Read after the hashing, so that the count starts from the current session: two changes at
    // once from session 1 lead to 2 and 3.
    const account = this.current(uid)
    if (changes.password) changes.session = account.session + 1
    if (email !== undefined) {
      const newEmail = readEmail(email)
      this.checkFree(account.project, newEmail, uid)
      // Giving the same address again keeps it verified.
      if (newEmail !== account.email) Object.assign(changes, { email: newEmail, emailVerified: false })
    }
    const changed = this.change(uid, changes)
    if (changes.password) this.onNewPassword(uid)
    return changed
  }

  /** After the mail to this address was answered. */
  verifyEmail(uid: string, email: string) {
    // The address may have been taken since the mail was sent. The account's own address passes,
    // because its uid is the same.
    this.checkFree(this.current(uid).project, email, uid)
    return this.change(uid, { email, emailVerified: true })
  }

  private current(uid: string) {
    const account = this.table.get(uid)
    if (!account) throw new SignInFault('USER_NOT_FOUND')
    return account
  }

  private checkFree(project: string, email: string, uid?: string) {
    const owner = this.find(project, email)
    if (owner && owner.uid !== uid) throw new SignInFault('EMAIL_EXISTS')
  }

  /**
   * Given fields replace the current ones, even with undefined, so callers must leave out what
   * should stay.
   */
  private change = (uid: string, changes: Partial<Account>) =>
    this.store({ ...this.current(uid), ...changes })

  private store(account: Account) {
    this.records.commit([['accounts', account.uid, account]])
    return account
  }
}
