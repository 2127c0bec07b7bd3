import { Fault } from '../faults'
import type { Document, Value, ValueMap } from './protocol'

// A field path's unusual parts come in backquotes: stats.`best day`.reps
const partPattern = /`((?:[^`\\]|\\.)*)`|([^.`]+)/g

export const pathParts = (path: string): string[] =>
  [...path.matchAll(partPattern)].map(([, quoted, plain]) => plain ?? quoted?.replace(/\\(.)/g, '$1') ?? '')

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
    if (!parts.length || parts.some(part => /^__.*__$/.test(part))) {
      throw new Fault('INVALID_ARGUMENT', `Not a field path: ${path}`)
    }
    this.fields = this.replace(this.fields, parts, value)
  }

  private replace(fields: ValueMap, [part = '', ...below]: string[], value: Value | undefined): ValueMap {
    if (below.length) {
      const inside = Object.hasOwn(fields, part) ? fields[part]?.mapValue : undefined
      if (!inside && value === undefined) return fields
      value = { mapValue: { fields: this.replace(inside?.fields ?? {}, below, value) } }
    }
    const copy = this.copies.has(fields) ? fields : { ...fields }
    this.copies.add(copy)
    if (value === undefined) delete copy[part]
    else copy[part] = value
    return copy
  }
}
