import { Fault } from '../faults'
import type { Document, Value, ValueMap } from './protocol'

// What a real project refuses. The client drops such a write, while after any other fault it would send it for ever.

const MAX_DOCUMENT = 1024 * 1024
const MAX_ID = 1500

const documentName = /^projects\/[^/]+\/databases\/[^/]+\/documents(\/[^/]+\/[^/]+)+$/
export const isDocumentName = (name: string) => documentName.test(name)

const isId = (id: string) => !/^(\.\.?|__.*__)$/s.test(id) || /^__id-?\d+__$/.test(id) // those are the ids of imported documents

export function checkName(name: string) {
  const ids = name.split('/').slice(5)
  if (!isDocumentName(name) || !ids.every(id => isId(id) && Buffer.byteLength(id) <= MAX_ID))
    throw new Fault('INVALID_ARGUMENT', `Not a document's name: ${name}`)
}

const isWhole = (value: string | number) =>
  /^-?\d+$/.test(String(value)) && BigInt.asIntN(64, BigInt(value)) === BigInt(value)
const isDouble = (value: string | number | undefined) =>
  String(value) === 'NaN' || (value !== '' && !Number.isNaN(Number(value)))

export function checkNumber({ integerValue, doubleValue }: Value) {
  if (integerValue === undefined ? isDouble(doubleValue) : isWhole(integerValue)) return
  throw new Fault('INVALID_ARGUMENT', `Not a number: ${integerValue ?? doubleValue}`)
}

const textSize = (text: string) => Buffer.byteLength(text) + 1

const fieldsSize = (fields: ValueMap = {}): number =>
  Object.entries(fields).reduce((size, [name, value]) => size + textSize(name) + sizeOf(value), 0)

function sizeOf(value: Value, isInList = false): number {
  if (value.stringValue !== undefined) return textSize(value.stringValue)
  if (value.mapValue) return fieldsSize(value.mapValue.fields)
  if (value.arrayValue) {
    if (isInList) throw new Fault('INVALID_ARGUMENT', 'A list can’t hold another list')
    return (value.arrayValue.values ?? []).reduce((size, item) => size + sizeOf(item, true), 0)
  }
  if (value.integerValue !== undefined || value.doubleValue !== undefined) {
    checkNumber(value)
    return 8
  }
  if (value.bytesValue !== undefined) return Buffer.byteLength(value.bytesValue, 'base64')
  if (value.referenceValue !== undefined) return textSize(value.referenceValue)
  if (value.geoPointValue) return 16
  return value.timestampValue === undefined ? 1 : 8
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
