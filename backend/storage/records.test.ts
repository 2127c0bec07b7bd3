import { cp, mkdtemp, readdir, rm, writeFile } from 'node:fs/promises'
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
  onTestFinished(() => records.close())
  return { documents, records }
}

test('a confirmed record is on disk, also when it was committed while others were being written', async () => {
  const folder = await createFolder()
  const { records, documents } = await open(folder)
  records.commit([['documents', 'a/1', 'é']])
  const first = records.settle()
  records.commit([
    ['documents', 'a/2', { n: 2 }],
    ['documents', 'a/1', undefined],
  ])
  const second = records.settle()
  records.commit([['documents', 'a/3', 3]])
  await Promise.all([first, second, records.settle()])

  const copy = await createFolder() // what a power cut at this moment would leave
  await cp(folder, copy, { recursive: true })
  expect((await open(copy)).documents).toEqual(documents)
  expect([...documents.keys()]).toEqual(['a/2', 'a/3'])
})

test('a folder of journals and snapshots is taken over, but for a line that was cut off', async () => {
  const folder = await createFolder()
  const files = {
    '000002.snapshot': '[["documents","a",1]]\n[["documents","b",{"text":"é"}]]\n',
    '000003.journal': '[["documents","c",3],["documents","a",null]]\n[["documents","d",{"text":"cut o',
    '000001.journal': '[["documents","outdated",1]]\n',
  }
  for (const [name, content] of Object.entries(files)) await writeFile(join(folder, name), content)
  const warning = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const { records, documents } = await open(folder)
  expect(Object.fromEntries(documents)).toEqual({ b: { text: 'é' }, c: 3 })
  expect(warning).toHaveBeenCalledOnce()

  await records.close()
  expect(await readdir(folder)).toEqual(['records'])
  expect((await open(folder)).documents).toEqual(documents)
})

test('a folder has one user at a time', async () => {
  const folder = await createFolder()
  const { records } = await open(folder)
  await expect(open(folder)).rejects.toThrow('Another back end is using')
  await records.close()
  await open(folder)
})
