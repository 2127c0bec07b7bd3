/*
 * Handles the check-ins at the end of a week or block and the changes that lifters make to their
 * program. Each handler is wrapped in `onceACheckIn`, together with a function that finds the week
 * it belongs to, and returns a list of writes. A week is judged first; `moveOn` then adds its
 * scores to the block and prepares what follows, or opens the next block if the week was the last.
 * At the end of a block, the scores of all its weeks can also move the landmarks that the next
 * block is made from.
 */
import { getBlockTypeFromWeek, isFinalPhase } from '#/model/weekCode'
import type { MainLift, ProgramDay, ProgramWeek, VolumeBlockType } from '#/model/types'
import { changeLandmarks, limitChange, MAIN_LIFTS, VOLUME_BLOCK_TYPES } from '../program/adjustVolume'
import { adjustDays, type SetsToAdd } from '../program/adjustWeek'
import { getSources } from '#/model/blockSources'
import { isNewerEngine } from '#/model/engines'
import { createLayouts } from '../program/newerEngine'
import { rebuildWeek, renewExercises } from '../program/rebuildWeek'
import type { ProgramPlan } from '../program/weeks'
import { changeProgram, readChanges, storeChanges } from './changes'
import { recordTraining } from './heavySets'
import { judgeNewerWeek } from './newerScores'
import { findLastCheckIn, onceACheckIn } from './onceACheckIn'
import { invalid } from './payload'
import { setAll, setDays } from './programDocuments'
import {
  closeDays,
  findBlock,
  findWeek,
  getProgramOf,
  goOn,
  openStoredBlock,
  readDays,
  updateBlock,
  type Scores,
  type StoredProgram,
} from './storedProgram'
import type { Fields, FunctionContext, FunctionWrite } from './types'

// The end of a week: what the lifter says about it changes what follows. What they have begun there stays as it is.

function readScores(payload: Fields): Scores {
  const read = (name: string): number => {
    const score = payload[name]
    // Written as a negation so that NaN fails, too. Fractions such as 3.5 pass.
    if (typeof score !== 'number' || !(score >= 1 && score <= 5)) throw invalid(name)
    return score
  }
  return {
    squat: read('finalSquat'),
    bench: read('finalBench'),
    deadlift: read('finalDeadlift'),
    upperPull: read('finalUpperPull'),
  }
}

/** The app judges sets by their effort alone. */
const judgeWeek = async (
  context: FunctionContext,
  program: StoredProgram,
  week: ProgramWeek,
  ofApp: Scores,
) => (isNewerEngine(program.details.userProgramData) ? judgeNewerWeek(context, program, week) : ofApp)

/**
 * The middle of the scale from 1 to 5: it leaves the volume alone, and fills in for scores that a
 * week doesn't hold.
 */
const AS_PLANNED = 3

/** Each week's score moves the volume of all later weeks of the block, upwards by a set at a time. */
function sumScores(scores: Readonly<Record<string, Scores>>, lastWeek: number): SetsToAdd {
  // Weeks scored 5, 3 and 1 add up to 1 + 0 - 2 = -1 set. A single week adds one set at most but
  // can take two away.
  const changes: SetsToAdd = {}
  for (const [week, byLift] of Object.entries(scores)) {
    if (Number(week) > lastWeek) continue
    for (const lift of MAIN_LIFTS)
      changes[lift] = (changes[lift] ?? 0) + Math.min(byLift[lift] - AS_PLANNED, 1)
  }
  return changes
}

interface WeekEnd {
  /** Absent when only the program changes. */
  scores?: Scores
  /** Gives a program the lifter's new answers. */
  change?: (program: StoredProgram) => StoredProgram
  /** What these change in the later weeks of the block. */
  rebuilds?: 'exercises' | 'days'
}

/**
 * The layouts are made from the program's details, so a changed program needs a plan of its own.
 */
const toPlan = (program: StoredProgram): ProgramPlan => ({
  ...program,
  layoutOf: createLayouts(program.details, program.cycleStructure),
})

