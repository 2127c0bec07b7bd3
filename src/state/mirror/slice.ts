import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { isSame, reuse } from '../isSame'
import { signOutAction } from '../signOut'
import { PROFILE, type ById, type MirroredData, type MirroredLists } from './documents'

export type Fields = Record<string, unknown>
export type ListedDocument = Fields & { id: string }

/** What a listener found: one document (null: there is none), or those of a query in their order. */
export type Found =
  | { kind: 'document'; id: string; fields: Fields | null }
  | { kind: 'query'; documents: readonly { id: string; fields: Fields }[] }

/** The mirror as the database fills it: any fields under any name. */
export interface AnyMirror {
  /** By listener name: a document's fields or null, or a map of documents by id. Absent: not answered yet. */
  data: Record<string, Fields | null>
  /** By listener name: the documents in order, each with its id. */
  ordered: Record<string, readonly ListedDocument[]>
  /** What each name's result was asked for, so that a restored result never serves another question. */
  sources: Record<string, string>
  /** Names whose result the server has confirmed in this session. */
  answered: Record<string, true>
  /** By name: ids that only the last session knew; the cache has not shown them yet. Absent: all. */
  restored: Record<string, readonly string[]>
}

/** The mirror as everyone else reads it: the names say what they hold. */
export type MirrorState = Omit<AnyMirror, 'data' | 'ordered'> & { data: MirroredData; ordered: MirroredLists }

/** What of it is kept on the device. */
export type SavedParts = Pick<AnyMirror, 'data' | 'ordered' | 'sources'>

interface Received {
  name: string
  source: string
  found: Found
  /** False while only the device's own cache has answered. */
  fromServer: boolean
  /** There are more documents than these. */
  isPart?: boolean
}

export const received = createAction<Received>('mirror/received')
/** What the device itself knows of a result takes its place there, until the result is asked for anew. */
export const added = createAction<{ name: string; documents: ById<Fields> }>('mirror/added')
/** The long results of the last session come after the start. */
export const restoredLater = createAction<SavedParts>('mirror/restoredLater')
export const removed = createAction<{ name: string }>('mirror/removed')
/** A name now stands for something else: what it held no longer counts. */
export const replaced = createAction<{ name: string; source: string }>('mirror/replaced')
/** What is read once was answered, and the server is asked for it anew. */
export const askedAgain = createAction<{ name: string }>('mirror/askedAgain')
export const clearData = createAction('mirror/clearData')

const empty: AnyMirror = { data: {}, ordered: {}, sources: {}, answered: {}, restored: {} }

const without = <Value>(record: Record<string, Value>, name: string): Record<string, Value> => {
  const { [name]: _gone, ...rest } = record
  return rest
}

const forget = (state: AnyMirror, name: string): AnyMirror => ({
  data: without(state.data, name),
  ordered: without(state.ordered, name),
  sources: without(state.sources, name),
  answered: without(state.answered, name),
  restored: without(state.restored, name),
})

/**
 * Without connection the cache answers, and what it lacks arrives as missing. Until the server has answered, such an
 * absence doesn't outweigh what the last session left on the device. What the cache has once shown may go away, though:
 * then the user deleted it.
 */
function notInCache(state: AnyMirror, { name, found, fromServer }: Received): readonly ListedDocument[] {
  if (fromServer || state.answered[name]) return []
  const shown = new Set(
    found.kind === 'query' ? found.documents.map(document => document.id) : found.fields ? [found.id] : [],
  )
  const restored = state.restored[name]
  return (state.ordered[name] ?? []).filter(({ id }) => !shown.has(id) && (restored?.includes(id) ?? true))
}

const fieldsIn = (data: Fields | null | undefined, found: Found, id: string) =>
  (found.kind === 'query' ? data?.[id] : data) as Fields

/** What arrived, with what the store keeps in its place. Listeners name all their documents each time that one changes. */
const twins = new WeakMap<Fields, Fields>()

