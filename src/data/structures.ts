import { deepFreeze, lazyTable } from '#/model/table'
import type {
  AccessoryMovementCode,
  ContainerKey,
  ContainerMovementCode,
  MainMovementCode,
  MovementCode,
  SlotKey,
  StructureGoal,
  TrainingStructureHeader,
  TrainingStructureTemplate,
} from '#/model/slotTypes'

type DayCountKey = '3Day' | '4Day' | '5Day' | '6Day'
type Template = TrainingStructureTemplate

/** The weekly sessions of each lift that a week of so many training days allows. */
export const ALLOWED_FREQUENCIES: Readonly<
  Record<number, Readonly<Record<MainMovementCode, readonly number[]>>>
> = deepFreeze({
  3: { SQ: [1, 2], BN: [2, 3], DL: [1, 2] },
  4: { SQ: [1, 2, 3], BN: [2, 3, 4], DL: [1, 2] },
  5: { SQ: [1, 2, 3], BN: [2, 3, 4, 5], DL: [1, 2] },
  6: { SQ: [1, 2, 3], BN: [2, 3, 4, 5], DL: [1, 2] },
})

/** The codes of a structure's containers; nothing is placed under SH and BA. */
// prettier-ignore
const CONTAINER_CODES: readonly ContainerMovementCode[] = [
  'SQ', 'BN', 'DL', 'SH', 'FD', 'BA', 'LA', 'QU', 'CH', 'GL', 'HA', 'LD', 'RD', 'UB', 'BI', 'TR', 'CA', 'CO',
]
const NUMBERS = [1, 2, 3, 4, 5, 6, 7] as const

/** Every week has all of them, the empty ones too: containers are split into the free ones. */
const CONTAINER_KEYS = CONTAINER_CODES.flatMap(code =>
  NUMBERS.map((number): ContainerKey => `${code}${number}`),
)

const MAIN_LIFTS: readonly MainMovementCode[] = ['SQ', 'BN', 'DL']

const POWERLIFTING_ACCESSORIES: readonly AccessoryMovementCode[] = ['UB', 'FD', 'LA', 'LD', 'TR', 'BI', 'CO']

const ACCESSORIES: Record<StructureGoal, readonly AccessoryMovementCode[]> = {
  PL: POWERLIFTING_ACCESSORIES,
  EQ: POWERLIFTING_ACCESSORIES,
  PB: ['QU', 'UB', 'CH', 'LA', 'HA', 'FD', 'GL', 'LD', 'TR', 'BI', 'RD', 'CA', 'CO'],
}

const HIGHER_REP_ACCESSORIES: readonly MovementCode[] = ['FD', 'CO', 'CA', 'RD']

type Container = { key: ContainerKey; slots: SlotKey[] }

/** The containers of each training day in the order in which they are trained. */
type WeekPlan = Container[][]

function accessoryContainer(code: AccessoryMovementCode): Container {
  return { key: `${code}1`, slots: [`${code}${HIGHER_REP_ACCESSORIES.includes(code) ? 21 : 11}` as SlotKey] }
}

/** The n-th session's container: a strength slot and at most one accessory slot behind it. */
function mainContainer(
  lift: MainMovementCode,
  n: number,
  frequency: number,
  accessorySlot?: string,
): Container {
  const strengthSlot = frequency === 2 && n === 2 ? 3 : n
  const slots = [`${lift}${strengthSlot}` as SlotKey]
  if (accessorySlot) slots.push(`${lift}${accessorySlot}` as SlotKey)
  return { key: `${lift}${n}`, slots }
}

function toTemplate(header: TrainingStructureHeader, plan: WeekPlan): Template {
  const combinedContainer = {} as Template['combinedContainer']
  for (const day of NUMBERS) {
    const references = (plan[day - 1] ?? []).map(container => `C-${container.key}`)
    combinedContainer[`combinedContainerMainAndAccessory_${day}`] = references.join(',')
  }
  const template: Template = { ...header, combinedContainer }
  for (const key of CONTAINER_KEYS) template[key] = []
  for (const container of plan.flat()) template[container.key] = container.slots
  return template
}

/**
 * Three-day powerlifting weeks laid out by hand: frequency, style, early or late, and each day's containers, those of
 * the main lifts with their accessory slot.
 */
