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

/** Changes `fields`. An undefined value removes the field. */
export function putField(fields: ValueMap, path: string, value: Value | undefined) {
  const parts = pathParts(path)
  const last = parts.pop()
  if (last === undefined || [...parts, last].some(part => /^__.*__$/.test(part))) {
    throw new Fault('INVALID_ARGUMENT', `Not a field path: ${path}`)
  }
  let inside = fields
  for (const part of parts) {
    let next = Object.hasOwn(inside, part) ? inside[part]?.mapValue : undefined
    if (!next) {
      if (value === undefined) return
      next = {}
      inside[part] = { mapValue: next }
    }
    inside = next.fields ??= {}
  }
  if (value === undefined) delete inside[last]
  else inside[last] = value
}
