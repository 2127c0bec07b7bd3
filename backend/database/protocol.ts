// The database client's messages, as far as the back end reads or writes them.

/** Holds exactly one of these. */
export interface Value {
  /**
   * Test for the key, not for its content, since clients send a word in place of null.
   */
  nullValue?: null
  booleanValue?: boolean
  /** 64 bits, hence text. */
  integerValue?: string | number
  /** Text for what JSON can't hold: "NaN", "Infinity", "-Infinity". */
  doubleValue?: number | string
  timestampValue?: string
  stringValue?: string
  /**
   * Base64 text; size limits count the decoded bytes.
   */
  bytesValue?: string
  referenceValue?: string
  /**
   * A coordinate left out counts as 0.
   */
  geoPointValue?: { latitude?: number; longitude?: number }
  /**
   * An empty list may come without `values`, so readers fall back to an empty one. Lists can't
   * directly hold lists.
   */
  arrayValue?: { values?: Value[] }
  mapValue?: { fields?: ValueMap }
}
export type ValueMap = Record<string, Value>

export interface Document {
  /** projects/{p}/databases/{d}/documents/users/u1 */
  name: string
  fields: ValueMap
  createTime: string
  /**
   * Also serves as the document's version: a listener gets it again only when this differs from
   * what it has seen.
   */
  updateTime: string
}

export interface Transform {
  fieldPath: string
  setToServerValue?: 'REQUEST_TIME'
  increment?: Value
  minimum?: Value
  maximum?: Value
  appendMissingElements?: { values?: Value[] }
  removeAllFromArray?: { values?: Value[] }
}

/** One of `update`, `delete` and `verify`. */
export interface Write {
  update?: { name: string; fields?: ValueMap }
  delete?: string
  verify?: string
  /**
   * Without a mask, `update` replaces the whole document.
   */
  updateMask?: { fieldPaths?: string[] }
  updateTransforms?: Transform[]
  currentDocument?: { exists?: boolean; updateTime?: string }
}

interface FieldReference {
  fieldPath: string
}
export interface Filter {
  compositeFilter?: { op: 'AND' | 'OR'; filters: Filter[] }
  fieldFilter?: { field: FieldReference; op: string; value: Value }
  unaryFilter?: { field: FieldReference; op: string }
}
/**
 * Values pair up with the sort orders by position and may be fewer. With a sort by `n` and the
 * value 5, `before` makes `startAt` include 5 and `endAt` leave it out.
 */
interface Cursor {
  values: Value[]
  before?: boolean
}
export interface StructuredQuery {
  from?: { collectionId?: string; allDescendants?: boolean }[]
  where?: Filter
  orderBy?: { field: FieldReference; direction?: 'ASCENDING' | 'DESCENDING' }[]
  startAt?: Cursor
  endAt?: Cursor
  offset?: number
  limit?: number | { value: number }
}
export interface Aggregation {
  alias: string
  count?: object
  sum?: { field: FieldReference }
  avg?: { field: FieldReference }
}

export interface AddTarget {
  targetId: number
  documents?: { documents: string[] }
  query?: { parent: string; structuredQuery: StructuredQuery }
  /**
   * Its content isn't read: this or `readTime` just makes the stream send a reset before the full
   * result.
   */
  resumeToken?: string
  readTime?: string
}
