import { Fault } from '../faults'
import { pathOf } from './documents'
import { fromFields } from './plainValues'
import type { Document } from './protocol'

// The same rules as firestore.rules, which a real project follows: change both together.

/**
 * The signed-in user's id; undefined for a visitor. Only the back end's own code, and servers in tests, are
 * administrators.
 */
export type Caller = { uid: string | undefined } | 'administrator'

const owns = (caller: Caller, path: string) =>
  caller === 'administrator' || (caller.uid !== undefined && `${path}/`.startsWith(`users/${caller.uid}/`))

/** `name` is a document's or a collection's. */
export function checkRead(caller: Caller, name: string) {
  const path = pathOf(name)
  if (!owns(caller, path)) throw new Fault('PERMISSION_DENIED', `No permission to read ${path}`)
}

/** Days of older programs have none. */
const programOf = ({ fields }: Document) =>
  fromFields({ number: fields.programNumber ?? { integerValue: '0' } }).number

/** Only a check-in that the lifter has made anew, by its number, takes the place of a week's earlier one. */
function replacesCheckIn(before: Document, after: Document): boolean {
  const [stored, sent] = [before, after].map(
    ({ fields }) => fromFields(fields).checkIn as Partial<Record<string, unknown>> | null | undefined,
  )
  if (!stored || !sent || Number(sent.number) > Number(stored.number)) return false
  return Number(sent.number) !== Number(stored.number) || Number(sent.date) !== Number(stored.date)
}

const refuseWrite = (path: string) => new Fault('PERMISSION_DENIED', `No permission to write ${path}`)

/** Comes before any work on the write, so that nobody can keep the back end busy with documents that aren't theirs. */
export function checkOwner(caller: Caller, name: string) {
  const path = pathOf(name)
  if (!owns(caller, path)) throw refuseWrite(path)
}

/** What an owner may not do to their own documents. */
export function checkChange(
  caller: Caller,
  name: string,
  before: Document | undefined,
  after: Document | undefined,
) {
  const path = pathOf(name)
  // Read as functions read it: a request made by hand can hold the word in a value that isn't text.
  const isAdmin = (profile: Document | undefined) => profile && fromFields(profile.fields).role === 'admin'
  const promotesItself =
    caller !== 'administrator' && path === `users/${caller.uid}` && isAdmin(after) && !isAdmin(before)
  // It has waited for a connection while the program was replaced, or while another device checked the week in.
  const isUpdateIn = (collection: string) =>
    caller !== 'administrator' && path.startsWith(`users/${caller.uid}/${collection}/`)
  const isLate =
    before !== undefined &&
    after !== undefined &&
    ((isUpdateIn('programDays') && programOf(before) !== programOf(after)) ||
      (isUpdateIn('programWeeks') && replacesCheckIn(before, after)))
  if (promotesItself || isLate) throw refuseWrite(path)
}
