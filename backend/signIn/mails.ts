import { createHash, randomBytes } from 'node:crypto'
import type { Records } from '../storage/records'
import { SignInFault, type Account } from './accounts'

export type MailKind = 'VERIFY_EMAIL' | 'PASSWORD_RESET' | 'VERIFY_AND_CHANGE_EMAIL'

export interface Mail {
  to: string
  kind: MailKind
  /** Opens the page that does what the mail is about. */
  link: string
  /** The same permission, for the client's own `applyActionCode` and `confirmPasswordReset`. */
  code: string
}

export interface StoredCode {
  kind: MailKind
  uid: string
  /** The account's address when the mail was sent. */
  email: string
  newEmail?: string
  /** The account's session when the mail was sent. */
  session: number
  expires: number
}

const subjects: Record<MailKind, string> = {
  VERIFY_EMAIL: 'Verify your email address',
  PASSWORD_RESET: 'Reset your password',
  VERIFY_AND_CHANGE_EMAIL: 'Verify your new email address',
}
const DAY = 24 * 3600 * 1000
const KEPT_MAILS = 1000

const keyOf = (code: string) => createHash('sha256').update(code).digest('base64url')

/** Sends mails by printing them. Their codes work once, for a day. */
export class Mails {
  readonly sent: Mail[] = []

  constructor(
    private readonly codes: Map<string, StoredCode>,
    private readonly records: Records,
    private readonly now: () => number,
    private readonly linkOf: (code: string) => string,
    private readonly log: (line: string) => void,
  ) {}

  send(kind: MailKind, { uid, email, session }: Account, newEmail?: string) {
    const code = randomBytes(24).toString('base64url')
    const stored: StoredCode = { kind, uid, email, newEmail, session, expires: this.now() + DAY }
    const outdated = [...this.codes].filter(([, { expires }]) => expires < this.now())
    this.records.commit([
      ['codes', keyOf(code), stored],
      ...outdated.map(([key]): ['codes', string, undefined] => ['codes', key, undefined]),
    ])
    const mail: Mail = { to: newEmail ?? email, kind, link: this.linkOf(code), code }
    this.sent.push(mail)
    if (this.sent.length > KEPT_MAILS) this.sent.shift()
    this.log(`Mail to ${mail.to}: ${subjects[kind]}\n  ${mail.link}`)
  }

  read(code: unknown): StoredCode {
    const stored = typeof code === 'string' ? this.codes.get(keyOf(code)) : undefined
    if (!stored) throw new SignInFault('INVALID_OOB_CODE')
    if (stored.expires < this.now()) throw new SignInFault('EXPIRED_OOB_CODE')
    return stored
  }

  spend(code: string) {
    this.records.commit([['codes', keyOf(code), undefined]])
  }
}
