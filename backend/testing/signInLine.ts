import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { text } from 'node:stream/consumers'

type Forward = () => Promise<Response>

/**
 * The line between the app and the sign-in service, for tests in which it loses something. Import this before anything
 * of the app, which connects as it loads.
 */
export const signInLine: { answer: (path: string, forward: Forward) => Promise<Response> } = {
  answer: (_path, forward) => forward(),
}

const { auth } = globalThis.BACKEND_PORTS!

const server = createServer(async (request, response) => {
  const { url = '/', method, headers } = request
  const body = await text(request)
  const forward = () =>
    fetch(`http://127.0.0.1:${auth}${url}`, {
      method,
      headers: { 'content-type': headers['content-type'] ?? 'application/json' },
      body: body || undefined,
    })
  try {
    const answer = await signInLine.answer(url, forward)
    response.writeHead(answer.status, { 'content-type': 'application/json' }).end(await answer.text())
  } catch {
    response.destroy()
  }
}).unref()
await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))

globalThis.BACKEND_PORTS = { ...globalThis.BACKEND_PORTS!, auth: (server.address() as AddressInfo).port }
