import { createHash } from 'node:crypto'
import { rm } from 'node:fs/promises'
import { connect, createServer, type Server } from 'node:net'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

const listen = (path: string) =>
  new Promise<Server>((done, reject) => {
    const server = createServer(socket => socket.end())
    server.once('error', reject).listen(path, () => done(server.unref()))
  })

const isAnswered = (path: string) =>
  new Promise<boolean>(done => {
    const socket = connect(path, () => done(true))
    socket.once('error', () => done(false)).once('connect', () => socket.destroy())
  })

/**
 * Two processes writing the same folder would spoil it. The lock is a socket, not a file with a process id: it dies with
 * its process, however that ends. The returned function gives the folder free.
 */
export async function lockFolder(folder: string): Promise<() => Promise<void>> {
  const name = `tovrin-${createHash('sha256').update(resolve(folder)).digest('hex').slice(0, 16)}`
  const path = process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), `${name}.sock`)
  let server: Server
  try {
    server = await listen(path)
  } catch {
    if (await isAnswered(path))
      throw new Error(`Another back end is using the data folder ${folder}. Is Tovrin running already?`)
    await rm(path, { force: true }) // left by a process that was killed
    server = await listen(path)
  }
  return () => new Promise(done => server.close(() => done()))
}
