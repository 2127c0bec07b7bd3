import { Fault } from '../faults'
import type { Document, Value, ValueMap, Write } from './protocol'

// What a real project refuses. The client drops such a write, while after any other fault it would send it for ever.

const MAX_DOCUMENT = 1024 * 1024
export const MAX_COMMIT = 10 * 1024 * 1024
const MAX_ID = 1500
const MAX_DEPTH = 20 // of maps and lists in each other: the disk's writer gives up at a thousand or so
const MAX_TRANSFORMS = 500

const documentName = /^projects\/[^/]+\/databases\/[^/]+\/documents(\/[^/]+\/[^/]+)+$/
export const isDocumentName = (name: string) => documentName.test(name)

const isId = (id: string) => !/^(\.\.?|__.*__)$/s.test(id) || /^__id-?\d+__$/.test(id) // those are the ids of imported documents

export function checkName(name: string) {
  const ids = name.split('/').slice(5)
  if (!isDocumentName(name) || !ids.every(id => isId(id) && Buffer.byteLength(id) <= MAX_ID))
    throw new Fault('INVALID_ARGUMENT', `Not a document's name: ${name}`)
}

/** Of all writes of a commit together. */
export function checkTransforms(writes: Write[]) {
  const counts = new Map<string, number>()
  for (const { update, updateTransforms = [] } of writes) {
    const name = update?.name ?? ''
    const count = (counts.get(name) ?? 0) + updateTransforms.length
    if (count > MAX_TRANSFORMS)
      throw new Fault('INVALID_ARGUMENT', `At most ${MAX_TRANSFORMS} transforms can change ${name}`)
    counts.set(name, count)
  }
}

const isObject = (content: unknown): content is Record<string, unknown> =>
  typeof content === 'object' && content !== null && !Array.isArray(content)
const isText = (content: unknown): content is string => typeof content === 'string'
/** Numbers may come as text. */
const hasForm = (content: unknown, form: RegExp): content is string | number =>
  (typeof content === 'string' || typeof content === 'number') && form.test(String(content))
const isWhole = (content: unknown) =>
  hasForm(content, /^-?\d{1,19}$/) && BigInt.asIntN(64, BigInt(content)) === BigInt(content)
const isDouble = (content: unknown) => hasForm(content, /^(NaN|-?(Infinity|\d+(\.\d+)?([eE][+-]?\d+)?))$/)
const isTime = (content: unknown) =>
  hasForm(content, /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{1,9})?Z$/) &&
  !Number.isNaN(Date.parse(String(content)))
const isAngle = (content: unknown, limit: number) => typeof content === 'number' && Math.abs(content) <= limit

const checks: Record<string, (content: unknown) => boolean> = {
  nullValue: () => true, // clients send a word here
  booleanValue: content => typeof content === 'boolean',
  integerValue: isWhole,
  doubleValue: isDouble,
  timestampValue: isTime,
  stringValue: isText,
  bytesValue: isText,
  referenceValue: content => isText(content) && isDocumentName(content),
  geoPointValue: content =>
    isObject(content) && isAngle(content.latitude ?? 0, 90) && isAngle(content.longitude ?? 0, 180),
  arrayValue: content => isObject(content) && Array.isArray(content.values ?? []),
  mapValue: content => isObject(content) && isObject(content.fields ?? {}),
}

/** A request made by hand can hold anything. */
function checkValue(value: Value) {
  const kinds = Object.keys(value ?? {})
  const [kind = ''] = kinds
  const isKnown = kinds.length === 1 && Object.hasOwn(checks, kind)
  if (!isKnown || !checks[kind]!(value[kind as keyof Value]))
    throw new Fault('INVALID_ARGUMENT', `Not a value: ${JSON.stringify(value)}`)
}

export function checkNumber({ integerValue, doubleValue }: Value) {
  if (integerValue === undefined ? isDouble(doubleValue) : isWhole(integerValue)) return
  throw new Fault('INVALID_ARGUMENT', `Not a number: ${integerValue ?? doubleValue}`)
}

