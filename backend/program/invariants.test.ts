import { expect, test } from 'vitest'
import { findMainLiftLayout } from '#/data/dayLayouts'
import { findPowerbuildingLayout } from '#/data/dayLayoutsPowerbuilding'
import { findExercise } from '#/data/exercises/catalogue'
import { ALLOWED_FREQUENCIES } from '#/data/structures'
import { getTransformedOrvaneSetValues } from '#/engine/orvaneSets'
import { processTrainingStructure } from '#/engine/trainingStructure'
import type { ProgramDetails } from '#/program/detailsTypes'
import { createTrainingDays, WEEK_DAYS } from '#/program/trainingDays'
import type { MainLift, ProgramDay, ProgramDayLift, ProgramWeek, VolumeBlockType } from '#/program/types'
import {
  getBlockLength,
  getBlockTypeFromWeek,
  getTransitionWeek,
  getWeekInBlock,
  isFinalPhase,
} from '#/program/weekCode'
import { dateToDate, getCalendarDay, getIsoWeekday, parseWeekStart } from '#/state/dates'
import { isPowerbuilding } from './answers'
import { generateProgram, openBlock, type ProgramDocuments } from './generateProgram'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

// What holds in every program, whoever asks for it.

/** Numbers that look random and are the same in every run. */
function createRandom(seed: number) {
  let state = seed
  const next = () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
  const below = (limit: number) => Math.floor(next() * limit)
  return { below, pick: <T>(values: readonly T[]): T => values[below(values.length)]! }
}

const DAY = 86_400_000
const ZONES = [
  'UTC',
  'America/New_York',
  'Europe/Berlin',
  'Australia/Lord_Howe',
  'Pacific/Auckland',
  'Africa/Cairo',
]

function createLifter(seed: number): SampleLifter {
  const { below, pick } = createRandom(seed)
  const weekdays = [...WEEK_DAYS]
  const dayCount = 3 + below(4)
  while (weekdays.length > dayCount) weekdays.splice(below(weekdays.length), 1)
  const start = new Date(Date.UTC(2025, 0, 1 + below(365), below(24)))
  const weeksToMeet = below(35)
  const engine = pick(['orvane', 'pyrrel'] as const)
  const program = pick(['powerlifting', 'powerbuilding', 'equipped'] as const)
  const { SQ, BN, DL } = ALLOWED_FREQUENCIES[dayCount]!
  return {
    engine,
    program,
    days: weekdays,
    start,
    meet: weeksToMeet === 0 ? null : new Date(start.getTime() + (7 * weeksToMeet + below(7)) * DAY),
    zone: pick(ZONES),
    level: pick(['beginner', 'intermediate', 'advanced']),
    frequency: [pick(SQ), pick(BN), pick(DL)],
    split: below(engine === 'pyrrel' && program !== 'powerbuilding' ? 3 : 2),
    volume: below(3),
    weaknesses: [below(3), below(3), below(3)],
    isSumo: pick([true, false]),
    bio: {
      height: pick([165, 178, 192]),
      compPreference: below(2),
      repPreference: below(2),
      blockOrDUPPreference: below(2),
      blockLengthPreference: below(2),
      deloadPreference: below(2),
    },
    data: {
      intensity: below(3),
      powerbuilding: { plFocus: below(6) - 1, upperFocus: below(6) - 1, lowerFocus: below(5) - 1 },
      bridgeBlocksYN: below(2),
      bridgeBlocks: below(8) - 1,
    },
  }
}

/** Some lifters of the newer engine train by a split of their own. */
function addOwnSplit(details: ProgramDetails, seed: number): void {
  const { userProgramData: data } = details
  const preferences = data.orvaneBlockTypePreferences
  if (!preferences || seed % 5) return
  const newStructure = processTrainingStructure({
    userProgramData: data,
    daysPerWeek: 3,
    squatFrequency: 1,
    benchFrequency: 2,
  })
  data.customTrainingSplits = {
    manuallyCreated: {
      Mine: {
        programName: 'Mine',
        description: '',
        date: '1/1/2025',
        timestamp: 0,
        combinedFrequency: '121',
        squatFrequency: 1,
        benchFrequency: 2,
        deadliftFrequency: 1,
        daysPerWeek: 3,
        trainingDays: createTrainingDays('tuesday', 'thursday', 'saturday'),
        newStructure,
        isDraft: false,
      },
    },
  }
  Object.assign(preferences.strength!, { mode: 'manual', programName: 'Mine' })
}

type Walk = { program: ProgramDocuments; details: ProgramDetails; fail: (rule: string) => void }

