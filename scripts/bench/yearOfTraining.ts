import { generateProgram } from '../../backend/program/generateProgram'
import { createSampleDetails } from '../../backend/program/sampleLifter'
import type { FunctionWrite } from '../../backend/functions/types'
import { exerciseData, newExerciseSettings } from '#/data/exercises/catalogue'

const DAY = 86_400_000

/** The documents of a lifter who has trained four days a week for a year, and has a program of half a year ahead. */
export function createYearOfTraining(home: string): FunctionWrite[] {
  const details = createSampleDetails({
    days: 4,
    start: new Date(),
    meet: new Date(Date.now() + 180 * DAY),
  })
  const program = generateProgram(details, null, new Date())
  const set = (path: string, fields: object): FunctionWrite => ({
    path: `${home}/${path}`,
    set: fields as Record<string, unknown>,
  })
  const collection = (name: string, documents: Record<string, object>) =>
    Object.entries(documents).map(([id, fields]) => set(`${name}/${id}`, fields))
  const days = Object.values(program.days)
  const performance = Object.fromEntries(
    [1, 2, 3, 4].map(n => [n, { weight: '180', reps: '5', rpe: '8', units: 'kg', date: new Date() }]),
  )
  return [
    {
      path: home,
      merge: {
        ...program.profile,
        name: 'Ada Strong',
        isSignUpComplete: true,
        isPostSignUpComplete: true,
        hasAllBlockPreferences: true,
      },
    },
    set('program/programDetails', details),
    set('program/cycleStructure', program.cycleStructure),
    set('program/volumeData', program.volumeData),
    ...collection('programDays', program.days),
    ...collection('programWeeks', program.weeks),
    ...collection('programBlocks', program.blocks),
    ...exerciseData.map(entry =>
      set(`exercises/${entry.exerciseShortcode}`, newExerciseSettings(entry, 'kg')),
    ),
    ...Array.from({ length: 208 }, (_, session) => {
      const { mainLifts = [] } = days[session % days.length]!
      const date = new Date(Date.now() - session * 1.75 * DAY)
      const performances = mainLifts.map(lift => ({ date, lift: { ...lift, performance } }))
      return set(`workoutHistory/${date.toISOString().slice(0, 10)}`, { date, performances })
    }),
  ]
}
