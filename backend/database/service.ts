import type { ServerResponse } from 'node:http'
import { describeFault, Fault } from '../faults'
import { sendJson, type Call } from '../http'
import type { Caller } from './access'
import { createCalls, type CallBody } from './calls'
import { Channel, frame } from './channel'
import type { Database } from './database'
import { createGrpcService } from './grpc'
import { createOutbox } from './outbox'
import { createStreams, type StreamKind } from './streams'

// Clients ask in two ways: single calls (transactions, counts), and streams for listeners and queued writes. Browsers make
// both over HTTP/1, phones and servers over gRPC.

interface Options {
  database: Database
  /** Throws when the token is no longer good. */
  authenticate(authorization: string | undefined): Caller
  /** Resolves once everything so far is on disk. */
  settle(): Promise<void>
  onSent?: (message: object) => void
}

export function createDatabaseService({ database, authenticate, settle, onSent }: Options) {
  const post = createOutbox(settle)
  const streams = createStreams(database, authenticate)
  const calls = createCalls(database)
  const grpc = createGrpcService({ streams, calls, authenticate, post })
  const channels = new Map<string, Channel>()

  const openChannel = (kind: StreamKind, form: URLSearchParams, response: ServerResponse) => {
    // The opening POST carries the usual headers in its body, which spares browsers a preflight request.
    const authorization = /^authorization:\s*(.*)$/im.exec(form.get('headers') ?? '')?.[1]
    const channel = new Channel(post, () => channels.delete(channel.id))
    channels.set(channel.id, channel)
    response.end(frame(JSON.stringify([[0, ['c', channel.id, '', 8, 12, 30_000]]]))) // protocol versions, and our longest silence in ms
    channel.start(sendOn => {
      const send = (message: object) => {
        onSent?.(message)
        sendOn(message)
      }
      return streams.open({
        ...{ kind, authorization, send },
        unread: () => channel.unread,
        end: () => channel.close(),
      })
    })
    channel.receive(form)
  }

  const callChannel = (kind: StreamKind, { url, body }: Call, response: ServerResponse) => {
    const query = url.searchParams
    const form = new URLSearchParams(body)
    response.setHeader('Content-Type', 'text/plain; charset=utf-8')
    response.setHeader('X-Content-Type-Options', 'nosniff') // or browsers hold back the first bytes to guess the type
    if (!query.has('SID')) return openChannel(kind, form, response)

    const channel = channels.get(query.get('SID') ?? '')
    if (!channel) {
      response.statusCode = 400
      return response.end('Error: Unknown SID') // the client looks for these words (not at the start) and opens a new channel
    }
    if (query.get('TYPE') === 'terminate') {
      channel.end()
      return response.end()
    }
    const confirmed = Number(query.get('AID') ?? 0)
    channel.confirm(confirmed)
    if (query.get('RID') === 'rpc') {
      const beat = Number(query.get('TO')) || undefined
      return channel.attach(response, confirmed, query.get('CI') === '1', beat)
    }
    channel.receive(form)
    response.end(frame(JSON.stringify([channel.hasBackChannel ? 1 : 0, channel.last, 0])))
  }

  const runMethod = ({ url, body, authorization }: Call) => {
    const [, parent = '', method = ''] = /^\/v1\/(.+):(\w+)$/s.exec(decodeURIComponent(url.pathname)) ?? []
    const name =
      method === 'batchGet' ? 'BatchGetDocuments' : method.charAt(0).toUpperCase() + method.slice(1)
    const run = Object.hasOwn(calls, name) ? calls[name] : undefined
    if (!run) throw new Fault('NOT_FOUND', `No such call: ${url.pathname}`)
    return run(authenticate(authorization), { parent, ...(JSON.parse(body) as CallBody) })
  }
  const callMethod = (call: Call, response: ServerResponse) => {
    let status = 200
    let result: unknown
    try {
      result = runMethod(call)
      onSent?.(result as object)
    } catch (error) {
      const described = describeFault(error)
      status = described.code
      result = { error: described }
    }
    post(() => sendJson(response, status, result))
  }

  return {
    handle(call: Call, response: ServerResponse) {
      const kind = /Firestore\/(Listen|Write)\/channel$/.exec(call.url.pathname)?.[1]
      if (kind) callChannel(kind as StreamKind, call, response)
      else callMethod(call, response)
    },
    /** Takes over a connection that speaks HTTP/2. */
    connect: grpc.connect,
    dismiss: streams.dismiss,
    close() {
      grpc.close()
      for (const channel of [...channels.values()]) channel.close()
    },
  }
}
