import { BRIDGE_ROW, cycleGraphDataUpdate } from '#/data/macrocycleGraph'
import { isDeload } from '#/engine/older/liftKinds'
import { getVolumeKey } from '#/engine/older/liftSettings'
import { ModernizedRPEChart } from '#/data/rpeChart'
import {
  getLandmarks,
  getOlderMovements,
  layOutOlderWeek,
  type OlderMovement,
  type OlderSession,
  type OlderWeekChoices,
} from '#/engine/split/olderWeek'
import type { ProgramDetails, UserLiftingData } from '#/model/detailsTypes'
import type { MainMovementCode } from '#/model/slotTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type {
  LiftVolume,
  OlderPrescription,
  OlderSlotType,
  ProgramDay,
  ProgramDayLift,
  RepType,
  VolumeBlockType,
  VolumeData,
  VolumeLandmarks,
} from '#/model/types'
import {
  getBlockLength,
  getBlockTypeFromWeek,
  getWeekInBlock,
  isBridgeWeek,
  isPreparatoryWeek,
  type WeekBlockCode,
} from '#/model/weekCode'
import { planPowerbuildingAccessories, planPowerliftingAccessories } from './accessories'
import { getLifts, getLowerFocus, getUpperFocus, isPowerbuilding } from './answers'
import { createOlderLift, getShortcode, getWeaknessNumber, roundFraction, roundHalfUp } from './lifts'
import { chooseOlderExercise } from './olderExercises'
import { getPlannedSets, isLightWeek } from './olderVolume'

// The older engine's training weeks.

interface Week {
  code: WeekBlockCode
  type: VolumeBlockType
  /** Block letter and version, as the catalogue's slot codes have it: "H1". */
  block: string
  details: ProgramDetails
  choices: OlderWeekChoices
  lifts: UserLiftingData
}

function readWeek(code: WeekBlockCode, details: ProgramDetails, volumeData: VolumeData): Week {
  const { userProgramData } = details
  const letter = isPreparatoryWeek(code) ? code[1] : code[0]
  const found = getBlockTypeFromWeek(code)
  const type = found === 'strength' || found === 'peaking' ? found : 'hypertrophy'
  const dayCount = sortTrainingDays(userProgramData.trainingDays).length
  return {
    code,
    type,
    block: `${letter}${code.slice(-1)}`,
    details,
    choices: { userProgramData, volumeData, type, dayCount },
    lifts: getLifts(details),
  }
}

const SLOT_TYPES = ['A', 'B', 'C', 'D', 'E'] as const

/** What daily undulating reps add to each session: behind the heavy one comes a light one. */
const UNDULATION = [0, 2, -2, 1, -1]
/** Heavier sets than triples belong to the peak. */
const FEWEST_REPS = 3

interface Target {
  reps: number
  rpe: number
  /** Of the load that the chart gives. */
  share?: number
}

/** The heaviest set of each lift while it peaks, from the last week backwards. */
const PEAK: readonly Target[] = [
  { reps: 1, rpe: 9 },
  { reps: 2, rpe: 8.5 },
  { reps: 2, rpe: 8 },
  { reps: 3, rpe: 7.5 },
]
/** What a lift's other sessions are while it peaks. */
const PRACTICE: Target = { reps: 3, rpe: 7 }
/** Half the sets alone are no rest: the bar has about four fifths of its usual load, too. */
const DELOAD = { rpe: 5, share: 0.82 }

function getTarget(week: Week, { movement, number }: OlderSession, landmarks: VolumeLandmarks): Target {
  if (week.type !== 'peaking' || movement === 'UP') {
    const reps = getReps(week, movement, landmarks, number)
    return isDeload(week.code)
      ? { reps, ...DELOAD }
      : { reps, rpe: getRpe(week, movement, landmarks, number) }
  }
  if (number > 1) return PRACTICE
  // The block's last code stands for the meet phase.
  const weeksLeft = getBlockLength(week.code)! - 1 - (getWeekInBlock(week.code) ?? 0)
  return PEAK[Math.min(weeksLeft, PEAK.length - 1)]!
}

