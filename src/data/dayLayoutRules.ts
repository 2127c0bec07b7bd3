/** Weekly sessions of squat, bench press and deadlift. */
type Sessions = { s: number; b: number; d: number }
type Condition = (sessions: Sessions) => boolean

export type LayoutLift = 'SQ' | 'BN' | 'DL'
type Session = `${LayoutLift}${number}`

/**
 * How the sessions of the main lifts spread over the days of a week. Days are single digits: '132' puts a lift's
 * first session on day 1, the second on day 3 and the third on day 2.
 */
export type LayoutRule = {
  /** Each lift's days: one text for any number of sessions, or one for each number from 1 to 5. */
  days: Record<LayoutLift, string | readonly string[]>
  /** Other days for a lift with so many sessions; at most one condition of a lift and number holds. */
  insteadDays?: readonly (readonly [lift: LayoutLift, count: number, days: string, when: Condition])[]
  /** Single sessions that stand on another day. */
  moves?: readonly (readonly [session: Session, day: number, when: Condition])[]
  /** The order of the sessions within the given days; the first entry that applies counts. */
  order: readonly (readonly [days: string, sessions: string, when?: Condition])[]
  /** Whole weeks that follow no rule, by frequency: the days' sessions with bars between the days. */
  weeks?: Readonly<Record<string, string>>
}

export type LayoutDay = 'day1' | 'day2' | 'day3' | 'day4' | 'day5' | 'day6'

/** What stands on each training day, in order: "SQ 1" is the squat's first session. */
export type WeekSessions = { readonly [day in LayoutDay]: readonly string[] }

/** The sessions of each day, such as "SQ1", for a frequency of three digits. */
export type WeekLayout = (frequency: string) => string[][]

const COUNTS = [1, 2, 3, 4, 5]
const LIFTS: readonly LayoutLift[] = ['SQ', 'BN', 'DL']

export const FREQUENCIES: readonly string[] = COUNTS.flatMap(s =>
  COUNTS.flatMap(b => COUNTS.map(d => `${s}${b}${d}`)),
)

export function parseFrequency(frequency: string): Sessions {
  const [s = 0, b = 0, d = 0] = [...frequency].map(Number)
  return { s, b, d }
}

/** All sessions of the lifts, lift by lift. */
export const liftByLift = (...lifts: LayoutLift[]) =>
  lifts.flatMap(lift => COUNTS.map(n => lift + n)).join(' ')

const split = (sessions: string) => (sessions === '' ? [] : sessions.split(' '))

function daysOfLift(rule: LayoutRule, lift: LayoutLift, count: number, sessions: Sessions): string {
  const instead = rule.insteadDays?.find(([of, n, , when]) => of === lift && n === count && when(sessions))
  const days = rule.days[lift]
  return instead?.[2] ?? (typeof days === 'string' ? days : days[count - 1]!)
}

/** The sessions of each day of the week for one frequency, in order. */
export function layOutWeek(rule: LayoutRule, frequency: string, dayCount: number): string[][] {
  const listed = rule.weeks?.[frequency]
  if (listed !== undefined) return listed.split('|').map(day => split(day.trim()))

  const sessions = parseFrequency(frequency)
  const week: string[][] = Array.from({ length: dayCount }, () => [])
  LIFTS.forEach((lift, i) => {
    const count = Number(frequency[i])
    const days = daysOfLift(rule, lift, count, sessions)
    for (let n = 1; n <= count; n++) {
      const move = rule.moves?.find(([session, , when]) => session === lift + n && when(sessions))
      week[(move?.[1] ?? Number(days[n - 1])) - 1]!.push(lift + n)
    }
  })
  return week.map((day, i) => {
    const applies = ([days, , when]: LayoutRule['order'][number]) =>
      days.includes(String(i + 1)) && (when?.(sessions) ?? true)
    const order = split(rule.order.find(applies)![1])
    return day.sort((a, b) => order.indexOf(a) - order.indexOf(b))
  })
}

/** Takes the sessions of each day without a blank ("SQ1"), and labels them as the tables do ("SQ 1"). */
export function labelWeek(week: readonly (readonly string[])[]): WeekSessions {
  const day = (n: number) => (week[n - 1] ?? []).map(session => `${session.slice(0, 2)} ${session.slice(2)}`)
  return { day1: day(1), day2: day(2), day3: day(3), day4: day(4), day5: day(5), day6: day(6) }
}
