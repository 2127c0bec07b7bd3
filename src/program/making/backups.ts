import { chunkArray } from '#/state/errors'
import { doc, fieldsOf, getDocsFromServer } from '#/state/firebase/client'
import { confirmed } from '../documents/backendFunctions'
import { userCollection, writeBitByBit, type UserWrite } from '../documents/documents'
import { operation } from '../documents/operation'

// Copies of what a new program replaces. The app only writes them; they are there for the support team.

/** Collections with the one that each of their documents has below it. */
const BACKED_UP: readonly (readonly [collection: string, nested?: string])[] = [
  ['exercises'],
  ['program'],
  ['programBlocks'],
  ['programDays'],
  ['programWeeks'],
  ['foodlog', 'fooditems'],
  ['weightlog', 'entries'],
  ['historicalUserData'],
]

const READ_AT_ONCE = 50

/** From the server: without connection the cache would answer with whatever it happens to hold. */
async function readCopies(source: string, target: string): Promise<UserWrite[]> {
  const { docs } = await confirmed(getDocsFromServer(userCollection(source)))
  return docs.map(document => ({ path: `${target}/${document.id}`, set: fieldsOf(document) ?? {} }))
}

async function readNestedCopies(
  source: string,
  target: string,
  ids: readonly string[],
  nested: string,
): Promise<UserWrite[]> {
  const copies: UserWrite[] = []
  for (const group of chunkArray(ids, READ_AT_ONCE)) {
    const found = await Promise.all(
      group.map(id => readCopies(`${source}/${id}/${nested}`, `${target}/${id}/${nested}`)),
    )
    copies.push(...found.flat())
  }
  return copies
}

/** Keeps a snapshot of the lifter's training and food. */
export const backupUserCollection = operation(
  {
    name: 'backupUserCollection',
    failure:
      'Unable to load user data, please try again. If this problem persists please reach out to our team.',
    overlay: 'backing up current data...',
  },
  async () => {
    const snapshot = `backupSnapshots/${doc(userCollection('backupSnapshots')).id}`
    await writeBitByBit([{ path: snapshot, set: { timestamp: new Date() } }])
    for (const [name, nested] of BACKED_UP) {
      const target = `${snapshot}/${name}`
      const copies = await readCopies(name, target)
      const ids = copies.map(({ path }) => path.slice(target.length + 1))
      if (nested) copies.push(...(await readNestedCopies(name, target, ids, nested)))
      await writeBitByBit(copies)
    }
  },
)

/** Keeps the program itself, over the copy of the one before. */
export const copyProgramElements = operation(
  {
    name: 'copyProgramElements',
    failure:
      'Unable to copy program elements, please try again. If this problem persists please reach out to our team.',
    overlay: 'copying program elements...',
  },
  async () => {
    // Side by side: on a slow line the lifter waits for one of them, not for four.
    await Promise.all(
      ['programBlocks', 'programDays', 'programWeeks', 'cycleStructure'].map(async name =>
        writeBitByBit(await readCopies(name, `${name}-copy`)),
      ),
    )
  },
)
