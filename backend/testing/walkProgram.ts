/*
 * `startWalk` signs up a new lifter, stores their details, has the program made and returns
 * helpers bound to that lifter. Function calls go through the lifter's own client, while reads and
 * direct writes use `adminDb`. The usual round is `trainWeek` and then `checkIn`, which both take
 * the week from the profile. `endWeek` takes the week's number instead, so that a test can repeat
 * it after the profile has moved on.
 */
import { httpsCallable } from 'firebase/functions'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { SetPerformance } from '#/model/exerciseTypes'
import type { MainLift, ProgramDay, ProgramDayLift, ProgramWeek } from '#/model/types'
import { isNewerEngine } from '#/model/engines'
import { isFinalPhase } from '#/model/weekCode'
import type { Fields } from '../functions/types'
import { adminDb } from './admin'
import { signUpClient } from './client'

// Takes a lifter through a whole program: calls the back end's functions in the app's order, with the app's payloads,
// and writes what the app writes in between.

export interface CheckIn {
  /** 3 for every lift that is not named. */
  scores?: Partial<Record<MainLift, number>>
  /** What the lifter changes about their program: `programModifiers` and the new answers. */
  changes?: Fields
}

/**
 * Payloads spread the lifter's changes over these, so the keys are there even when only one of
 * them has an answer.
 */
const NO_CHANGES = {
  programModifiers: {},
  newTrainingDays: {},
  newWeaknesses: {},
  newTechnique: {},
  newPBFocuses: {},
}