const textSize = (text: string) => Buffer.byteLength(text) + 1

const fieldsSize = (fields: ValueMap = {}, depth = 0): number =>
  Object.keys(fields).reduce((size, name) => size + textSize(name) + sizeOf(fields[name]!, depth), 0)

function sizeOf(value: Value, depth: number, isInList = false): number {
  if (depth > MAX_DEPTH)
    throw new Fault('INVALID_ARGUMENT', `Values can stand in each other ${MAX_DEPTH} deep at most`)
  checkValue(value)
  if (value.mapValue) return fieldsSize(value.mapValue.fields, depth + 1)
  if (value.arrayValue) {
    if (isInList) throw new Fault('INVALID_ARGUMENT', 'A list can’t hold another list')
    return (value.arrayValue.values ?? []).reduce((size, item) => size + sizeOf(item, depth + 1, true), 0)
  }
  const text = value.stringValue ?? value.referenceValue
  if (text !== undefined) return textSize(text)
  if (value.bytesValue !== undefined) return Buffer.byteLength(value.bytesValue, 'base64')
  if (value.geoPointValue) return 16
  return 'nullValue' in value || 'booleanValue' in value ? 1 : 8
}

/** What a write takes on its way here. */
function sizeOfWrite({ update, updateMask, updateTransforms = [] }: Write): number {
  const texts = [update?.name ?? '', ...(updateMask?.fieldPaths ?? [])]
  const lists = updateTransforms.map(each => each.appendMissingElements ?? each.removeAllFromArray ?? {})
  const listed = lists.reduce((size, list) => size + sizeOf({ arrayValue: list }, 0), 0)
  return texts.reduce((size, text) => size + textSize(text), listed) + fieldsSize(update?.fields)
}

/** What a commit may go through in large documents that it changes more than once. */
const MAX_REPEATED = 8 * 1024 * 1024

/** Refuses a commit that is too large, or whose few bytes would have a large document gone through again and again. */
export function checkSize(
  writes: { name: string; write: Write }[],
  find: (name: string) => Document | undefined,
  mostBytes: number,
) {
  let total = 0
  const changes = new Map<string, { times: number; size: number }>()
  for (const { name, write } of writes) {
    const size = sizeOfWrite(write)
    total += size
    if (total > mostBytes) throw new Fault('INVALID_ARGUMENT', `A commit can have ${mostBytes} bytes at most`)
    const lists = (write.updateTransforms ?? []).filter(
      each => each.appendMissingElements ?? each.removeAllFromArray,
    )
    const before = changes.get(name) ?? { times: 0, size: 0 }
    changes.set(name, { times: before.times + Math.max(1, lists.length), size: before.size + size })
  }
  let repeated = 0
  for (const [name, { times, size }] of changes)
    if (times > 1) repeated += (times - 1) * (size + fieldsSize(find(name)?.fields))
  if (repeated > MAX_REPEATED)
    throw new Fault('INVALID_ARGUMENT', 'A commit can’t change a large document that often')
}

/** An index holds no more of a value, so a real project finds longer ones by chance. */
const MAX_COMPARED = 1500

export function checkCompared(value: Value) {
  if (sizeOf(value, 0) > MAX_COMPARED)
    throw new Fault('INVALID_ARGUMENT', `A query can compare with ${MAX_COMPARED} bytes at most`)
}

export function checkDocument({ name, fields }: Document) {
  const nameSize = name
    .split('/')
    .slice(5)
    .reduce((size, id) => size + textSize(id), 16)
  const size = nameSize + fieldsSize(fields) + 32
  if (size > MAX_DOCUMENT)
    throw new Fault('INVALID_ARGUMENT', `${name} would be ${size} bytes large; ${MAX_DOCUMENT} are allowed`)
}