function isKept(before: Fields, fields: Fields): boolean {
  if (twins.get(fields) === before) return true
  const isTwin = isSame(before, fields)
  if (isTwin) twins.set(fields, before)
  return isTwin
}

const listDocument = (id: string, fields: Fields) => ({ id, fields, listed: { ...fields, id } })

/**
 * Most of what arrives at a start is what the last session has left. It keeps its identity, so that nothing is drawn or
 * saved anew.
 */
function receive(state: AnyMirror, payload: Received): AnyMirror {
  const { name, source, found, fromServer } = payload
  const before = state.data[name]
  const known = new Map((state.ordered[name] ?? []).map(document => [document.id, document]))
  const kept = notInCache(state, payload)
  const fresh =
    found.kind === 'query' ? found.documents : found.fields ? [{ id: found.id, fields: found.fields }] : []
  const documents = [...fresh, ...kept.map(({ id }) => ({ id, fields: fieldsIn(before, found, id) }))].map(
    ({ id, fields }) => {
      const fieldsBefore = fieldsIn(before, found, id)
      return known.has(id) && isKept(fieldsBefore, fields)
        ? { id, fields: fieldsBefore, listed: known.get(id)! }
        : listDocument(id, reuse(fieldsBefore, fields))
    },
  )
  const ordered = documents.map(({ listed }) => listed)
  const isUnchanged =
    before !== undefined &&
    ordered.length === known.size &&
    ordered.every((document, index) => document === state.ordered[name]?.[index])
  const data =
    found.kind === 'query'
      ? Object.fromEntries(documents.map(({ id, fields }) => [id, fields]))
      : (documents[0]?.fields ?? null)
  return {
    data: isUnchanged ? state.data : { ...state.data, [name]: data },
    ordered: isUnchanged ? state.ordered : { ...state.ordered, [name]: ordered },
    sources: state.sources[name] === source ? state.sources : { ...state.sources, [name]: source },
    answered: fromServer && !state.answered[name] ? { ...state.answered, [name]: true } : state.answered,
    restored: { ...state.restored, [name]: kept.map(({ id }) => id) },
  }
}

const toList = (documents: ById<Fields>) => Object.entries(documents).map(([id, fields]) => ({ id, fields }))

/** A part takes its place among what is known. Where nothing is, it waits for the others: it would pass for all there is. */
function receivePart(state: AnyMirror, { found, ...payload }: Received): AnyMirror {
  const before = state.data[payload.name]
  if (!before || found.kind === 'document') return state
  const fresh = Object.fromEntries(found.documents.map(({ id, fields }) => [id, fields]))
  const documents = toList({ ...(before as ById<Fields>), ...fresh })
  const { restored } = state
  return { ...receive(state, { ...payload, found: { kind: 'query', documents } }), restored }
}

/** One copy of every document that the app listens to, by the name of its listener. */
export function firestore(state = empty, action: UnknownAction): AnyMirror {
  if (received.match(action)) {
    if (action.payload.name === PROFILE) return state
    return action.payload.isPart ? receivePart(state, action.payload) : receive(state, action.payload)
  }
  if (added.match(action)) {
    const { name, documents } = action.payload
    const found = { kind: 'query', documents: toList(documents) } as const
    return receivePart(state, { name, source: state.sources[name] ?? '', found, fromServer: false })
  }
  if (restoredLater.match(action)) {
    const { data, ordered, sources } = action.payload
    return {
      ...state,
      data: { ...data, ...state.data },
      ordered: { ...ordered, ...state.ordered },
      sources: { ...sources, ...state.sources },
    }
  }
  if (removed.match(action)) return forget(state, action.payload.name)
  if (replaced.match(action)) {
    const { name, source } = action.payload
    return state.sources[name] === source ? state : forget(state, name)
  }
  if (askedAgain.match(action)) return { ...state, answered: without(state.answered, action.payload.name) }
  if (clearData.match(action) || signOutAction.match(action)) return empty
  return state
}
