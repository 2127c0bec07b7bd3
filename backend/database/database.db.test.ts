/*
 * Drives the real Firestore client library against the back end that the test run provides,
 * covering values, queries, listeners, commits, transactions and access. Each test signs up its
 * own user and works below that user's home, so tests can share one database without meeting. The
 * administrator's access stands in for other devices and reads back what is stored, past the
 * client's own cache. Where the library would never send a request, the commit is posted by hand.
 */
import {
  arrayRemove,
  arrayUnion,
  Bytes,
  collection,
  collectionGroup,
  deleteDoc,
  deleteField,
  doc,
  endBefore,
  FieldPath,
  getAggregateFromServer,
  getDoc,
  getDocs,
  getDocsFromServer,
  increment,
  limit,
  limitToLast,
  onSnapshot,
  or,
  orderBy,
  query,
  runTransaction,
  serverTimestamp,
  setDoc,
  startAfter,
  sum,
  Timestamp,
  updateDoc,
  where,
  writeBatch,
  type DocumentData,
  type Firestore,
  type Query,
} from 'firebase/firestore'
import { expect, inject, onTestFinished, test } from 'vitest'
import { DEFAULT_PROJECT } from '../defaultProject'
import { adminDb } from '../testing/admin'
import { openClient, signUpClient } from '../testing/client'
import type { Write } from './protocol'

/** As no client would send it. */
const writeByHand = (token: string, path: string, write: { fields?: object } & Omit<Write, 'update'>) => {
  // The fields belong inside the update, while masks and transforms sit beside it. An empty token
  // leaves the header out, which makes the sender a visitor.
  const root = `projects/${DEFAULT_PROJECT}/databases/(default)/documents`
  const { fields, ...others } = write
  return fetch(`http://127.0.0.1:${inject('backendPorts').database}/v1/${root}:commit`, {
    method: 'POST',
    headers: token ? { Authorization: `Bearer ${token}` } : {},
    body: JSON.stringify({ writes: [{ update: { name: `${root}/${path}`, fields }, ...others }] }),
  })
}

/** Listens, and keeps what the newest snapshot shows. */
function watch(source: Query) {
  // The ids stay undefined until the first snapshot, so a poll can tell "nothing heard yet" from
  // an empty result.
  const shown: { ids?: string[]; snapshots: DocumentData[][] } = { snapshots: [] }
  const stop = onSnapshot(source, snapshot => {
    shown.ids = snapshot.docs.map(document => document.id)
    shown.snapshots.push(snapshot.docs.map(document => document.data()))
  })
  onTestFinished(stop)
  return shown
}

async function fill(db: Firestore, path: string, documents: Record<string, DocumentData>) {
  const batch = writeBatch(db)
  for (const [id, fields] of Object.entries(documents)) batch.set(doc(db, path, id), fields)
  await batch.commit()
}

test('a document keeps all kinds of values, and changes apply to what is stored', async () => {
  const { db, home } = await signUpClient()
  const reference = doc(db, home, 'notes', 'a')
  const values = {
    text: 'é 😀',
    whole: 7,
    half: 0.5,
    none: null,
    nan: NaN,
    far: -Infinity,
    at: new Timestamp(1, 123456000),
    bytes: Bytes.fromUint8Array(new Uint8Array([1, 2])),
    list: [1, { deep: [] }],
    'odd `name\\.': { 'best day': 1, constructor: 2 },
  }
  await setDoc(reference, values)
  // A FieldPath takes its parts literally, odd characters included, while the plain string is
  // split at its dot and makes a new map `stats`. Only the named entry changes: `constructor`
  // keeps its 2 beside the new 9.
  await updateDoc(reference, new FieldPath('odd `name\\.', 'best day'), 9, 'stats.toString', 'x')
  // These apply to the stored values: 7 + 2 gives 9, 0.5 + 1 gives 1.5, and the missing `fresh`
  // counts from 0 to 3. The union adds only the 2, since 1 is already in the list.
  await updateDoc(reference, {
    whole: increment(2),
    half: increment(1),
    text: deleteField(),
    list: arrayUnion(1, 2),
    created: serverTimestamp(),
    fresh: increment(3),
  })
  await updateDoc(reference, { list: arrayRemove(1) })

  // This client hasn't signed up, so it owns no path and may not read the document.
  const { db: elsewhere } = openClient()
  await expect(getDoc(doc(elsewhere, reference.path))).rejects.toMatchObject({ code: 'permission-denied' })
  const stored = (await getDocsFromServer(collection(db, home, 'notes'))).docs[0]?.data()
  const { text: _, ...others } = values
  expect(stored).toEqual({
    ...others,
    whole: 9,
    half: 1.5,
    list: [{ deep: [] }, 2],
    'odd `name\\.': { 'best day': 9, constructor: 2 },
    stats: { toString: 'x' },
    created: expect.any(Timestamp),
    fresh: 3,
  })
  expect(Math.abs(stored?.created.toMillis() - Date.now())).toBeLessThan(5000)
})

