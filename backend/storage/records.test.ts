/*
 * Checks that settled records survive without a proper close, that damage to the database's log
 * costs only part of the records, and that a second user is refused. Each open loads the folder
 * into new maps, so comparing maps compares what is on disk with what was in memory.
 */
import { cp, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { Records } from './records'

async function createFolder() {
  const folder = await mkdtemp(join(tmpdir(), 'tovrin-records-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  return folder
}

async function open(folder: string) {
  const documents = new Map<string, unknown>()
  const tables = { documents, accounts: new Map(), codes: new Map(), secrets: new Map() }
  const records = await Records.open(folder, tables)
  // Vitest runs these hooks in reverse order, so the database is closed before its folder is
  // removed.
  onTestFinished(() => records.close())
  return { documents, records }
}

test('a confirmed record is on disk, also when it was committed while others were being written', async () => {
  const folder = await createFolder()
  const { records, documents } = await open(folder)
  records.commit([['documents', 'a/1', 'é']])
  // This only queues the write, which starts in a later microtask. The commits below run before
  // that and join the same batch, where the deletion of a/1 takes the place of its value.
  const first = records.settle()
  records.commit([
    ['documents', 'a/2', { n: 2 }],
    ['documents', 'a/1', undefined],
  ])
  const second = records.settle()
  records.commit([['documents', 'a/3', 3]])
  await Promise.all([first, second, records.settle()])

  const copy = await createFolder() // what a power cut at this moment would leave
  // The records are still open here, so nothing that close might write can help the copy.
  await cp(folder, copy, { recursive: true })
  expect((await open(copy)).documents).toEqual(documents)
  expect([...documents.keys()]).toEqual(['a/2', 'a/3'])
})

test('records that a damaged file has lost are told of at the start, once, and the others are there', async () => {
  const folder = await createFolder()
  const { records } = await open(folder)
  for (let n = 0; n < 100; n++) {
    records.commit([['documents', String(n), 'x'.repeat(1000)]])
    // Settling in each round gives every record a batch of its own, so damage at one place can't
    // take all of them.
    await records.settle()
  }
  await records.close()
  const names = await readdir(join(folder, 'records'))
  const path = join(folder, 'records', names.find(name => name.endsWith('.log'))!)
  const content = await readFile(path)
  await writeFile(path, content.fill(0xff, 50_000, 50_010))

  const warning = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const damaged = await open(folder)
  expect(warning.mock.calls).toEqual([[expect.stringMatching(/was damaged: \d+ bytes of it are lost/)]])
  // A record takes at least 1,002 bytes with its quotes, so at most 49 lie whole before byte
  // 50,000. More than 50 means that records after the damage were read too.
  expect(damaged.documents.size).toBeGreaterThan(50)
  expect(damaged.documents.size).toBeLessThan(100)
  await damaged.records.close()
  // The warning comes from the database's own log, which starts anew at each open, so the same
  // loss isn't reported again.
  expect((await open(folder)).documents).toEqual(damaged.documents)
  expect(warning).toHaveBeenCalledOnce()
})

test('a folder has one user at a time', async () => {
  const folder = await createFolder()
  const { records } = await open(folder)
  await expect(open(folder)).rejects.toThrow('Another back end is using')
  await records.close()
  await open(folder)
})
