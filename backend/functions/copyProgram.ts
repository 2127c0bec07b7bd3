/*
 * Lets administrators pull another user's program or nutrition targets into their own account, or
 * carry a program in and out as JSON. Callers pass the role check before their input is looked at.
 * Reading gathers one plain object keyed by document id; taking over checks that object, turns it
 * into writes under the caller's own paths and sends them in one call. Copying joins the two
 * directly, while export packs dates for JSON and import unpacks them before the same takeover.
 */
import { dateToDate } from '#/model/dates'
import { invalid, isRecord, readPayload } from './payload'
import { findProgram, PROGRAM_COLLECTIONS, pathOf } from './programDocuments'
import {
  FunctionError,
  type BackendEndpoint,
  type BackendFunction,
  type Fields,
  type FunctionContext,
  type FunctionWrite,
} from './types'

// Administrators look at a lifter's program by taking a copy of it into their own account.

async function checkAdministrator({ uid, db }: FunctionContext): Promise<void> {
  // The role is read from the stored profile on each call, so a missing profile is refused just
  // like any other role.
  const profile = await db.get(`users/${uid}`)
  if (profile?.role !== 'admin')
    throw new FunctionError('permission-denied', 'Only administrators can do this.')
}

const noUser = () => new FunctionError('not-found', 'There is no such user.')

export const getUserID: BackendFunction = async (data, context) => {
  await checkAdministrator(context)
  const { email } = readPayload(data, context)
  if (typeof email !== 'string' || !email) throw invalid('email')
  const uid = await context.findUser(email.trim().toLowerCase())
  if (!uid) throw noUser()
  return uid
}

/** Uids and ids become parts of paths: they must not lead anywhere else. */
const isId = (value: unknown): value is string => typeof value === 'string' && /^[\w-]+$/.test(value)

/**
 * The pattern takes one or more letters, digits, underscores or hyphens, so an empty string, a
 * slash or "../x" ends in the invalid-input error before a path is built from it.
 */
function readUid(uid: unknown): string {
  if (!isId(uid)) throw invalid('user')
  return uid
}

const PROGRAM_DOCUMENTS = ['programDetails', 'cycleStructure', 'volumeData', 'meetDay'] as const
const PROFILE_FIELDS = [
  'currentProgram',
  'currentWeek',
  'currentBlock',
  'programVersion',
  'activeWorkout',
  'units',
] as const

/**
 * Everything that makes up a lifter's program: the documents of `program` by their ids, the collections of days, weeks
 * and blocks as maps by id, and the program's fields of their `profile`.
 */
type ProgramExport = Fields

/**
 * Only undefined is dropped. A stored null survives, so an `activeWorkout` of null travels with
 * the copy.
 */
const pick = (fields: Fields, names: readonly string[]): Fields =>
  Object.fromEntries(names.filter(name => fields[name] !== undefined).map(name => [name, fields[name]]))

const byId = (documents: { id: string; fields: Fields }[]): Fields =>
  Object.fromEntries(documents.map(({ id, fields }) => [id, fields]))

async function readExport(db: FunctionContext['db'], uid: string): Promise<ProgramExport> {
  const user = { uid }
  // The results come back in the order of the requests, so after the first two
  // `collections[index]` belongs to `PROGRAM_COLLECTIONS[index]`. Reordering the array breaks that
  // pairing.
  const [profile, documents, ...collections] = await Promise.all([
    db.get(`users/${uid}`),
    db.list(pathOf(user, 'program')),
    ...PROGRAM_COLLECTIONS.map(name => db.list(pathOf(user, name))),
  ])
  const program = pick(byId(documents), PROGRAM_DOCUMENTS)
  // Thrown before `takeOver` starts, so copying from a user without a program leaves the
  // administrator's own program in place.
  if (!program.programDetails || !program.cycleStructure)
    throw new FunctionError('not-found', 'This user has no program.')
  return {
    ...program,
    ...Object.fromEntries(PROGRAM_COLLECTIONS.map((name, index) => [name, byId(collections[index]!)])),
    profile: pick(profile ?? {}, PROFILE_FIELDS),
  }
}

