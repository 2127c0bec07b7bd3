/*
 * Builds a sample lifter from the command line, generates their program and prints it as text
 * tables. `readLifter` turns the options into answers and `printProgram` generates the program and
 * opens its blocks. All blocks but the last then go through `printBlock`, and the last week goes
 * through `printFinalPhase`. Both pass their rows to `printTable`, which collects text in the
 * shared `lines` until one write at the end. Options that can't be read end the process before
 * that, with the usage text on the error stream.
 */
import { parseArgs } from 'node:util'
import { toList } from '#/model/numberLists'
import { getTransformedOrvaneSetValues } from '#/engine/newer/orvaneSets'
import type { ProgramDetails, ZandrelEngine } from '#/model/detailsTypes'
import type { OlderVolumeKey, ProgramDay, ProgramDayLift } from '#/model/types'
import { getBlockTypeFromWeek } from '#/model/weekCode'
import { formatFullDay, formatIsoDay, getCalendarDay, parseWeekStart } from '#/model/dates'
import type { ProgramName } from './answers'
import { generateProgram, openBlock, type ProgramDocuments } from './generateProgram'
import { createSampleDetails, type SampleLifter } from './sampleLifter'

// Prints a whole program as tables, one for each block: days and lifts downwards, weeks across.

const USAGE = `npm run program -- [options]
  --engine orvane|pyrrel        --program powerlifting|powerbuilding|equipped
  --days 3..6                   --level beginner|intermediate|advanced
  --start 2025-01-06            --meet 2025-05-10 (none: the system picks the day)
  --frequency 2,3,1 (squat, bench, deadlift; newer engine)
  --split 0|1|2                 --volume 0|1|2
  --weaknesses 0,0,0            --sumo
  --bio '{"deloadPreference":0}'  --data '{"bridgeBlocksYN":1,"bridgeBlocks":2}'`

/** The program as it stands once every block has opened. */
function openAllBlocks(program: ProgramDocuments, details: ProgramDetails) {
  // The list of blocks is taken before the loop, so entries replaced on the way aren't visited
  // again. Results are merged into `program` itself, and so each later `openBlock` gets the days
  // and weeks of the blocks opened before it.
  for (const { cycleID, status } of Object.values(program.blocks)) {
    if (status === 'active') continue
    const opened = openBlock({ ...program, details, cycleID })
    Object.assign(program.days, opened.days)
    Object.assign(program.weeks, opened.weeks)
    Object.assign(program.blocks, opened.blocks)
  }
}

/**
 * Joins the bounds with a dash: [3, 5] gives "3-5", [8] gives "8", and a missing list gives "?".
 */
const range = (values: readonly number[] | undefined) => values?.join('-') ?? '?'

function describeNewerSets(lift: ProgramDayLift): string {
  const sets = getTransformedOrvaneSetValues(lift, lift.sets as number)
  const texts = sets.map(({ data }) => {
    // A percentage is shown where there is exactly one: [0.75] adds "75%", while a range such as
    // [0.7, 0.75] leaves just reps and RPE.
    const [share, ...others] = data.percentage ?? []
    const effort = `${range(data.reps)}@${range(data.rpe)}`
    return share && !others.length ? `${effort} ${Math.round(share * 100)}%` : effort
  })
  // Equal sets are counted together even when they aren't neighbours, in order of first
  // appearance: "5@7", "5@8", "5@7" becomes "2x5@7 + 1x5@8".
  return [...new Set(texts)]
    .map(text => [texts.filter(each => each === text).length, text])
    .map(([count, text]) => `${count}x${text}`)
    .join(' + ')
}

function describeSets(lift: ProgramDayLift, intensity: number): string {
  // The order of these cases matters: newer lifts, accessories and bridge lifts leave here, so
  // that the code below can expect a prescription with reps, RPE and percentage.
  if (lift.isOrvaneProgram) return describeNewerSets(lift)
  if (lift.isAccessory) return `${range([lift.sets as number])}x${range(lift.volume?.HR as number[])}`
  if (lift.isBridge) return `${lift.totalReps} reps @${(lift.percentage ?? 0) * 100}%`
  // Intensity 0 reads the key `HR`, 1 reads `HR_MEDIUM_INTENSITY` and 2 reads `HR_HIGH_INTENSITY`;
  // another number falls back to `HR`.
  const suffix = ['', '_MEDIUM_INTENSITY', '_HIGH_INTENSITY'][intensity] ?? ''
  const prescription = lift.volume?.[`HR${suffix}` as OlderVolumeKey]
  if (!prescription || Array.isArray(prescription)) return '?'
  const { reps, rpe, percentage } = prescription
  const top = `${range(reps)}@${range(rpe)} ${Math.round(percentage[0]! * 100)}%`
  if (!lift.dropset || lift.sets === 1) return `${range([lift.sets as number])}x${top}`
  // The back-off share applies to the top set's percentage, not to the max. With 4 sets of 5 at
  // RPE 8 and 0.8, and a share of 0.9, the back-off is 0.72 and the text "1x5@8 80% + 3x5 72%". A
  // rep adjustment of 0 or none keeps the top set's reps.
  const [share = 1] = toList(lift.dropPercentage)
  const backOff = `${toList(lift.dropRepAdj)[0] || range(reps)} ${Math.round(share * percentage[0]! * 100)}%`
  return `1x${top} + ${(lift.sets as number) - 1}x${backOff}`
}

