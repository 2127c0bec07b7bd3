import { signInWithYearOfTraining } from './openYearOfTraining'

// A lifter with three years of training, food and weighings signs in on a new device: how long until the home shows their
// numbers, and how many documents the back end sends until it has nothing more to tell.

const YEARS = 3
/** Milliseconds without a document: then none comes. */
const QUIET = 10_000

interface Message {
  documentChange?: Message
  found?: { name: string }
  document?: { name: string }
}

const read: string[] = []
let lastRead = 0

function count({ documentChange, found, document = found }: Message) {
  if (documentChange) return count(documentChange)
  if (!document) return
  read.push(document.name)
  lastRead = performance.now()
}

const { page, close } = await signInWithYearOfTraining(YEARS, message => [message].flat().forEach(count))
const start = performance.now()
await page.getByText(/^90 kg$/).waitFor()
await page.getByText(/^2400 kcals$/).waitFor()
const shownAfter = performance.now() - start
const readBefore = read.length
while (performance.now() - lastRead < QUIET) await page.waitForTimeout(1000)
console.log(
  `first sign-in with ${YEARS} years of training, food and weighings: ${shownAfter.toFixed(0)} ms and ${readBefore} documents to ` +
    `the home with their numbers; with the older sets behind it ${read.length} documents, ${new Set(read).size} of them different`,
)

await close()
process.exit(0)
