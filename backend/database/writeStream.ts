import { randomUUID } from 'node:crypto'
import type { Caller } from './access'
import type { Stream } from './streams'
import type { Database } from './database'
import type { Write } from './protocol'

export function openWriteStream(database: Database, caller: Caller, send: (message: object) => void): Stream {
  const streamToken = btoa(randomUUID()) // clients insist on one and send it back
  return {
    // The first message only opens the stream. An error ends it: the client drops the refused write and opens a new one.
    receive(message) {
      const { writes } = message as { writes?: Write[] }
      send(
        writes
          ? { streamToken, ...database.commit(caller, writes) }
          : { streamToken, streamId: randomUUID() },
      )
    },
    close() {},
  }
}
