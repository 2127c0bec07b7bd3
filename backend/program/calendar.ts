import type { ProgramDetails, UserBioData } from '#/model/detailsTypes'
import { createTrainingDays, hasPrepWeek, WEEK_DAYS } from '#/model/trainingDays'
import type { CycleStructure, CycleStructureBlock, PrepWeek } from '#/model/types'
import {
  getBlockKey,
  getBlockTypeFromWeek,
  type BlockLetter,
  type BlockType,
  type FinalPhase,
  type WeekBlockCode,
} from '#/model/weekCode'
import { dateToDate, getCalendarDay, getIsoWeekday, getMidnight, type CalendarDay } from '#/model/dates'
import { isNewerEngine } from '#/model/engines'
import { getZone, isPowerbuilding } from './answers'
import { getBlockWeekdays } from './newerLayout'

// The program's weeks, from the first day to the meet: which block each belongs to and what it is called.

interface CalendarBlock {
  cycleID: number
  type: BlockLetter
  /** Calendar weeks; a peaking block may have none when the meet is near. */
  length: number
}

export interface CalendarWeek {
  /** From 1. */
  number: number
  cycleID: number
  blockType: WeekBlockCode | FinalPhase
  monday: CalendarDay
}

export interface Calendar {
  cycleStructure: CycleStructure
  blocks: CalendarBlock[]
  /** The last one is the meet phase: a single week of up to fourteen days. */
  weeks: CalendarWeek[]
}

const MOST_WEEKS_TO_MEET = 32
const MOST_BRIDGE_WEEKS = 8

const getMonday = (day: CalendarDay): CalendarDay => day - getIsoWeekday(day) + 1
const roundHalfUp = (value: number) => Math.floor(value + 0.5)

/** Without a meet the lifter tests themselves on a Saturday, behind a whole taper. */
function getMeetDay(details: ProgramDetails, start: CalendarDay): CalendarDay {
  const { meetDate, meetIndex } = details.userProgramData
  const chosen = meetDate && getCalendarDay(dateToDate(meetDate), getZone(details))
  const hasDay = chosen && chosen >= start + 7
  const day = hasDay ? chosen : start + 7 * (isNewerEngine(details.userProgramData) ? 12 : 26)
  const isMeet = hasDay && meetIndex !== 0
  return Math.min(isMeet ? day : getMonday(day) + 5, getMonday(start + 7 * MOST_WEEKS_TO_MEET))
}

/** The order of blocks by their number. The older engine has no work capacity and trains hypertrophy instead. */
const BLOCK_ORDERS = {
  newer: {
    powerlifting: ['', 'S', 'HS', 'WHS', 'WHHS', 'WHHSS', 'WHHSSS', 'WHHHSSS'],
    powerbuilding: ['', 'H', 'HS', 'WHS', 'WHHS', 'WHSHS', 'WHSHHS', 'WHSHSHS'],
  },
  older: {
    powerlifting: ['', 'S', 'HS', 'HHS', 'HHSS', 'HHHSS', 'HHHSSS', 'HHHHSSS'],
    powerbuilding: ['', 'H', 'HS', 'HHS', 'HHSS', 'HHSHS', 'HHSHHS', 'HHSHSHS'],
  },
}

interface BlockPlan {
  letter: BlockLetter
  /** The second character of the codes. */
  lengthDigit: number
  version: number
  /** A peaking block in front of a near meet leaves out its first weeks. */
  firstWeek: number
  /** Easier weeks in front of the block, at most two. */
  transitionWeeks: number
  /** The last code has no week of its own. */
  endsEarly: boolean
}

function getCodes(block: BlockPlan): WeekBlockCode[] {
  const { letter, lengthDigit, version, firstWeek, transitionWeeks, endsEarly } = block
  const weeks = ['T1', 'T2'].slice(2 - transitionWeeks)
  for (let week = firstWeek; week <= lengthDigit - (endsEarly ? 1 : 0); week++) weeks.push(String(week))
  return weeks.map((week): WeekBlockCode => `${letter}${lengthDigit}${week}_${version}`)
}

