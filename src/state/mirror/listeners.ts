import type { UnknownAction } from '@reduxjs/toolkit'
import type {
  DocumentSnapshot,
  FieldPath,
  OrderByDirection,
  Query,
  QuerySnapshot,
  WhereFilterOp,
} from '../firebase/client'
import {
  collection,
  db,
  doc,
  fieldsOf,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  where,
} from '../firebase/client'
import { logError } from '../errors'
import type { ListenerName } from './documents'
import { clearData, received, removed, replaced, type Fields, type Found } from './slice'

type Condition = readonly [field: string | FieldPath, op: WhereFilterOp, value: unknown]

/** `path` names a document or a collection, by its number of segments. */
export interface MirrorQuery {
  path: string
  storeAs: ListenerName
  where?: readonly Condition[]
  orderBy?: readonly (readonly [field: string, direction?: OrderByDirection])[]
  limit?: number
  /**
   * Phones hand over all that a listener has found whenever one document of it changes. So what changes often has a
   * listener of its own. The documents then stand in the order of their ids.
   */
  parts?: readonly Part[]
}

interface Part {
  where: Condition
  /** Nobody listens to it once the server has answered. What this device changes there shows by `show`. */
  isReadOnce?: boolean
}

interface Listener {
  query: MirrorQuery
  source: string
  users: number
  /** An error has ended it. */
  ended: boolean
  close: () => void
  show?: (id: string, fields: Fields) => void
}

export type Mirror = ReturnType<typeof createMirror>

const isDocument = (path: string) => path.split('/').length % 2 === 0
const sourceOf = ({ storeAs: _name, parts: _parts, ...question }: MirrorQuery) => JSON.stringify(question)

function targetOf(question: MirrorQuery, part?: Part) {
  return query(
    collection(db, question.path),
    ...[...(question.where ?? []), ...(part ? [part.where] : [])].map(condition => where(...condition)),
    ...(question.orderBy ?? []).map(([field, direction]) => orderBy(field, direction)),
    ...(question.limit === undefined ? [] : [limit(question.limit)]),
  )
}

interface OpenPart {
  /** By id, in their order. */
  documents: Map<string, Fields>
  isConfirmed: boolean
  close: () => void
}

/** Calls `tell` whenever the part's documents have changed. */
function openPart(
  target: Query,
  isReadOnce: boolean | undefined,
  tell: () => void,
  failed: (error: Error) => void,
): OpenPart {
  let isClosed = false
  const part: OpenPart = { documents: new Map(), isConfirmed: false, close: () => (isClosed = true) }

  function take(snapshot: QuerySnapshot) {
    const changed = new Set(snapshot.docChanges().map(change => change.doc.id))
    const before = part.documents
    const fieldsNow = (found: DocumentSnapshot) =>
      (changed.has(found.id) ? undefined : before.get(found.id)) ?? fieldsOf(found) ?? {}
    part.documents = new Map(snapshot.docs.map(found => [found.id, fieldsNow(found)]))
    part.isConfirmed ||= !snapshot.metadata.fromCache
    tell()
  }

  function listen(includeMetadataChanges: boolean) {
    let isFirst = true
    const look = (snapshot: QuerySnapshot) => {
      const isNews = isFirst || snapshot.docChanges().length > 0
      isFirst = false
      if (isNews || (!part.isConfirmed && !snapshot.metadata.fromCache)) take(snapshot)
      // The metadata have told that the server confirms the result. Further ones would only bring all of it again.
      else if (part.isConfirmed && includeMetadataChanges) listen(false)
    }
    const { close } = part
    part.close = onSnapshot(target, { includeMetadataChanges }, look, failed)
    close()
  }

  if (isReadOnce)
    getDocs(target).then(answer => {
      if (isClosed) return
      // Without connection it is the device's own.
      if (answer.metadata.fromCache) listen(true)
      else take(answer)
    }, failed)
  else listen(true)
  return part
}

