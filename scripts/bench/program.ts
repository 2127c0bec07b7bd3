import { generateProgram } from '../../backend/program/generateProgram'
import { createSampleDetails } from '../../backend/program/sampleLifter'
import { median, signUp, startFreshBackend } from './shared'

// How long a lifter waits for the longest program, 33 weeks with six training days each: from the call to its answer,
// and the part of it that making the program takes.

const details = createSampleDetails({
  program: 'powerbuilding',
  days: 6,
  // A Wednesday, so that the program begins with a partial week, and a meet as late as the calendar goes.
  start: new Date('2025-01-08T12:00:00Z'),
  meet: new Date('2025-12-01T12:00:00Z'),
})

async function measure(work: () => unknown): Promise<number> {
  const start = performance.now()
  await work()
  return performance.now() - start
}

async function repeat(work: () => unknown): Promise<string> {
  const times: number[] = []
  for (let i = 0; i < 20; i++) times.push(await measure(work))
  return `${median(times).toFixed(0)} ms`
}

async function main() {
  const backend = await startFreshBackend()
  const { localId, idToken } = await signUp(backend.ports.auth, 'bench@example.com', 'squat-bench-deadlift')
  await backend.db.write([{ path: `users/${localId}/program/programDetails`, set: { ...details } }])
  const origin = `http://127.0.0.1:${backend.ports.functions}/demo-tovrin/us-central1`
  const createProgram = async () => {
    const response = await fetch(`${origin}/powerlifting-createNewProgram`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${idToken}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ data: null }),
    })
    if (!response.ok) throw new Error(await response.text())
  }
  const first = `${(await measure(createProgram)).toFixed(0)} ms`
  const later = await repeat(createProgram)
  await backend.stop()

  const program = generateProgram(details, null, new Date())
  const making = await repeat(() => generateProgram(details, null, new Date()))
  const weeks = program.cycleStructure.cycleWeeks
  console.log(
    `a program of ${weeks} weeks: answer after ${first} at first, then ${later} (${making} to make it)`,
  )
}

main().catch((error: Error) => {
  console.error(error)
  process.exit(1)
})
