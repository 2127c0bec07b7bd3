import { closeSync, openSync, writeSync } from 'node:fs'
import { mkdir, open, readdir, rename, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { lockFolder } from './lock'
import { readLines } from './readLines'

/** What the journal needs of a table; a Map is one. */
export interface Table<T = unknown> {
  set(key: string, value: T): unknown
  delete(key: string): unknown
  entries(): Iterable<[string, T]>
}

export type TableName = 'documents' | 'accounts' | 'codes' | 'secrets'
/** An undefined value deletes the record. */
export type Change = [table: TableName, key: string, value: unknown]

const SMALL = 16 * 1024 * 1024
const CHUNK = 512 * 1024

/**
 * Keeps the tables in memory and on disk. Each commit is one line of a journal, so it is there whole or not at all. When
 * the journal has grown large, a snapshot of all records replaces it.
 *
 * The folder holds numbered files. The newest snapshot and the journals after it, in order, give the whole state. While a
 * snapshot is being written, commits go on in the next journal; a record that the snapshot caught too early or too late
 * is put right when that journal is read after it.
 */
export class Journal {
  private unwritten = Buffer.alloc(0)
  private lines: string[] = []
  private file = -1
  private number = 0
  private size = 0
  private snapshotSize = 0
  private snapshot: Promise<void> | undefined
  private unlock = async () => {}

  private constructor(
    private readonly folder: string,
    private readonly tables: Record<TableName, Table>,
    private readonly compactAfter: number,
  ) {}

  static async open(folder: string, tables: Record<TableName, Table>, compactAfter = SMALL) {
    const journal = new Journal(folder, tables, compactAfter)
    await mkdir(folder, { recursive: true, mode: 0o700 })
    journal.unlock = await lockFolder(folder)
    await journal.load()
    return journal
  }

  /** Takes effect at once; is on disk after the next `flush`. */
  commit(changes: Change[]) {
    this.lines.push(JSON.stringify(changes))
    this.apply(changes)
  }

  /**
   * Hands all commits to the operating system. Nothing may be told to a client before this, be it a confirmation or a
   * value read. When it throws, the commits stay waiting for the next try.
   */
  flush() {
    if (this.lines.length) {
      this.unwritten = Buffer.concat([this.unwritten, Buffer.from(this.lines.join('\n') + '\n')])
      this.lines = []
    }
    while (this.unwritten.length) {
      const written = writeSync(this.file, this.unwritten)
      this.unwritten = this.unwritten.subarray(written)
      this.size += written
    }
    if (this.size > Math.max(this.compactAfter, this.snapshotSize)) this.compact()
  }

  async close() {
    this.flush()
    await this.snapshot
    closeSync(this.file)
    await this.unlock()
  }

  private apply(changes: Change[]) {
    for (const [name, key, value] of changes) {
      if (value === undefined || value === null) this.tables[name].delete(key)
      else this.tables[name].set(key, value)
    }
  }

  private path(number: number, kind: 'journal' | 'snapshot' | 'unfinished') {
    return join(this.folder, `${String(number).padStart(6, '0')}.${kind}`)
  }

  private async load() {
    const files = (await readdir(this.folder))
      .map(name => /^(\d+)\.(journal|snapshot)$/.exec(name))
      .filter(match => match !== null)
      .map(([name, number, kind]) => ({ name, number: Number(number), isSnapshot: kind === 'snapshot' }))
      .sort((a, b) => a.number - b.number)
    const start = Math.max(
      0,
      files.findLastIndex(file => file.isSnapshot),
    )
    for (const { name, number, isSnapshot } of files.slice(start)) {
      const size = await readLines(join(this.folder, name), line => this.apply(JSON.parse(line) as Change[]))
      if (isSnapshot) this.snapshotSize = size
      else this.size += size
      this.number = number
    }
    const last = files.at(-1)
    if (!last || last.isSnapshot) this.number++
    this.file = openSync(this.path(this.number, 'journal'), 'a', 0o600)
  }

  private compact() {
    this.snapshot ??= this.writeSnapshot()
      .catch((error: unknown) => console.error('The data folder could not be compacted:', error))
      .finally(() => (this.snapshot = undefined))
  }

  private async writeSnapshot() {
    const number = this.number + 1
    const next = openSync(this.path(number + 1, 'journal'), 'a', 0o600)
    closeSync(this.file)
    this.file = next
    this.number = number + 1
    this.size = 0

    const unfinished = this.path(number, 'unfinished')
    const file = await open(unfinished, 'w', 0o600)
    let size = 0
    try {
      let text = ''
      for (const [name, table] of Object.entries(this.tables)) {
        for (const [key, value] of table.entries()) {
          text += JSON.stringify([[name, key, value]]) + '\n'
          if (text.length < CHUNK) continue
          size += text.length
          await file.appendFile(text)
          text = ''
        }
      }
      size += text.length
      await file.appendFile(text)
    } finally {
      await file.close()
    }
    this.flush() // the snapshot may hold commits that the journal doesn't yet
    await rename(unfinished, this.path(number, 'snapshot'))
    this.snapshotSize = size
    await this.removeBefore(number)
  }

  private async removeBefore(number: number) {
    for (const name of await readdir(this.folder)) {
      if (/^\d+\.\w+$/.test(name) && parseInt(name, 10) < number) await rm(join(this.folder, name))
    }
  }
}
