import type { UnknownAction } from '@reduxjs/toolkit'
import type { DocumentSnapshot, OrderByDirection, QuerySnapshot, WhereFilterOp } from '../firebase/client'
import { collection, db, doc, fieldsOf, limit, onSnapshot, orderBy, query, where } from '../firebase/client'
import { logError } from '../errors'
import type { ListenerName } from './documents'
import { clearData, received, removed, replaced, type Fields, type Found } from './slice'

/** `path` names a document or a collection, by its number of segments. */
export interface MirrorQuery {
  path: string
  storeAs: ListenerName
  where?: readonly (readonly [field: string, op: WhereFilterOp, value: unknown])[]
  orderBy?: readonly (readonly [field: string, direction?: OrderByDirection])[]
  limit?: number
}

interface Listener {
  query: MirrorQuery
  source: string
  users: number
  /** An error has ended it. */
  ended: boolean
  close: () => void
}

export type Mirror = ReturnType<typeof createMirror>

const isDocument = (path: string) => path.split('/').length % 2 === 0
const sourceOf = ({ storeAs: _name, ...question }: MirrorQuery) => JSON.stringify(question)

function targetOf(question: MirrorQuery) {
  return query(
    collection(db, question.path),
    ...(question.where ?? []).map(([field, op, value]) => where(field, op, value)),
    ...(question.orderBy ?? []).map(([field, direction]) => orderBy(field, direction)),
    ...(question.limit === undefined ? [] : [limit(question.limit)]),
  )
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

    const fieldsById = new Map<string, Fields>()
    let confirmed = false
    let first = true
    return onSnapshot(
      targetOf(question),
      options,
      (snapshot: QuerySnapshot) => {
        const { fromCache } = snapshot.metadata
        const changes = snapshot.docChanges()
        if (!first && changes.length === 0 && (confirmed || fromCache)) return
        first = false
        confirmed ||= !fromCache
        for (const { type, doc: changed } of changes)
          if (type === 'removed') fieldsById.delete(changed.id)
          else fieldsById.set(changed.id, fieldsOf(changed) ?? {})
        const documents = snapshot.docs.map(({ id }) => ({ id, fields: fieldsById.get(id) ?? {} }))
        report({ kind: 'query', documents }, fromCache)
      },
      failed,
    )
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
    if (listener.ended && mayRead(listener)) listener.close = open(listener)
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
    /** Forgets every mirrored document; listeners still in use deliver theirs again. */
    clear() {
      dispatch(clearData())
      reopen()
    },
  }
}