interface Division {
  /** The number of blocks in front of the peaking block. */
  blocks: number
  peakingWeeks: number
  spareWeeks: number
}

/** Blocks of about the wanted length, with at most one week to spare for each of them and the peaking block. */
function divideWeeks(weeks: number, blockLength: number): Division | undefined {
  for (const wanted of [3, 2]) {
    const peakingWeeks = Math.min(wanted, weeks)
    const rest = weeks - peakingWeeks
    const blocks = Math.min(roundHalfUp(rest / (blockLength + 1)), Math.floor(rest / blockLength))
    const spareWeeks = rest - blocks * blockLength
    if (spareWeeks <= blocks + 1) return { blocks, peakingWeeks, spareWeeks }
  }
  return undefined
}

type Preferences = Pick<UserBioData, 'blockLengthPreference' | 'deloadPreference'>
const NO_PREFERENCES: Preferences = { blockLengthPreference: 0, deloadPreference: 0 }

/** The blocks that fill the weeks in front of the meet phase; the last one is the peaking block. */
function planBlocks(weeks: number, details: ProgramDetails): BlockPlan[] {
  const newer = isNewerEngine(details.userProgramData)
  const { blockLengthPreference, deloadPreference } = newer ? NO_PREFERENCES : details.userBioData
  const endsEarly = deloadPreference === 1
  const divide = (lengthDigit: number) => {
    const division = divideWeeks(weeks, lengthDigit - (endsEarly ? 1 : 0))
    return division && { ...division, lengthDigit }
  }
  const peakingWeeks = Math.min(3, weeks)
  const division = (blockLengthPreference === 1 ? divide(5) : undefined) ??
    divide(4) ?? { blocks: 0, peakingWeeks, spareWeeks: weeks - peakingWeeks, lengthDigit: 4 }

  const orders = BLOCK_ORDERS[newer ? 'newer' : 'older']
  const letters = orders[isPowerbuilding(details) ? 'powerbuilding' : 'powerlifting'][division.blocks]!
  const versions: Partial<Record<string, number>> = {}
  const blocks = [...letters].map((letter): BlockPlan => {
    const version = (versions[letter] = (versions[letter] ?? 0) + 1)
    const { lengthDigit } = division
    return {
      letter: letter as BlockLetter,
      lengthDigit,
      version,
      firstWeek: 1,
      transitionWeeks: 0,
      endsEarly,
    }
  })
  const peaking: BlockPlan = {
    letter: 'P',
    lengthDigit: 4,
    version: newer ? 3 : 1,
    firstWeek: 4 - division.peakingWeeks,
    transitionWeeks: 0,
    // Its last code is the meet phase, which readers find by it.
    endsEarly: false,
  }

  const takers = [...blocks.slice(1), peaking, ...blocks.slice(0, 1)]
  for (let spare = 0; spare < division.spareWeeks; spare++) {
    const block = takers[spare % takers.length]!
    if (block.firstWeek > 1) block.firstWeek--
    else if (!newer && block.lengthDigit === 4) block.lengthDigit = 5
    else block.transitionWeeks++
  }
  return [...blocks, peaking]
}

/** Weeks of easy work in front of the first block, for lifters of the older engine who ask for them. */
function getBridgeWeeks({ userProgramData }: ProgramDetails, weeks: number): number {
  if (isNewerEngine(userProgramData) || userProgramData.bridgeBlocksYN !== 1) return 0
  const wanted = (userProgramData.bridgeBlocks ?? -1) + 2
  const bridge = Math.min(wanted, MOST_BRIDGE_WEEKS, weeks - 7)
  return bridge < 2 ? 0 : bridge
}

/**
 * What is left of the first week, and whether it prepares for the first block. It has the days of the block behind it,
 * which can be another one when the program begins a week later.
 */
