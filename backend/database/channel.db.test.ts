/*
 * Speaks the listen protocol over plain HTTP to see what a slow reader gets. One POST opens the
 * channel and carries the first message, and each later read is a GET naming the session and the
 * newest number seen. The test reads once, lets fifty versions pass unread, then reads on until
 * the last one shows.
 */
import { expect, test } from 'vitest'
import { startTestBackend } from '../testing/startTestBackend'

/** A listener's channel, opened by hand. */
async function openChannel(message: object) {
  const { ports, databaseOf } = await startTestBackend({ administratorToken: 'owner' })
  const url = `http://127.0.0.1:${ports.database}/google.firestore.v1.Firestore/Listen/channel`
  const post = async (form: Record<string, string>) =>
    (await fetch(url, { method: 'POST', body: new URLSearchParams(form) })).text()
  const opened = await post({
    headers: 'Authorization:Bearer owner',
    count: '1e15', // more than it sends
    req0___data__: JSON.stringify(message),
  })
  const id = /"c","([^"]+)"/.exec(opened)?.[1]
  let newest = 0
  /** Asks for what is new, as clients do that can't read a stream. */
  const read = async () => {
    const text = await (await fetch(`${url}?SID=${id}&RID=rpc&CI=1&AID=${newest}`)).text()
    // An answer is a length, a line break and a JSON array of numbered messages; parsing can start
    // at the break because JSON allows leading whitespace.
    const messages = JSON.parse(text.slice(text.indexOf('\n'))) as [number, object[]][]
    newest = messages.at(-1)?.[0] ?? newest
    return JSON.stringify(messages)
  }
  return { db: databaseOf('demo'), read }
}

test('a client that reads slowly gets the newest state, and no pile of older ones', async () => {
  const name = 'projects/demo/databases/(default)/documents/notes/a'
  const { db, read } = await openChannel({ addTarget: { targetId: 2, documents: { documents: [name] } } })
  expect(await read()).toContain('CURRENT')
  for (let n = 1; n <= 50; n++) await db.write([{ path: 'notes/a', set: { text: `version ${n}.` } }])

  let shown = ''
  while (!shown.includes('version 50.')) shown += await read()
  expect(shown.match(/version/g)!.length).toBeLessThan(5)
})
