import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto'

export interface PasswordHash {
  salt: string
  hash: string
}

// Not the synchronous one: it would stop every listener for the time of a sign-in.
const deriveNow = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) => {
    scrypt(password.normalize(), salt, 32, (error, key) => (error ? reject(error) : resolve(key)))
  })

/** Node has four threads, and everybody's answers wait for the disk, which needs one. */
const lanes: Promise<unknown>[] = [1, 2, 3].map(() => Promise.resolve())
let turns = 0

function derive(password: string, salt: Buffer): Promise<Buffer> {
  const lane = turns++ % lanes.length
  const key = lanes[lane]!.then(() => deriveNow(password, salt))
  lanes[lane] = key.catch(() => {})
  return key
}

export async function hashPassword(password: string): Promise<PasswordHash> {
  const salt = randomBytes(16)
  const hash = await derive(password, salt)
  return { salt: salt.toString('base64'), hash: hash.toString('base64') }
}

export async function isPassword(password: string, { salt, hash }: PasswordHash) {
  return timingSafeEqual(await derive(password, Buffer.from(salt, 'base64')), Buffer.from(hash, 'base64'))
}
