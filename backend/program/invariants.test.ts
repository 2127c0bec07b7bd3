/*
 * Hundreds of made-up lifters are run through the calendar and the program generator, and rules
 * are checked that must hold for each of them. `createLifters` deals out the answers, and
 * `findBroken` gives each check a `fail` callback that notes a broken rule and lets the check go
 * on. A fresh program has days for its opening blocks alone, so `walkThrough` first opens the
 * later ones and writes them into the same program. The checks of days, splits and volume must
 * therefore come after it.
 */
import { expect, test } from 'vitest'
import { findMainLiftLayout } from '#/data/dayLayouts'
import { findPowerbuildingLayout } from '#/data/dayLayoutsPowerbuilding'
import { findExercise } from '#/data/exercises/catalogue'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import { processTrainingStructure } from '#/engine/split/trainingStructure'
import type { ProgramDetails, ZandrelEngine } from '#/model/detailsTypes'
import { createTrainingDays, WEEK_DAYS } from '#/model/trainingDays'
import type {
  MainLift,
  ProgramDay,
  ProgramDayLift,
  ProgramWeek,
  TrainingDayStatus,
  VolumeBlockType,
} from '#/model/types'
import {
  getBlockLength,
  getBlockTypeFromWeek,
  getTransitionWeek,
  getWeekInBlock,
  isFinalPhase,
} from '#/model/weekCode'
import { DAY, dateToDate, getCalendarDay, getIsoWeekday, parseWeekStart } from '#/model/dates'
import { isNewerEngine } from '#/model/engines'
import { isPowerbuilding, type ProgramName } from './answers'
import { createCalendar, type Calendar } from './calendar'
import { generateProgram, openBlock, type ProgramDocuments } from './generateProgram'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

// What holds in every program, whoever asks for it.

/** Numbers that look random and are the same in every run. */
function createRandom(seed: number) {
  // The state is all that changes between calls, so the same seed and the same order of calls give
  // the same numbers.
  let state = seed
  return (limit: number) => {
    state = (state + 0x6d2b79f5) | 0
    // `Math.imul` multiplies within 32 bits; an ordinary product could pass the range of exact
    // integers and lose its low bits.
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    // The shift by zero makes the number unsigned. Without it, half of the results would be
    // negative, and so would the remainder, which serves as an array index from 0 to `limit - 1`.
    return ((mixed ^ (mixed >>> 14)) >>> 0) % limit
  }
}

/**
 * Between them these lie behind and ahead of UTC and on both hemispheres, with summer time of half
 * an hour on Lord Howe and one that begins at midnight in Cairo.
 */
const ZONES = [
  'UTC',
  'America/New_York',
  'Europe/Berlin',
  'Australia/Lord_Howe',
  'Pacific/Auckland',
  'Africa/Cairo',
]

