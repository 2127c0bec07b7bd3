import { getOrvaneSystemAdvisedFrequency } from '#/engine/split/advisedFrequency'
import { BLOCK_SHORT_NAMES, layOutOlderWeek, LIFT_WORDS } from '#/engine/split/olderWeek'
import { getWorkLevel } from '#/engine/workLevel'
import { defaultVolumeTableMainLift } from '#/model/defaultVolume'
import type { ProgramDetails, UserProgramData } from '#/model/detailsTypes'
import { sortTrainingDays } from '#/model/trainingDays'
import type {
  CompetitionLift,
  LiftLandmarks,
  MainLift,
  Periodization,
  VolumeBlockType,
  VolumeData,
  VolumeLandmarks,
} from '#/model/types'
import {
  getBlockLength,
  getWeekInBlock,
  isBridgeWeek,
  isLastWeekOfBlock,
  isPreparatoryWeek,
  type WeekBlockCode,
} from '#/model/weekCode'
import { isPowerbuilding } from './answers'
import { roundHalfUp } from './lifts'

// The older engine's weekly sets: how often a lift is trained, and between which landmarks its volume moves.

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high)

/** From powerlifting (0) to bodybuilding (4); lifters who didn't say stand in the middle. */
export const getPowerliftingFocus = ({ powerbuilding }: UserProgramData): number =>
  powerbuilding.plFocus >= 0 ? Math.min(powerbuilding.plFocus, 4) : 2

function getSessions(details: ProgramDetails): Record<MainLift, number> {
  const advised = getOrvaneSystemAdvisedFrequency(details)
  // Strong and tall lifters are advised a single squat session, which is too much for one day.
  const sessions = {
    squat: Math.max(advised.defaultOrvaneSquatFrequency, 2),
    bench: Math.max(advised.defaultOrvaneBenchFrequency, 3),
    deadlift: advised.defaultOrvaneDeadliftFrequency,
    upperPull: 0,
  }
  if (!isPowerbuilding(details)) return sessions
  const most = [3, 3, 3, 2, 1][getPowerliftingFocus(details.userProgramData)]!
  return {
    squat: Math.min(sessions.squat, 2, most),
    bench: Math.min(sessions.bench, 3, most),
    deadlift: Math.min(sessions.deadlift, 2, most),
    upperPull: Math.min(2, most),
  }
}

const INTENSITY_SHARES = [1.1, 1, 0.9]
/** Accessories do the rest. */
const FOCUS_SHARES = [0.9, 0.8, 0.7, 0.6, 0.5]
/** The fewest and the most weekly sets of a block. No block starts above the end of the one before. */
const BLOCK_SHARES: Readonly<Record<VolumeBlockType, readonly [least: number, most: number]>> = {
  hypertrophy: [0.8, 1.2],
  strength: [0.8, 1.05],
  peaking: [0.5, 0.75],
}
const BEGINNER_SHARE = 0.7
/** Of a lift: fewer teach nothing, and behind more the form goes, first in the deadlift. */
const LEAST_SETS_A_SESSION = 3
const MOST_SETS_A_SESSION: Readonly<Record<MainLift, number>> = {
  squat: 5,
  bench: 6,
  deadlift: 4,
  upperPull: 6,
}
/** Where sessions of a lift share a day. */
const MOST_SETS_A_DAY: Readonly<Record<MainLift, number>> = {
  squat: 7,
  bench: 9,
  deadlift: 4.5, // five in the fullest week
  upperPull: 9,
}
/** The deadlift costs more than it gives back, and the accessories train the back, too. */
const LIFT_SHARES: Readonly<Record<MainLift, number>> = { squat: 1, bench: 1, deadlift: 0.6, upperPull: 0.7 }
const BLOCK_TYPES = Object.keys(BLOCK_SHARES) as VolumeBlockType[]

const LIFT_NAMES = { squat: 'Squat', bench: 'Bench', deadlift: 'Deadlift' } as const

/** Whether the lifter sets up everything about the lift themselves, in this kind of block. */
const isFullyManual = (data: UserProgramData, lift: MainLift, type: VolumeBlockType): boolean =>
  lift !== 'upperPull' && data[`guidanceLevel${LIFT_NAMES[lift]}${BLOCK_SHORT_NAMES[type]}`] === 0

