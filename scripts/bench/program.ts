import { generateProgram } from '../../backend/program/generateProgram'
import { createSampleDetails } from '../../backend/program/sampleLifter'

// How long the back end takes to make the longest program: 33 weeks with six training days each.

const details = createSampleDetails({
  program: 'powerbuilding',
  days: 6,
  // A Wednesday, so that the program begins with a partial week, and a meet as late as the calendar goes.
  start: new Date('2025-01-08T12:00:00Z'),
  meet: new Date('2025-12-01T12:00:00Z'),
})

function measure(): number {
  const start = performance.now()
  generateProgram(details, null, new Date())
  return performance.now() - start
}

const firstUse = measure()
const median = Array.from({ length: 50 }, measure).toSorted((a, b) => a - b)[25]!
const weeks = generateProgram(details, null, new Date()).cycleStructure.cycleWeeks
console.log(`a program of ${weeks} weeks: ${firstUse.toFixed(0)} ms at first, then ${median.toFixed(1)} ms`)
