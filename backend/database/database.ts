import { setImmediate } from 'node:timers/promises'
import { isDeepStrictEqual } from 'node:util'
import { Fault } from '../faults'
import type { Change, Records } from '../storage/records'
import { checkChange, checkOwner, type Caller } from './access'
import { nextTime } from './clock'
import { collectionOf, type Documents } from './documents'
import { FieldEditor, getField } from './fieldPaths'
import { checkDocument, checkName, checkSize, checkTransforms, MAX_COMMIT } from './limits'
import type { Document, Value, Write } from './protocol'
import { transformValue } from './transform'

/** By collection, the names of the documents that a commit changed. */
export type ChangedNames = ReadonlyMap<string, ReadonlySet<string>>

/** In milliseconds, before requests get theirs. */
const LONGEST_TURN = 20

export class Database {
  private readonly watchers = new Set<(changed: ChangedNames) => void>()
  private changed = new Map<string, Set<string>>()

  constructor(
    readonly documents: Documents,
    private readonly records: Records,
  ) {}

  /** Resolves once all commits so far are on disk. */
  settle() {
    return this.records.settle()
  }

  /** Calls `notify` after commits, until the returned function is called. */
  watch(notify: (changed: ChangedNames) => void) {
    this.watchers.add(notify)
    return () => {
      this.watchers.delete(notify)
    }
  }

  /** All or nothing: the writes see each other's results, and the database changes only when none of them fails. */
  commit(caller: Caller, writes: Write[], mostBytes = MAX_COMMIT) {
    checkTransforms(writes)
    const named = writes.map(write => {
      const name = write.update?.name ?? write.delete ?? write.verify ?? ''
      checkName(name)
      checkOwner(caller, name)
      return { name, write }
    })
    checkSize(named, name => this.documents.get(name), mostBytes)
    const time = nextTime()
    const staged = new Map<string, Document | undefined>()
    const writeResults = named.map(({ name, write }) => {
      const old = staged.has(name) ? staged.get(name) : this.documents.get(name)
      const { document, transformResults } = this.apply(write, name, old, time)
      this.checkPrecondition(write, name, old, staged.has(name))
      if (write.verify) return {}
      if (document && document !== old) checkDocument(document)
      checkChange(caller, name, old, document)
      staged.set(name, document)
      return document ? { updateTime: document.updateTime, transformResults } : {}
    })
    this.store([...staged].filter(([name, document]) => this.documents.get(name) !== document))
    return { writeResults, commitTime: time }
  }

  /** Removes a document and everything below it, in every project, together with `others`: all or nothing. */
  deleteTree(path: string, others: Change[]) {
    const gone = [...this.documents.tree(path)].map((name): [string, undefined] => [name, undefined])
    this.store(gone, others)
  }

  private store(changes: [name: string, document: Document | undefined][], others: Change[] = []) {
    if (!changes.length && !others.length) return
    this.records.commit([
      ...changes.map(([name, document]): Change => ['documents', name, document]),
      ...others,
    ])
    if (!this.changed.size) queueMicrotask(() => void this.notify())
    for (const [name] of changes) {
      const collection = collectionOf(name)
      const names = this.changed.get(collection)
      if (names) names.add(name)
      else this.changed.set(collection, new Set([name]))
    }
  }

  private async notify() {
    const { changed } = this
    this.changed = new Map()
    let start = performance.now()
    for (const watcher of this.watchers) {
      try {
        watcher(changed)
      } catch (error) {
        console.error('A listener failed:', error) // the others go on
      }
      if (performance.now() - start < LONGEST_TURN) continue
      await setImmediate()
      start = performance.now()
    }
  }

  private checkPrecondition(write: Write, name: string, old: Document | undefined, isStaged: boolean) {
    const { exists, updateTime } = write.currentDocument ?? {}
    // When an earlier write of the same commit deleted it, the fault is the caller's.
    if (exists && !old)
      throw new Fault(isStaged ? 'INVALID_ARGUMENT' : 'NOT_FOUND', `No such document: ${name}`)
    if (exists === false && old) throw new Fault('ALREADY_EXISTS', `Document already exists: ${name}`)
    // A transaction read another version. The client runs it again when it sees this error.
    if (updateTime && updateTime !== old?.updateTime) {
      throw new Fault('FAILED_PRECONDITION', `Document has changed: ${name}`)
    }
  }

  private apply(
    write: Write,
    name: string,
    old: Document | undefined,
    time: string,
  ): { document?: Document; transformResults?: Value[] } {
    if (write.verify) return { document: old }
    if (!write.update) return {}
    const sent = write.update.fields ?? {}
    const editor = new FieldEditor(write.updateMask ? (old?.fields ?? {}) : sent)
    for (const path of write.updateMask?.fieldPaths ?? []) editor.set(path, getField(sent, path))
    const transformResults = (write.updateTransforms ?? []).map(transform => {
      const value = transformValue(editor.get(transform.fieldPath), transform, time)
      editor.set(transform.fieldPath, value)
      return value.arrayValue ? { nullValue: null } : value // clients work out arrays by themselves
    })
    const { fields } = editor
    // A write that changes nothing makes no new version; else it would fail transactions for no reason.
    const document =
      old && isDeepStrictEqual(old.fields, fields)
        ? old
        : { name, fields, createTime: old?.createTime ?? time, updateTime: time }
    return { document, transformResults }
  }
}
