import { describeFault, Fault, statuses } from '../faults'
import { checkRead, type Caller } from './access'
import { nextTime } from './clock'
import type { ChangedNames, Database } from './database'
import { collectionOf } from './documents'
import type { AddTarget, Document } from './protocol'
import { readQuery } from './query'
import type { Stream } from './streams'

/** Each is read again when a document joins or leaves it. */
const MAX_WINDOWS = 100

interface Target {
  id: number
  isWindow: boolean
  /** What the client holds: the version of each document by name. */
  seen: Map<string, string>
  /** The names among `changed` that may join or leave this result, or change in it. */
  touched(changed: ChangedNames): Iterable<string>
  includes(document: Document): boolean
  all(): Document[]
}

export function openListenStream(
  database: Database,
  caller: Caller,
  send: (message: object) => void,
  isReading: () => boolean,
): Stream {
  const { documents } = database
  const targets = new Map<number, Target>()
  const sendTargetChange = (targetChangeType: string, details: object = {}) =>
    send({ targetChange: { targetChangeType, ...details } })
  // Tells the client that it now has everything up to this moment; only then does it show the changes.
  const sendSnapshot = (targetChangeType: string, details: object = {}) => {
    const readTime = nextTime()
    sendTargetChange(targetChangeType, { ...details, readTime, resumeToken: btoa(readTime) })
  }

  const update = ({ id, seen, includes }: Target, names: Iterable<string>) => {
    let hasChanged = false
    for (const name of names) {
      const document = documents.get(name)
      if (document && includes(document)) {
        if (seen.get(name) === document.updateTime) continue
        seen.set(name, document.updateTime)
        send({ documentChange: { document, targetIds: [id] } })
      } else {
        if (!seen.delete(name)) continue
        // One that only left this result goes out whole: else the client shows its old version until it has asked for it.
        const removedTargetIds = [id]
        if (document) send({ documentChange: { document, removedTargetIds } })
        else send({ documentDelete: { document: name, removedTargetIds, readTime: nextTime() } })
      }
      hasChanged = true
    }
    return hasChanged
  }

  const tell = (changed: ChangedNames) => {
    let hasChanged = false
    for (const target of targets.values()) {
      if (update(target, target.touched(changed))) hasChanged = true
    }
    if (hasChanged) sendSnapshot('NO_CHANGE')
  }
  // A slow client gets the newest state when it is ready for it, not every step on the way: those would pile up here.
  let missed = new Map<string, Set<string>>()
  const catchUp = () => {
    const changed = missed
    missed = new Map()
    if (changed.size) tell(changed)
  }
  const unwatch = database.watch(changed => {
    for (const [collection, names] of changed)
      missed.set(collection, new Set([...(missed.get(collection) ?? []), ...names]))
    if (isReading()) catchUp()
  })

  const documentTarget = (id: number, names: string[]): Target => {
    names.forEach(name => checkRead(caller, name))
    return {
      id,
      isWindow: false,
      seen: new Map(),
      touched: changed => names.filter(name => changed.get(collectionOf(name))?.has(name)),
      includes: () => true,
      all: () => names.map(name => documents.get(name)).filter(document => document !== undefined),
    }
  }

  const queryTarget = (id: number, { parent, structuredQuery }: NonNullable<AddTarget['query']>): Target => {
    const query = readQuery(caller, parent, structuredQuery)
    const { isWindow } = query
    if (isWindow && [...targets.values()].filter(target => target.isWindow).length >= MAX_WINDOWS)
      throw new Fault('INVALID_ARGUMENT', `A client can listen to ${MAX_WINDOWS} limited queries at most`)
    const changedNames = (changed: ChangedNames) =>
      [...changed].flatMap(([collection, names]) => (query.covers(collection) ? [...names] : []))
    const seen = new Map<string, string>()
    const all = () => query.run(documents)
    if (!isWindow) return { id, isWindow, seen, touched: changedNames, includes: query.includes, all }
    // One document more pushes another out, so the whole result is read again.
    let result: Document[] = []
    let members = new Set<string>()
    const read = () => {
      result = all()
      members = new Set(result.map(({ name }) => name))
      return result
    }
    const touched = (changed: ChangedNames) => {
      const matters = (name: string) => seen.has(name) || query.canChange(result, documents.get(name))
      if (!changedNames(changed).some(matters)) return []
      read()
      return new Set([...seen.keys(), ...members])
    }
    return { id, isWindow, seen, touched, includes: ({ name }) => members.has(name), all: read }
  }

  const add = ({ targetId, documents: wanted, query, resumeToken, readTime }: AddTarget) => {
    const target = query ? queryTarget(targetId, query) : documentTarget(targetId, wanted?.documents ?? [])
    sendTargetChange('ADD', { targetIds: [targetId] })
    // A client that returns knows an older result. We keep no history, so it forgets that one and gets all of it again.
    if (resumeToken || readTime) sendTargetChange('RESET', { targetIds: [targetId] })
    for (const document of target.all()) {
      target.seen.set(document.name, document.updateTime)
      send({ documentChange: { document, targetIds: [targetId] } })
    }
    targets.set(targetId, target)
    sendSnapshot('CURRENT', { targetIds: [targetId] })
    sendSnapshot('NO_CHANGE')
  }

  return {
    receive(message) {
      const { addTarget, removeTarget } = message as { addTarget?: AddTarget; removeTarget?: number }
      catchUp() // the next snapshot speaks for all listeners
      if (removeTarget !== undefined) {
        targets.delete(removeTarget)
        sendTargetChange('REMOVE', { targetIds: [removeTarget] })
      }
      if (!addTarget) return
      try {
        add(addTarget)
      } catch (error) {
        // Ends this listener only; the others on the stream go on.
        const { status, message } = describeFault(error)
        sendTargetChange('REMOVE', {
          targetIds: [addTarget.targetId],
          cause: { code: statuses[status].grpc, message },
        })
      }
    },
    resume: catchUp,
    close: unwatch,
  }
}