function getReps(
  week: Week,
  movement: OlderMovement,
  { blockOrDUP }: VolumeLandmarks,
  sessionNumber: number,
): number {
  // Nobody tests a row: it builds the back all year.
  const type = movement === 'UP' ? 'hypertrophy' : week.type
  const prefersHighReps = week.details.userBioData.repPreference === 1 ? 1 : 0
  const version = Number(week.block.slice(1))
  const base = {
    hypertrophy: 6 + 2 * prefersHighReps - (version >= 3 ? 1 : 0),
    strength: Math.max(5 + prefersHighReps - (version - 1), 3),
    peaking: PRACTICE.reps,
  }[type]
  return Math.max(base + (blockOrDUP === 1 ? (UNDULATION[sessionNumber - 1] ?? 0) : 0), FEWEST_REPS)
}

const INTENSITIES = { SQ: 'SQInt', BN: 'BNInt', DL: 'DLInt', UP: 'BNInt' } as const
const toHalf = (value: number) => roundHalfUp(2 * value) / 2

function getRpe(
  week: Week,
  movement: OlderMovement,
  landmarks: VolumeLandmarks,
  sessionNumber: number,
): number {
  const { code, block } = week
  const weekInBlock = getWeekInBlock(code)
  const prefix = isPreparatoryWeek(code) ? `${block[0]}4` : code.slice(0, 2)
  const row = cycleGraphDataUpdate[`${prefix}_${block.slice(1)}_${landmarks.periodization}`]![0]!
  const series = row[INTENSITIES[movement]]
  // Weeks in front of the block are easier than its first one.
  const intensity = weekInBlock ? series[weekInBlock - 1]! : series[0]! - 1
  const relief = Math.min((sessionNumber - 1) / 2, 1)
  const least = isLightWeek(code) ? 5 : LEAST_RPE
  return Math.min(Math.max(toHalf(intensity) - relief, least), movement === 'UP' ? 8 : 9.5)
}

const REP_TYPES: readonly (readonly [RepType, number])[] = [
  ['HR', 0],
  ['MR', 1],
  ['LR', 2],
]

/** The app raises the load behind easier sets, so that they wouldn't stay light. Light days have fewer sets instead. */
const LEAST_RPE = 6.5

const getShare = (reps: number, rpe: number): number => {
  const share = roundFraction(ModernizedRPEChart[reps]![rpe]! / 100)
  // Behind a top set of exactly this share the app raises the load even when all went as planned.
  return share === 0.88 ? 0.8799 : share
}

/** The prescription for exercises of every rep type at each of the lifter's intensity settings. */
function createVolume({ reps, rpe, share = 1 }: Target): LiftVolume {
  const prescribe = (count: number, relief: number): OlderPrescription => {
    const effort = Math.max(rpe - relief, Math.min(rpe, LEAST_RPE))
    return { reps: [count], rpe: [effort], percentage: [roundFraction(share * getShare(count, effort))] }
  }
  const volume: LiftVolume = {}
  for (const [type, fewer] of REP_TYPES) {
    const count = Math.max(reps - fewer, 1)
    volume[type] = prescribe(count, 1)
    volume[`${type}_MEDIUM_INTENSITY`] = prescribe(count, 0.5)
    volume[`${type}_HIGH_INTENSITY`] = prescribe(count, 0)
  }
  return volume
}

interface Slot {
  movement: OlderMovement
  type: OlderSlotType
  sets: number
  volume?: LiftVolume
  backOff?: OlderBackOff
  bridge?: BridgeWork
}