/** Checks in at the end of each week, as the app does, and opens what the back end opens then. */
function walkThrough({ program, details, fail }: Walk): void {
  const wantsDeload = details.userBioData.deloadPreference === 1
  const isNewer = details.userProgramData.zandrelEngine === 'orvane'
  for (let number = 1; ; number++) {
    const week = program.weeks[`week${number}`]!
    if (!program.days[`week${number}_1`]) return fail(`week ${number} has no days when the lifter enters it`)
    if (isFinalPhase(week.blockType)) return
    const next = program.weeks[`week${number + 1}`]!
    const letter = week.blockType[0]
    const [length, last] = [Number(week.blockType[1]), Number(week.blockType[2])]
    const isBlockEnd = last === length || (!isNewer && wantsDeload && last === length - 1)
    const isNewBlock = next.cycleID !== week.cycleID
    if (letter === 'R' || (letter === 'B' && !isNewBlock)) continue
    if (!isNewBlock && !isBlockEnd) continue
    if (!isNewBlock) fail(`${week.blockType} ends its block too early`)
    const opened = openBlock({ ...program, details, cycleID: week.cycleID + 1 })
    Object.assign(program.days, opened.days)
    Object.assign(program.weeks, opened.weeks)
    Object.assign(program.blocks, opened.blocks)
  }
}

const CODE = /^(R[WHS]1_1|B8[1-8]_1|[WHSP]([345])(T[12]|[1-5])_[1-4])$/

function checkCalendar({ program, details, fail }: Walk): void {
  const { userProgramData: data } = details
  const { cycleStructure, meetDate, prepWeek } = program.cycleStructure
  const weeks = Object.values(program.weeks)
  const mondays = weeks.map(({ expectedDate }) => parseWeekStart(expectedDate)!)
  if (weeks.some((week, index) => week.startingWeek !== index + 1)) fail('weeks are numbered without gaps')
  if (mondays.some((day, index) => getIsoWeekday(day) !== 1 || day !== mondays[0]! + 7 * index)) {
    fail('weeks start on Mondays, one after another')
  }

  const final = weeks.at(-1)!
  if (weeks.filter(({ blockType }) => isFinalPhase(blockType)).join() !== [final].join()) {
    fail('only the last week is the meet phase')
  }
  const start = getCalendarDay(dateToDate(data.startDate), data.timezone)
  const wanted = data.meetDate ? getCalendarDay(dateToDate(data.meetDate), data.timezone) : 0
  const latest = start + 7 * 32 - (getIsoWeekday(start) - 1)
  const usual = start + 7 * (data.zandrelEngine === 'orvane' ? 12 : 26)
  const meet = Math.min(wanted < start + 7 ? usual : wanted, latest)
  const lastDay = mondays.at(-1)! + final.trainingDayStatus.length - 1
  if (final.trainingDayStatus.at(-1) !== 'comp' || lastDay !== meet) fail('the program ends on the meet day')
  if (getCalendarDay(meetDate as Date, data.timezone) !== meet) fail('the stored meet date is the meet day')

  const blocks = Object.entries(cycleStructure).sort(([, a], [, b]) => a.startingWeek - b.startingWeek)
  const end = Math.max(...blocks.map(([, { startingWeek, cycle }]) => startingWeek + cycle.length - 1))
  if (end !== weeks.length) fail('the last code stands for the meet phase')
  blocks.forEach(([key, { startingWeek, cycle, type }], index) => {
    const first = weeks[startingWeek - 1]!
    if (first.cycleID !== index && !isFinalPhase(first.blockType)) fail(`block ${key} has the wrong number`)
    if (program.blocks[`Block${index}`]!.type !== type) fail(`block ${key} has two types`)
    for (const code of cycle) {
      const [, , length = 9] = CODE.exec(code) ?? []
      if (!CODE.test(code) || (getWeekInBlock(code) ?? 0) > Number(length)) fail(`${code} is no week code`)
      if (data.zandrelEngine === 'orvane' && !/^(R.|.4).+_[123]$/.test(code))
        fail(`${code} in the newer engine`)
    }
  })
  if (prepWeek === undefined) fail('a missing preparatory week must be null')
}

const EXPECTED_STATUS = { active: true, pending: false }

const daysOf = ({ days }: ProgramDocuments, { startingWeek, trainingDayStatus }: ProgramWeek) =>
  trainingDayStatus.map((_, index) => days[`week${startingWeek}_${index + 1}`]!)