// prettier-ignore
const THREE_DAY_WEEKS: readonly [string, string, string, string, string, string][] = [
  ['121', '0', '0', 'BN1:11 UB1 LD1 TR1',     'SQ1:11 DL1:11 CO1',          'BN2:21 FD1 LA1 BI1'],
  ['121', '0', '1', 'BN2:21 FD1 LA1 BI1',     'SQ1:11 DL1:11 CO1',          'BN1:11 UB1 LD1 TR1'],
  ['122', '0', '0', 'SQ1:11 BN1:21 DL1:21',   'BN2:11 UB1 FD1 TR1 BI1',     'DL2:11 LA1 LD1 CO1'],
  ['122', '0', '1', 'DL2:11 LA1 LD1 CO1',     'BN2:21 UB1 FD1 TR1 BI1',     'SQ1:11 BN1:11 DL1:21'],
  ['131', '0', '0', 'BN1:21 FD1 UB1 TR1 BI1', 'SQ1:11 BN3 DL1:11',          'BN2:11 LA1 LD1 CO1'],
  ['131', '0', '1', 'BN2:21 LA1 LD1 TR1 BI1', 'SQ1:11 BN3 DL1:11',          'BN1:11 FD1 UB1 CO1'],
  ['221', '0', '0', 'SQ1:11 BN1:21 DL1:11',   'BN2:11 UB1 LD1 TR1 BI1',     'SQ2:21 FD1 LA1 CO1'],
  ['221', '0', '1', 'SQ2:11 FD1 LA1 CO1',     'BN2:11 UB1 LD1 TR1 BI1',     'SQ1:21 BN1:21 DL1:11'],
  ['222', '0', '0', 'SQ1:21 BN1:21 DL1:21',   'BN2:11 UB1 FD1 TR1 BI1 CO1', 'SQ2:11 DL2:11 LA1 LD1'],
  ['222', '0', '1', 'SQ2:11 DL2:11 LA1 LD1',  'BN2:21 UB1 FD1 TR1 BI1 CO1', 'SQ1:21 BN1:11 DL1:21'],
  ['231', '0', '0', 'SQ1:21 BN1:21 DL1:11',   'BN3:11 UB1 FD1 TR1 BI1 CO1', 'SQ2:11 BN2 LA1 LD1'],
  ['231', '0', '1', 'SQ2:11 BN2:11 LA1 LD1',  'BN1:21 UB1 FD1 TR1 BI1 CO1', 'SQ1:21 BN3 DL1:11'],
  ['132', '0', '0', 'SQ1:11 BN2 DL1:11',      'BN1:21 FD1 LA1 TR1 BI1 CO1', 'BN3:11 DL2:21 UB1 LD1'],
  ['132', '0', '1', 'BN3:21 DL2:11 UB1 LD1',  'BN1:11 FD1 LA1 TR1 BI1 CO1', 'SQ1:11 BN2 DL1:21'],
  ['232', '0', '0', 'SQ1:11 BN2 DL1:21 UB1',  'BN1:11 FD1 LA1 TR1 BI1 CO1', 'SQ2:21 BN3:21 DL2:11 LD1'],
  ['232', '0', '1', 'SQ2:21 BN2 DL2:11 LD1',  'BN1:11 FD1 LA1 TR1 BI1 CO1', 'SQ1:11 BN3:21 DL1:21 UB1'],
  ['121', '1', '0', 'SQ1:11 BN1:21 TR1',      'DL1:11 UB1 LD1 BI1',         'BN2:11 FD1 LA1 CO1'],
  ['121', '1', '1', 'BN2:11 FD1 LA1 CO1',     'SQ1:11 UB1 LD1 BI1',         'DL1:11 BN1:21 TR1'],
]

function parseWeek(days: readonly string[], frequency: string): WeekPlan {
  return days.map(day =>
    day.split(' ').map(entry => {
      const [key = '', accessorySlot] = entry.split(':')
      const code = key.slice(0, 2) as MovementCode
      const lift = MAIN_LIFTS.indexOf(code as MainMovementCode)
      return lift < 0
        ? accessoryContainer(code as AccessoryMovementCode)
        : mainContainer(MAIN_LIFTS[lift]!, Number(key[2]), Number(frequency[lift]), accessorySlot)
    }),
  )
}

