import { Fault } from '../faults'
import type { Document, Value, ValueMap } from './protocol'

const MAX_PATH = 1500

// A field path's unusual parts come in backquotes: stats.`best day`.reps
const partPattern = /\.(?:`((?:[^`\\]|\\.)*)`|([^.`]+))/gsy

function pathParts(path: string): string[] {
  const found = Buffer.byteLength(path) > MAX_PATH ? [] : [...`.${path}`.matchAll(partPattern)]
  const length = found.reduce((sum, [part]) => sum + part.length, 0)
  if (length !== path.length + 1) throw new Fault('INVALID_ARGUMENT', `Not a field path: ${path}`)
  return found.map(([, quoted, plain]) => plain ?? quoted?.replace(/\\(.)/gs, '$1') ?? '')
}

export const joinPath = (parts: string[]) =>
  parts.map(part => (/^[A-Za-z_]\w*$/.test(part) ? part : `\`${part.replace(/[\\`]/g, '\\$&')}\``)).join('.')

export function getField(fields: ValueMap, path: string): Value | undefined {
  let value: Value | undefined = { mapValue: { fields } }
  for (const part of pathParts(path)) {
    const inside: ValueMap | undefined = value?.mapValue?.fields
    value = inside && Object.hasOwn(inside, part) ? inside[part] : undefined // "constructor" is a name like any other
  }
  return value
}

/** Also knows `__name__`, by which queries mean the document's own name. */
export const getKey = (document: Document, path: string): Value | undefined =>
  path === '__name__' ? { referenceValue: document.name } : getField(document.fields, path)

/** Changes fields without touching the given ones: each map is copied once, however many of its fields change. */
export class FieldEditor {
  private readonly copies = new Set<ValueMap>()

  constructor(public fields: ValueMap) {}

  get = (path: string) => getField(this.fields, path)

  /** An undefined value removes the field. */
  set(path: string, value: Value | undefined) {
    const parts = pathParts(path)
    if (parts.some(part => /^__.*__$/.test(part))) {
      throw new Fault('INVALID_ARGUMENT', `Not a field path: ${path}`)
    }
    this.fields = this.replace(this.fields, parts, value)
  }

  private replace(fields: ValueMap, parts: string[], value: Value | undefined, depth = 0): ValueMap {
    const part = parts[depth] ?? ''
    if (depth < parts.length - 1) {
      const inside = Object.hasOwn(fields, part) ? fields[part]?.mapValue : undefined
      if (!inside && value === undefined) return fields
      value = { mapValue: { fields: this.replace(inside?.fields ?? {}, parts, value, depth + 1) } }
    }
    const copy = this.copies.has(fields) ? fields : { ...fields }
    this.copies.add(copy)
    if (value === undefined) delete copy[part]
    else copy[part] = value
    return copy
  }
}