/** Every answer to a question is given equally often, and meets all answers to the others. */
function createLifters(count: number): SampleLifter[] {
  // The count is the seed, too, so a lifter's number only leads back to the same lifter in a list
  // of the same length.
  const random = createRandom(count)
  const spread = <T>(...answers: T[]): T[] => {
    // Answers are dealt in turn, so their shares differ by one at most: 500 lifters and 4 answers
    // make 125 of each. The shuffle then breaks the link between one question and the next.
    const dealt = Array.from({ length: count }, (_, index) => answers[index % answers.length]!)
    for (let last = count - 1; last > 0; last--) {
      const other = random(last + 1)
      ;[dealt[last], dealt[other]] = [dealt[other]!, dealt[last]!]
    }
    return dealt
  }
  const upTo = (limit: number) => spread(...Array(limit).keys())

  // All lists draw on one generator, one after another. A question added or moved here changes the
  // shuffles of those behind it, and so the lifters.
  const dayCounts = spread(3, 4, 5, 6)
  const engines = spread<ZandrelEngine>('orvane', 'pyrrel')
  const programs = spread<ProgramName>('powerlifting', 'powerbuilding', 'equipped')
  const levels = spread<SampleLifter['level']>('beginner', 'intermediate', 'advanced')
  // Of the 35 values for the weeks to the meet, 34 means no meet. The others put it 0 to 33 weeks
  // and up to 6 days behind the start, which includes meets too near and too far to be kept.
  const [startDays, startHours, meetWeeks, meetDays] = [upTo(365), upTo(24), upTo(35), upTo(7)]
  const [zones, heights, stances] = [spread(...ZONES), spread(165, 178, 192), spread(true, false)]
  const [squats, benches, deadlifts] = [upTo(3), upTo(4), upTo(2)]
  // Six splits are dealt because the remainder by 3 or by 2 is taken below, and both divide six:
  // each split that remains is still equally frequent.
  const [splits, volumes, intensities] = [upTo(6), upTo(3), upTo(3)]
  const weaknesses = [upTo(3), upTo(3), upTo(3)]
  const preferences = [upTo(2), upTo(2), upTo(2), upTo(2), upTo(2)]
  const [bridges, bridgeLengths] = [upTo(2), upTo(8)]
  // One is taken off these below, so the first two run from -1 to 4 and the last from -1 to 3. The
  // bridge lengths run from -1 to 6 in the same way.
  const [focuses, upperFocuses, lowerFocuses] = [upTo(6), upTo(6), upTo(5)]

  return dayCounts.map((dayCount, i) => {
    const weekdays = [...WEEK_DAYS]
    // Weekdays are struck out at random until the count is right, which leaves the rest in order
    // from the list.
    while (weekdays.length > dayCount) weekdays.splice(random(weekdays.length), 1)
    // `Date.UTC` carries surplus days into later months, so 1 to 365 covers the year. The hour is
    // in UTC: a start at 23:00 on 1 January is already 2 January in Auckland.
    const start = new Date(Date.UTC(2025, 0, 1 + startDays[i]!, startHours[i]))
    const [engine, program] = [engines[i]!, programs[i]!]
    const [comp, reps, repStyle, blockLength, deloads] = preferences.map(answers => answers[i]!)
    return {
      engine,
      program,
      days: weekdays,
      start,
      meet: meetWeeks[i] === 34 ? null : new Date(start.getTime() + (7 * meetWeeks[i]! + meetDays[i]!) * DAY),
      zone: zones[i],
      level: levels[i],
      // Some of them are too many for few days.
      frequency: [1 + squats[i]!, 2 + benches[i]!, 1 + deadlifts[i]!],
      split: splits[i]! % (engine === 'pyrrel' && program !== 'powerbuilding' ? 3 : 2),
      volume: volumes[i],
      weaknesses: weaknesses.map(answers => answers[i]!) as [number, number, number],
      isSumo: stances[i],
      bio: {
        height: heights[i],
        compPreference: comp,
        repPreference: reps,
        blockOrDUPPreference: repStyle,
        blockLengthPreference: blockLength,
        deloadPreference: deloads,
      },
      data: {
        intensity: intensities[i],
        powerbuilding: {
          plFocus: focuses[i]! - 1,
          upperFocus: upperFocuses[i]! - 1,
          lowerFocus: lowerFocuses[i]! - 1,
        },
        bridgeBlocksYN: bridges[i],
        bridgeBlocks: bridgeLengths[i]! - 1,
      },
    }
  })
}

/** Some lifters of the newer engine train by a split of their own. */
function addOwnSplit({ userProgramData: data }: ProgramDetails): void {
  const preferences = data.orvaneBlockTypePreferences
  if (!preferences) return
  // The structure comes from the engine's own function, so that its shape is right, and its three
  // arguments have to agree with the record below.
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
  // Only strength blocks use the split, whose name must match the key above. Hypertrophy and
  // peaking stay as they were, so one program mixes both kinds.
  Object.assign(preferences.strength!, { mode: 'manual', programName: 'Mine' })
}

/**
 * Reports a broken rule without throwing, so the later rules are still checked for the same
 * lifter.
 */
type Fail = (rule: string) => void
type Walk = { program: ProgramDocuments; details: ProgramDetails; fail: Fail }

