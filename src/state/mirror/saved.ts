import { Timestamp } from '../firebase/timestamp'
import { logError } from '../errors'
import { deviceStorage } from '../platform/deviceStorage'
import { createQueue } from '../queue'
import type { AnyMirror, Fields, ListedDocument, SavedParts } from './slice'

/** One listener name's result on the device. `order` is there for queries, `id` for a single document. */
interface SavedResult {
  source: string
  data: Fields | null
  order: string[]
}

/** Saved times come back as plain numbers; documents written back whole need them as times again. */
export function withTimestamps(value: unknown): unknown {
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

const afterOthers = createQueue()

/** Long results that no first screen shows. They come after it, or they would hold it up. */
const later: ReadonlySet<string> = new Set(['workoutHistory', 'recentHistory', 'readiness'])

const placeOf = (key: string, name: string) => `${key}${later.has(name) ? '+' : ''}/${name}`

const isDocumentSource = (source: string) =>
  (JSON.parse(source) as { path: string }).path.split('/').length % 2 === 0

function listed({ source, order }: SavedResult, fields: Fields | null): ListedDocument[] {
  const isDocument = isDocumentSource(source)
  return order.map(id => ({ ...((isDocument ? fields : fields?.[id]) as Fields), id }))
}

async function restore(place: string): Promise<SavedParts> {
  const state: SavedParts = { data: {}, ordered: {}, sources: {} }
  for (const [key, text] of await deviceStorage.getAll(place)) {
    const name = key.slice(place.length)
    try {
      const saved = JSON.parse(text) as SavedResult
      const fields = withTimestamps(saved.data) as Fields | null
      state.ordered[name] = listed(saved, fields)
      state.data[name] = fields
      state.sources[name] = saved.source
    } catch (error) {
      logError(error, 'restore mirror', { name })
    }
  }
  written = { ...written, ...state.data }
  return state
}

/**
 * Where the mirror is saved: one record a listener name, written when that name's result has changed. In one piece,
 * every logged set would write megabytes.
 */
export const mirrorStorage = {
  getItem: (key: string): Promise<SavedParts> => restore(`${key}/`),

  /** What `getItem` leaves for later. */
  getLater: (key: string): Promise<SavedParts> => restore(`${key}+/`),

  async setItem(key: string, { data = {}, ordered = {}, sources = {} }: Partial<SavedParts>): Promise<void> {
    const before = written
    written = data
    const gone = Object.keys(before).filter(name => !(name in data))
    const changed = Object.keys(data).filter(name => data[name] !== before[name])
    const save = async (names: string[]) => {
      for (const name of names) {
        const order = (ordered[name] ?? []).map(({ id }) => id)
        const record: SavedResult = { source: sources[name] ?? '', data: data[name] ?? null, order }
        await deviceStorage.setItem(placeOf(key, name), JSON.stringify(record))
      }
    }
    await afterOthers(async () => {
      await save(changed)
      for (const name of gone) await deviceStorage.removeItem(placeOf(key, name))
    })
  },

  async removeItem(key: string): Promise<void> {
    const names = Object.keys(written)
    written = {}
    await afterOthers(async () => {
      for (const name of names) await deviceStorage.removeItem(placeOf(key, name))
    })
  },
}

let written: AnyMirror['data'] = {}
