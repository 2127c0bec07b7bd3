import type { ServerResponse } from 'node:http'
import { describeFault, Fault } from '../faults'
import { sendJson, type Call } from '../http'
import { checkRead, type Caller } from './access'
import { Channel, frame } from './channel'
import { nextTime } from './clock'
import type { Database } from './database'
import { openListenStream } from './listenStream'
import type { Aggregation, StructuredQuery, Write } from './protocol'
import { aggregate, readQuery } from './query'
import { openWriteStream } from './writeStream'

// Clients ask in two ways: single calls (transactions, counts), and a streaming channel for listeners and queued writes.

interface CallBody {
  writes: Write[]
  documents: string[]
  structuredQuery: StructuredQuery
  structuredAggregationQuery: { structuredQuery: StructuredQuery; aggregations: Aggregation[] }
}

interface Options {
  database: Database
  /** Throws when the token is no longer good. */
  authenticate(authorization: string | undefined): Caller
  /** Makes sure that everything so far is on disk. */
  settle(): void
}

export function createDatabaseService({ database, authenticate, settle }: Options) {
  const channels = new Map<string, { channel: Channel; caller: Caller | undefined }>()

  const runQuery = (caller: Caller, parent: string, structuredQuery: StructuredQuery) => {
    const query = readQuery(parent, structuredQuery)
    checkRead(caller, query.collection)
    return query.run(database.documents)
  }
  const methods: Record<string, (caller: Caller, parent: string, body: CallBody) => unknown> = {
    commit: (caller, _, { writes }) => database.commit(caller, writes),
    batchGet: (caller, _, { documents }) =>
      documents.map(name => {
        checkRead(caller, name)
        const found = database.documents.get(name)
        return { ...(found ? { found } : { missing: name }), readTime: nextTime() }
      }),
    runQuery: (caller, parent, { structuredQuery }) =>
      runQuery(caller, parent, structuredQuery).map(document => ({ document, readTime: nextTime() })),
    runAggregationQuery(caller, parent, { structuredAggregationQuery }) {
      const documents = runQuery(caller, parent, structuredAggregationQuery.structuredQuery)
      const aggregateFields = Object.fromEntries(
        structuredAggregationQuery.aggregations.map(part => [part.alias, aggregate(documents, part)]),
      )
      return [{ result: { aggregateFields }, readTime: nextTime() }]
    },
  }

  const openChannel = (rpc: string, form: URLSearchParams, response: ServerResponse) => {
    // The opening POST carries the usual headers in its body, which spares browsers a preflight request. Clients open new
    // streams when the user changes, so the token is checked only here.
    const authorization = /^authorization:\s*(.*)$/im.exec(form.get('headers') ?? '')?.[1]
    const channel = new Channel(settle, () => channels.delete(channel.id))
    const entry: { channel: Channel; caller: Caller | undefined } = { channel, caller: undefined }
    channels.set(channel.id, entry)
    response.end(frame([[0, ['c', channel.id, '', 8, 12, 30_000]]])) // protocol versions, and our longest silence in ms
    channel.start(send => {
      entry.caller = authenticate(authorization)
      return (rpc === 'Listen' ? openListenStream : openWriteStream)(database, entry.caller, send)
    })
    channel.receive(form)
  }

  const callChannel = (rpc: string, { url, body }: Call, response: ServerResponse) => {
    const query = url.searchParams
    const form = new URLSearchParams(body)
    response.setHeader('Content-Type', 'text/plain; charset=utf-8')
    if (!query.has('SID')) return openChannel(rpc, form, response)

    const channel = channels.get(query.get('SID') ?? '')?.channel
    if (!channel) {
      response.statusCode = 400
      return response.end('Error: Unknown SID') // the client looks for these words (not at the start) and opens a new channel
    }
    if (query.get('TYPE') === 'terminate') {
      channel.close()
      return response.end()
    }
    const confirmed = Number(query.get('AID') ?? 0)
    channel.confirm(confirmed)
    if (query.get('RID') === 'rpc') {
      const beat = Number(query.get('TO')) || undefined
      return channel.attach(response, confirmed, query.get('CI') === '1', beat)
    }
    channel.receive(form)
    response.end(frame([channel.hasBackChannel ? 1 : 0, channel.last, 0]))
  }

  const runMethod = ({ url, body, authorization }: Call) => {
    const [, parent = '', method = ''] = /^\/v1\/(.+):(\w+)$/s.exec(decodeURIComponent(url.pathname)) ?? []
    const run = Object.hasOwn(methods, method) ? methods[method] : undefined
    if (!run) throw new Fault('NOT_FOUND', `No such call: ${url.pathname}`)
    return run(authenticate(authorization), parent, JSON.parse(body) as CallBody)
  }
  const callMethod = (call: Call, response: ServerResponse) => {
    let status = 200
    let result: unknown
    try {
      result = runMethod(call)
    } catch (error) {
      const described = describeFault(error)
      status = described.code
      result = { error: described }
    }
    settle()
    sendJson(response, status, result)
  }

  return {
    handle(call: Call, response: ServerResponse) {
      const rpc = /Firestore\/(Listen|Write)\/channel$/.exec(call.url.pathname)?.[1]
      if (rpc) callChannel(rpc, call, response)
      else callMethod(call, response)
    },
    /** Ends the streams of a user who is gone. */
    dismiss(uid: string) {
      for (const { channel, caller } of [...channels.values()]) {
        if (typeof caller === 'object' && caller.uid === uid) channel.close()
      }
    },
    close() {
      for (const { channel } of [...channels.values()]) channel.close()
    },
  }
}
