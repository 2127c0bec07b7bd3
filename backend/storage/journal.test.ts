/*
 * Checks that commits come back when a journal's folder is opened again, after a torn last line as
 * well as after compaction. Each open fills new, empty tables from disk, so the map of a later
 * open shows what the files really hold. A folder has to be closed before it is opened again,
 * because open takes its lock.
 */
import { appendFile, mkdtemp, readdir, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { Journal } from './journal'

async function createFolder() {
  const folder = await mkdtemp(join(tmpdir(), 'tovrin-journal-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  return folder
}

async function open(folder: string, compactAfter?: number) {
  const documents = new Map<string, unknown>()
  const tables = { documents, accounts: new Map(), codes: new Map(), secrets: new Map() }
  return { documents, journal: await Journal.open(folder, tables, compactAfter) }
}

test('a half-written last line is dropped, the rest is kept, and later commits are safe', async () => {
  const folder = await createFolder()
  const first = await open(folder)
  first.journal.commit([['documents', 'a', 1]])
  first.journal.commit([['documents', 'b', 'é']])
  await first.journal.close()
  // In an empty folder the number goes from 0 to 1, hence this name. The text doesn't parse and
  // has no line end, so the next open cuts the file back to where it starts.
  await appendFile(join(folder, '000001.journal'), '[["documents","c",{"text":"cut o')

  const warning = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const second = await open(folder)
  expect(warning).toHaveBeenCalledOnce()
  expect([...second.documents.keys()]).toEqual(['a', 'b'])
  // Joined to a leftover half line, this commit would be dropped with it. The undefined is written
  // as null, which deletes the record on reading.
  second.journal.commit([
    ['documents', 'd', 4],
    ['documents', 'a', undefined],
  ])
  await second.journal.close()

  const third = await open(folder)
  expect(Object.fromEntries(third.documents)).toEqual({ b: 'é', d: 4 })
  expect(warning).toHaveBeenCalledOnce()
  await third.journal.close()
})

test('compaction loses nothing that is committed meanwhile, and the folder stays small', async () => {
  const folder = await createFolder()
  // A round writes a little over 1,000 bytes, so the first snapshot starts before round 20.
  const { journal, documents } = await open(folder, 20_000)
  const padding = 'x'.repeat(1000)
  for (let round = 0; round < 300; round++) {
    journal.commit([
      ['documents', `d${round % 50}`, { round, padding }],
      ['documents', `d${(round * 7) % 50}`, undefined],
    ])
    journal.flush()
    // Commit and flush are synchronous: without these pauses the snapshot's file work would get no
    // turn until the loop ends.
    if (round % 10 === 0) await new Promise(resolve => setTimeout(resolve, 1))
  }
  await journal.close()
  expect((await readdir(folder)).some(name => name.endsWith('.snapshot'))).toBe(true)
  expect((await readdir(folder)).length).toBeLessThanOrEqual(3)

  const restored = await open(folder)
  expect(Object.fromEntries(restored.documents)).toEqual(Object.fromEntries(documents))
  await restored.journal.close()
})

test('a folder has one user at a time', async () => {
  const folder = await createFolder()
  const { journal } = await open(folder)
  await expect(open(folder)).rejects.toThrow('Another back end is using')
  await journal.close()
  await (await open(folder)).journal.close()
})
