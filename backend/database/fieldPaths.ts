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

/** The fields with one changed; an undefined value removes it. The given fields stay as they are. */
export function withField(fields: ValueMap, path: string, value: Value | undefined): ValueMap {
  const parts = pathParts(path)
  if (!parts.length || parts.some(part => /^__.*__$/.test(part))) {
    throw new Fault('INVALID_ARGUMENT', `Not a field path: ${path}`)
  }
  return replace(fields, parts, value)
}

function replace(fields: ValueMap, [part = '', ...below]: string[], value: Value | undefined): ValueMap {
  if (below.length) {
    const inside = Object.hasOwn(fields, part) ? fields[part]?.mapValue : undefined
    if (!inside && value === undefined) return fields
    return { ...fields, [part]: { mapValue: { fields: replace(inside?.fields ?? {}, below, value) } } }
  }
  if (value !== undefined) return { ...fields, [part]: value }
  const { [part]: _, ...others } = fields
  return others
}
