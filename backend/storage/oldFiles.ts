import { readdir, readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'
import type { Change } from './records'

// Data folders used to hold numbered journals and snapshots, a list of changes on each line. The newest snapshot and the
// journals after it give the whole state.

async function listOldFiles(folder: string) {
  const names = (await readdir(folder)).filter(name => /^\d+\.(journal|snapshot|unfinished)$/.test(name))
  return names.sort((a, b) => parseInt(a, 10) - parseInt(b, 10))
}

export async function readOldFiles(folder: string, take: (changes: Change[]) => void) {
  const names = (await listOldFiles(folder)).filter(name => !name.endsWith('.unfinished'))
  const newestSnapshot = names.findLastIndex(name => name.endsWith('.snapshot'))
  for (const name of names.slice(Math.max(0, newestSnapshot))) {
    const content = await readFile(join(folder, name))
    for (let start = 0, end: number; start < content.length; start = end + 1) {
      end = content.indexOf('\n', start)
      if (end < 0) end = content.length
      try {
        const changes = JSON.parse(content.toString('utf8', start, end)) as Change[]
        take(changes.map(([table, key, value]) => [table, key, value ?? undefined])) // JSON has no undefined
      } catch {
        console.warn(`${name}: dropped a damaged line at byte ${start}; everything else is kept`)
      }
    }
  }
}

export async function removeOldFiles(folder: string) {
  for (const name of await listOldFiles(folder)) await rm(join(folder, name))
}
