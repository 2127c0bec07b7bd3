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
  documentId,
  getDocs,
  limit,
  onSnapshot,
  orderBy,
  query,
  where,
} from '../firebase/client'
import { logError } from '../errors'
import { isSame } from '../isSame'
import { readDocument } from '../readDocument'
import type { ById, ListenerName } from './documents'
import { added, askedAgain, clearData, received, removed, replaced, type Fields, type Found } from './slice'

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
   * listener of its own: one for each of these conditions, which share the documents out between them. They may move
   * with time; what is known of the documents stays.
   */
  parts?: readonly Condition[]
  /** Nobody listens once the server has answered; whoever asks again gets a new answer. See `show`. */
  isReadOnce?: boolean
  /** For a document that a screen shows with dozens of its kind: see `createSharing`. */
  isShared?: boolean
}

interface Listener {
  query: MirrorQuery
  source: string
  users: number
  /** An error has ended it, or the only answer that it was to bring. */
  ended: boolean
  close: () => void
}

const isDocument = (path: string) => path.split('/').length % 2 === 0
const sourceOf = ({
  storeAs: _name,
  parts: _parts,
  isReadOnce: _once,
  isShared: _shared,
  ...question
}: MirrorQuery) => JSON.stringify(question)
const isDividedAlike = (one: MirrorQuery, other: MirrorQuery) =>
  JSON.stringify(one.parts) === JSON.stringify(other.parts)

function targetOf(question: MirrorQuery, part?: Condition) {
  return query(
    collection(db, question.path),
    ...[...(question.where ?? []), ...(part ? [part] : [])].map(condition => where(...condition)),
    ...(question.orderBy ?? []).map(([field, direction]) => orderBy(field, direction)),
    ...(question.limit === undefined ? [] : [limit(question.limit)]),
  )
}

interface Part {
  /** By id, in their order. Absent: not answered yet. */
  documents?: ReadonlyMap<string, Fields>
  isConfirmed: boolean
  close: () => void
}

/** Whatever else is asked for meanwhile waits for no more documents than these. Fewer would take longer altogether. */
const READ_AT_ONCE = 50

/** Calls `tell` whenever the documents have changed, and when the server confirms them. */
function openPart(
  target: Query,
  isReadOnce: boolean | undefined,
  tell: () => void,
  failed: (error: Error) => void,
): Part {
  let isClosed = false
  let leave = () => {}
  const part: Part = {
    isConfirmed: false,
    close() {
      isClosed = true
      leave()
    },
  }

  function take(snapshot: QuerySnapshot) {
    const changed = new Set(snapshot.docChanges().map(change => change.doc.id))
    const before = part.documents
    const fieldsNow = (found: DocumentSnapshot) =>
      (changed.has(found.id) ? undefined : before?.get(found.id)) ?? readDocument(found) ?? {}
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
    const leaveLast = leave
    leave = onSnapshot(target, { includeMetadataChanges }, look, failed)
    leaveLast()
  }

  async function read() {
    const documents = new Map<string, Fields>()
    for (let isLast = false; !isLast; ) {
      const behind = [...documents.keys()].slice(-1).map(id => where(documentId(), '>', id))
      const answer = await getDocs(query(target, ...behind, limit(READ_AT_ONCE)))
      if (isClosed) return
      // Without connection it is the device's own, and the server's is still to come.
      if (answer.metadata.fromCache) return listen(true)
      for (const found of answer.docs) documents.set(found.id, readDocument(found) ?? {})
      isLast = answer.size < READ_AT_ONCE
    }
    part.documents = documents
    part.isConfirmed = true
    tell()
  }

  if (isReadOnce) read().catch((error: Error) => isClosed || failed(error))
  else listen(true)
  return part
}

interface Sharer {
  id: string
  take: (fields: Fields | null, fromCache: boolean) => void
  failed: (error: Error) => void
}

/** The database takes no more in a query. */
const MOST_IDS = 30

/** Documents of one collection by a single query. Returns the way out. */
function openShared(path: string, sharers: ReadonlySet<Sharer>): () => void {
  const ids = Array.from(sharers, ({ id }) => id)
  const told = new Map<Sharer, Fields | null>()
  let wasConfirmed = false
  const part = openPart(
    query(collection(db, path), where(documentId(), 'in', ids)),
    false,
    () => {
      const isConfirmation = part.isConfirmed && !wasConfirmed
      wasConfirmed = part.isConfirmed
      for (const sharer of sharers) {
        const fields = part.documents?.get(sharer.id) ?? null
        // All come anew when the query is listened to again, which is no news for a screen.
        if (isSame(told.get(sharer), fields) && !isConfirmation) continue
        told.set(sharer, fields)
        sharer.take(fields, !part.isConfirmed)
      }
    },
    error => sharers.forEach(({ failed }) => failed(error)),
  )
  return part.close
}