/** Written in one go, so that the output can be cut short by whoever reads it. */
const lines: string[] = []
const print = (line: string) => lines.push(line)

/**
 * Needs at least one row, and the first must have as many cells as the longest, since it decides
 * how many widths are measured. Later rows may be shorter.
 */
function printTable(rows: readonly (readonly string[])[]): void {
  const widths = rows[0]!.map((_, column) => Math.max(...rows.map(row => (row[column] ?? '').length)))
  for (const row of rows) {
    print(
      row
        .map((cell, column) => cell.padEnd(widths[column]!))
        .join('  ')
        .trimEnd(),
    )
  }
}

const liftsOf = (day: ProgramDay | undefined) => [...(day?.mainLifts ?? []), ...(day?.accLifts ?? [])]
/**
 * Identifies a lift across weeks by its place in the program, not by its exercise: movement "SQ"
 * with type "1" gives "SQ1", and an `accID` of 3 makes that "SQ1/3".
 */
const slotOf = ({ exercise, accID }: ProgramDayLift) =>
  `${exercise.movement}${exercise.type ?? ''}${accID ? `/${accID}` : ''}`

function countSets(days: readonly ProgramDay[], movement: string): number {
  const lifts = days.flatMap(liftsOf).filter(({ exercise }) => exercise.movement === movement)
  // `Number` keeps this a sum: with a set count held as text, `+` would join digits instead.
  return lifts.reduce((sum, { sets }) => sum + Number(sets), 0)
}

function printBlock(program: ProgramDocuments, cycleID: number, intensity: number): void {
  const weeks = Object.values(program.weeks).filter(week => week.cycleID === cycleID)
  // A block without weeks is skipped, as the code below relies on a first week.
  if (weeks.length === 0) return
  const daysOf = (number: number) => Object.values(program.days).filter(day => day.week === number)
  const [first] = weeks
  const rows = [['', '', '', ...weeks.map(({ blockType, expectedDate }) => `${blockType} ${expectedDate}`)]]
  // The first week's days decide the rows. Each is matched with the same day number in the other
  // weeks through keys such as `week2_1`, and its lifts come from the first week that has some on
  // that day.
  for (const { day } of daysOf(first!.startingWeek)) {
    const sameDays = weeks.map(week => program.days[`week${week.startingWeek}_${day}`])
    const lifts = liftsOf(sameDays.find(each => liftsOf(each).length > 0))
    const monday = parseWeekStart(first!.expectedDate)!
    // Lists the positions of the chosen weekdays, counted from Monday as 0, and picks the one for
    // this day, which counts from 1. With Monday, Wednesday, Friday and Saturday the list is [0,
    // 2, 4, 5], so day 2 is Monday + 2, a Wednesday.
    const offset = first!.trainingDays.flatMap((isChosen, index) => (isChosen ? [index] : []))[day! - 1]
    const weekday = offset === undefined ? `day ${day}` : formatFullDay(monday + offset).slice(0, 3)
    if (lifts.length === 0) rows.push([weekday, '', '-'])
    lifts.forEach((lift, index) => {
      const cells = sameDays.map(each => {
        const same = liftsOf(each).filter(
          other => slotOf(other) === slotOf(lift) && other.isAccessory === lift.isAccessory,
        )
        return same[0] ? describeSets(same[0], intensity) : '-'
      })
      rows.push([index === 0 ? weekday : '', slotOf(lift), lift.exercise.exerciseName!, ...cells])
    })
  }
  // One list per movement with a number for each week; the row below reads them crosswise, taking
  // the same index from all four lists for one week's cell.
  const totals = ['SQ', 'BN', 'DL', 'UP'].map(movement =>
    weeks.map(({ startingWeek }) => countSets(daysOf(startingWeek), movement)),
  )
  rows.push([
    'sets',
    '',
    'SQ / BN / DL / UP',
    ...weeks.map((_, index) => totals.map(row => row[index]).join(' / ')),
  ])
  print(`\n== Block ${cycleID}: ${getBlockTypeFromWeek(first!.blockType)}`)
  printTable(rows)
}

