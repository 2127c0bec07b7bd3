/*
 * Checks what survives when an open week meets changed answers: trained days, swapped exercises,
 * and the order in which the lifter has put their lifts. Each test takes the second week of a
 * generated program through `openWeek`, changes its days as a lifter would, and builds a plan from
 * other answers with `planFor`. It then hands both to `rebuildWeek`, `renewExercises` or
 * `adjustDays` and compares slots, codes or sets. Several tests change the days in place, so the
 * order of their statements matters.
 */
import { expect, test } from 'vitest'
import type { ProgramDetails } from '#/model/detailsTypes'
import { createTrainingDays } from '#/model/trainingDays'
import type { ProgramDay } from '#/model/types'
import { adjustDays } from './adjustWeek'
import { generateProgram } from './generateProgram'
import { createLayouts } from './newerEngine'
import { rebuildWeek, renewExercises } from './rebuildWeek'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

/**
 * Fixed dates keep the generated program from depending on the day the tests run.
 */
const now = new Date('2025-01-06T12:00:00Z')
const meet = new Date('2025-05-10T12:00:00Z')

function openWeek(lifter: SampleLifter) {
  const details = createSampleDetails({ meet, ...lifter })
  const program = generateProgram(details, null, now)
  // Cloned so that a test can alter its days without altering the program they came from. The four
  // numbers match the sample lifter's default of four training days.
  const days = [1, 2, 3, 4].map(day => structuredClone(program.days[`week2_${day}`]!))
  // Generates a whole program again, so that cycle structure, volume and layouts all follow from
  // the same answers.
  const planFor = (answers: ProgramDetails) => {
    const { cycleStructure, volumeData } = generateProgram(answers, null, now)
    return { details: answers, cycleStructure, volumeData, layoutOf: createLayouts(answers, cycleStructure) }
  }
  return { details, week: program.weeks.week2!, days, planFor }
}

/** As the app swaps: the code changes, and the name beside it stays. */
function swap({ mainLifts, exercises }: ProgramDay, position: number, code: string) {
  // Both places must change together. The position fits both lists because main lifts come first
  // in `exercises`.
  mainLifts![position]!.exercise.exerciseShortcode = code
  exercises![position] = code
}

const exercisesOf = (days: readonly ProgramDay[]) =>
  days.flatMap(({ mainLifts = [], accLifts = [] }) =>
    [...mainLifts, ...accLifts].map(({ exercise }) => [
      `${exercise.movement}${exercise.type ?? ''}`,
      exercise.exerciseShortcode,
    ]),
  )

test.each(['orvane', 'pyrrel'] as const)(
  'other training days keep what was trained and swapped (%s)',
  engine => {
    // Four training days before and after: with a trained day and another number of days,
    // `rebuildWeek` would return the stored week unchanged.
    const { details, week, days, planFor } = openWeek({ engine })
    swap(days[2]!, 0, '_MyExercise')
    days[0]!.status = 'complete'
    const slot = exercisesOf([days[2]!])[0]![0]
    const trainingDays = createTrainingDays('monday', 'wednesday', 'friday', 'saturday')
    const userProgramData = {
      ...details.userProgramData,
      trainingDays,
      orvaneBlockTypePreferences: undefined,
    }

    const rebuilt = rebuildWeek({ week, days }, planFor({ ...details, userProgramData }))
    // `toBe` asks for the very same object, so a trained day may not even be copied.
    expect(rebuilt.days[0]).toBe(days[0])
    expect(rebuilt.week).toMatchObject({
      trainingDays: [true, false, true, false, true, true, false],
      trainingDayStatus: ['complete', 'pending', 'pending', 'pending'],
    })
    // Looks through the whole week, because under other training days the slot may land on another
    // day than the one where it was swapped.
    expect(exercisesOf(rebuilt.days)).toContainEqual([slot, '_MyExercise'])
    expect(rebuilt.days.flatMap(({ exercises }) => exercises)).toContain('_MyExercise')
  },
)