/** Days between a day and the nearest of the others, within the week or, given its length, round it. */
function distance(day: number, others: readonly number[], dayCount = Infinity): number {
  const gaps = others.map(other => Math.abs(day - other))
  return Math.min(7, ...gaps.map(gap => Math.min(gap, dayCount - gap)))
}

/** The first of the days that ranks highest, the earlier ranks weighing more than the later ones. */
function bestDay(days: readonly number[], ranksOf: (day: number) => number[]): number | undefined {
  const compare = (a: number[], b: number[]) => a.map((rank, i) => b[i]! - rank).find(Boolean) ?? 0
  return [...days].sort((a, b) => compare(ranksOf(a), ranksOf(b)))[0]
}

/** The training day of each session of the three lifts, by session number. */
function placeSessions(dayCount: number, frequency: readonly number[], style: string) {
  const [squats = 1, benches = 1, deadlifts = 1] = frequency
  const week = NUMBERS.slice(0, dayCount)
  const SQ = NUMBERS.slice(0, squats).map(session => 1 + Math.ceil(((session - 1) * dayCount) / squats))
  const lastSquat = SQ[squats - 1]!

  const DL: number[] = []
  while (DL.length < deadlifts) {
    const free = week.filter(day => !SQ.includes(day) && !DL.includes(day))
    const apart = bestDay(free, day => [
      distance(day, [...SQ, ...DL], dayCount),
      distance(day, DL, dayCount),
      distance(day, DL),
      distance(day, [SQ[0]!], dayCount),
      distance(day, [SQ[0]!]),
    ])
    if (style === '1') DL.push(apart ?? lastSquat)
    else if (DL.length === 0) DL.push(SQ[0]!)
    else DL.push(squats === 1 ? apart! : lastSquat)
  }

  const BN: number[] = []
  while (BN.length < benches) {
    const load = (day: number) => [...SQ, ...DL].filter(other => other === day).length
    const free = week.filter(day => !BN.includes(day))
    const touching = (day: number) => BN.filter(other => Math.abs(other - day) === 1).length
    BN.push(bestDay(free, day => [-load(day), distance(day, BN, dayCount), -touching(day)])!)
  }
  return { SQ, BN, DL }
}

/**
 * On which of a lift's days its first session stands, the heaviest one: as early or late in the week as it can. But with
 * more than three days the heaviest bench isn't beside squat and deadlift, and who keeps these two apart has the
 * heaviest ones far from each other, also over the week's end.
 */
function findHeaviestDay(
  lift: MainMovementCode,
  sessions: ReturnType<typeof placeSessions>,
  { days: dayCount, style, goal, earlyLate }: TrainingStructureHeader,
): number {
  const days = sessions[lift]
  // In gear the heaviest pulls are those of the last session anyway.
  if (lift === 'DL' && style === '1' && goal !== 'EQ' && earlyLate === '0')
    return bestDay(days, day => [distance(day, [Math.min(...sessions.SQ)], 7)])!
  const isFull = (day: number) => sessions.SQ.includes(day) && sessions.DL.includes(day)
  const free = lift === 'BN' && dayCount !== '3Day' ? days.filter(day => !isFull(day)) : days
  return earlyLate === '0' ? Math.min(...free) : Math.max(...free)
}

/** The first session changes places with the one on the given day. */
function moveFirstSession(days: readonly number[], target: number): number[] {
  const moved = [...days]
  moved[days.indexOf(target)] = days[0]!
  moved[0] = target
  return moved
}

/** Behind a lift's last session of the week stands work of lower reps or in gear, behind its first of higher reps. */
function mainAccessorySlot(goal: StructureGoal, day: number, days: readonly number[]): string | undefined {
  if (day === Math.max(...days)) return goal === 'EQ' ? '31' : '11'
  return day === Math.min(...days) ? '21' : undefined
}

/** In slots of a main lift, which grow through a block. Accessories stay, and give way on full days. */
const getWork = (day: readonly Container[]): number =>
  day.reduce((sum, { key, slots }) => {
    const isMain = MAIN_LIFTS.some(lift => key.startsWith(lift))
    return sum + slots.length * (isMain ? 1 : 0.8)
  }, 0)