/** Checks in at the end of each week, as the app does, and opens what the back end opens then. */
function walkThrough({ program, details, fail }: Walk): void {
  const wantsDeload = details.userBioData.deloadPreference === 1
  const isNewer = isNewerEngine(details.userProgramData)
  // The loop has no limit of its own: it ends at the meet phase, or at the first week that the
  // lifter would enter without days.
  for (let number = 1; ; number++) {
    const week = program.weeks[`week${number}`]!
    if (!program.days[`week${number}_1`]) return fail(`week ${number} has no days when the lifter enters it`)
    if (isFinalPhase(week.blockType)) return
    const next = program.weeks[`week${number + 1}`]!
    const letter = week.blockType[0]
    // S43_1 gives a length of 4 and week 3. A letter in either place, as in RS1_1 or a transition
    // week such as H5T1_1, gives NaN, which equals nothing and so never marks the end of a block.
    const [length, last] = [Number(week.blockType[1]), Number(week.blockType[2])]
    // In the older engine, lifters who want deloads also reach the end of a block one week before
    // its full length.
    const isBlockEnd = last === length || (!isNewer && wantsDeload && last === length - 1)
    const isNewBlock = next.cycleID !== week.cycleID
    // The block behind a preparatory week was opened along with the program. Bridge weeks don't
    // show their block's length in this form, so only a change of block ends them.
    if (letter === 'R' || (letter === 'B' && !isNewBlock)) continue
    if (!isNewBlock && !isBlockEnd) continue
    // The code says that the block is over while the calendar still has weeks of it. The walk goes
    // on and opens the next block all the same.
    if (!isNewBlock) fail(`${week.blockType} ends its block too early`)
    const opened = openBlock({ ...program, details, cycleID: week.cycleID + 1 })
    // Written back into the program, so that the next weeks of the walk and the checks after it
    // find these days.
    Object.assign(program.days, opened.days)
    Object.assign(program.weeks, opened.weeks)
    Object.assign(program.blocks, opened.blocks)
  }
}

/**
 * P43_3 reads as type P, length 4, week 3, third block of its type. T1 or T2 can take the place of
 * the week. The inner groups hold the length and the week; R and B codes leave them undefined.
 */
const CODE = /^(R[WHS]1_1|B8[1-8]_1|[WHSP]([345])(T[12]|[1-5])_[1-4])$/

function checkCalendar(calendar: Calendar, { userProgramData: data }: ProgramDetails, fail: Fail): void {
  const { weeks, blocks } = calendar
  const { cycleStructure, meetDate, prepWeek } = calendar.cycleStructure
  const mondays = weeks.map(({ monday }) => monday)
  if (weeks.some((week, index) => week.number !== index + 1)) fail('weeks are numbered without gaps')
  // Calendar days are plain numbers, so seven more is the next Monday even when the clocks change
  // in between.
  if (mondays.some((day, index) => getIsoWeekday(day) !== 1 || day !== mondays[0]! + 7 * index)) {
    fail('weeks start on Mondays, one after another')
  }
  if (weeks.some(({ blockType }, index) => isFinalPhase(blockType) !== (index === weeks.length - 1))) {
    fail('only the last week is the meet phase')
  }

  const start = getCalendarDay(dateToDate(data.startDate), data.timezone)
  // Without a meet this is 0, far before the start, and so falls under the same rule as a meet
  // less than a week away: the usual day takes its place.
  const wanted = data.meetDate ? getCalendarDay(dateToDate(data.meetDate), data.timezone) : 0
  // The Monday of the first week plus 32 weeks. From a Wednesday, two days come off the 224.
  const latest = start + 7 * 32 - (getIsoWeekday(start) - 1)
  const inUsualWeek = start + 7 * (isNewerEngine(data) ? 12 : 26)
  // The Saturday of the week that lies 12 or 26 weeks on: a Monday moves five days ahead, a Sunday
  // one day back.
  const usual = inUsualWeek - getIsoWeekday(inUsualWeek) + 6
  const meet = Math.min(wanted < start + 7 ? usual : wanted, latest)
  if (getCalendarDay(meetDate as Date, data.timezone) !== meet) fail('the meet is on another day')
  const finalDays = meet - mondays.at(-1)! + 1
  // Both ends count, so Monday 3 March to Saturday 15 March is 13 days. Fewer than 8 are allowed
  // only when the meet phase is the whole program.
  if (finalDays > 14 || (finalDays < 8 && weeks.length > 1)) fail(`a meet phase of ${finalDays} days`)

  const sorted = Object.entries(cycleStructure).sort(([, a], [, b]) => a.startingWeek - b.startingWeek)
  // A block that starts in week 6 with four codes ends in week 9, which has to be the number of
  // the last week.
  const end = Math.max(...sorted.map(([, { startingWeek, cycle }]) => startingWeek + cycle.length - 1))
  if (end !== weeks.length) fail('the last code stands for the meet phase')
  sorted.forEach(([key, { startingWeek, cycle, type }], index) => {
    const first = weeks[startingWeek - 1]!
    if (first.cycleID !== index && !isFinalPhase(first.blockType)) fail(`block ${key} has the wrong number`)
    if (blocks[index]!.type !== type) fail(`block ${key} has two types`)
    for (const code of cycle) {
      // Codes without a length get 9, more than any week number that the pattern admits, so the
      // comparison below cannot fail them.
      const [, , length = 9] = CODE.exec(code) ?? []
      // The pattern alone would let H35_1 through, week 5 of a block of 3; the second condition
      // catches it.
      if (!CODE.test(code) || (getWeekInBlock(code) ?? 0) > Number(length)) fail(`${code} is no week code`)
      if (isNewerEngine(data) && !/^(R.|.4).+_[123]$/.test(code)) fail(`${code} in the newer engine`)
    }
  })
  if (prepWeek === undefined) fail('a missing preparatory week must be null')
}