function getPrepWeek(details: ProgramDetails, startDate: Date, weeks: number): PrepWeek {
  const countDays = (fullWeeks: number) => {
    const [first] = planBlocks(Math.max(fullWeeks, 0), details)
    const weekdays = getBlockWeekdays(details, getBlockTypeFromWeek(first!.letter) as BlockType)
    const trainingDays = createTrainingDays(...WEEK_DAYS.filter((_, index) => weekdays[index]))
    return hasPrepWeek({ startDate, timezone: getZone(details), trainingDays })
  }
  const whole = countDays(weeks)
  if (whole.prepDays > 0 && !whole.hasPrep) return whole
  const { prepDays } = countDays(weeks - 1)
  return { prepDays, hasPrep: prepDays > 0 }
}

/** Lays the program out between the lifter's first day and the meet. */
export function createCalendar(details: ProgramDetails, now: Date): Calendar {
  const zone = getZone(details)
  const { startDate: storedStart } = details.userProgramData
  const startDate = storedStart ? dateToDate(storedStart) : now
  const start = getCalendarDay(startDate, zone)
  const meetDay = getMeetDay(details, start)

  const prepWeek = getPrepWeek(details, startDate, (getMonday(meetDay) - 7 - getMonday(start)) / 7)
  const firstMonday = getMonday(start) + (prepWeek.prepDays === 0 ? 7 : 0)
  const finalMonday = Math.max(firstMonday, getMonday(meetDay) - 7)
  const hasPrep = prepWeek.hasPrep && finalMonday > firstMonday

  const fullWeeks = (finalMonday - firstMonday) / 7 - (hasPrep ? 1 : 0)
  const bridgeWeeks = getBridgeWeeks(details, fullWeeks)
  const plans = planBlocks(fullWeeks - bridgeWeeks, details)
  const peaking = plans.at(-1)!

  const cycles: Pick<CycleStructureBlock, 'type' | 'cycle'>[] = []
  if (hasPrep) {
    const leadsInto = plans.length > 1 ? plans[0]!.letter : 'S'
    cycles.push({ type: 'R', cycle: [`R${leadsInto}1_1`] })
  }
  if (bridgeWeeks) {
    const cycle = Array.from({ length: bridgeWeeks }, (_, i): WeekBlockCode => `B8${i + 1}_1`)
    cycles.push({ type: 'B', cycle })
  }
  for (const plan of plans) cycles.push({ type: plan.letter, cycle: getCodes(plan) })

  const weeks: CalendarWeek[] = []
  const addWeek = (cycleID: number, blockType: CalendarWeek['blockType']) =>
    weeks.push({ number: weeks.length + 1, cycleID, blockType, monday: firstMonday + 7 * weeks.length })
  const structure: CycleStructure['cycleStructure'] = {}
  const blocks = cycles.map(({ type, cycle }, cycleID): CalendarBlock => {
    structure[getBlockKey(cycle[0]!)] = { startingWeek: weeks.length + 1, type, cycle }
    const codes = cycleID === cycles.length - 1 ? cycle.slice(0, -1) : cycle
    for (const code of codes) addWeek(cycleID, code)
    return { cycleID, type, length: codes.length }
  })
  const finalLength = Math.ceil((meetDay - finalMonday + 1) / 7)
  blocks.push({ cycleID: blocks.length, type: 'P', length: finalLength })
  addWeek(blocks.length - 1, 'FinalPhase')

  return {
    blocks,
    weeks,
    cycleStructure: {
      cycleStructure: structure,
      startDate,
      meetDate: getMidnight(meetDay, zone),
      peak: {
        peakStart: getMidnight(finalMonday - 7 * (peaking.lengthDigit - 1), zone),
        taperStart: getMidnight(finalMonday, zone),
      },
      prepWeek: hasPrep ? prepWeek : null,
      cycleWeeks: blocks.reduce((sum, { length }) => sum + length, 0),
    },
  }
}
