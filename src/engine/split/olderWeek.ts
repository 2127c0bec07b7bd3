import type { LayoutDay, WeekSessions } from '#/data/dayLayoutRules'
import { findMainLiftLayout } from '#/data/dayLayouts'
import { findPowerbuildingLayout } from '#/data/dayLayoutsPowerbuilding'
import type { UserProgramData } from '#/model/detailsTypes'
import type { MainLift, VolumeBlockType, VolumeData, VolumeLandmarks } from '#/model/types'
import { shareSets } from './shareSets'

// Where the older engine's lifts stand in a week: the same for the program as for the graphs of the customization.

/** The main lifts of the older engine. */
export type OlderMovement = 'SQ' | 'BN' | 'DL' | 'UP'

export const LIFT_WORDS: Readonly<Record<OlderMovement, MainLift>> = {
  SQ: 'squat',
  BN: 'bench',
  DL: 'deadlift',
  UP: 'upperPull',
}

export const LAYOUT_DAYS: readonly LayoutDay[] = ['day1', 'day2', 'day3', 'day4', 'day5', 'day6']

/** What decides on the week. */
export interface OlderWeekChoices {
  userProgramData: Partial<UserProgramData>
  volumeData: Partial<VolumeData> | null | undefined
  type: VolumeBlockType
  dayCount: number
}

export interface OlderSession {
  movement: OlderMovement
  /** The lift's n-th session by weight, from 1. */
  number: number
  sets: number
  /** Stands for the fraction of the chosen frequency: a light or heavy accessory, or technique work. */
  isLighter: boolean
}

const isPowerbuilding = ({ userProgramData }: OlderWeekChoices) => userProgramData.programIndex === 1

/** As they stand in the names of preferences. */
export const BLOCK_SHORT_NAMES = { hypertrophy: 'Hyp', strength: 'Str', peaking: 'Peak' } as const

/** Powerlifting has three styles, powerbuilding two. */
export function getSplitStyle(choices: OlderWeekChoices): number {
  const { userProgramData, type } = choices
  const program = isPowerbuilding(choices) ? 'Powerbuilding' : 'Powerlifting'
  const style =
    userProgramData[`frequencyPreference${BLOCK_SHORT_NAMES[type]}${program}`] ??
    userProgramData[`frequencyPreference${program}`]
  const others = program === 'Powerlifting' ? [1, 2] : [1]
  return others.find(each => each === style) ?? 0
}

export const getOlderMovements = (choices: OlderWeekChoices): readonly OlderMovement[] =>
  isPowerbuilding(choices) ? ['SQ', 'BN', 'DL', 'UP'] : ['SQ', 'BN', 'DL']

const MOST_SESSIONS = 5

/** Powerlifters train each lift even before they have landmarks. */
export function getLandmarks(
  choices: OlderWeekChoices,
  movement: OlderMovement,
): VolumeLandmarks | undefined {
  const { volumeData, type } = choices
  const lift = LIFT_WORDS[movement]
  const stored: Partial<VolumeLandmarks> | undefined =
    volumeData?.[lift]?.[type] ?? volumeData?.programVolume?.[lift]?.[type]
  if (isPowerbuilding(choices) && !stored) return undefined
  const totalFreq = stored?.totalFreq ?? Math.round(stored?.freq ?? 2)
  return {
    MEV: movement === 'SQ' ? 2 : 8,
    MRV: 10,
    periodization: 'Linear',
    blockOrDUP: 0,
    freq: totalFreq,
    ...stored,
    totalFreq: Math.min(totalFreq, MOST_SESSIONS),
  }
}

/** The weekly sessions of each lift, as a digit each. */
export const getFrequencyCode = (choices: OlderWeekChoices): string =>
  getOlderMovements(choices)
    .map(movement => getLandmarks(choices, movement)?.totalFreq ?? 0)
    .join('')

function findLayout(choices: OlderWeekChoices): WeekSessions | undefined {
  const { dayCount } = choices
  const [style, frequency] = [getSplitStyle(choices), getFrequencyCode(choices)]
  return isPowerbuilding(choices)
    ? findPowerbuildingLayout(dayCount, style, frequency)
    : findMainLiftLayout(`${dayCount}Day`, frequency, style)
}

/**
 * Whether the fraction of the chosen frequency is one of the lift's places in the week, the last one. Powerbuilding weeks
 * have places for fewer sessions than can be chosen.
 */
export function hasLighterSession(choices: OlderWeekChoices, movement: OlderMovement): boolean {
  const full = Math.floor(getLandmarks(choices, movement)?.freq ?? 0)
  return Object.values(findLayout(choices) ?? {})
    .flat()
    .includes(`${movement} ${full + 1}`)
}

/**
 * The main lifts of each training day. A lift's set counts go to its sessions in the order of the week. Nothing when
 * there is no week for these choices.
 */
export function layOutOlderWeek(
  choices: OlderWeekChoices,
  countWeeklySets: (landmarks: VolumeLandmarks, movement: OlderMovement) => number,
): OlderSession[][] | undefined {
  const layout = findLayout(choices)
  if (!layout) return undefined
  const week = LAYOUT_DAYS.slice(0, choices.dayCount).map(day =>
    layout[day].map((label): OlderSession => {
      const [movement, number] = label.split(' ') as [OlderMovement, string]
      return { movement, number: Number(number), sets: 0, isLighter: false }
    }),
  )
  for (const movement of getOlderMovements(choices)) {
    const landmarks = getLandmarks(choices, movement)
    if (!landmarks) continue
    const places = week.flat().filter(session => session.movement === movement)
    const sets = shareSets(countWeeklySets(landmarks, movement), places.length)
    places.forEach((session, index) => {
      session.sets = sets[index]!
      session.isLighter = session.number > Math.floor(landmarks.freq)
    })
  }
  return week
}
