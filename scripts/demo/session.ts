/*
 * Plays one training session of the demo lifter through the operations that the app itself uses.
 * The check-in comes first, then the day is made active, each set of each lift is planned, given a
 * load and logged, and the workout is finished. State passes through the shared Store, so each
 * step waits for the one before. The variation comes from pick, whose draws follow a fixed seed:
 * an added or moved call changes all later ones.
 */
import { vi } from 'vitest'
import { getDoneExercise } from '#/engine/dayEntries'
import { getOrvaneSetValues } from '#/engine/newer/orvaneLift'
import { getDaySetValues } from '#/engine/older/liftSettings'
import { getSetRow } from '#/engine/older/setRow'
import { computeReadinessScores } from '#/engine/readiness'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import { isNewerLift } from '#/model/lifts'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { selectAllLiftingData } from '#/program/day/allLiftingData'
import { postPerformance } from '#/program/day/logSet'
import { postFinishWorkout } from '#/program/day/session/finish'
import { postReadiness } from '#/program/day/session/readiness'
import { setTrainingDayActive } from '#/program/day/trainingDayState'
import { selectCycleStructure, selectProgramData } from '#/program/documents/programDocuments'
import { selectExerciseSettings } from '#/program/exercises/exerciseSettings'
import { arrival } from '#/program/testing'
import { addWeightLogItem } from '#/program/weight/weightLog'
import { Store } from '#/state/store'
import { chooseLoad, pick, type Shape } from './strength'

const MINUTES_A_SET = 4

// A session of the demo lifter on the open training day, in the app's order.

async function checkIn(kilograms: number): Promise<void> {
  // Drawn once and used for two body parts, which are therefore equally sore. Half of the choices
  // are 2.
  const soreness = pick(1, 2, 2, 3)
  const answers = {
    ...{
      userSleep: pick(0, 1, 2, 2, 3, 4),
      userMotivation: pick(1, 2, 2, 3, 4),
      userBody: 2,
      userDiet: pick(1, 2, 3),
    },
    userBodyParts: { userPec: 2, userLat: 2, userLB: soreness, userGlutes: 2, userQuads: soreness },
  }
  const { dataPoints, ...scores } = computeReadinessScores(answers)
  // Rounded once, so the weight log and the readiness check-in hold the same figure: 91.97 becomes
  // "92.0" in one and 92 in the other.
  const weight = kilograms.toFixed(1)
  await Store.dispatch(addWeightLogItem({ date: Date.now(), weight: Number(weight), weightUnit: '1' }))
  await Store.dispatch(
    postReadiness({
      scores,
      dataPoints,
      bodyweight: { weight, units: 'kg' },
      readinessScoreIndex: answers,
      sessionMindset: 'Patience',
      rehab: { movementsToRehab: {}, rehabWeeks: {} },
    }),
  )
}

interface PlannedSet {
  reps: number[]
  rpe: number[]
  type: SetPerformance['orvaneSetType']
}

/** What the workout's cards ask for. */
function planSets(day: ProgramDay, lift: ProgramDayLift, exerciseDetails: ExerciseSettings): PlannedSet[] {
  const state = Store.getState()
  const { blockType } = day
  // The two kinds of lift have their own engines, and both results are brought to the same shape
  // here. Missing reps or RPEs become empty lists, for which doLift has defaults.
  if (isNewerLift(lift)) {
    const cycleStructure = selectCycleStructure(state)
    const { sets } = getOrvaneSetValues({ lift, preferences: null, readiness: 2, blockType, cycleStructure })
    return sets.map(({ data, type }) => ({ reps: data.reps ?? [], rpe: data.rpe ?? [], type }))
  }
  const week = state.firestore.data.programWeeks?.[`week${day.week}`]
  const userProgramData = selectProgramData(state)
  const { sets } = getDaySetValues({ lift, exerciseDetails, day, week, userProgramData })
  // Each row is worked out with the full list of sets at hand, not from its own set alone.
  return sets.map(set => {
    const { reps, rpe } = getSetRow({ set, setValues: sets, lift, exerciseDetails }).expectedPerformance
    return { reps, rpe, type: 'notOrvane' }
  })
}

async function doLift(day: ProgramDay, lift: ProgramDayLift, shape: Shape): Promise<void> {
  const exerciseShortcode = getDoneExercise(lift) ?? ''
  const exercise = selectExerciseSettings(Store.getState(), exerciseShortcode)
  // A lift whose exercise has no settings is left out, since neither a unit nor a max could be
  // found for it.
  if (!exercise) return
  const isAccessory = Boolean(lift.isAccessory)
  // The last number of reps and the first RPE count: reps [8, 12] are done as 12, and an empty
  // list gives 10. The sets go one by one, because each moves the clock on.
  for (const [index, { reps, rpe, type }] of planSets(day, lift, exercise).entries()) {
    // Accessories go by reps in reserve; without a number it is as many reps as possible.
    const [planned, effort] = [Math.max(reps.at(-1) ?? 10, 1), rpe[0] ?? (isAccessory ? 2 : 8)]
    // Gives each set its own time: five sets move the clock by 20 minutes.
    vi.setSystemTime(Date.now() + MINUTES_A_SET * 60_000)
    // chooseLoad wants an RPE, so an accessory's reps in reserve are turned round: 2 in reserve
    // become 10 - 2 = 8.
    const load = chooseLoad(exercise, [planned, isAccessory ? 10 - effort : effort], shape)
    // Half of the time the set feels as planned, otherwise half a point off, kept within 0 and 10:
    // a planned 10 with 0.5 added stays 10. For accessories it remains in reps in reserve.
    const felt = Math.min(Math.max(effort + pick(-0.5, 0, 0, 0.5), 0), 10)
    const performance: SetPerformance = {
      ...load,
      reps: `${planned}`,
      rpe: `${felt}`,
      orvaneSetType: type,
      exerciseShortcode,
      bands: false,
      is10RMTest: false,
      maxUpdate: null,
      percentageBased: false,
      subFourRpe: false,
    }
    // Sets are numbered from 1 here, while entries() counts from 0.
    const place = { lift, isAccessory, setIndex: index + 1, currentWeek: day.week, currentDay: day.day! }
    await Store.dispatch(postPerformance({ ...place, performance, isMaxTest: false }))
    await arrival() // the client goes through all writes that wait with each further one
  }
}

export async function train(shape: Shape, bodyweight: number): Promise<void> {
  await checkIn(bodyweight)
  await Store.dispatch(setTrainingDayActive())
  // Read only now, so that it reflects the check-in and the active day. Without lifting data no
  // lift is done, but the workout is still finished.
  const { allLiftingData, activeDay } = selectAllLiftingData(Store.getState())
  for (const lift of allLiftingData?.flat() ?? []) await doLift(activeDay!, lift as ProgramDayLift, shape)
  await Store.dispatch(
    postFinishWorkout({
      sessionRPE: pick(1, 2, 3, 3, 4),
      ableToComplete: true,
      unableReason: 0,
      sessionPositive: '',
      sessionNegative: '',
      sessionLength: { hours: 1, minutes: pick(10, 25, 40) },
    }),
  )
}
