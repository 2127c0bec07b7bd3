/*
 * Puts a small TCP server in front of each back-end port, so that a test can break the connection
 * while the services run on. While a line works, its server pipes each connection to the target
 * and back. A change of state drops the open connections and decides what happens to new ones.
 * connect opens four such lines and switches them together.
 */
import net, { type AddressInfo, type Socket } from 'node:net'

type State = 'works' | 'is cut' | 'is silent'

/** A line to a port of this machine that can be cut, as when a lifter walks into a cellar, or connect without an answer. */
async function openLine(target: number) {
  const sockets = new Set<Socket>()
  let state: State = 'works'
  const server = net.createServer(near => {
    if (state === 'is cut') return near.destroy()
    if (state === 'is silent') {
      sockets.add(near)
      // Kept in the set though it is never answered, so that the next change or close can end it.
      near.on('error', () => {}).on('close', () => sockets.delete(near))
      return
    }
    const far = net.connect(target, '127.0.0.1')
    for (const [socket, other] of [
      [near, far],
      [far, near],
    ] as const) {
      sockets.add(socket)
      // Without a listener, an error on a socket would be thrown and end the process.
      socket.on('error', () => {})
      socket.on('close', () => {
        sockets.delete(socket)
        // pipe passes on a normal end but not a broken connection, so the other side is closed by
        // hand.
        other.destroy()
      })
      socket.pipe(other)
    }
  })
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  return {
    port: (server.address() as AddressInfo).port,
    become(next: State) {
      state = next
      // Also done when the line works again, so that clients stuck on a silent connection have to
      // make a new one.
      sockets.forEach(socket => socket.destroy())
    },
    close() {
      // server.close waits for open connections to end, so they are ended first.
      sockets.forEach(socket => socket.destroy())
      server.close()
    },
  }
}

export interface Ports {
  database: number
  auth: number
  functions: number
  food: number
}

/** The lines to all services of the back end. */
export async function connect(ports: Ports) {
  const [database, auth, functions, food] = await Promise.all([
    openLine(ports.database),
    openLine(ports.auth),
    openLine(ports.functions),
    openLine(ports.food),
  ])
  const all = [database, auth, functions, food]
  return {
    ports: { database: database.port, auth: auth.port, functions: functions.port, food: food.port },
    cut: () => all.forEach(line => line.become('is cut')),
    silence: () => all.forEach(line => line.become('is silent')),
    restore: () => all.forEach(line => line.become('works')),
    close: () => all.forEach(line => line.close()),
  }
}
