/*
 * Starts a fresh local back end, signs up one user, opens the listeners on that user's sets, then
 * runs parallel write loops for a fixed time and prints writes and delivered changes a second. The
 * listeners add to the shared count heard and the loops to written, all in one process. The
 * listeners have to be open before the loops start, and heard is checked at the end, so that a run
 * in which nothing was delivered fails instead of printing a figure.
 */
import { signUp, startFreshBackend } from './shared'

// Confirmed writes a second while ten clients of the same lifter listen to the collection written to.

const LISTENERS = 10
const AT_ONCE = 20
const SECONDS = 3

const backend = await startFreshBackend()
const { localId, idToken } = await signUp(backend.ports.auth, 'bench@example.com', 'squat-bench-deadlift')
const origin = `http://127.0.0.1:${backend.ports.database}`
const root = 'projects/demo-tovrin/databases/(default)/documents'
const headers = { Authorization: `Bearer ${idToken}`, 'Content-Type': 'application/json' }

let heard = 0

/** Opens a listener over the client's streaming channel and reads whatever comes. */
async function listen() {
  const channel = `${origin}/google.firestore.v1.Firestore/Listen/channel?VER=8&database=x`
  const question = {
    database: root,
    addTarget: {
      targetId: 2,
      query: { parent: `${root}/users/${localId}`, structuredQuery: { from: [{ collectionId: 'sets' }] } },
    },
  }
  const opened = await fetch(`${channel}&RID=1`, {
    method: 'POST',
    body: new URLSearchParams({
      headers: `Authorization:Bearer ${idToken}\r\n`,
      count: '1',
      ofs: '0',
      req0___data__: JSON.stringify(question),
    }),
  })
  const [, id] = /"c","([^"]+)"/.exec(await opened.text())!
  const stop = new AbortController()
  let confirmed = 0
  const read = async () => {
    while (!stop.signal.aborted) {
      // AID tells the server the highest array number read so far, so each new request goes on
      // after it.
      const back = await fetch(`${channel}&RID=rpc&SID=${id}&AID=${confirmed}&CI=0&TYPE=xmlhttp`, {
        signal: stop.signal,
      })
      const decoder = new TextDecoder()
      for await (const part of back.body as unknown as AsyncIterable<Uint8Array>) {
        const text = decoder.decode(part, { stream: true })
        // Splitting gives one piece more than there are matches: two changes in a part make three
        // pieces and add 2.
        heard += text.split('"documentChange"').length - 1
        for (const [, number] of text.matchAll(/\[(\d+),\[\{/g))
          confirmed = Math.max(confirmed, Number(number))
      }
    }
  }
  read().catch(() => {}) // ends when it is told to stop
  return () => stop.abort()
}

async function write(n: number) {
  const fields = { weight: { stringValue: '180' }, reps: { stringValue: '5' }, n: { integerValue: n } }
  // Keeps the collection at 200 documents at most: write 0 creates sets/0 and write 200 overwrites
  // it, with another n so that the document does change.
  const update = { name: `${root}/users/${localId}/sets/${n % 200}`, fields }
  const response = await fetch(`${origin}/v1/${root}:commit`, {
    method: 'POST',
    headers,
    body: JSON.stringify({ writes: [{ update }] }),
  })
  if (!response.ok) throw new Error(await response.text())
  await response.arrayBuffer()
}

const stops = await Promise.all(Array.from({ length: LISTENERS }, listen))
let written = 0
const end = Date.now() + SECONDS * 1000
await Promise.all(
  Array.from({ length: AT_ONCE }, async () => {
    // The number is taken before the wait, so no two loops share one. A write begun just before
    // the end is still finished and counted.
    while (Date.now() < end) await write(written++)
  }),
)
if (heard === 0) throw new Error('The listeners heard nothing')
stops.forEach(stop => stop())
console.log(
  `confirmed writes with ${LISTENERS} listening clients: ${Math.round(written / SECONDS)} a second (${Math.round(heard / SECONDS)} changes delivered)`,
)
await backend.stop()
process.exit(0)