test('queries find, sort and cut as the client does', async () => {
  const { db, home } = await signUpClient()
  const path = `${home}/sets`
  await fill(db, path, {
    a: { reps: 5, lift: 'squat', tags: ['heavy', 'belt'] },
    b: { reps: 3, lift: 'bench', tags: ['heavy'] },
    c: { reps: 8, lift: 'squat' },
    d: { reps: '5', lift: null, tags: [] },
    e: { lift: 'deadlift' },
  })
  // A collection of the same name, nested below one of the documents. Its `z` would match several
  // of the queries and raise the sum, so it shows up if a query reads deeper than its own
  // collection.
  await fill(db, `${home}/sets/a/sets`, { z: { reps: 5, lift: 'squat' } })
  const sets = collection(db, path)
  // Each query stands with the ids it must give, in order. Sorting or comparing by a field leaves
  // out documents without it, so `e` is missing wherever `reps` decides. Text sorts after numbers:
  // by `reps` the order is b (3), a (5), c (8), d ('5'), whose last two are "cd".
  const cases: [Query, string][] = [
    [query(sets), 'abcde'],
    [query(sets, orderBy('reps', 'desc')), 'dcab'],
    [query(sets, where('reps', '==', 5)), 'a'],
    [query(sets, where('reps', '!=', 5)), 'bcd'],
    [query(sets, where('reps', '>', 3), where('reps', '<=', 8)), 'ac'],
    [query(sets, where('lift', 'in', ['squat', 'bench']), orderBy('lift')), 'bac'],
    [query(sets, where('lift', 'not-in', ['squat', 'bench'])), 'e'],
    [query(sets, where('lift', '==', null)), 'd'],
    [query(sets, where('tags', 'array-contains', 'belt')), 'a'],
    [query(sets, where('tags', 'array-contains-any', ['heavy', 'none'])), 'ab'],
    [query(sets, or(where('reps', '==', 3), where('lift', '==', 'deadlift'))), 'be'],
    [query(sets, orderBy('reps'), limit(2)), 'ba'],
    [query(sets, orderBy('reps'), limitToLast(2)), 'cd'],
    [query(sets, orderBy('reps'), startAfter(3), endBefore('5')), 'ac'],
  ]
  const found = await Promise.all(cases.map(([source]) => getDocsFromServer(source)))
  expect(found.map(({ docs }) => docs.map(({ id }) => id).join(''))).toEqual(cases.map(([, ids]) => ids))

  // Only `a` and `c` are squats in this collection: 5 + 8 = 13.
  const totals = await getAggregateFromServer(query(sets, where('lift', '==', 'squat')), {
    reps: sum('reps'),
  })
  expect(totals.data()).toEqual({ reps: 13 })
})

test('a query whose index is not listed is refused, as in a real project', async () => {
  const { db, home } = await signUpClient()
  const newestOf = (name: string, field: string) =>
    getDocsFromServer(query(collection(db, home, name), where(field, '==', 1), orderBy('timestamp', 'desc')))
  // The collection is empty, so a size of 0 just means that the query was accepted.
  expect((await newestOf('heaviest', 'orvaneSetType')).size).toBe(0)
  await expect(newestOf('heaviest', 'lift')).rejects.toMatchObject({
    code: 'failed-precondition',
    message: expect.stringContaining('"fieldPath":"lift"'),
  })
  // An index counts for one collection only: the same fields are refused here.
  await expect(newestOf('sets', 'orvaneSetType')).rejects.toMatchObject({ code: 'failed-precondition' })
})