/** Keeps the store's copies of documents fresh: one listener a name, however many screens ask for it. */
export function createMirror(dispatch: (action: UnknownAction) => void) {
  const listeners = new Map<string, Listener>()
  /** Undefined until the sign-in service has answered: nothing can be asked of the database before. */
  let user: string | null | undefined
  const mayRead = ({ query: { path } }: Listener) => path.split('/')[1] === user

  function open(listener: Listener): () => void {
    const { query: question, source } = listener
    const name = question.storeAs
    listener.ended = false
    const report = (found: Found, fromCache: boolean) =>
      dispatch(received({ name, source, found, fromServer: !fromCache }))
    // Signing out ends the listeners of whoever was signed in; that is no fault.
    const failed = (error: Error & { code?: string }) => {
      listener.ended = true
      if (!error.code?.endsWith('permission-denied')) logError(error, 'listener', { path: question.path })
    }
    const options = { includeMetadataChanges: true }

    if (isDocument(question.path)) {
      let last: { fromCache: boolean; text: string } | undefined
      return onSnapshot(
        doc(db, question.path),
        options,
        (snapshot: DocumentSnapshot) => {
          const { fromCache } = snapshot.metadata
          const fields = fieldsOf(snapshot) ?? null
          // An acknowledged write changes nothing but the metadata: no news for a screen.
          const text = JSON.stringify(fields)
          if (last?.text === text && (last.fromCache === fromCache || fromCache)) return
          last = { fromCache, text }
          report({ kind: 'document', id: snapshot.id, fields }, fromCache)
        },
        failed,
      )
    }

    const parts: readonly (Part | undefined)[] = question.parts ?? [undefined]
    const found = parts.map(part => openPart(targetOf(question, part), part?.isReadOnce, tell, failed))
    // Each at once: on a line that doesn't answer the others can take long.
    function tell() {
      const documents = found.flatMap(part => Array.from(part.documents, ([id, fields]) => ({ id, fields })))
      if (question.parts) documents.sort((one, other) => (one.id < other.id ? -1 : 1))
      report({ kind: 'query', documents }, !found.every(({ isConfirmed }) => isConfirmed))
    }
    listener.show = (id, fields) => {
      const old = found.find(({ documents }, index) => parts[index]?.isReadOnce && documents.has(id))
      old?.documents.set(id, fields)
      if (old) tell()
    }
    return () => found.forEach(part => part.close())
  }

  /**
   * Starts to mirror a query, or joins those who already do; a listener that an error has ended starts again. Returns the
   * way out; the last one closes the listener.
   */
  function listen(question: MirrorQuery): () => void {
    const source = sourceOf(question)
    const name = question.storeAs
    let listener = listeners.get(name)
    if (listener?.source !== source) {
      listener?.close()
      dispatch(replaced({ name, source }))
      listener = { query: question, source, users: 0, ended: true, close: () => {} }
      listeners.set(name, listener)
    }
    if (JSON.stringify(listener.query.parts) !== JSON.stringify(question.parts)) {
      listener.query = question
      listener.ended = true
    }
    if (listener.ended && mayRead(listener)) {
      listener.close()
      listener.close = open(listener)
    }
    const joined = listener
    joined.users++
    let left = false
    return () => {
      if (left) return
      left = true
      if (--joined.users > 0 || listeners.get(name) !== joined) return
      joined.close()
      listeners.delete(name)
      dispatch(removed({ name }))
    }
  }

  function reopen() {
    for (const listener of listeners.values()) {
      listener.close()
      if (mayRead(listener)) listener.close = open(listener)
      else listener.ended = true
    }
  }

  return {
    listen,
    /**
     * From now on only this user's documents are listened to. Screens that outlive a sign-out get theirs again when he
     * comes back; the next user never sees them.
     */
    follow(uid: string | null) {
      if (uid === user) return
      user = uid
      reopen()
    },
    /** For what this device has changed in a part that is read once. */
    show: (name: ListenerName, id: string, fields: Fields) => listeners.get(name)?.show?.(id, fields),
    /** Forgets every mirrored document; listeners still in use deliver theirs again. */
    clear() {
      dispatch(clearData())
      reopen()
    },
  }
}