/** Signs a lifter up and makes them a program of their answers. */
export async function startWalk(details: ProgramDetails) {
  const { functions, home, user } = await signUpClient()
  const call = async (name: string, payload?: Fields) => (await httpsCallable(functions, name)(payload)).data
  const read = async <T>(path: string) => (await adminDb.get(`${home}/${path}`)) as T | undefined
  const update = (path: string, fields: Fields) =>
    adminDb.write([{ path: `${home}/${path}`, update: fields }])
  const readProfile = async () => (await adminDb.get(home)) as { currentWeek: number; currentBlock: number }
  const readWeek = (number: number) => read<ProgramWeek>(`programWeeks/week${number}`)
  const readDay = (week: number, day: number) => read<ProgramDay>(`programDays/week${week}_${day}`)

  const { userBioData, userLiftingData, userProgramData } = details
  // The details have to be stored before the program is made: the creating call carries no payload
  // and finds the answers in the database.
  await adminDb.write([{ path: `${home}/program/programDetails`, set: { ...details } }])
  await call('powerlifting-clearProgramming', { type: 'full' })
  await call(
    userProgramData.programIndex === 1 ? 'powerbuilding-createNewPBProgram' : 'powerlifting-createNewProgram',
  )
  const { unitsIndex } = userBioData
  await call('powerlifting-estimateMaxes', { userLiftingData, unitsIndex, userID: user.uid })

  /** Logs every set of these days: those of the newer engine as planned, unless all take the same effort. */
  async function trainDays(number: number, days: readonly number[], rpe?: number) {
    const logSets = (lift: ProgramDayLift): ProgramDayLift => {
      const planned = getTransformedOrvaneSetValues(lift, Number(lift.sets))
      const performance = planned.map(({ set, data }): [number, SetPerformance] => {
        // Lifts of the older engine get 3 reps at effort 7. A given `rpe` replaces the effort
        // alone: 5 planned reps at 7 are logged with `rpe` 8 as 5 at 8.
        const [reps, effort] = lift.isOrvaneProgram ? [data.reps![0]!, data.rpe![0]!] : [3, 7]
        const logged = { reps: String(reps), rpe: String(rpe ?? effort) }
        return [set, { weight: '100', units: 'kg', bands: false, ...logged }]
      })
      // The log is keyed by the set's number and not by its position in the list.
      return { ...lift, performance: Object.fromEntries(performance) }
    }
    const { trainingDayStatus } = (await readWeek(number))!
    const trained = await Promise.all(
      days.map(async day => {
        // Days passed in must exist: taking the lifts from a missing document throws, and nothing
        // is written.
        const { mainLifts = [] } = (await readDay(number, day))!
        const update = {
          status: 'complete',
          sessionStart: new Date(),
          mainLifts: mainLifts.map(logSets),
        }
        return { path: `${home}/programDays/week${number}_${day}`, update }
      }),
    )
    // Days count from 1 and the list from 0, so day 4 changes the entry at index 3.
    const statuses = trainingDayStatus.map((status, index) =>
      days.includes(index + 1) ? 'complete' : status,
    )
    const week = { path: `${home}/programWeeks/week${number}`, update: { trainingDayStatus: statuses } }
    // Days and week go out in one write, since both hold the days' statuses.
    await adminDb.write([...trained, week])
  }

  /** Trains what is left of the lifter's week. */
  async function trainWeek(rpe?: number) {
    const { currentWeek } = await readProfile()
    const { trainingDayStatus } = (await readWeek(currentWeek))!
    // Days that are already complete are left out, so sets logged earlier through `trainDays` are
    // not overwritten.
    const isOpen = (day: number) => ['pending', 'taper'].includes(trainingDayStatus[day - 1]!)
    const days = trainingDayStatus.map((_, index) => index + 1).filter(isOpen)
    await trainDays(currentWeek, days, rpe)
  }

  // Stores the report in the week and then makes the one kind of call that fits the week's place
  // in its block. The order of the branches matters: rest on the later ones is only reached when
  // the week is neither of the earlier kinds.
  async function endWeek(number: number, { scores = {}, changes }: CheckIn) {
    const week = (await readWeek(number))!
    const next = await readWeek(number + 1)
    const { squat = 3, bench = 3, deadlift = 3, upperPull = 3 } = scores
    const { cycleID, blockType } = week
    const isPowerlifting = userProgramData.programIndex === 0
    // A repeated call keeps the first check-in with its date. A new date would change the week's
    // document, and comparing the program before and after would fail.
    const checkIn = week.checkIn ?? { number: 1, date: new Date() }
    await update(`programWeeks/week${number}`, {
      readiness: [squat, bench, deadlift, ...(isPowerlifting ? [] : [upperPull])],
      mainLiftsReport: scores,
      status: 'complete',
      checkIn,
    })

    // Takes the first three characters of the week code: the block's letter, its length in weeks
    // and the week's position, each a single character.
    const [letter, length, position] = blockType
    // The last week of a `B` block doesn't count here, because the week after it has another
    // `cycleID` or doesn't exist.
    const isBridge = letter === 'B' && next?.cycleID === cycleID
    const endsEarly = !isNewerEngine(userProgramData) && userBioData.deloadPreference === 1
    // With the older engine and `deloadPreference` 1 the block also ends a week early: of length
    // 4, both position 3 and position 4 are an end.
    const isBlockEnd = position === length || (endsEarly && Number(position) === Number(length) - 1)
    const common = { cycleID, userID: user.uid, blockVolume: week.blockVolume ?? null, blockType }
    const final = {
      finalSquat: squat,
      finalBench: bench,
      finalDeadlift: deadlift,
      finalUpperPull: upperPull,
      accessoriesReport: {},
    }
    const createNextBlock = async () => {
      if (changes) await call('powerlifting-modifyProgramDetails', { ...NO_CHANGES, ...changes })
      // The app looks the block up among those with week codes; the meet phase has none.
      await call('powerlifting-createBlock', { cycleID: cycleID + 1 })
    }

    // Nothing has to be computed without changes, so the profile simply moves on. `currentBlock`
    // comes from the next week, which may already belong to another block.
    if ((letter === 'R' || isBridge) && !changes) {
      await adminDb.write([{ path: home, merge: { currentWeek: number + 1, currentBlock: next!.cycleID } }])
    } else if (letter === 'R') {
      await createNextBlock()
    } else if (isBridge) {
      const payload = { ...common, ...final, ...NO_CHANGES, ...changes, currentWeek: number }
      // `modsOnly` sets this call apart from the one below, which ends an ordinary week with
      // changes.
      await call('powerlifting-endOfWeekMods', { ...payload, modsOnly: true })
    } else if (next?.cycleID !== cycleID && (letter === 'B' || !isBlockEnd)) {
      // Reached by the last week of a `B` block, and by a week before its block's end that has no
      // next week in the same block.
      await createNextBlock()
    } else if (!isBlockEnd && changes) {
      const payload = { ...common, ...final, ...NO_CHANGES, ...changes, currentWeek: number }
      await call('powerlifting-endOfWeekMods', payload)
    } else if (!isBlockEnd) {
      await call('powerlifting-weekToWeekAdjustment', { ...common, ...final, week: number })
    } else {
      // Changes are stored first, so that the call that ends the block comes after them.
      if (changes) await call('powerlifting-modifyProgramDetails', { ...NO_CHANGES, ...changes })
      const { blockVolume, ...payload } = common
      await call('powerlifting-endOfBlockAdjustment', { ...payload, week: number })
    }
  }

  /** Ends the lifter's week and takes them to the next one. */
  async function checkIn(report: CheckIn = {}) {
    const { currentWeek } = await readProfile()
    await endWeek(currentWeek, report)
  }

  /** Stores what the lifter thinks of the program, by the answers' numbers, and ends it. */
  async function endProgram(feedback: Partial<Record<MainLift, number>>) {
    const { currentBlock } = await readProfile()
    // The call below doesn't carry the answers, so they have to be in the database before it is
    // made.
    await adminDb.write([{ path: `${home}/program/meetDay`, set: { feedback, status: 'completed' } }])
    await call('powerlifting-endOfProgramVolumeAdjustment', {
      blockType: 'FinalPhase',
      cycleID: currentBlock,
    })
  }

  const isInFinalPhase = async () =>
    isFinalPhase((await readWeek((await readProfile()).currentWeek))?.blockType)

  return {
    email: user.email!,
    home,
    call,
    read,
    readProfile,
    readWeek,
    readDay,
    trainDays,
    trainWeek,
    endWeek,
    checkIn,
    endProgram,
    isInFinalPhase,
  }
}
