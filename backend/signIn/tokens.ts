import { createHmac, timingSafeEqual } from 'node:crypto'
import type { Account } from './accounts'

/** An hour, as clients expect. */
export const ID_TOKEN_SECONDS = 3600

interface Claims {
  sub: string
  /** When the password was last given, in seconds. */
  auth_time: number
  /** Changes with the password: tokens from before can't be renewed. */
  session: number
  exp?: number
}

const encode = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url')

/** Signs and reads the two kinds of token. A refresh token is no ID token, nor the other way round. */
export class Tokens {
  constructor(
    private readonly key: Buffer,
    private readonly now: () => number,
  ) {}

  issue(account: Account, authTime: number) {
    const { uid, project, email, emailVerified, session } = account
    const seconds = Math.floor(this.now() / 1000)
    const claims: Claims = { sub: uid, auth_time: authTime, session }
    const idToken = this.sign('JWT', {
      ...claims,
      iss: `https://securetoken.google.com/${project}`,
      aud: project,
      user_id: uid,
      email,
      email_verified: emailVerified,
      iat: seconds,
      exp: seconds + ID_TOKEN_SECONDS,
      firebase: { sign_in_provider: 'password', identities: { email: [email] } },
    })
    return { idToken, refreshToken: this.sign('refresh', claims) }
  }

  read(kind: 'JWT' | 'refresh', token: string): Claims | undefined {
    const [header = '', body = '', signature = ''] = token.split('.')
    const expected = this.signature(`${header}.${body}`)
    const given = Buffer.from(signature, 'base64url')
    if (header !== this.header(kind) || given.length !== expected.length) return undefined
    if (!timingSafeEqual(given, expected)) return undefined
    return JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims
  }

  isExpired = ({ exp }: Claims) => exp !== undefined && exp * 1000 <= this.now()

  private header = (kind: string) => encode({ alg: 'HS256', typ: kind })

  private signature = (text: string) => createHmac('sha256', this.key).update(text).digest()

  private sign(kind: string, claims: object) {
    const text = `${this.header(kind)}.${encode(claims)}`
    return `${text}.${this.signature(text).toString('base64url')}`
  }
}
