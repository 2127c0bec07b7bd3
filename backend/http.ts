import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { createServer as createGate, type AddressInfo, type Socket } from 'node:net'
import { pipeline, Readable } from 'node:stream'

export interface Call {
  method: string
  url: URL
  authorization: string | undefined
  body: string
}
export interface Listener {
  port: number
  close(): Promise<void>
}

const loopback = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/
/** A browser sends all changes that wait for the line at once, in a form that makes some of them thirty times as long. */
const MAX_BODY = 400 * 1024 * 1024
const MAX_USUAL_BODY = 32 * 1024 * 1024
const MAX_SILENCE = 10_000
let newestLargeBody = Promise.resolve()

/**
 * Only pages that come from this machine get an answer, and only under its own names: else any site that the developer
 * visits could reach the data, by asking for it directly or by pointing a name of its own at this machine. Phones name no
 * page, and may use this machine's address.
 */
function isLocal({ headers: { host = '', origin } }: IncomingMessage, phoneAddress: string | undefined) {
  if (origin === undefined) return loopback.test(host) || host.replace(/:\d+$/, '') === phoneAddress
  return loopback.test(host) && loopback.test(/^https?:\/\/(.*)$/.exec(origin)?.[1] ?? '')
}

/** Large bodies are read one at a time, or a few would fill the memory. Resolves to what ends the turn. */
async function takeTurn() {
  const before = newestLargeBody
  let end = () => {}
  newestLargeBody = new Promise(resolve => (end = resolve))
  await before
  return end
}

export async function readBody(request: Readable) {
  let body = ''
  let endTurn: (() => void) | undefined
  const cutOffLater = () => setTimeout(() => request.destroy(), MAX_SILENCE)
  let timer = cutOffLater()
  try {
    for await (const part of request.setEncoding('utf8')) {
      clearTimeout(timer)
      body += part
      if (body.length > MAX_BODY) throw new Error('Request too large')
      if (body.length > MAX_USUAL_BODY) endTurn ??= await takeTurn() // the client's line stands still meanwhile
      timer = cutOffLater()
    }
    return body
  } finally {
    clearTimeout(timer)
    endTurn?.()
  }
}

async function answer(
  request: IncomingMessage,
  response: ServerResponse,
  handle: (call: Call, response: ServerResponse) => unknown,
  phoneAddress: string | undefined,
) {
  if (!isLocal(request, phoneAddress)) {
    response.writeHead(403).end('Only for pages of this machine')
    return
  }
  const { origin } = request.headers
  if (origin !== undefined) {
    response.setHeader('Access-Control-Allow-Origin', origin)
    response.setHeader('Access-Control-Allow-Credentials', 'true')
    response.setHeader('Vary', 'Origin')
  }
  if (request.method === 'OPTIONS') {
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST')
    response.setHeader(
      'Access-Control-Allow-Headers',
      request.headers['access-control-request-headers'] ?? '',
    )
    response.setHeader('Access-Control-Max-Age', '7200')
    response.end()
    return
  }
  const url = new URL(request.url ?? '/', 'http://localhost')
  const { method = 'GET', headers } = request
  await handle({ method, url, authorization: headers.authorization, body: await readBody(request) }, response)
}

/** Gives each connection to the side whose protocol it speaks: every HTTP/2 connection begins with "PRI". */
function openGate(serveHttp1: (socket: Socket) => void, serveHttp2 = serveHttp1) {
  const sockets = new Set<Socket>()
  const gate = createGate({ noDelay: true }, socket => {
    sockets.add(socket)
    socket.on('close', () => sockets.delete(socket))
    socket.on('error', () => socket.destroy())
    let start = Buffer.alloc(0)
    const look = (part: Buffer) => {
      start = Buffer.concat([start, part])
      if (start.length < 3) return
      socket.off('data', look).pause().unshift(start)
      if (start.toString('latin1', 0, 3) === 'PRI') return serveHttp2(socket)
      serveHttp1(socket)
      process.nextTick(() => socket.resume())
    }
    socket.on('data', look)
  })
  return { gate, sockets }
}

/** Port 0 takes any free port. When `handle` throws, the connection is cut, which clients take for a network fault. */
export async function listen(
  port: number,
  handle: (call: Call, response: ServerResponse) => unknown,
  serveHttp2?: (socket: Socket) => void,
  /** This machine's address on the network, when phones there may come in as well. */
  phoneAddress?: string,
): Promise<Listener> {
  const server = createServer((request, response) => {
    answer(request, response, handle, phoneAddress).catch((error: NodeJS.ErrnoException) => {
      const hasLeft = ['ECONNRESET', 'ERR_STREAM_PREMATURE_CLOSE'].includes(error.code ?? '')
      if (!hasLeft) console.error(error)
      response.destroy()
    })
  })
  server.keepAliveTimeout = 120_000 // a client may just be reusing a connection that we close
  const gates = ['127.0.0.1', ...(phoneAddress ? [phoneAddress] : [])].map(host => ({
    host,
    ...openGate(socket => server.emit('connection', socket), serveHttp2),
  }))
  let taken = port // all addresses share the port that the first one got
  for (const { host, gate } of gates) {
    await new Promise<void>((resolve, reject) => {
      gate.once('error', reject).listen(taken, host, resolve)
    })
    taken = (gate.address() as AddressInfo).port
  }
  const close = ({ gate, sockets }: (typeof gates)[number]) =>
    new Promise<void>(resolve => {
      gate.close(() => resolve())
      for (const socket of sockets) socket.destroy()
    })
  return { port: taken, close: async () => void (await Promise.all(gates.map(close))) }
}

const PART = 1024 * 1024

function* listInParts(items: unknown[]) {
  let part = '['
  for (const [i, item] of items.entries()) {
    part += (i ? ',' : '') + JSON.stringify(item)
    if (part.length < PART) continue
    yield part
    part = ''
  }
  yield part + ']'
}

/** Lists go out in parts, as fast as the client reads: a whole one could be longer than any text can be. */
export function sendJson(response: ServerResponse, status: number, content: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json' })
  if (Array.isArray(content)) pipeline(Readable.from(listInParts(content)), response, () => {})
  else response.end(JSON.stringify(content))
}