/** The choice counts if the lifter said in the questionnaire, or says now, that they make it themselves. */
function getOwnChoice(
  { userProgramData: data }: ProgramDetails,
  field: 'periodization' | 'blockOrDUP',
  lift: MainLift,
  type: VolumeBlockType,
): number | null | undefined {
  if (lift === 'upperPull') return undefined
  const isOwn = data.periodizationYN === 1 || isFullyManual(data, lift, type)
  return isOwn ? data[field]?.[lift]?.[type] : undefined
}

const PERIODIZATIONS: readonly Periodization[] = ['Linear', 'Alternating', 'Undulating']

type Styles = Pick<VolumeLandmarks, 'periodization' | 'blockOrDUP'>

/** How the lift's reps and effort change. What is fully manual stays as it is until the lifter chooses anew. */
function getStyles(
  details: ProgramDetails,
  lift: MainLift,
  type: VolumeBlockType,
  stored: Partial<Styles> | undefined,
): Styles {
  const { userBioData, userProgramData } = details
  const kept = isFullyManual(userProgramData, lift, type) ? stored : undefined
  const isExperienced = (userBioData.trainingHistory ?? 0) >= 2
  const usual = isExperienced && type !== 'hypertrophy' ? 'Undulating' : 'Linear'
  const chosen = PERIODIZATIONS[getOwnChoice(details, 'periodization', lift, type) ?? -1]
  const repStyle = getOwnChoice(details, 'blockOrDUP', lift, type) ?? kept?.blockOrDUP
  return {
    periodization: chosen ?? kept?.periodization ?? usual,
    blockOrDUP: (repStyle ?? userBioData.blockOrDUPPreference) === 1 ? 1 : 0,
  }
}

type StoredLandmarks = Partial<Record<MainLift, LiftLandmarks>>

/** A session holds one to eight sets. */
export const withinSessions = (sets: number, sessions: number): number =>
  clamp(sets, sessions, Math.min(8 * sessions, 35))

type Sessions = Readonly<Record<MainLift, number>>

/** On how many days of the week the lift stands. */
function countDays(
  { userProgramData }: ProgramDetails,
  lift: MainLift,
  type: VolumeBlockType,
  sessions: Sessions,
): number {
  const frequencies = Object.entries(sessions).map(([name, totalFreq]) => [name, { [type]: { totalFreq } }])
  const week = layOutOlderWeek(
    {
      userProgramData,
      volumeData: Object.fromEntries(frequencies),
      type,
      dayCount: sortTrainingDays(userProgramData.trainingDays).length,
    },
    () => 0,
  )
  const isTrained = (day: NonNullable<typeof week>[number]) =>
    day.some(({ movement }) => LIFT_WORDS[movement] === lift)
  return week?.filter(isTrained).length ?? sessions[lift]
}

/** The weekly sets around which a lift's blocks move. */
function getUsualSets(
  details: ProgramDetails,
  lift: MainLift,
  type: VolumeBlockType,
  sessions: Sessions,
): number {
  const { userBioData, userProgramData } = details
  // Deadlift sets go by those of the squat, however many days they stand on.
  const table = defaultVolumeTableMainLift[lift === 'deadlift' ? sessions.squat : sessions[lift]]!
  const sets =
    table[getWorkLevel(details)]! *
    LIFT_SHARES[lift] *
    (INTENSITY_SHARES[userProgramData.intensity] ?? 1) *
    (userBioData.trainingHistory === 0 ? BEGINNER_SHARE : 1) *
    (isPowerbuilding(details) ? FOCUS_SHARES[getPowerliftingFocus(userProgramData)]! : 1)
  const most = Math.min(
    MOST_SETS_A_SESSION[lift] * sessions[lift],
    MOST_SETS_A_DAY[lift] * countDays(details, lift, type, sessions),
  )
  return clamp(sets, LEAST_SETS_A_SESSION * sessions[lift], most)
}

