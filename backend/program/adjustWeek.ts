import { isTouched } from '#/engine/days/dayStatus'
import { getWeeklySets } from '#/engine/newer/weeklySets'
import { fitAccessories } from '#/engine/split/fitAccessories'
import { hasLighterSession, LIFT_WORDS } from '#/engine/split/olderWeek'
import { shareSets } from '#/engine/split/shareSets'
import type { MainMovementCode } from '#/model/slotTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type { MainLift, ProgramDay, ProgramDayLift, ProgramWeek, VolumeBlockType } from '#/model/types'
import {
  getBlockTypeFromWeek,
  getWeekInBlock,
  isBridgeWeek,
  isFinalPhase,
  type WeekBlockCode,
} from '#/model/weekCode'
import { isNewerEngine } from '#/model/engines'
import { isVolumeLocked, limitChange } from './adjustVolume'
import { prescribeSets } from './newerEngine'
import { getMostSets, getPlannedSets, isLightWeek } from './olderVolume'
import type { ProgramPlan } from './weeks'

// Weeks of an open block, changed by how the lifter gets on.

/** By how many weekly sets a lift's plan is too low; below 0 where it is too high. */
export type SetsToAdd = Partial<Record<MainLift, number>>

/** Also where they have cancelled the session: its sets stay. */
export const isBegun = ({ status, mainLifts = [], accLifts = [] }: ProgramDay): boolean =>
  isTouched(status) ||
  [...mainLifts, ...accLifts].some(({ performance = {} }) => Object.keys(performance).length > 0)

const MOVEMENTS = ['SQ', 'BN', 'DL', 'UP'] as const
type Movement = (typeof MOVEMENTS)[number]

interface WeeklyPlan {
  sets: number
  least: number
  most: number
  /** Newer engine: the weekly sets that the lifter has chosen. */
  chosen?: number
  /** Older engine: technique work and light accessories are places of the lift like the others. */
  sharesWithLighter?: boolean
}

function getNewerPlan(program: ProgramPlan, code: WeekBlockCode, movement: MainMovementCode): WeeklyPlan {
  const { volume } = program.layoutOf(code)
  const setsOf = (week: WeekBlockCode) => getWeeklySets(volume, week)[movement] ?? 0
  // The fourth week of a peaking block is the meet phase.
  const block = ['1', '2', '3', '4']
    .slice(0, code[0] === 'P' ? 3 : 4)
    .map(week => setsOf(`${code.slice(0, 2)}${week}${code.slice(3)}` as WeekBlockCode))
  return { sets: setsOf(code), least: Math.min(...block), most: Math.max(...block), chosen: volume[movement] }
}

function getWeeklyPlan(
  program: ProgramPlan,
  code: WeekBlockCode,
  movement: Movement,
): WeeklyPlan | undefined {
  if (isNewerEngine(program.details.userProgramData))
    return movement === 'UP' ? undefined : getNewerPlan(program, code, movement)
  const { volumeData } = program
  const { userProgramData } = program.details
  const type = getBlockTypeFromWeek(code) as VolumeBlockType
  const landmarks = volumeData[LIFT_WORDS[movement]]?.[type]
  if (!landmarks) return undefined
  const dayCount = sortTrainingDays(userProgramData.trainingDays).length
  return {
    sets: getPlannedSets(landmarks, type, code),
    least: landmarks.MEV,
    most: getMostSets(landmarks, type, code),
    sharesWithLighter: hasLighterSession({ userProgramData, volumeData, type, dayCount }, movement),
  }
}

const isLighter = ({ exercise }: ProgramDayLift): boolean => /^[TLM]$/.test(String(exercise.type ?? ''))

/** The newer engine gives its first slots more, wherever they stand; the older one the first sessions of the week. */
const bySlot = (a: ProgramDayLift, b: ProgramDayLift): number =>
  a.isOrvaneProgram && b.isOrvaneProgram ? Number(a.exercise.type) - Number(b.exercise.type) || 0 : 0

const countSets = ({ mainLifts = [] }: ProgramDay): number =>
  mainLifts.reduce((sum, { sets }) => sum + Number(sets), 0)

/** Where the lifts of the older engine have grown, its accessories give way. */
function makeRoom(before: ProgramDay, day: ProgramDay): ProgramDay {
  const { accLifts = [] } = day
  const mainSets = countSets(day)
  if (!accLifts.length || mainSets <= countSets(before)) return day
  const sets = fitAccessories(
    mainSets,
    accLifts.map(lift => Number(lift.sets)),
  )
  return { ...day, accLifts: accLifts.map((lift, index) => ({ ...lift, sets: sets[index]! })) }
}

/**
 * Spreads each lift's weekly sets over its places as they now stand, so that the lifter's own exercises stay. Weeks of
 * easy work keep their plan, and so does every day that they have touched.
 */
export function adjustDays(
  program: ProgramPlan,
  code: ProgramWeek['blockType'],
  days: readonly ProgramDay[],
  changes: SetsToAdd,
): ProgramDay[] {
  if (isFinalPhase(code) || isBridgeWeek(code) || getWeekInBlock(code) === null) return [...days]
  const { userProgramData } = program.details
  if (!isNewerEngine(userProgramData) && isLightWeek(code)) return [...days]

  const counts = new Map<ProgramDayLift, number>()
  for (const movement of MOVEMENTS) {
    const plan = getWeeklyPlan(program, code, movement)
    if (!plan) continue
    const places = days
      .flatMap(({ status, mainLifts = [] }) => (status === 'disabled' ? [] : mainLifts))
      .filter(lift => lift.exercise.movement === movement && (plan.sharesWithLighter || !isLighter(lift)))
      .sort(bySlot)
    if (!places.length) continue
    const lift = LIFT_WORDS[movement]
    const type = getBlockTypeFromWeek(code)
    const change = isVolumeLocked(userProgramData, lift, type) ? 0 : limitChange(type, changes[lift] ?? 0)
    const total = Math.min(Math.max(plan.sets + change, plan.least), plan.most)
    shareSets(total, places.length, plan.chosen).forEach((sets, index) => counts.set(places[index]!, sets))
  }

  const adjust = (lift: ProgramDayLift): ProgramDayLift => {
    const sets = counts.get(lift)
    if (sets === undefined || sets === lift.sets) return lift
    return { ...lift, ...(lift.isOrvaneProgram ? prescribeSets(lift, sets) : { sets }) }
  }
  return days.map(day =>
    isTouched(day.status) || !day.mainLifts
      ? day
      : makeRoom(day, { ...day, mainLifts: day.mainLifts.map(adjust) }),
  )
}
