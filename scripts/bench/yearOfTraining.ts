import { DAY } from '#/model/dates'
import { generateProgram } from '../../backend/program/generateProgram'
import { createSampleDetails } from '../../backend/program/sampleLifter'
import type { FunctionWrite } from '../../backend/functions/types'
import { createPastSessions } from './pastSessions'
import { exerciseData, newExerciseSettings } from '#/data/exercises/catalogue'

/** The documents of a lifter who has trained four days a week for a year or more, and has a program of half a year ahead. */
export function createYearOfTraining(home: string, years = 1): FunctionWrite[] {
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
  const workouts = Object.values(program.days).map(({ mainLifts = [] }) => mainLifts)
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
    ...Object.entries(createPastSessions(years, workouts)).map(([path, fields]) => set(path, fields)),
  ]
}