function createLandmarks(
  details: ProgramDetails,
  lift: MainLift,
  allSessions: Sessions,
  stored: StoredLandmarks,
  isRunning: boolean,
): LiftLandmarks {
  const entries = BLOCK_TYPES.map((type): [VolumeBlockType, VolumeLandmarks] => {
    const weeklySets = getUsualSets(details, lift, type, allSessions)
    const [least, most] = BLOCK_SHARES[type]
    const { MEV, MRV, freq, totalFreq } = stored[lift]?.[type] ?? {}
    const isKept = isRunning && isFullyManual(details.userProgramData, lift, type)
    const sessions = (isKept && totalFreq) || allSessions[lift]
    const low = withinSessions(MEV ?? roundHalfUp(least * weeklySets), sessions)
    const high = withinSessions(MRV ?? roundHalfUp(most * weeklySets), sessions)
    return [
      type,
      {
        MEV: Math.min(low, high),
        MRV: high,
        freq: (isKept && freq) || sessions,
        totalFreq: sessions,
        ...getStyles(details, lift, type, stored[lift]?.[type]),
      },
    ]
  })
  return Object.fromEntries(entries) as LiftLandmarks
}

const LIFTS: readonly CompetitionLift[] = ['squat', 'bench', 'deadlift']

/** Stored MEV and MRV stay, unless they belong to the other kind of program or to the newer engine. */
export function getOlderLandmarks(
  details: ProgramDetails,
  old: Partial<VolumeData> | null | undefined,
  isRunning: boolean,
): Record<CompetitionLift, LiftLandmarks> & { upperPull?: LiftLandmarks } {
  const powerbuilding = isPowerbuilding(details)
  const isOwn = !!old && !old.zandrelEngine && !!old.powerbuilding === powerbuilding
  const stored: StoredLandmarks = isOwn ? old : {}
  const sessions = getSessions(details)
  const lifts = powerbuilding ? [...LIFTS, 'upperPull' as const] : LIFTS
  return Object.fromEntries(
    lifts.map(lift => [lift, createLandmarks(details, lift, sessions, stored, isRunning)]),
  ) as Record<MainLift, LiftLandmarks>
}

/** The landmarks with the rep styles and periodizations that hold now. */
export function renewStyles(details: ProgramDetails, volumeData: VolumeData): VolumeData {
  const lifts = [...LIFTS, 'upperPull' as const].flatMap(lift => {
    const stored = Object.entries(volumeData[lift] ?? {}) as [VolumeBlockType, VolumeLandmarks][]
    const renewed = stored.map(([type, landmarks]) => [
      type,
      { ...landmarks, ...getStyles(details, lift, type, landmarks) },
    ])
    return renewed.length ? [[lift, Object.fromEntries(renewed)]] : []
  })
  return { ...volumeData, ...Object.fromEntries(lifts) }
}

/** Half the volume or less: the first partial week, and the deload at the end of a block. */
export function isLightWeek(code: WeekBlockCode): boolean {
  return isPreparatoryWeek(code) || (!isBridgeWeek(code) && isLastWeekOfBlock(code))
}

/** From one week to the next; more of a change makes the lifter sore instead of strong. */
const MOST_RISE = 3

/** A lift's sets in a week: rising to its MRV in hypertrophy blocks, falling from it in the heavier ones. */
export function getPlannedSets(
  { MEV, MRV }: VolumeLandmarks,
  type: VolumeBlockType,
  code: WeekBlockCode,
): number {
  if (isLightWeek(code)) return roundHalfUp(MEV / 2)
  const rises = type === 'hypertrophy'
  const week = isBridgeWeek(code) ? null : getWeekInBlock(code)
  // Weeks in front of a block lead up to its first one.
  if (!week) return rises ? MEV : roundHalfUp((MEV + MRV) / 2)
  const progress = (week - 1) / (getBlockLength(code)! - 2)
  if (!rises) return roundHalfUp(MRV - (MRV - MEV) * progress)
  return roundHalfUp(MEV + Math.min((MRV - MEV) * progress, MOST_RISE * (week - 1)))
}

/** The most sets that a lifter to whom all was too easy gets in a week. */
export function getMostSets(landmarks: VolumeLandmarks, type: VolumeBlockType, code: WeekBlockCode): number {
  const week = getWeekInBlock(code)
  if (!week || week === 1) return landmarks.MRV
  const before = code.replace(/\d(?=_)/, String(week - 1)) as WeekBlockCode
  return Math.min(landmarks.MRV, getPlannedSets(landmarks, type, before) + MOST_RISE)
}
