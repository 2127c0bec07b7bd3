import { mkdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { ClassicLevel } from 'classic-level'

/** What the records need of a table; a Map is one. */
interface Table<T = unknown> {
  set(key: string, value: T): unknown
  delete(key: string): unknown
}

type TableName = 'documents' | 'accounts' | 'codes' | 'secrets'
/** An undefined value deletes the record. */
export type Change = [table: TableName, key: string, value: unknown]

const READ_AT_ONCE = 1_000

/** A damaged file costs the records in its damaged part. The database tells nobody but its own log, anew at each start. */
async function tellOfDamage(path: string) {
  const log = await readFile(join(path, 'LOG'), 'utf8')
  const lost = [...log.matchAll(/dropping (\d+) bytes; Corruption/g)].map(([, bytes]) => Number(bytes))
  if (!lost.length) return
  const total = lost.reduce((sum, bytes) => sum + bytes, 0)
  console.warn(`A data file in ${path} was damaged: ${total} bytes of it are lost, everything else is kept`)
}

/** Keeps the tables in memory and on disk. */
export class Records {
  /** By table and key, so that a record that changed twice is written once. */
  private unwritten = new Map<string, unknown>()
  private isQueued = false
  private newestWrite = Promise.resolve()

  private constructor(
    private readonly disk: ClassicLevel,
    private readonly tables: Record<TableName, Table>,
  ) {}

  static async open(folder: string, tables: Record<TableName, Table>) {
    await mkdir(folder, { recursive: true, mode: 0o700 })
    const path = join(folder, 'records')
    const disk = new ClassicLevel(path)
    try {
      await disk.open()
    } catch (error) {
      const { cause } = error as { cause?: NodeJS.ErrnoException }
      if (cause?.code !== 'LEVEL_LOCKED') throw cause ?? error
      throw new Error(`Another back end is using the data folder ${folder}. Is Tovrin running already?`)
    }
    await tellOfDamage(path)
    const records = new Records(disk, tables)
    await records.load()
    return records
  }

  /** Takes effect at once, and reaches the disk whole or not at all. */
  commit(changes: Change[]) {
    for (const [name, key, value] of changes) {
      this.unwritten.set(`${name}/${key}`, value)
      this.apply(name, key, value)
    }
  }

  /**
   * Resolves once all commits so far would outlast a power cut. Nothing may be told to a client before this, be it a
   * confirmation or a value read. Once the disk has refused, it fails for good.
   */
  settle(): Promise<void> {
    if (this.unwritten.size && !this.isQueued) {
      this.isQueued = true // what is committed until the write before it is done goes along
      this.newestWrite = this.newestWrite.then(() => this.write())
    }
    return this.newestWrite
  }

  async close() {
    await this.settle()
    await this.disk.close()
  }

  private apply(name: TableName, key: string, value: unknown) {
    if (value === undefined) this.tables[name].delete(key)
    else this.tables[name].set(key, value)
  }

  private async load() {
    const iterator = this.disk.iterator()
    for (;;) {
      const entries = await iterator.nextv(READ_AT_ONCE)
      if (!entries.length) break
      for (const [path, text] of entries) {
        const end = path.indexOf('/')
        this.apply(path.slice(0, end) as TableName, path.slice(end + 1), JSON.parse(text))
      }
    }
    await iterator.close()
  }

  private async write() {
    const batch = [...this.unwritten].map(([key, value]) =>
      value === undefined
        ? { type: 'del' as const, key }
        : { type: 'put' as const, key, value: JSON.stringify(value) },
    )
    this.unwritten = new Map()
    this.isQueued = false
    await this.disk.batch(batch, { sync: true })
  }
}