/**
 * Documents of one collection that are asked for at the same moment share a query, which ends with the last of them.
 * Each query costs: at every answer of the server the database client names all of them to the other tabs, and these
 * read their cache anew for each.
 */
function createSharing() {
  const opening = new Map<string, { sharers: Set<Sharer>; close: () => void }>()
  function begin(place: string) {
    const group = { sharers: new Set<Sharer>(), close: () => {} }
    opening.set(place, group)
    queueMicrotask(() => {
      if (opening.get(place) === group) opening.delete(place)
      if (group.sharers.size) group.close = openShared(place, group.sharers)
    })
    return group
  }
  return (path: string, take: Sharer['take'], failed: Sharer['failed']): (() => void) => {
    const end = path.lastIndexOf('/')
    const [place, id] = [path.slice(0, end), path.slice(end + 1)]
    const joined = opening.get(place)
    const group = joined && joined.sharers.size < MOST_IDS ? joined : begin(place)
    const sharer = { id, take, failed }
    group.sharers.add(sharer)
    return () => {
      if (group.sharers.delete(sharer) && !group.sharers.size) group.close()
    }
  }
}

/** Keeps the store's copies of documents fresh: one listener a name, however many screens ask for it. */
export function createMirror(dispatch: (action: UnknownAction) => void) {
  const listeners = new Map<string, Listener>()
  const openSharing = createSharing()
  /** Undefined until the sign-in service has answered: nothing can be asked of the database before. */
  let user: string | null | undefined
  const mayRead = ({ query: { path } }: Listener) => path.split('/')[1] === user

  function open(listener: Listener): () => void {
    const { query: question, source } = listener
    const name = question.storeAs
    listener.ended = false
    const report = (found: Found, fromCache: boolean, isPart = false) =>
      dispatch(received({ name, source, found, fromServer: !fromCache, isPart }))
    // Signing out ends the listeners of whoever was signed in; that is no fault.
    const failed = (error: Error & { code?: string }) => {
      listener.ended = true
      if (!error.code?.endsWith('permission-denied')) logError(error, 'listener', { path: question.path })
    }
    const options = { includeMetadataChanges: true }

    if (question.isShared) {
      const id = question.path.split('/').at(-1)!
      const take: Sharer['take'] = (fields, fromCache) => report({ kind: 'document', id, fields }, fromCache)
      return openSharing(question.path, take, failed)
    }
    if (isDocument(question.path)) {
      let last: { fromCache: boolean; text: string } | undefined
      return onSnapshot(
        doc(db, question.path),
        options,
        (snapshot: DocumentSnapshot) => {
          const { fromCache } = snapshot.metadata
          const fields = readDocument(snapshot) ?? null
          // An acknowledged write changes nothing but the metadata: no news for a screen.
          const text = JSON.stringify(fields)
          if (last?.text === text && (last.fromCache === fromCache || fromCache)) return
          last = { fromCache, text }
          report({ kind: 'document', id: snapshot.id, fields }, fromCache)
        },
        failed,
      )
    }

    const parts = (question.parts ?? [undefined]).map(part =>
      openPart(targetOf(question, part), question.isReadOnce, tell, failed),
    )
    const close = () => parts.forEach(part => part.close())
    // Each at once: on a line that doesn't answer the others can take long.
    function tell() {
      const documents = parts.flatMap(part =>
        Array.from(part.documents ?? [], ([id, fields]) => ({ id, fields })),
      )
      const isConfirmed = parts.every(part => part.isConfirmed)
      report({ kind: 'query', documents }, !isConfirmed, !parts.every(part => part.documents))
      if (!question.isReadOnce || !isConfirmed) return
      listener.ended = true
      close()
    }
    return close
  }

  /**
   * Starts to mirror a query, or joins those who already do; a listener that an error has ended starts again. Returns
   * the way out; the last one closes the listener.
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
    if (!isDividedAlike(listener.query, question)) {
      listener.query = question
      listener.ended = true
    }
    if (listener.ended && mayRead(listener)) {
      const { close } = listener
      if (question.isReadOnce) dispatch(askedAgain({ name }))
      listener.close = open(listener)
      close() // after it, so that a cache that only holds what is listened to keeps the documents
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
     * From now on only this user's documents are listened to. Screens that outlive a sign-out get theirs again when
     * the same user comes back; the next one never sees them.
     */
    follow(uid: string | null) {
      if (uid === user) return
      user = uid
      reopen()
    },
    /**
     * For what this device knows better of a result that is read once, by id. Does nothing where nothing is known of
     * it.
     */
    show(name: ListenerName, documents: ById<object>) {
      dispatch(added({ name, documents: documents as ById<Fields> }))
    },
    /** Forgets every mirrored document; listeners still in use deliver theirs again. */
    clear() {
      dispatch(clearData())
      reopen()
    },
  }
}