/** Prepares the week behind `week` and takes the lifter there. */
async function moveOn(
  context: FunctionContext,
  program: StoredProgram,
  week: ProgramWeek,
  { scores, change = same => same, rebuilds }: WeekEnd,
): Promise<FunctionWrite[]> {
  const next = findWeek(program, week.startingWeek + 1)
  const block = findBlock(program, week.cycleID)
  // The weeks of this block follow the program that `getProgramOf` gives for it, so the new
  // answers are applied to that one. A next block is opened from the changed `program` instead.
  const former = getProgramOf(program, block)
  const present = change(former)
  // Keyed by week, so that judging the same week again replaces its scores instead of counting
  // them twice.
  const summed = scores && { ...block.scores, [week.startingWeek]: scores }
  const stored = updateBlock(context, block, {
    madeFrom: getSources(present),
    ...(summed && { scores: summed }),
  })
  // The week was the last of its block, so there are no days left to rebuild or adjust. The block
  // still stores its scores.
  if (next.cycleID !== week.cycleID)
    return [...(await openStoredBlock(context, change(program), next.cycleID)), stored]

  const [plan, formerPlan] = [toPlan(present), toPlan(former)]
  // Sums the whole block, not just this week, because the next week's days haven't had any of the
  // earlier scores added yet.
  const setChanges = summed && sumScores(summed, week.startingWeek)

  // Gives writes only for what differs from the stored week. It compares objects by identity, so
  // whatever changes a day must return a new object: one changed in place would never be stored.
  const prepare = async (old: ProgramWeek): Promise<FunctionWrite[]> => {
    const days = await readDays(context, old)
    let prepared: { week: ProgramWeek; days: ProgramDay[] } = { week: old, days }
    if (rebuilds === 'days' || days.length < old.trainingDayStatus.length)
      prepared = rebuildWeek(prepared, plan, formerPlan)
    else if (rebuilds === 'exercises') prepared = renewExercises(prepared, plan)
    // Weeks after the next one get no sets yet. Their turn comes at a later check-in with the sum
    // up to then, and adding sets now would count these scores twice.
    if (old === next && setChanges) prepared.days = adjustDays(plan, old.blockType, prepared.days, setChanges)

    const changed = prepared.days.filter(day => !days.includes(day))
    const byId = Object.fromEntries(changed.map(day => [`week${day.week}_${day.day}`, day]))
    // Days that the rebuilt week no longer has would stay open if only the kept ones were written.
    const left = days.filter(({ day }) => !prepared.days.some(kept => kept.day === day))
    return [
      ...setDays(context, program.cycleStructure, byId),
      ...(prepared.week === old
        ? []
        : setAll(context, 'programWeeks', { [`week${old.startingWeek}`]: prepared.week })),
      ...closeDays(context, left),
    ]
  }
  // Weeks of later blocks are left out, since those are made when their block is opened.
  const later = Object.values(program.weeks).filter(
    ({ cycleID, startingWeek }) => cycleID === week.cycleID && startingWeek > week.startingWeek,
  )
  // New answers concern all the remaining weeks of the block, scores alone only the next one.
  const prepared = await Promise.all((rebuilds ? later : [next]).map(prepare))
  return [...prepared.flat(), stored, ...(await goOn(context, Object.values(program.weeks)))]
}

export const weekToWeekAdjustment = onceACheckIn(
  'weekToWeekAdjustment',
  (program, { week }) => findWeek(program, week),
  async ({ payload, context, program }) => {
    const week = findWeek(program, payload.week)
    // `readScores` runs before `judgeWeek` looks at the engine, so invalid scores are rejected
    // even where the newer engine judges the week itself.
    const scores = await judgeWeek(context, program, week, readScores(payload))
    const writes = await moveOn(context, program, week, { scores })
    return [...(await recordTraining(context, program, week.startingWeek)), ...writes]
  },
)

export const endOfWeekMods = onceACheckIn(
  'endOfWeekMods',
  (program, { currentWeek }) => findWeek(program, currentWeek),
  async ({ payload, context, program: stored }) => {
    const changes = readChanges(payload, stored.details)
    const week = findWeek(stored, payload.currentWeek)
    // Without scores the block keeps those it has and no sets are added, but the lifter still
    // moves on to the next week.
    const scores =
      payload.modsOnly === true ? undefined : await judgeWeek(context, stored, week, readScores(payload))
    const program = changeProgram(stored, changes)
    // Reads the payload anew for each program, because training days are moved from where that
    // program has them.
    const change = (each: StoredProgram) => changeProgram(each, readChanges(payload, each.details))
    // Training days and focus can change which days there are and what they hold, while technique
    // and weaknesses only call for other exercises.
    const rebuilds = Object.keys(changes.userProgramData).length > 0 ? 'days' : 'exercises'
    // Takes the stored program, not the changed one, as `moveOn` needs the former state to compare
    // with and applies `change` itself.
    const writes = await moveOn(context, stored, week, { scores, change, rebuilds })
    const records = await recordTraining(context, program, week.startingWeek)
    return [...records, ...storeChanges(context, changes, program), ...writes]
  },
)

export const modifyProgramDetails = onceACheckIn(
  'modifyProgramDetails',
  program => findLastCheckIn(program),
  async ({ payload, context, program }) => {
    const changes = readChanges(payload, program.details)
    const writes = storeChanges(context, changes, changeProgram(program, changes))
    const week = findLastCheckIn(program)
    // Without such a week there is no block whose sources have to follow, so storing the answers
    // is enough.
    if (!week) return writes
    const block = findBlock(program, week.cycleID)
    // As in `moveOn`, the sources come from the block's own program with the answers applied, not
    // from the stored one.
    const running = getProgramOf(program, block)
    const madeFrom = getSources(changeProgram(running, readChanges(payload, running.details)))
    return [...writes, updateBlock(context, block, { madeFrom })]
  },
)

