/*
 * Builds the list of writes that fills a lifter's documents below one home path, without writing
 * anything itself. A sample lifter's details go through the real program generator, whose days,
 * weeks and blocks become documents. The main lifts of those days also shape the past sessions,
 * and daily weight and food logs are added for the same number of years.
 */
import { DAY } from '#/model/dates'
import { generateProgram } from '../../backend/program/generateProgram'
import { createSampleDetails } from '../../backend/program/sampleLifter'
import type { FunctionWrite } from '../../backend/functions/types'
import { createPastSessions } from './pastSessions'
import { getLocalDate } from '#/program/day/setRecords'
import { exerciseData, newExerciseSettings } from '#/data/exercises/catalogue'

const YEAR = 365

/** What a lifter who weighs themselves and logs three meals every day has in their logs, up to today. */
const createLogs = (years: number): [path: string, fields: object][] =>
  Array.from({ length: years * YEAR }, (_, index) => {
    // Index 0 is now and each further one lies a day earlier, so two years give 730 days.
    const time = Date.now() - index * DAY
    const date = getLocalDate(new Date(time))
    // Runs from 90 to 90.9 and starts again every ten days, so neighbouring days differ.
    const weight = 90 + (index % 10) / 10
    const meal = { date: time, name: 'Rice', calories: 800, fats: 20, proteins: 60, carbs: 90 }
    // Three times the meal above, as three are logged: 3 × 800 = 2400 calories. Change the two
    // together.
    const totals = { totalCalories: 2400, totalFats: 60, totalProteins: 180, totalCarbs: 270 }
    // Six documents a day, 2190 a year. The flat() below takes away the level of the days and
    // leaves the pairs of path and fields whole.
    return [
      [`weightlog/${date}`, { date, averageWeight: weight, weightUnit: 1 }],
      [`weightlog/${date}/entries/morning`, { date: time, weight, weightUnit: 1 }],
      [`foodlog/${date}`, { date, fasting: false, ...totals }],
      ...['breakfast', 'lunch', 'dinner'].map(id => [`foodlog/${date}/fooditems/${id}`, meal]),
    ] as [string, object][]
  }).flat()

/** The documents of a lifter who has trained four days a week for a year or more, and has a program of half a year ahead. */
export function createYearOfTraining(home: string, years = 1): FunctionWrite[] {
  const details = createSampleDetails({
    days: 4,
    start: new Date(),
    meet: new Date(Date.now() + 180 * DAY),
  })
  const program = generateProgram(details, null, new Date())
  // Adds the home path, so the other helpers pass paths relative to the lifter.
  const set = (path: string, fields: object): FunctionWrite => ({
    path: `${home}/${path}`,
    set: fields as Record<string, unknown>,
  })
  const collection = (name: string, documents: Record<string, object>) =>
    Object.entries(documents).map(([id, fields]) => set(`${name}/${id}`, fields))
  // A day without main lifts gives an empty list, so there is still one entry for each program
  // day.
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
    ...createLogs(years).map(([path, fields]) => set(path, fields)),
  ]
}
