import { SignInFault, type Accounts } from './accounts'
import type { Mails, StoredCode } from './mails'

/** What the links in mails do, be it through their page or through the client. */
export class CodeActions {
  constructor(
    private readonly accounts: Accounts,
    private readonly mails: Mails,
  ) {}

  /** The code's mail, as long as it still fits the account. A new password ends all older mails for one. */
  read(code: unknown): StoredCode {
    const stored = this.mails.read(code)
    const account = this.accounts.get(stored.uid)
    const isOutdated = stored.kind === 'PASSWORD_RESET' && account?.session !== stored.session
    if (account?.email !== stored.email || isOutdated) throw new SignInFault('INVALID_OOB_CODE')
    return stored
  }

  verify(code: string) {
    const { kind, uid, email, newEmail } = this.read(code)
    if (kind === 'PASSWORD_RESET') throw new SignInFault('INVALID_OOB_CODE')
    const account = this.accounts.verifyEmail(uid, newEmail ?? email)
    this.mails.spend(code)
    return account
  }

  async resetPassword(code: string, password: unknown) {
    const { kind, uid, email } = this.read(code)
    if (kind !== 'PASSWORD_RESET') throw new SignInFault('INVALID_OOB_CODE')
    await this.accounts.changeCredentials(uid, { password: password ?? '' })
    this.mails.spend(code)
    return this.accounts.verifyEmail(uid, email) // who reads its mails owns the address
  }
}