test('listeners follow what other devices do, each commit whole', async () => {
  const { db, home } = await signUpClient()
  const days = collection(db, home, 'days')
  await fill(db, days.path, { d1: { open: true, n: 1 }, d2: { open: true, n: 2 }, d3: { open: true, n: 3 } })
  const open = watch(query(days, where('open', '==', true)))
  const newest = watch(query(days, orderBy('n', 'desc'), limit(2)))
  const shown = () => [open.ids, newest.ids]
  // Both listeners must have shown the start before the commit below, or their first snapshot
  // could already contain it and the count of snapshots would be wrong.
  await expect.poll(shown).toEqual([
    ['d1', 'd2', 'd3'],
    ['d3', 'd2'],
  ])

  // One commit with every kind of change: d1 leaves the filter, d2 climbs to 20, d3 goes and d4
  // comes in. The two highest are then d2 (20) and d4 (4), as d1 still has 1.
  await adminDb.write([
    { path: `${days.path}/d1`, merge: { open: false } },
    { path: `${days.path}/d2`, merge: { n: 20 } },
    { path: `${days.path}/d3`, delete: true },
    { path: `${days.path}/d4`, set: { open: true, n: 4 } },
  ])
  await expect.poll(shown).toEqual([
    ['d2', 'd4'],
    ['d2', 'd4'],
  ])
  // The start and the commit make two; a commit that arrived in pieces would make more.
  expect(open.snapshots).toHaveLength(2)

  // d1 lies outside the limit of two, first with 0, then enters with 30 and pushes out d4. The
  // listener must therefore notice documents that it isn't showing.
  await adminDb.write([{ path: `${days.path}/d1`, merge: { n: 0 } }])
  await adminDb.write([{ path: `${days.path}/d1`, merge: { n: 30 } }])
  await expect.poll(() => newest.ids).toEqual(['d1', 'd2'])
})

test('a listener that comes back shows what changed and what went in the meantime', async () => {
  const { db, home } = await signUpClient()
  const days = collection(db, home, 'days')
  await fill(db, days.path, { d1: { n: 1 }, d2: { n: 2 } })
  // This read is over before the administrator's commit, so both changes happen while nobody
  // listens.
  await getDocs(days)
  await adminDb.write([
    { path: `${days.path}/d1`, delete: true },
    { path: `${days.path}/d2`, set: { n: 3 } },
  ])
  const shown = watch(days)
  // Only the last snapshot counts, because an earlier one may still come from what the client
  // remembers.
  await expect.poll(() => shown.snapshots.at(-1)).toEqual([{ n: 3 }])
})

test('a batch is written whole or not at all', async () => {
  const { db, home } = await signUpClient()
  const batch = writeBatch(db)
  batch.set(doc(db, home, 'notes', 'a'), { n: 1 })
  // An update requires that the document exists, so this write fails after the first one has been
  // staged; nothing staged may reach the database.
  batch.update(doc(db, home, 'notes', 'missing'), { n: 1 })
  await expect(batch.commit()).rejects.toMatchObject({ code: 'not-found' })
  expect(await adminDb.get(`${home}/notes/a`)).toBeUndefined()
})

test('a refused change stops none of those after it, and each of them counts once', async () => {
  const { db, home } = await signUpClient()
  const counter = doc(db, home, 'notes', 'counter')
  // An increment isn't repeatable: a change lost or sent twice shows in the total. Merging lets
  // the first one create the document.
  const countUp = () => setDoc(counter, { n: increment(1) }, { merge: true })
  // The first path only begins like the user's own: ownership is compared with a closing slash, so
  // `users/u1x/` isn't below `users/u1/`. The others have forbidden names, too much text, or maps
  // nested too deep.
  const refused = [
    () => setDoc(doc(db, `${home}x`), {}),
    () => setDoc(doc(db, home, 'notes', '..'), {}),
    () => setDoc(doc(db, home, 'notes', '__x__'), {}),
    () => setDoc(doc(db, home, 'notes', 'large'), { text: 'x'.repeat(1024 * 1024) }),
    () => setDoc(doc(db, home, 'notes', 'deep'), JSON.parse('{"a":'.repeat(22) + '1' + '}'.repeat(22))),
  ]
  // Nothing is awaited in between, so each refused write is queued between two that must succeed.
  const results = await Promise.allSettled(refused.flatMap(write => [countUp(), write()]))
  expect(results.map(({ status }) => status)).toEqual(refused.flatMap(() => ['fulfilled', 'rejected']))
  expect(await adminDb.get(counter.path)).toEqual({ n: refused.length })
})