function createLift(slot: Slot, before: readonly ProgramDayLift[], week: Week): ProgramDayLift {
  const { movement, type, bridge, ...work } = slot
  const { details, block, lifts } = week
  const weakness = getWeaknessNumber(movement, lifts)
  const isLowerBody = movement === 'SQ' || movement === 'DL'
  const focus = (isLowerBody ? getLowerFocus : getUpperFocus)(details.userProgramData)
  const isPeaking = week.type === 'peaking'
  // Before a meet there are no body parts to build, only its lifts to practise.
  const category =
    isPowerbuilding(details) && !isPeaking
      ? `${movement}_${type}_${focus}_${block}`
      : `${movement}_${weakness}_${type}_${block}`
  const slotOfLift = { movement, type, category, isPeaking }
  const exercise = chooseOlderExercise(slotOfLift, before.map(getShortcode), details)
  const liftID = before.length
  return { ...createOlderLift({ ...work, liftID, movement, type, exercise, weakness, category }), ...bridge }
}

type BridgeWork = Pick<
  ProgramDayLift,
  'isBridge' | 'totalReps' | 'repsPerSet' | 'percentage' | 'rpe' | 'restTime'
>

/** Easy volume by total reps in front of the program's first block. */
function getBridgeWork({ code }: Week, usualSets: number): Pick<Slot, 'sets' | 'bridge'> {
  const weekNumber = getWeekInBlock(code)!
  const step = Math.floor((weekNumber - 1) / 2)
  const totalReps = Math.round(8 * usualSets * BRIDGE_ROW.exactVolume[weekNumber - 1]!)
  return {
    sets: Math.ceil(totalReps / 6),
    bridge: {
      isBridge: true,
      totalReps,
      repsPerSet: [3, 6],
      percentage: roundFraction(0.6 + 0.025 * step),
      rpe: [6 + 0.5 * step],
      restTime: 90,
    },
  }
}

/** The app asks for so much in the sets behind a heavy one, and adds load behind each that took no more. */
const BACK_OFF_RPE = 6

type OlderBackOff = NonNullable<Parameters<typeof createOlderLift>[0]['backOff']>

/**
 * In the heavier blocks a lift's first session has one heavy set; those behind it are practice. Lifts with a single set
 * have it, too: on good days the app adds another one.
 */
function getBackOff(
  { code, type, details }: Week,
  { movement, number }: OlderSession,
  volume: LiftVolume,
): OlderBackOff | undefined {
  if (type === 'hypertrophy' || isDeload(code) || number > 1 || movement === 'UP') return undefined
  const key = getVolumeKey({ exercise: { category: movement } }, {}, details.userProgramData)!
  const top = volume[key] as OlderPrescription
  const reps = type === 'peaking' ? PRACTICE.reps : top.reps[0]!
  const share = getShare(reps, BACK_OFF_RPE) / top.percentage[0]!
  return { share: roundFraction(Math.min(share, 1)), reps: reps === top.reps[0] ? 0 : reps }
}

/** What stands for the fraction of a lift's frequency: technique work, a light accessory or a heavy one. */
const LIGHTER_SESSIONS: Readonly<Record<number, { type: OlderSlotType; reps?: number; rpe: number }>> = {
  0.25: { type: 'T', rpe: 5 },
  0.5: { type: 'L', reps: 12, rpe: 7 },
  0.75: { type: 'M', reps: 8, rpe: 7 },
}

function planLighterSession(movement: OlderMovement, sets: number, week: Week): Slot | undefined {
  const landmarks = getLandmarks(week.choices, movement)
  const kind = landmarks && LIGHTER_SESSIONS[landmarks.freq % 1]
  if (!kind) return undefined
  if (isBridgeWeek(week.code)) return { movement, type: kind.type, ...getBridgeWork(week, sets) }
  const reps = kind.reps ?? getReps(week, movement, landmarks, 1)
  return { movement, type: kind.type, sets, volume: createVolume({ reps, rpe: kind.rpe }) }
}