/** Of a day, on average. */
const MOST_EXERCISES = 7

/** What the main lifts' own accessories train, too, gives way when the week has more exercises than fit. */
function chooseAccessories(goal: StructureGoal, plan: WeekPlan): readonly AccessoryMovementCode[] {
  const all = ACCESSORIES[goal]
  const exercises = plan.flat().flatMap(({ slots }) => slots).length + all.length
  const extra = Math.max(0, exercises - MOST_EXERCISES * plan.length)
  const spared = (['QU', 'CH', 'GL'] as const).slice(0, extra)
  return all.filter(code => !spared.some(each => each === code))
}

function generateWeek(header: TrainingStructureHeader): WeekPlan {
  const { days, frequency, style, goal } = header
  const dayCount = Number.parseInt(days, 10)
  const frequencies = [...frequency].map(Number)
  const sessions = placeSessions(dayCount, frequencies, style)
  const plan: WeekPlan = Array.from({ length: dayCount }, () => [])
  MAIN_LIFTS.forEach((lift, i) => {
    const liftDays = moveFirstSession(sessions[lift], findHeaviestDay(lift, sessions, header))
    liftDays.forEach((day, session) => {
      const slot = mainAccessorySlot(goal, day, liftDays)
      plan[day - 1]!.push(mainContainer(lift, session + 1, frequencies[i]!, slot))
    })
  })
  for (const code of chooseAccessories(goal, plan)) {
    const lightest = plan.reduce((best, day) => (getWork(day) < getWork(best) ? day : best))
    lightest.push(accessoryContainer(code))
  }
  return plan
}

type Week = { header: TrainingStructureHeader; plan: () => WeekPlan }

function listWeeks(days: DayCountKey): Week[] {
  const listed = days === '3Day' ? THREE_DAY_WEEKS : []
  const weeks = listed.map(([frequency, style, earlyLate, ...plan]): Week => {
    const header: TrainingStructureHeader = { days, frequency, style, goal: 'PL', earlyLate }
    return { header, plan: () => parseWeek(plan, frequency) }
  })

  const laidOut = new Set(weeks.map(({ header }) => header.goal + header.style + header.frequency))
  const { SQ, BN, DL } = ALLOWED_FREQUENCIES[Number.parseInt(days, 10)]!
  const frequencies = SQ.flatMap(squat =>
    BN.flatMap(bench => DL.map(deadlift => `${squat}${bench}${deadlift}`)),
  )
  for (const goal of ['PL', 'PB', 'EQ'] as const) {
    for (const style of ['0', '1']) {
      for (const frequency of frequencies.filter(each => !laidOut.has(goal + style + each))) {
        for (const earlyLate of ['0', '1']) {
          const header = { days, frequency, style, goal, earlyLate }
          weeks.push({ header, plan: () => generateWeek(header) })
        }
      }
    }
  }
  return weeks
}

const DAY_COUNTS: readonly DayCountKey[] = ['3Day', '4Day', '5Day', '6Day']
const WEEKS: Readonly<Record<string, readonly Week[]>> = lazyTable(DAY_COUNTS, listWeeks)

/**
 * The newer engine's week layouts by number of training days. They come in pairs, the "early" one first. The app takes
 * single ones by `findTrainingStructureTemplate`.
 */
export const trainingStructureTemplates: Readonly<Record<DayCountKey, readonly Template[]>> = lazyTable(
  DAY_COUNTS,
  days => WEEKS[days]!.map(({ header, plan }) => toTemplate(header, plan())),
)

/**
 * The layout for a week, as a copy that the caller may change. This lays out the one week alone, where the table
 * lays out hundreds.
 */
export function findTrainingStructureTemplate(
  wanted: Pick<TrainingStructureHeader, 'days' | 'frequency' | 'style' | 'goal'>,
): Template | undefined {
  const week = WEEKS[wanted.days]?.find(
    ({ header }) =>
      header.frequency === wanted.frequency && header.style === wanted.style && header.goal === wanted.goal,
  )
  return week && toTemplate(week.header, week.plan())
}