test('transactions that meet run again until each has counted', async () => {
  const { db, home } = await signUpClient()
  const counter = doc(db, home, 'notes', 'counter')
  await setDoc(counter, { n: 0 })
  const countUp = () =>
    runTransaction(db, async transaction => {
      const { n } = (await transaction.get(counter)).data() as { n: number }
      transaction.update(counter, { n: n + 1 })
    })
  // All three may read 0 at first. A commit based on an outdated version is refused and the client
  // runs the function again; otherwise several would write 1.
  await Promise.all([countUp(), countUp(), countUp()])
  expect(await adminDb.get(counter.path)).toEqual({ n: 3 })
})

test('everyone reaches only their own documents, and nobody makes themselves an administrator', async () => {
  const ann = await signUpClient()
  const bob = await signUpClient()
  const visitor = openClient()
  await setDoc(doc(ann.db, ann.home), { role: 'user' })
  const denied = { code: 'permission-denied' }

  for (const { db } of [bob, visitor]) {
    await expect(getDoc(doc(db, ann.home))).rejects.toMatchObject(denied)
    await expect(getDocs(collection(db, ann.home, 'days'))).rejects.toMatchObject(denied)
    await expect(deleteDoc(doc(db, ann.home))).rejects.toMatchObject(denied)
    await expect(setDoc(doc(db, `${ann.home}x`, 'days', 'd1'), {})).rejects.toMatchObject(denied)
  }
  // The collection holds everyone's profile, so it belongs to no single user, even though bob's
  // own would be in it.
  await expect(getDocs(collection(bob.db, 'users'))).rejects.toMatchObject(denied)
  await expect(getDocs(collectionGroup(bob.db, 'days'))).rejects.toMatchObject(denied)

  const profile = doc(ann.db, ann.home)
  await expect(updateDoc(profile, { role: 'admin' })).rejects.toMatchObject(denied)
  // Deleting the profile first is no way around the rule: a missing document doesn't count as an
  // administrator's, so creating one with the role is refused too.
  await deleteDoc(profile)
  await expect(setDoc(profile, { role: 'admin' })).rejects.toMatchObject(denied)
  const fields = { role: { bytesValue: 'admin' } } // functions would read this value as the word, too
  expect((await writeByHand(await ann.user.getIdToken(), ann.home, { fields })).status).toBe(403)
  expect((await writeByHand('owner', ann.home, { fields })).status).toBe(401) // servers send this to any local back end
  await adminDb.write([{ path: ann.home, set: { role: 'admin' } }])
  // The role was there before this write, so keeping it isn't a promotion.
  await updateDoc(profile, { name: 'Ann' })
  expect(await adminDb.get(ann.home)).toEqual({ role: 'admin', name: 'Ann' })
})

test('a write that would take long is refused, a stranger’s before any work on it', async () => {
  const { user, home } = await signUpClient()
  const token = await user.getIdToken()
  const transform = { fieldPath: 'n', increment: { integerValue: '1' } }
  // The second path is one byte over the limit of 1500. The third has only 1000, but its opening
  // backquote never closes, since a backslash precedes each later one.
  const writes = [
    { updateTransforms: Array(501).fill(transform) },
    { updateMask: { fieldPaths: ['a'.repeat(1501)] } },
    { updateMask: { fieldPaths: ['`\\'.repeat(500)] } },
  ]
  for (const write of writes) expect((await writeByHand(token, home, write)).status).toBe(400)
  // The same malformed path now gives 403 instead of 400, because ownership is checked before the
  // path is parsed.
  expect((await writeByHand('', home, writes[2]!)).status).toBe(403)
})

test('projects are kept apart', async () => {
  const { db, home } = await signUpClient({ project: 'demo-other' })
  await setDoc(doc(db, home), { n: 1 })
  // The project is part of a document's full name, so the same path elsewhere stays empty.
  expect(await adminDb.get(home)).toBeUndefined()
})