function printFinalPhase(program: ProgramDocuments, intensity: number): void {
  // String keys such as `week2` keep the order in which they were added, so this is the week added
  // last.
  const week = Object.values(program.weeks).at(-1)!
  const monday = parseWeekStart(week.expectedDate)!
  print('\n== Meet phase')
  printTable(
    week.trainingDayStatus.map((status, index) => {
      // Statuses run day by day from Monday here, so the index is the weekday offset, while day
      // keys count from 1. A date without a stored day gets empty cells.
      const day = program.days[`week${week.startingWeek}_${index + 1}`]
      const lifts = liftsOf(day).map(lift => `${lift.exercise.movement} ${describeSets(lift, intensity)}`)
      const name = formatFullDay(monday + index).slice(0, 3)
      return [
        `${name} ${formatIsoDay(monday + index)}`,
        status,
        lifts.join(', '),
        day?.taperDayDescription ?? '',
      ]
    }),
  )
}

/**
 * Kept as text because `parseArgs` delivers text. `readLifter` compares against these lists before
 * it casts the values to narrower types.
 */
const CHOICES = {
  engine: ['orvane', 'pyrrel'],
  program: ['powerlifting', 'powerbuilding', 'equipped'],
  days: ['3', '4', '5', '6'],
  level: ['beginner', 'intermediate', 'advanced'],
  split: ['0', '1', '2'],
  volume: ['0', '1', '2'],
} as const

function readDate(text: string | undefined): Date | undefined {
  if (!text) return undefined
  // Noon UTC keeps the calendar day the same in time zones from UTC-12 to UTC+11.
  const date = new Date(`${text}T12:00:00Z`)
  if (isNaN(date.getTime())) throw new Error(`There is no day ${text}.`)
  return date
}
const readNumbers = (text: string | undefined) =>
  text?.split(',').map(Number) as [number, number, number] | undefined
/**
 * The test is on the text, so "0" still becomes 0, and a missing option stays undefined for
 * `createSampleDetails` to fill in.
 */
const readNumber = (text: string | undefined) => (text ? Number(text) : undefined)
const readAnswers = (text: string | undefined) => (text ? JSON.parse(text) : undefined)

/** Nothing when only the options are asked for. */
function readLifter(): SampleLifter | undefined {
  // Unknown options and missing values throw here, as does malformed JSON further down; the caller
  // shows all of these with the usage text.
  const { values } = parseArgs({
    options: {
      engine: { type: 'string' },
      program: { type: 'string' },
      days: { type: 'string' },
      level: { type: 'string' },
      start: { type: 'string' },
      meet: { type: 'string' },
      frequency: { type: 'string' },
      split: { type: 'string' },
      volume: { type: 'string' },
      weaknesses: { type: 'string' },
      sumo: { type: 'boolean' },
      bio: { type: 'string' },
      data: { type: 'string' },
      help: { type: 'boolean' },
    },
  })
  if (values.help) return undefined
  for (const [name, choices] of Object.entries(CHOICES)) {
    const value = values[name as keyof typeof CHOICES]
    if (value !== undefined && !choices.some(choice => choice === value))
      throw new Error(`--${name} is one of ${choices.join(', ')}.`)
  }
  return {
    engine: values.engine as ZandrelEngine | undefined,
    program: values.program as ProgramName | undefined,
    days: readNumber(values.days),
    level: values.level as SampleLifter['level'],
    start: readDate(values.start),
    meet: readDate(values.meet),
    frequency: readNumbers(values.frequency),
    split: readNumber(values.split),
    volume: readNumber(values.volume),
    weaknesses: readNumbers(values.weaknesses),
    isSumo: values.sumo,
    bio: readAnswers(values.bio),
    data: readAnswers(values.data),
  }
}

function printProgram(lifter: SampleLifter): void {
  const details = createSampleDetails(lifter)
  const program = generateProgram(details, null, new Date())
  openAllBlocks(program, details)
  const { meetDate, cycleWeeks } = program.cycleStructure
  // Read in UTC, to match the noon UTC that `readDate` sets.
  const meet = formatFullDay(getCalendarDay(meetDate as Date, 'UTC'))
  print(
    `${program.profile.currentProgram}, ${cycleWeeks} ${cycleWeeks === 1 ? 'week' : 'weeks'}, meet on ${meet}`,
  )
  const blocks = Object.values(program.blocks)
  // The last block is left out because `printFinalPhase` shows its week day by day.
  for (const { cycleID } of blocks.slice(0, -1))
    printBlock(program, cycleID, details.userProgramData.intensity)
  printFinalPhase(program, details.userProgramData.intensity)
}

let lifter: SampleLifter | undefined
// Only reading the options is guarded. An error while generating the program isn't answered with
// the usage text.
try {
  lifter = readLifter()
} catch (error) {
  console.error(`${(error as Error).message}\n\n${USAGE}`)
  process.exit(1)
}
if (lifter) printProgram(lifter)
else print(USAGE)
process.stdout.write(lines.join('\n') + '\n')
