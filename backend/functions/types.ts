/** What a back-end function sees of the world. The local back end is one implementation, a real project another. */
export interface FunctionContext {
  /** The signed-in caller. */
  uid: string
  db: FunctionDatabase
  now: Date
  /** The uid of the account with this e-mail address. */
  findUser(email: string): Promise<string | undefined>
}

/** A document's fields as plain values: text, numbers, booleans, null, Date, lists and maps. */
export type Fields = Record<string, unknown>

export interface FunctionDatabase {
  /** `path` as in "users/u1/programDays/week1_1"; undefined when there is no such document. */
  get(path: string): Promise<Fields | undefined>
  /** All documents of a collection, ordered by id. */
  list(collection: string): Promise<{ id: string; fields: Fields }[]>
  /** In order and in full; cut into atomic groups of at most 450 where the database limits a batch. */
  write(writes: FunctionWrite[]): Promise<void>
}

export type FunctionWrite =
  | { path: string; set: Fields }
  /** Merges maps deeply, like `setDoc` with `merge`. */
  | { path: string; merge: Fields }
  /** Replaces these fields whole and leaves the others, like `setDoc` with `mergeFields`. */
  | { path: string; update: Fields }
  | { path: string; delete: true }

/** `data` is whatever a client sent: check it before use. */
export type BackendFunction = (data: unknown, context: FunctionContext) => Promise<unknown>

/** Answers a plain GET, with JSON; `query` is whatever stood in the address. */
export type BackendEndpoint = (query: URLSearchParams, context: FunctionContext) => Promise<unknown>

type ErrorCode =
  | 'invalid-argument'
  | 'not-found'
  | 'already-exists'
  | 'permission-denied'
  | 'failed-precondition'
  | 'unauthenticated'
  | 'internal'

/** Reaches the app as `functions/{code}` with this message. Any other error arrives as "internal", without its text. */
export class FunctionError extends Error {
  constructor(
    readonly code: ErrorCode,
    message: string,
  ) {
    super(message)
  }
}
