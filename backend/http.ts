import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'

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
const MAX_BODY = 32 * 1024 * 1024

/**
 * Only pages that come from this machine get an answer, and only under its own names: else any site that the developer
 * visits could reach the data, by asking for it directly or by pointing a name of its own at this machine.
 */
function isLocal({ headers }: IncomingMessage) {
  const page = headers.origin === undefined ? undefined : /^https?:\/\/(.*)$/.exec(headers.origin)?.[1]
  return loopback.test(headers.host ?? '') && (headers.origin === undefined || loopback.test(page ?? ''))
}

async function readBody(request: IncomingMessage) {
  let body = ''
  for await (const part of request.setEncoding('utf8')) {
    body += part
    if (body.length > MAX_BODY) throw new Error('Request too large')
  }
  return body
}

async function answer(
  request: IncomingMessage,
  response: ServerResponse,
  handle: (call: Call, response: ServerResponse) => unknown,
) {
  if (!isLocal(request)) {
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

/** Port 0 takes any free port. When `handle` throws, the connection is cut, which clients take for a network fault. */
export async function listen(
  port: number,
  handle: (call: Call, response: ServerResponse) => unknown,
): Promise<Listener> {
  const server = createServer((request, response) => {
    answer(request, response, handle).catch((error: NodeJS.ErrnoException) => {
      if (error.code !== 'ECONNRESET') console.error(error) // that one only means that the client left
      response.destroy()
    })
  })
  server.keepAliveTimeout = 120_000 // a client may just be reusing a connection that we close
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve)
  })
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise(resolve => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}

export function sendJson(response: ServerResponse, status: number, content: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json' }).end(JSON.stringify(content))
}
