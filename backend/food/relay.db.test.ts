/*
 * Tests the relay over real HTTP. A local server plays the food service and records what reaches
 * it, a test back end gets an account that points there, and a newly signed-up client supplies the
 * token. The tests then compare what the app is told with what the service received.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { signUpClient } from '../testing/client'
import { startTestBackend } from '../testing/startTestBackend'

interface Received {
  request: string
  headers: IncomingHttpHeaders
  body: string
}

/** A back end with a key, and the food service that it asks. */
async function startRelay(answer: { status: number; headers?: Record<string, string> }) {
  // The tests get this array while it is still empty and the server fills it later, so they must
  // await their calls before they look into it.
  const received: Received[] = []
  const service = createServer(async (request, response) => {
    let body = ''
    for await (const part of request) body += part
    received.push({ request: `${request.method} ${request.url}`, headers: request.headers, body })
    response.writeHead(answer.status, answer.headers).end('{"foods":[]}')
  })
  // Port 0 lets the system pick a free port, so the address can be read only once the server
  // listens.
  await new Promise<void>(resolve => service.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => void service.close())
  const address = `http://127.0.0.1:${(service.address() as AddressInfo).port}/v2`
  const { ports } = await startTestBackend({ foodAccount: { address, key: 'secret', id: 'tovrin' } })
  const { user } = await signUpClient({ ports })
  const authorization = `Bearer ${await user.getIdToken()}`
  // A test's own headers come last, so that it can replace the valid token.
  const ask = (path: string, init: RequestInit = {}) =>
    fetch(`http://127.0.0.1:${ports.food}${path}`, { ...init, headers: { authorization, ...init.headers } })
  return { received, ask, uid: user.uid }
}

test('only what a lifter asks goes on to the food service, in their name and with the key of the back end', async () => {
  const { received, ask, uid } = await startRelay({ status: 200 })
  const headers = { 'x-app-key': 'mine', 'x-remote-user-id': 'somebody', 'x-other': '1', cookie: 'a=b' }
  const answer = await ask('/v2/search/item?upc=1%262&admin=1', { headers })
  expect(await answer.json()).toEqual({ foods: [] })
  const body = JSON.stringify({ query: 'two eggs', timezone: 'x' })
  await ask('/v2/natural/nutrients?admin=1', { method: 'POST', body, headers })
  await ask('/v2/search/instant?query=rice&detailed=false')

  // `1%262` is the text "1&2": unless it is encoded again, the 2 would start a parameter of its
  // own. The order is certain because each call was awaited before the next.
  expect(received.map(({ request, body }) => `${request} ${body}`)).toEqual([
    'GET /v2/search/item?upc=1%262 ',
    'POST /v2/natural/nutrients {"query":"two eggs"}',
    'GET /v2/search/instant?query=rice&claims=true&detailed=true ',
  ])
  for (const { headers } of received) {
    expect(headers).toMatchObject({ 'x-app-key': 'secret', 'x-app-id': 'tovrin', 'x-remote-user-id': uid })
    expect(headers).not.toHaveProperty('authorization')
    expect(headers).not.toHaveProperty('cookie')
    expect(headers).not.toHaveProperty('x-other')
  }
})

test('nothing else goes on', async () => {
  const { received, ask } = await startRelay({ status: 200 })
  // `fetch` resolves the dots of the third path before it sends it, so "/v2/me" arrives. In the
  // fourth the encoded slashes keep the path in one piece, and it arrives as written.
  const calls = [
    ask('/v2/search/instant?query=rice', { headers: { authorization: '' } }),
    ask('/v2/search/instant?query=rice', { headers: { authorization: 'Bearer a.b.c' } }),
    ask('/v2/search/item/../../me?upc=1'),
    ask('/v2/search/item%2f..%2fme?upc=1'),
    ask('/v2/search/instant', { method: 'POST', body: '{"query":"rice"}' }),
    ask('/v2/natural/nutrients', { method: 'POST', body: '{"query":["rice"]}' }),
    ask(`/v2/search/instant?query=${'a'.repeat(2000)}`),
  ]
  // `Promise.all` keeps the order of the calls, whichever ends first.
  expect((await Promise.all(calls)).map(({ status }) => status)).toEqual([401, 401, 404, 404, 404, 400, 400])
  expect(received).toEqual([])
})

test.each([
  { status: 404, told: 404 },
  { status: 401, told: 503 },
  { status: 302, headers: { location: '/v2/elsewhere' }, told: 503 },
])('an answer with $status reaches the app as $told', async ({ told, ...answer }) => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { received, ask } = await startRelay(answer)
  expect((await ask('/v2/search/item?upc=1')).status).toBe(told)
  // One request means that the redirect wasn't followed and that no failure was tried again.
  expect(received).toHaveLength(1)
})