/** Opens a block that the lifter is about to enter. */
export const createBlock = onceACheckIn(
  'createBlock',
  (program, { cycleID }) => findLastCheckIn(program, week => week.cycleID === Number(cycleID) - 1),
  async ({ payload, context, program }) => {
    // The payload's value is unchecked, so the number of the block that was found is used from
    // here on.
    const { cycleID } = findBlock(program, payload.cycleID)
    const numbers = Object.values(program.weeks)
      .filter(week => week.cycleID < cycleID)
      .map(({ startingWeek }) => startingWeek)
    // The 0 covers a block with no weeks before it, for which `Math.max` would give -Infinity.
    const records = await recordTraining(context, program, Math.max(0, ...numbers))
    return [...records, ...(await openStoredBlock(context, program, cycleID))]
  },
)

/** The week's document holds the scores in this order. */
function getStoredScores({ readiness = [] }: ProgramWeek): Scores {
  // Fills only the places that are missing: [4, 2] gives squat 4, bench 2 and 3 for the other two.
  const [squat = AS_PLANNED, bench = AS_PLANNED, deadlift = AS_PLANNED, upperPull = AS_PLANNED] = readiness
  return { squat, bench, deadlift, upperPull }
}

/**
 * A mean of exactly 3.5 already counts as easy, but one of exactly 2.5 isn't hard yet.
 */
const EASY = 3.5
const HARD = 2.5
/** With fewer nobody gets stronger, however badly they sleep. */
const LEAST_SETS_A_SESSION = 2

/** A block that was easy on the whole raises a lift's landmarks by a set, a hard one lowers them. */
function getLandmarkChange(scores: readonly Scores[], lift: MainLift): number {
  // Scores of 4, 3 and 4 have a mean of 3.67 and give 1. Without any scores the mean is NaN, which
  // fails both comparisons and gives 0.
  const mean = scores.reduce((sum, each) => sum + each[lift], 0) / scores.length
  if (mean >= EASY) return 1
  return mean < HARD ? -1 : 0
}

function learnFromBlock(program: StoredProgram, next: ProgramWeek, scores: readonly Scores[]): StoredProgram {
  // The scores are those of the block that ends, but the landmarks to move are those of the next
  // block's type. The cast holds only once `hasLandmarks` is true.
  const type = getBlockTypeFromWeek(next.blockType) as VolumeBlockType
  const hasLandmarks = VOLUME_BLOCK_TYPES.includes(type) && !isFinalPhase(next.blockType)
  // Lifters of the newer engine have just set the next block's volume themselves.
  if (isNewerEngine(program.details.userProgramData) || !hasLandmarks) return program
  const changes = MAIN_LIFTS.map(lift => {
    const change = limitChange(type, getLandmarkChange(scores, lift))
    // Hard blocks have lowered the strength work: the peak mustn't jump back above it.
    const most = type === 'peaking' ? (program.volumeData[lift]?.strength.MEV ?? Infinity) : Infinity
    // A lift with a `totalFreq` of 2 keeps at least 4 sets.
    const least = LEAST_SETS_A_SESSION * (program.volumeData[lift]?.[type].totalFreq ?? 1)
    // With a change of -1 and a least of 4, 5 sets become 4, while 4 and 3 stay: a landmark below
    // the floor isn't lowered further, nor raised to it. `most` is applied last, so it wins over
    // the floor.
    return [lift, (sets: number) => Math.min(Math.max(sets + change, Math.min(sets, least)), most)]
  })
  const volumeData = changeLandmarks(program.details, program.volumeData, [type], Object.fromEntries(changes))
  return { ...program, volumeData }
}

export const endOfBlockAdjustment = onceACheckIn(
  'endOfBlockAdjustment',
  (program, { week }) => findWeek(program, week),
  async ({ payload, context, program: stored }) => {
    const week = findWeek(stored, payload.week)
    const block = findBlock(stored, week.cycleID)
    const { cycleID } = findBlock(stored, week.cycleID + 1)

    // Unlike at the end of a week, the scores come from the stored week and not from the payload.
    const scores = await judgeWeek(context, stored, week, getStoredScores(week))
    const all = { ...block.scores, [week.startingWeek]: scores }
    const firstOfNext = Object.values(stored.weeks).find(each => each.cycleID === cycleID)
    // A block that is already adjusted has had its effect on the landmarks: learning from it again
    // would move them a second time.
    const program =
      block.adjusted || !firstOfNext ? stored : learnFromBlock(stored, firstOfNext, Object.values(all))
    // The next block is opened from the program with the new landmarks, and `adjusted` goes along
    // in the same list of writes, so that a repeated call finds it.
    return [
      ...(await recordTraining(context, program, week.startingWeek)),
      ...(await openStoredBlock(context, program, cycleID)),
      updateBlock(context, block, { scores: all, adjusted: true }),
    ]
  },
)