function checkOpenWeeks({ program, fail }: Walk): void {
  for (const week of Object.values(program.weeks)) {
    const isOpen = EXPECTED_STATUS[program.blocks[`Block${week.cycleID}`]!.status]
    const days = daysOf(program, week)
    if (isOpen !== (week.status === 'pending')) fail(`${week.blockType} is open and locked at once`)
    if (days.some((day, index) => day?.status !== (isOpen ? week.trainingDayStatus[index] : undefined))) {
      fail(`${week.blockType} has other days than statuses`)
    }
  }
}

/** Newer-engine lifts of one week whose sets have been looked at: they depend on the slot's type and count alone. */
const checkedSets = new Set<string>()

function checkLift(lift: ProgramDayLift, fail: Walk['fail']): void {
  const { exercise, sets, volume } = lift
  const name = `${exercise.exerciseShortcode} in ${exercise.category}`
  if (!findExercise(exercise.exerciseShortcode)) fail(`${name} is not in the catalogue`)
  if (typeof sets !== 'number' || sets < 1 || sets > 8 || sets % 1) fail(`${name}: ${sets} sets`)
  if (lift.isAccessory || lift.isBridge) return
  if (lift.isOrvaneProgram) {
    const key = `${exercise.category!.split('_').slice(1, 4).join('_')}:${sets}`
    if (checkedSets.has(key)) return
    checkedSets.add(key)
  }
  const prescriptions = lift.isOrvaneProgram
    ? getTransformedOrvaneSetValues(lift, sets as number).map(({ data }) => data)
    : Object.values(volume!).map(each => each as { reps: number[]; rpe: number[]; percentage: number[] })
  const isWithin = (values: number[] | undefined, low: number, high: number) =>
    !!values?.length && values.every(value => value >= low && value <= high)
  const isSound = prescriptions.every(
    ({ reps, rpe, percentage }) =>
      isWithin(reps, 1, 20) && isWithin(rpe, 4, 10) && isWithin(percentage, 0.3, 1),
  )
  if (!prescriptions.length || !isSound) fail(`${name}: impossible sets`)
}

const ABSENT_DAY_FIELDS = ['readiness', 'rehab', 'dayName', 'sessionStart', 'date']
const ABSENT_LIFT_FIELDS = [
  'amrap',
  'isPrep',
  'isTaper',
  'topSets',
  'benchmarkTopSetSettings',
  'performance',
  'results',
]

function checkDay(day: ProgramDay, fail: Walk['fail']): void {
  const name = `week${day.week}_${day.day}`
  const { mainLifts = [], accLifts = [], exercises, movements } = day
  const lifts = [...mainLifts, ...accLifts]
  for (const lift of lifts) checkLift(lift, fail)
  const tags = mainLifts.map(({ exercise, liftID }) => `${exercise.movement}_${exercise.type}_${liftID}`)
  const slots = new Set(mainLifts.map(({ exercise }) => `${exercise.movement}${exercise.type}`))
  const codes = lifts.map(({ exercise }) => exercise.exerciseShortcode)
  if (movements!.join() !== tags.join() || exercises!.join() !== codes.join())
    fail(`${name}: lists out of step`)
  if (slots.size < mainLifts.length) fail(`${name}: a slot stands twice`)
  if ([mainLifts, accLifts].some(list => list.some((lift, index) => lift.liftID !== index))) {
    fail(`${name}: a lift is not where its number says`)
  }
  if (ABSENT_DAY_FIELDS.some(field => field in day)) fail(`${name}: a field too many`)
  if (lifts.some(lift => ABSENT_LIFT_FIELDS.some(field => field in lift)))
    fail(`${name}: a lift's field too many`)

  const heavy = mainLifts.filter(({ exercise }) => Number(exercise.type) < 10)
  if (new Set(heavy.map(({ movement }) => movement)).size < heavy.length)
    fail(`${name}: a lift is heavy twice`)
}

/** Lifters who want squat and deadlift apart get it, if there are days enough. */
function checkSplit({ program, details, fail }: Walk): void {
  const { userProgramData: data } = details
  const isNewer = data.zandrelEngine === 'orvane'
  const split = isNewer
    ? data.orvaneBlockTypePreferences!.hypertrophy!.trainingSplit
    : data[isPowerbuilding(details) ? 'frequencyPreferencePowerbuilding' : 'frequencyPreferencePowerlifting']
  const { squat, deadlift } = program.volumeData
  const sessions = squat.hypertrophy.totalFreq + deadlift.hypertrophy.totalFreq
  if (split !== 1 || sessions > data.trainingDaysPerWeek) return
  for (const { week, day, blockType, mainLifts = [] } of Object.values(program.days)) {
    const movements = mainLifts.map(({ movement }) => movement)
    const isShared = movements.includes('squat') && movements.includes('deadlift')
    if (isShared && getBlockTypeFromWeek(blockType) === 'hypertrophy' && !isFinalPhase(blockType)) {
      fail(`week${week}_${day} of ${blockType} has squat and deadlift`)
    }
  }
}

