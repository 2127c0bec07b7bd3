/*
 * Plays a lifter's third week against an in-memory store and checks the scores that come out of
 * it. One generated program serves all cases. For each case the helper logs sets by the given
 * habits, stores the four days in a fresh store, and has the week judged from there. Only squats
 * stray from their plan, so bench and deadlift have to stay at 3 throughout.
 */
import { expect, test } from 'vitest'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'
import type { ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { generateProgram } from '../program/generateProgram'
import { createSampleDetails } from '../program/sampleLifter'
import { Memory } from '../simulation/memory'
import { judgeNewerWeek } from './newerScores'

const now = new Date('2025-01-06T12:00:00Z')
const details = createSampleDetails({ days: 4, frequency: [2, 3, 1] })
const program = generateProgram(details, null, now)
const { cycleStructure } = program.cycleStructure

interface Habits {
  /** Of the squats, by how much they differ from their plan. */
  rpe?: number
  /**
   * Negative when reps are missing.
   */
  reps?: number
  readiness?: number
  days?: readonly number[]
  mainLiftsReport?: ProgramWeek['mainLiftsReport']
}

/** The scores of squat, bench and deadlift after a block's third week. */
async function train({ rpe = 0, reps = 0, readiness = 2, days = [1, 2, 3, 4], mainLiftsReport }: Habits) {
  const logSets = (lift: ProgramDayLift, { blockType }: ProgramDay): ProgramDayLift => {
    // The judge works out the plan again from the stored day, so the readiness here must equal the
    // one stored below, or sets done as told would seem off.
    const { sets } = getOrvaneSetValues({ lift, preferences: null, readiness, blockType, cycleStructure })
    const [harder, more] = lift.movement === 'squat' ? [rpe, reps] : [0, 0]
    const performance = sets.map(({ set, data }) => {
      const effort = { reps: String(data.reps![0]! + more), rpe: String(data.rpe![0]! + harder) }
      return [set, { weight: '100', units: 'kg', ...effort }]
    })
    return { ...lift, performance: Object.fromEntries(performance) }
  }
  const db = new Memory()
  for (const number of [1, 2, 3, 4]) {
    const day = program.days[`week3_${number}`]!
    const trained: ProgramDay = {
      ...day,
      status: 'complete',
      readiness: [readiness, readiness, readiness, readiness],
      mainLifts: day.mainLifts!.map(lift => logSets(lift, day)),
    }
    const path = `users/lifter/programDays/week3_${number}`
    // Skipped days are stored too, but without the logged sets, so they add nothing to the
    // average.
    await db.write([{ path, set: { ...(days.includes(number) ? trained : day) } }])
  }
  const context = { uid: 'lifter', db, now, findUser: async () => undefined }
  // Without a report, the judge takes 3 for each lift.
  const week = { ...program.weeks.week3!, mainLiftsReport }
  const scores = await judgeNewerWeek(context, { ...program, details }, week)
  return [scores.squat, scores.bench, scores.deadlift]
}

const report = (squat: number) => ({ squat, bench: 3, deadlift: 3, upperPull: 3 })

test.each<[string, Habits, number]>([
  ['all was done as told', {}, 3],
  ['they slept badly and did all the same as told', { readiness: 0 }, 3],
  ['they came to half of the sessions', { days: [1, 2] }, 3],
  ['they came to none', { days: [] }, 3],
  ['the sets were a little harder', { rpe: 1 }, 3],
  ['the sets were a point harder, and two reps were missing in each', { rpe: 1, reps: -2 }, 2],
  ['so it went in the only session that they came to', { rpe: 1, reps: -2, days: [1] }, 2],
  ['the sets were far easier', { rpe: -3 }, 4],
  ['they found it hard', { mainLiftsReport: report(2) }, 3],
  ['they found it far too hard', { mainLiftsReport: report(1) }, 1],
  ['they found it far too easy', { mainLiftsReport: report(5) }, 5],
])('the score of the squat when %s', async (_, habits, squat) => {
  expect(await train(habits)).toEqual([squat, 3, 3])
})