/** The weeks' documents follow the calendar, to the meet day. */
function checkWeeks({ program, details, fail }: Walk): void {
  const { weeks } = createCalendar(details, now)
  const documents = Object.values(program.weeks)
  const isSame = documents.every(({ startingWeek, cycleID, blockType, expectedDate }, index) => {
    const { number, monday, ...week } = weeks[index]!
    const isOnMonday = number === startingWeek && parseWeekStart(expectedDate) === monday
    return isOnMonday && cycleID === week.cycleID && blockType === week.blockType
  })
  if (!isSame || documents.length !== weeks.length) fail('the documents have other weeks than the calendar')
  const statuses = documents.at(-1)!.trainingDayStatus
  const meet = getCalendarDay(program.cycleStructure.meetDate as Date, details.userProgramData.timezone)
  // The first `comp` must also be the last status, so there is exactly one. The phase's Monday
  // plus the number of statuses, less one, is then the meet day.
  if (statuses.indexOf('comp') !== statuses.length - 1 || weeks.at(-1)!.monday + statuses.length - 1 !== meet)
    fail('the program ends on the meet day')
  if (statuses.join().includes('taper,taper')) fail('two taper days running')

  const { trainingDays, trainingDayStatus } = documents[0]!
  const start = getCalendarDay(program.cycleStructure.startDate as Date, details.userProgramData.timezone)
  // An ordinary week lists its chosen weekdays only, so the second status of Monday, Wednesday and
  // Friday belongs to Monday plus 2. The meet phase has no `trainingDays` and one status for each
  // day.
  const dates = trainingDays.length
    ? trainingDays.flatMap((isChosen, index) => (isChosen ? [weeks[0]!.monday + index] : []))
    : trainingDayStatus.map((_, index) => weeks[0]!.monday + index)
  const isAvailable = (status: TrainingDayStatus) => status === 'pending' || status === 'taper'
  if (trainingDayStatus.some((status, index) => isAvailable(status) && dates[index]! < start))
    fail('a day to train before the start')
  const { prepWeek } = program.cycleStructure
  if (prepWeek && trainingDayStatus.filter(isAvailable).length !== prepWeek.prepDays)
    fail('the preparatory week has another number of days')
}

/**
 * Keyed by a block's status, and the word turns round between the two: a block that is pending is
 * still closed, but a week that is pending is open.
 */
const EXPECTED_STATUS = { active: true, pending: false }

/**
 * Weeks of a closed block give undefined entries here in spite of the type, so a caller that may
 * meet them has to allow for that.
 */
const daysOf = ({ days }: ProgramDocuments, { startingWeek, trainingDayStatus }: ProgramWeek) =>
  trainingDayStatus.map((_, index) => days[`week${startingWeek}_${index + 1}`]!)

function checkOpenWeeks({ program, fail }: Walk): void {
  for (const week of Object.values(program.weeks)) {
    const isOpen = EXPECTED_STATUS[program.blocks[`Block${week.cycleID}`]!.status]
    const days = daysOf(program, week)
    if (isOpen !== (week.status === 'pending')) fail(`${week.blockType} is open and locked at once`)
    // A closed week must have no day documents at all; in an open one, each day repeats the status
    // that its week holds for it.
    if (days.some((day, index) => day?.status !== (isOpen ? week.trainingDayStatus[index] : undefined))) {
      fail(`${week.blockType} has other days than statuses`)
    }
  }
}

/** Newer-engine lifts of one week whose sets have been looked at: they depend on the slot's type and count alone. */
const checkedSets = new Set<string>()