const LIFTS: readonly MainLift[] = ['squat', 'bench', 'deadlift', 'upperPull']

const countSets = (days: readonly ProgramDay[], lift: MainLift): number =>
  days
    .flatMap(({ mainLifts = [] }) => mainLifts)
    .reduce((sum, { movement, sets }) => sum + (movement === lift ? (sets as number) : 0), 0)

function checkVolume({ program, details, fail }: Walk): void {
  const isNewer = details.userProgramData.zandrelEngine === 'orvane'
  const isRegular = ({ blockType }: ProgramWeek) =>
    /^[WHSP]/.test(blockType) &&
    !getTransitionWeek(blockType) &&
    (isNewer || getWeekInBlock(blockType) !== getBlockLength(blockType))
  for (const { cycleID } of Object.values(program.blocks)) {
    const regular = Object.values(program.weeks).filter(week => week.cycleID === cycleID && isRegular(week))
    if (!regular.length) continue
    const type = getBlockTypeFromWeek(regular[0]!.blockType)
    const rises = isNewer || type === 'hypertrophy'
    for (const lift of LIFTS) {
      const landmarks = program.volumeData[lift]?.[type as VolumeBlockType]
      if (!landmarks) continue
      const sets = regular.map(({ startingWeek }) =>
        countSets(
          Object.values(program.days).filter(day => day.week === startingWeek),
          lift,
        ),
      )
      const name = `${lift} in ${regular[0]!.blockType}: ${sets.join(', ')}`
      if (sets.some((count, index) => index > 0 && (count - sets[index - 1]!) * (rises ? 1 : -1) < 0)) {
        fail(`${name} sets don't ${rises ? 'rise' : 'fall'}`)
      }
      if (sets.some(count => count < landmarks.MEV || count > landmarks.MRV)) {
        fail(`${name} sets outside ${landmarks.MEV} to ${landmarks.MRV}`)
      }
    }
  }
}

/** The week that the app draws in its graphs. */
function checkLayouts({ program, details, fail }: Walk): void {
  const { userProgramData: data } = details
  const dayCount = data.trainingDaysPerWeek
  for (const type of ['hypertrophy', 'strength', 'peaking'] as const) {
    const volume = program.volumeData.programVolume ?? program.volumeData
    const frequency = LIFTS.map(lift => volume[lift]?.[type].totalFreq ?? 0).join('')
    const layout =
      data.programIndex === 1
        ? findPowerbuildingLayout(dayCount, data.frequencyPreferencePowerbuilding ?? 0, frequency)
        : findMainLiftLayout(
            `${dayCount}Day`,
            frequency.slice(0, 3),
            data.frequencyPreferencePowerlifting ?? 0,
          )
    if (!layout) fail(`no ${type} week for ${dayCount} days and ${frequency}`)
  }
}

/** Documents share what is equal, so each part needs one look. */
function findGap(value: unknown, seen = new Set<object>()): boolean {
  if (value === undefined || Number.isNaN(value)) return true
  if (typeof value !== 'object' || value === null || seen.has(value)) return false
  seen.add(value)
  return Object.values(value).some(inner => findGap(inner, seen))
}

const LIFTERS = 2000

test('every program is sound from the first week to the meet', () => {
  const broken: Record<string, number> = {}
  for (let seed = 1; seed <= LIFTERS; seed++) {
    const details = createSampleDetails(createLifter(seed))
    addOwnSplit(details, seed)
    const now = new Date('2025-01-01T12:00:00Z')
    const program = generateProgram(details, null, now)
    const fail = (rule: string) => (broken[rule] ??= seed)
    const walk: Walk = { program, details, fail }
    checkCalendar(walk)
    checkOpenWeeks(walk)
    walkThrough(walk)
    checkOpenWeeks(walk)
    for (const day of Object.values(program.days)) checkDay(day, fail)
    checkSplit(walk)
    checkVolume(walk)
    checkLayouts(walk)
    // Looking at every field takes longer than making the program.
    if (seed % 25 > 0) continue
    expect(generateProgram(details, null, now)).toEqual(generateProgram(details, null, now))
    if (findGap(program)) fail('something is missing in a document')
  }
  expect(broken, 'rules and the first lifter whose program breaks them').toEqual({})
}, 120_000)