test.each(['orvane', 'pyrrel'] as const)(
  'another weakness brings other exercises, not other days (%s)',
  engine => {
    const { details, week, days, planFor } = openWeek({ engine })
    const answers = createSampleDetails({ engine, meet, weaknesses: [2, 2, 2] })
    // Takes over only the lifting data, so that the weaknesses are what differs from the first
    // answers.
    const plan = planFor({ ...details, userLiftingData: answers.userLiftingData })
    const expected = openWeek({ engine, weaknesses: [2, 2, 2] }).days
    // Makes sure that the weaknesses change the exercises at all; otherwise the next check would
    // pass without any renewal.
    expect(exercisesOf(expected)).not.toEqual(exercisesOf(days))
    expect(renewExercises({ week, days }, plan).days).toEqual(expected)

    // The lifter has moved a lift to the end of its day, and does another one in its place.
    const [first, ...others] = days[3]!.mainLifts!
    days[3]!.mainLifts = [...others, first!]
    // The moved lift now stands last, at index `others.length`: of four lifts, three others put it
    // at index 3.
    swap(days[3]!, others.length, 'SQ1')
    const slots = exercisesOf(days).map(([slot]) => slot)
    const renewed = exercisesOf(renewExercises({ week, days }, plan).days)
    expect(renewed.map(([slot]) => slot)).toEqual(slots)
    expect(renewed).toContainEqual([exercisesOf([{ ...days[3]!, mainLifts: [first!] }])[0]![0], 'SQ1'])
  },
)

test('a cancelled session keeps its sets under other training days', () => {
  const { details, week, days, planFor } = openWeek({})
  const set = { weight: '100', reps: '5', rpe: '8', units: 'kg', bands: false } as const
  // The status stays as generated, so the logged set alone has to mark the day as begun.
  days[0]!.mainLifts![0]!.performance = { 1: set }
  const trainingDays = createTrainingDays('monday', 'wednesday', 'friday', 'saturday')
  const userProgramData = { ...details.userProgramData, trainingDays, orvaneBlockTypePreferences: undefined }
  const plan = planFor({ ...details, userProgramData })
  expect(rebuildWeek({ week, days }, plan).days[0]).toBe(days[0])
  expect(renewExercises({ week, days }, plan).days[0]).toBe(days[0])
})

test('where the new answers leave the days as they are, the lifts stay where the lifter has put them', () => {
  const { details, week, days, planFor } = openWeek({ engine: 'orvane' })
  const slotsOf = (list: readonly ProgramDay[]) =>
    list.map(({ mainLifts }) => mainLifts!.map(({ exercise }) => `${exercise.movement}${exercise.type}`))
  const planned = slotsOf(days)
  // The copy is rearranged while `days` still shows the program's own order.
  const arranged = structuredClone(days)
  const [first, third] = [arranged[0]!.mainLifts!, arranged[2]!.mainLifts!]
  const added = { ...first[1]!, liftID: 9, exercise: { ...first[1]!.exercise, type: '36' as const } }
  // `added` was made before `shift` changes the list. If day 1 holds A, B and C, it ends with B
  // alone, and day 3 gains A as lift 8 and a variant of B as lift 9.
  third.push({ ...first.shift()!, liftID: 8 }, added)
  first.pop()

  const answers = createSampleDetails({ engine: 'orvane', meet, weaknesses: [2, 2, 2] })
  const weaker = { ...details, userLiftingData: answers.userLiftingData }
  const rebuild = (changed: ProgramDetails) =>
    rebuildWeek({ week, days: arranged }, planFor(changed), planFor(details)).days
  const rebuilt = rebuild(weaker)
  expect(slotsOf(rebuilt)).toEqual(slotsOf(arranged))
  // The new plan has no slot of this type, so the added lift comes back as it was.
  expect(rebuilt[2]!.mainLifts!.at(-1)).toEqual(added)
  const moved = rebuilt[2]!.mainLifts!.at(-2)!
  // The moved lift keeps its own ID but takes the exercise chosen for the new weakness.
  expect(moved).toMatchObject({ liftID: 8, exercise: { weakness: 2 } })
  expect(rebuilt[2]!.movements!.at(-2)).toBe(`${moved.exercise.movement}_${moved.exercise.type}_8`)

  const trainingDays = createTrainingDays('monday', 'wednesday', 'friday', 'saturday')
  const userProgramData = { ...details.userProgramData, trainingDays, orvaneBlockTypePreferences: undefined }
  // Other weekdays make the days differ, so the arrangement gives way to the planned order.
  expect(slotsOf(rebuild({ ...details, userProgramData }))).toEqual(planned)
})

test('a day that the week no longer has takes no sets from the others', () => {
  const { details, week, days, planFor } = openWeek({ engine: 'pyrrel' })
  const countBench = (trained: readonly ProgramDay[]) =>
    trained
      .flatMap(({ mainLifts = [] }) => mainLifts)
      .reduce((sum, { exercise, sets }) => sum + (exercise.movement === 'BN' ? Number(sets) : 0), 0)
  days[2]!.status = 'disabled'
  // The total over the remaining days must equal that of the full week. If 4 of 12 bench sets were
  // still given to the disabled day, the others would show 8 and the test would fail.
  const adjusted = adjustDays(planFor(details), week.blockType, days, {})
  expect(countBench(adjusted.filter(({ status }) => status !== 'disabled'))).toBe(countBench(days))
})