function checkLift(lift: ProgramDayLift, fail: Fail): void {
  const { exercise, sets, volume } = lift
  const name = `${exercise.exerciseShortcode} in ${exercise.category}`
  if (!findExercise(exercise.exerciseShortcode)) fail(`${name} is not in the catalogue`)
  // Some lifters of the newer engine have chosen seventeen weekly sets for two slots.
  const most = lift.isOrvaneProgram ? 9 : 8
  if (typeof sets !== 'number' || sets < 1 || sets > most || sets % 1) fail(`${name}: ${sets} sets`)
  // Accessories hold ranges such as 10 to 15 instead of prescriptions, so for these lifts the
  // catalogue and the number of sets are all that is checked.
  if (lift.isAccessory || lift.isBridge) return
  if (lift.isOrvaneProgram) {
    // SQ_1_S41_1_0 with 3 sets becomes 1_S41_1:3. The movement is left out, so the first lift with
    // this key stands for the others, across lifters too, and a fault is reported once.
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
  // `every` holds for an empty list, so a lift without prescriptions has to be caught by its
  // length.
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

function checkDay(day: ProgramDay, fail: Fail): void {
  const name = `week${day.week}_${day.day}`
  // Days without lifts may lack the first two lists, but `exercises` and `movements` have no
  // default: a day without them makes the test throw.
  const { mainLifts = [], accLifts = [], exercises, movements } = day
  const lifts = [...mainLifts, ...accLifts]
  for (const lift of lifts) checkLift(lift, fail)
  const tags = mainLifts.map(({ exercise, liftID }) => `${exercise.movement}_${exercise.type}_${liftID}`)
  const slots = new Set(mainLifts.map(({ exercise }) => `${exercise.movement}${exercise.type}`))
  const codes = lifts.map(({ exercise }) => exercise.exerciseShortcode)
  if (movements!.join() !== tags.join() || exercises!.join() !== codes.join())
    fail(`${name}: lists out of step`)
  if (slots.size < mainLifts.length) fail(`${name}: a slot stands twice`)
  if (new Set(codes).size < codes.length) fail(`${name}: an exercise stands twice`)
  // Main lifts and accessories are each numbered from 0, and the number must equal the position in
  // its own list.
  if ([mainLifts, accLifts].some(list => list.some((lift, index) => lift.liftID !== index))) {
    fail(`${name}: a lift is not where its number says`)
  }
  if (ABSENT_DAY_FIELDS.some(field => field in day)) fail(`${name}: a field too many`)
  if (lifts.some(lift => ABSENT_LIFT_FIELDS.some(field => field in lift)))
    fail(`${name}: a lift's field too many`)

  // Types are numbers in the newer engine, where 1 is heavy and 11 is not. The older engine's
  // letters become NaN, which is below nothing, so its lifts never count here.
  const heavy = mainLifts.filter(({ exercise }) => Number(exercise.type) < 10)
  if (new Set(heavy.map(({ movement }) => movement)).size < heavy.length)
    fail(`${name}: a lift is heavy twice`)
}

/** Lifters who want squat and deadlift apart get it, if there are days enough. */
function checkSplit({ program, details, fail }: Walk): void {
  const { userProgramData: data } = details
  const isNewer = isNewerEngine(data)
  const split = isNewer
    ? data.orvaneBlockTypePreferences!.hypertrophy!.trainingSplit
    : data[isPowerbuilding(details) ? 'frequencyPreferencePowerbuilding' : 'frequencyPreferencePowerlifting']
  const { squat, deadlift } = program.volumeData
  const sessions = squat.hypertrophy.totalFreq + deadlift.hypertrophy.totalFreq
  // With more squat and deadlift sessions than training days, some day must hold both: two of each
  // don't fit into three days.
  if (split !== 1 || sessions > data.trainingDaysPerWeek) return
  for (const { week, day, blockType, mainLifts = [] } of Object.values(program.days)) {
    const movements = mainLifts.map(({ movement }) => movement)
    const isShared = movements.includes('squat') && movements.includes('deadlift')
    if (isShared && getBlockTypeFromWeek(blockType) === 'hypertrophy' && !isFinalPhase(blockType)) {
      fail(`week${week}_${day} of ${blockType} has squat and deadlift`)
    }
  }
}

/**
 * The order matters: `checkLayouts` joins the frequencies in this order and cuts off the first
 * three.
 */
const LIFTS: readonly MainLift[] = ['squat', 'bench', 'deadlift', 'upperPull']

const countSets = (days: readonly ProgramDay[], lift: MainLift): number =>
  days
    .flatMap(({ mainLifts = [] }) => mainLifts)
    .reduce((sum, { movement, sets }) => sum + (movement === lift ? (sets as number) : 0), 0)

function checkVolume({ program, details, fail }: Walk): void {
  const isNewer = isNewerEngine(details.userProgramData)
  // Leaves out preparatory, bridge and transition weeks and the meet phase, and in the older
  // engine also the week that completes a block's full length. Their sets don't follow the rise or
  // fall of the rest.
  const isRegular = ({ blockType }: ProgramWeek) =>
    /^[WHSP]/.test(blockType) &&
    !getTransitionWeek(blockType) &&
    (isNewer || getWeekInBlock(blockType) !== getBlockLength(blockType))
  for (const { cycleID } of Object.values(program.blocks)) {
    const regular = Object.values(program.weeks).filter(week => week.cycleID === cycleID && isRegular(week))
    if (!regular.length) continue
    const type = getBlockTypeFromWeek(regular[0]!.blockType)
    // Sets fall in every peak and, in the older engine, in strength blocks too.
    const rises = type !== 'peaking' && (isNewer || type === 'hypertrophy')
    const days = regular.map(week => daysOf(program, week))
    for (const lift of LIFTS) {
      // Programs without upper-body pulls have no landmarks for them.
      const landmarks = program.volumeData[lift]?.[type as VolumeBlockType]
      if (!landmarks) continue
      const sets = days.map(each => countSets(each, lift))
      const name = `${lift} in ${regular[0]!.blockType}: ${sets.join(', ')}`
      // Equal weeks pass either way. In a rising block 5, 6, 6 is right, while 6, 5 gives -1 and
      // fails; in a falling one the sign is turned.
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
    // A lift without landmarks counts as 0, as in 1210. Powerbuilding layouts are looked up by all
    // four digits, the others by the first three, which works as long as each frequency is a
    // single digit.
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
  // A part seen before can be passed over: had it held a gap, the search would have ended there.
  if (typeof value !== 'object' || value === null || seen.has(value)) return false
  seen.add(value)
  return Object.values(value).some(inner => findGap(inner, seen))
}

const now = new Date('2025-01-01T12:00:00Z')

/** Which rules are broken, and the number of the first lifter who breaks them. */
function findBroken(lifters: readonly SampleLifter[], check: (lifter: SampleLifter, fail: Fail) => void) {
  const broken: Record<string, number> = {}
  // The first lifter's number is 0, which `??=` keeps; a test for truth would overwrite it with a
  // later one.
  lifters.forEach((lifter, number) => check(lifter, rule => (broken[rule] ??= number)))
  return broken
}

test('every calendar leads from the first day to the meet', () => {
  const broken = findBroken(createLifters(3000), (lifter, fail) => {
    const details = createSampleDetails(lifter)
    checkCalendar(createCalendar(details, now), details, fail)
  })
  expect(broken).toEqual({})
})

test('every program is sound from the first week to the meet', () => {
  let number = 0
  const broken = findBroken(createLifters(500), (lifter, fail) => {
    number++
    const details = createSampleDetails(lifter)
    // The split has to be in the answers before the program is made from them.
    if (number % 5 === 0) addOwnSplit(details)
    const program = generateProgram(details, null, now)
    const walk: Walk = { program, details, fail }
    checkWeeks(walk)
    checkOpenWeeks(walk)
    walkThrough(walk)
    // The same check as before the walk, now that the later blocks have been opened and their
    // weeks must have unlocked with them.
    checkOpenWeeks(walk)
    for (const day of Object.values(program.days)) checkDay(day, fail)
    checkSplit(walk)
    checkVolume(walk)
    checkLayouts(walk)
    // Looking at every field takes longer than making the program.
    if (number % 10) return
    // Two new programs are compared, as the walk has changed the one above. This holds the
    // generator to the same result for the same answers, with nothing left over from an earlier
    // call.
    expect(generateProgram(details, null, now)).toEqual(generateProgram(details, null, now))
    if (findGap(program)) fail('something is missing in a document')
  })
  expect(broken).toEqual({})
}, 60_000)