/** Replaces the caller's program by an exported one. */
async function takeOver(context: FunctionContext, program: ProgramExport): Promise<void> {
  // A collection that the export lacks counts as an empty group: it writes nothing, and the
  // caller's old documents in it can only end up among the left-over ones.
  const groups = [
    ['program', pick(program, PROGRAM_DOCUMENTS)] as const,
    ...PROGRAM_COLLECTIONS.map(name => [name, program[name] ?? {}] as const),
  ]
  const documents = groups.flatMap(([collection, group]) => {
    // An imported program is outside input, so groups, ids and documents are checked here, and one
    // bad entry throws before anything is written.
    if (!isRecord(group)) throw invalid('program')
    return Object.entries(group).map(([id, fields]): { path: string; set: Fields } => {
      if (!isId(id) || !isRecord(fields)) throw invalid('program')
      return { path: pathOf(context, `${collection}/${id}`), set: fields }
    })
  })
  // Paths that are about to be set are taken out of the deletions, so no document is both set and
  // deleted in the same write.
  const paths = new Set(documents.map(({ path }) => path))
  const leftOver = (await findProgram(context)).filter(path => !paths.has(path))
  const profile = isRecord(program.profile) ? pick(program.profile, PROFILE_FIELDS) : {}
  // `activeWorkout` starts as null and the copied profile is spread over it, so the caller's own
  // open workout is dropped even when the export names none.
  await context.db.write([
    ...documents,
    ...leftOver.map((path): FunctionWrite => ({ path, delete: true })),
    { path: `users/${context.uid}`, update: { activeWorkout: null, ...profile } },
  ])
}

export const copyProgram: BackendFunction = async (data, context) => {
  await checkAdministrator(context)
  const source = readUid(readPayload(data, context).userToCopy)
  await takeOver(context, await readExport(context.db, source))
}

export const copyNutrition: BackendFunction = async (data, context) => {
  await checkAdministrator(context)
  const uid = readUid(readPayload(data, context).userToCopy)
  const targets = await context.db.get(pathOf({ uid }, 'program/programDetails2'))
  const path = pathOf(context, 'program/programDetails2')
  // When the source has no targets the caller's are deleted, since keeping them would pass the
  // caller's old targets off as the other user's.
  await context.db.write([targets ? { path, set: targets } : { path, delete: true }])
}

/** JSON knows no dates: an export holds them as the database's own clients write them. */
function packDates(value: unknown): unknown {
  if (value instanceof Date) {
    // Rounding down keeps the nanoseconds from going negative before 1970: -1500 ms gives -2
    // seconds and 500,000,000 nanoseconds.
    const seconds = Math.floor(value.getTime() / 1000)
    return { _seconds: seconds, _nanoseconds: (value.getTime() - seconds * 1000) * 1_000_000 }
  }
  if (Array.isArray(value)) return value.map(packDates)
  return isRecord(value) ? mapValues(value, packDates) : value
}

function unpackDates(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(unpackDates)
  if (!isRecord(value)) return value
  // A numeric `_seconds` is what marks a packed date; any other record is searched further down,
  // so dates are found at any depth.
  return typeof value._seconds === 'number' ? dateToDate(value) : mapValues(value, unpackDates)
}

const mapValues = (fields: Fields, change: (value: unknown) => unknown): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, change(value)]))

/** `uid` may also be the user's e-mail address. */
export const exportProgram: BackendEndpoint = async (query, context) => {
  await checkAdministrator(context)
  const user = query.get('uid')?.trim() ?? ''
  // An "@" cannot occur in a valid id, so it tells the two kinds of input apart. A missing `uid`
  // becomes an empty string, which `readUid` refuses.
  const uid = user.includes('@') ? await context.findUser(user.toLowerCase()) : readUid(user)
  if (!uid) throw noUser()
  return packDates(await readExport(context.db, uid))
}

/** The app turns these dates of an export into text. */
const TEXT_DATES = [
  ['userBioData', 'birthday'],
  ['userProgramData', 'meetDate'],
  ['userProgramData', 'startDate'],
] as const

function readDetails(details: unknown): Fields {
  if (!isRecord(details)) throw invalid('program')
  const read = { ...details }
  for (const [part, name] of TEXT_DATES) {
    const fields = read[part]
    if (!isRecord(fields)) throw invalid('program')
    // Values that are not text stay as they are, among them the dates that `unpackDates` has
    // already restored.
    if (typeof fields[name] !== 'string') continue
    const date = new Date(fields[name])
    // Text that cannot be read as a date yields a Date whose time is NaN, which must not reach the
    // database.
    if (Number.isNaN(date.getTime())) throw invalid(name)
    read[part] = { ...fields, [name]: date }
  }
  return read
}

export const importExternalProgram: BackendFunction = async (data, context) => {
  await checkAdministrator(context)
  const { program } = readPayload(data, context)
  if (!isRecord(program)) throw invalid('program')
  // Packed dates are restored first, then the text ones, so `readDetails` has only strings left to
  // convert. Its result replaces the unpacked details because it is spread last.
  const unpacked = unpackDates(program) as ProgramExport
  await takeOver(context, { ...unpacked, programDetails: readDetails(unpacked.programDetails) })
}
