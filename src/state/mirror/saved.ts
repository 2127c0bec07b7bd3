import { Timestamp } from '../firebase/client'
import { logError } from '../errors'
import { deviceStorage } from '../platform/deviceStorage'
import type { Fields, ListedDocument, MirrorState } from './slice'

/** One listener name's result on the device. `order` is there for queries, `id` for a single document. */
interface SavedResult {
  source: string
  data: Fields | null
  order: string[]
}

type SavedParts = Pick<MirrorState, 'data' | 'ordered' | 'sources'>

/** Saved times come back as plain numbers; documents written back whole need them as times again. */
function withTimestamps(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) {
    for (let i = 0; i < value.length; i++) value[i] = withTimestamps(value[i])
    return value
  }
  const map = value as Fields
  if (typeof map.seconds === 'number' && typeof map.nanoseconds === 'number')
    return new Timestamp(map.seconds, map.nanoseconds)
  for (const key in map) {
    const inner = map[key]
    if (typeof inner === 'object' && inner !== null) map[key] = withTimestamps(inner)
  }
  return map
}

function restored(name: string, { source, data, order }: SavedResult): SavedParts {
  const fields = withTimestamps(data) as Fields | null
  const isDocument = isDocumentSource(source)
  const ordered = order.map(
    (id): ListedDocument => ({ ...((isDocument ? fields : fields?.[id]) as Fields), id }),
  )
  return { data: { [name]: fields }, ordered: { [name]: ordered }, sources: { [name]: source } }
}

const isDocumentSource = (source: string) =>
  (JSON.parse(source) as { path: string }).path.split('/').length % 2 === 0

/**
 * Where the mirror is saved: one record a listener name, written when that name's result has changed. In one piece,
 * every logged set would write megabytes.
 */
export const mirrorStorage = {
  async getItem(key: string): Promise<SavedParts | null> {
    const names = await deviceStorage.getItem(key)
    if (names === null) return null
    const parts = await Promise.all(
      (JSON.parse(names) as string[]).map(async name => {
        try {
          const text = await deviceStorage.getItem(`${key}/${name}`)
          return text === null ? null : restored(name, JSON.parse(text) as SavedResult)
        } catch (error) {
          logError(error, 'restore mirror', { name })
          return null
        }
      }),
    )
    const state: SavedParts = { data: {}, ordered: {}, sources: {} }
    for (const part of parts) {
      if (!part) continue
      Object.assign(state.data, part.data)
      Object.assign(state.ordered, part.ordered)
      Object.assign(state.sources, part.sources)
    }
    written = state.data
    return state
  },

  async setItem(key: string, { data = {}, ordered = {}, sources = {} }: Partial<SavedParts>): Promise<void> {
    const before = written
    written = data
    const names = Object.keys(data)
    const gone = Object.keys(before).filter(name => !(name in data))
    const changed = names.filter(name => data[name] !== before[name])
    await inTurn(async () => {
      for (const name of changed) {
        const order = (ordered[name] ?? []).map(({ id }) => id)
        const record: SavedResult = { source: sources[name] ?? '', data: data[name] ?? null, order }
        await deviceStorage.setItem(`${key}/${name}`, JSON.stringify(record))
      }
      if (gone.length || names.some(name => !(name in before)))
        await deviceStorage.setItem(key, JSON.stringify(names))
      for (const name of gone) await deviceStorage.removeItem(`${key}/${name}`)
    })
  },

  async removeItem(key: string): Promise<void> {
    const names = Object.keys(written)
    written = {}
    await inTurn(async () => {
      await deviceStorage.removeItem(key)
      for (const name of names) await deviceStorage.removeItem(`${key}/${name}`)
    })
  },
}

let written: MirrorState['data'] = {}

let queue: Promise<unknown> = Promise.resolve()
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = queue.then(work, work)
  queue = result.catch(() => {})
  return result
}