function planSession(session: OlderSession, week: Week): Slot {
  const { movement, number, sets, isLighter } = session
  const lighter = isLighter ? planLighterSession(movement, sets, week) : undefined
  if (lighter) return lighter
  const type = SLOT_TYPES[number - 1]!
  if (isBridgeWeek(week.code)) return { movement, type, ...getBridgeWork(week, sets) }
  const volume = createVolume(getTarget(week, session, getLandmarks(week.choices, movement)!))
  return { movement, type, sets, volume, backOff: getBackOff(week, session, volume) }
}

/** A lighter session that isn't one of the lift's places in the week goes to the day with the fewest lifts. */
function addExtraSessions(days: Slot[][], sessions: readonly OlderSession[], week: Week): void {
  for (const movement of getOlderMovements(week.choices)) {
    if (sessions.some(session => session.movement === movement && session.isLighter)) continue
    const extra = planLighterSession(movement, isLightWeek(week.code) ? 2 : 3, week)
    if (extra) days.reduce((best, day) => (day.length < best.length ? day : best)).push(extra)
  }
}

const findHeaviestDay = (week: readonly (readonly OlderSession[])[], lift: OlderMovement): number =>
  week.findIndex(day => day.some(({ movement, number }) => movement === lift && number === 1))

/** When each lift's heaviest session came in the last week of the peak, in days from the Monday behind it. */
export function getOlderPeakDays(
  details: ProgramDetails,
  volumeData: VolumeData,
): Record<MainMovementCode, number> {
  const weekdays = sortTrainingDays(details.userProgramData.trainingDays)
  const week = layOutOlderWeek(readWeek('P51_1', details, volumeData).choices, () => 0) ?? []
  const find = (lift: MainMovementCode) => (weekdays[findHeaviestDay(week, lift)]?.[1] ?? 1) - 8
  return { SQ: find('SQ'), BN: find('BN'), DL: find('DL') }
}

/** The training day right in front of the week's heaviest deadlift, if the lifter trains on both. */
function findDayBeforeDeadlift(
  week: readonly (readonly OlderSession[])[],
  { userProgramData }: ProgramDetails,
): number | undefined {
  const weekdays = sortTrainingDays(userProgramData.trainingDays).map(([, weekday]) => weekday)
  const day = findHeaviestDay(week, 'DL')
  return day > 0 && weekdays[day]! - weekdays[day - 1]! === 1 ? day - 1 : undefined
}

type DayLifts = Required<Pick<ProgramDay, 'mainLifts' | 'accLifts'>>

/** The lifts of each training day of the week. */
export function planOlderWeek(
  details: ProgramDetails,
  volumeData: VolumeData,
  code: WeekBlockCode,
): DayLifts[] {
  const week = readWeek(code, details, volumeData)
  const { choices, type } = week
  const sessions = layOutOlderWeek(choices, landmarks => getPlannedSets(landmarks, type, code))
  if (!sessions) throw new Error(`No training week for ${choices.dayCount} days`)
  const days = sessions.map(day => day.map(session => planSession(session, week)))
  if (!isBridgeWeek(code)) addExtraSessions(days, sessions.flat(), week)

  const mainLifts = days.map(day =>
    day.reduce<ProgramDayLift[]>((before, slot) => [...before, createLift(slot, before, week)], []),
  )

  const accessoryWeek = {
    type,
    version: Number(code.slice(-1)),
    isLight: isLightWeek(code),
    taken: mainLifts.map(day => day.map(getShortcode)),
    movements: mainLifts.map(day => day.map(({ exercise }) => exercise.movement)),
    mainSets: mainLifts.map(day => day.reduce((sum, { sets }) => sum + Number(sets), 0)),
    beforeDeadlift: findDayBeforeDeadlift(sessions, details),
  }
  const accessories = isPowerbuilding(details)
    ? planPowerbuildingAccessories(accessoryWeek, details, choices)
    : planPowerliftingAccessories(accessoryWeek, details, choices)
  return mainLifts.map((lifts, index) => ({ mainLifts: lifts, accLifts: accessories[index] ?? [] }))
}
