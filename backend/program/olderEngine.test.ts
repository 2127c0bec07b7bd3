import { expect, test } from 'vitest'
import { getDaySetValues } from '#/engine/older/liftSettings'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDay } from '#/model/types'
import type { WeekBlockCode } from '#/model/weekCode'
import { planOlderWeek } from './olderEngine'
import { createSampleDetails, type SampleLifter } from './sampleLifter'
import { createVolumeData } from './volumeData'

const max: ExerciseSettings['max'] = { amount: 100, units: 'kg', isEstimate: false, date: '2025-01-06' }

/** The sets of a slot as the app shows them, with a load in percent of the max on top. */
function readSets(lifter: SampleLifter, code: WeekBlockCode, slot: string, readiness = 2) {
  const details = createSampleDetails({ engine: 'pyrrel', ...lifter })
  const lifts = planOlderWeek(details, createVolumeData(details, null), code).flatMap(day => day.mainLifts)
  const lift = lifts.find(({ exercise }) => `${exercise.movement}${exercise.type}` === slot)!
  const { sets } = getDaySetValues({
    lift,
    exerciseDetails: { exerciseShortcode: lift.exercise.exerciseShortcode!, max },
    day: { readiness: [readiness, readiness, readiness, readiness] } as ProgramDay,
    week: { blockType: code },
    userProgramData: details.userProgramData,
  })
  return sets
}

test('a peak leads up to a heavy single, however long it is', () => {
  const weeks: WeekBlockCode[] = ['P5T2_1', 'P51_1', 'P52_1', 'P53_1', 'P54_1']
  const read = (slot: string) =>
    weeks.map(code => {
      const [{ reps, rpe } = { reps: [], rpe: [] }] = readSets({ data: { intensity: 2 } }, code, slot)
      return `${reps}@${rpe}`
    })
  expect(read('SQA')).toEqual(['3@7.5', '3@7.5', '2@8', '2@8.5', '1@9'])
  expect(new Set(read('SQB'))).toEqual(new Set(['3@7']))
})

test('a good day adds practice to a lone single, not a second one', () => {
  const beginner: SampleLifter = { level: 'beginner', days: 3 }
  expect(readSets(beginner, 'P54_1', 'DLA').map(set => set.reps)).toEqual([[1]])
  expect(readSets(beginner, 'P54_1', 'DLA', 4).map(set => set.reps)).toEqual([[1], [3]])
})

test.each([{ intensity: 0 }, { intensity: 1 }, { intensity: 2 }, { intensity: 0, intensitySquat: 2 }])(
  'the sets behind a top set are as heavy at every intensity (%j)',
  data => {
    const [top, next] = readSets({ data }, 'P53_1', 'SQA')
    expect(top!.percentage[0]! * next!.percentage[0]!).toBeCloseTo(0.841, 3)
  },
)

test('a week in front of a falling block leads up to it', () => {
  const countBench = (code: WeekBlockCode) =>
    ['BNA', 'BNB', 'BNC', 'BND'].reduce((sum, slot) => sum + readSets({}, code, slot).length, 0)
  expect([countBench('P5T2_1'), countBench('P51_1'), countBench('P54_1')]).toEqual([10, 12, 8])
})

test("easy weeks before the first block go by the lifter's own volume", () => {
  const count = (lifter: SampleLifter) => readSets(lifter, 'B81_1', 'SQA').length
  expect([count({ level: 'beginner' }), count({ level: 'advanced' })]).toEqual([3, 5])
})
