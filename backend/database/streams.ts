import type { Caller } from './access'
import type { Database } from './database'
import { openListenStream } from './listenStream'
import { openWriteStream } from './writeStream'

export interface Stream {
  /** An error that it throws ends the stream. */
  receive(message: unknown): void
  /** The client has read everything that was sent so far. */
  resume?(): void
  close(): void
}

const MAX_UNREAD = 500_000

const kinds = { Listen: openListenStream, Write: openWriteStream }
export type StreamKind = keyof typeof kinds

interface Opening {
  kind: StreamKind
  authorization: string | undefined
  send(message: object): void
  /** How many messages the client leaves waiting; none as long as it keeps up. */
  unread(): number
  /** Ends the client's side as well. */
  end(): void
}

/** Opens the streams of all clients, however they are connected, and remembers whose they are. */
export function createStreams(database: Database, authenticate: (authorization?: string) => Caller) {
  const running = new Map<Stream, { caller: Caller; end(): void }>()
  return {
    /** Throws when the token is no longer good. Clients open new streams when the user changes, so it is checked only here. */
    open({ kind, authorization, send, unread, end }: Opening): Stream {
      const caller = authenticate(authorization)
      const { receive, resume, close } = kinds[kind](database, caller, send, () => !unread())
      const stream: Stream = {
        receive(message) {
          if (unread() > MAX_UNREAD)
            end() // it asks for ever more and reads nothing
          else receive(message)
        },
        resume,
        close() {
          running.delete(stream)
          close()
        },
      }
      running.set(stream, { caller, end })
      return stream
    },
    /** Ends the streams of a user who is gone. */
    dismiss(uid: string) {
      for (const { caller, end } of [...running.values()])
        if (caller !== 'administrator' && caller.uid === uid) end()
    },
  }
}
export type Streams = ReturnType<typeof createStreams>
