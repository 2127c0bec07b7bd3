import {
  liftByLift,
  layOutWeek,
  parseFrequency,
  type LayoutLift,
  type LayoutRule,
  type WeekLayout,
} from '#/data/dayLayoutRules'

/** The days that a lift's sessions take first. */
const PREFERRED_DAYS: Record<LayoutLift, readonly number[]> = {
  SQ: [1, 4, 2, 6, 3, 5],
  BN: [6, 2, 5, 3, 4, 1],
  DL: [3, 5, 6, 1, 2, 4],
}
const LIFTS: readonly LayoutLift[] = ['SQ', 'BN', 'DL']

/**
 * Takes the lifts' sessions in turn and puts each on the emptiest day, there on the one with the fewest of its own
 * lift. `apart` keeps squats and deadlifts on separate days.
 */
function spreadSessions(frequency: string, apart: boolean): string[][] {
  const week: string[][] = [[], [], [], [], [], []]
  const ofLift = (day: number, lift: string) =>
    week[day - 1]!.filter(session => session.startsWith(lift)).length
  const clashes = (day: number, lift: LayoutLift) =>
    apart && ((lift === 'SQ' && ofLift(day, 'DL') > 0) || (lift === 'DL' && ofLift(day, 'SQ') > 0))

  for (let n = 1; n <= 5; n++) {
    LIFTS.forEach((lift, i) => {
      if (n > Number(frequency[i])) return
      const days = PREFERRED_DAYS[lift].filter(day => !clashes(day, lift))
      // Sorting keeps the preferred order among equal days.
      const [day = 1] = days.sort(
        (x, y) => week[x - 1]!.length - week[y - 1]!.length || ofLift(x, lift) - ofLift(y, lift),
      )
      week[day - 1]!.push(lift + n)
    })
  }
  const order = liftByLift(...LIFTS)
  return week.map(day => day.sort((a, b) => order.indexOf(a) - order.indexOf(b)))
}

/** Too few deadlifts for the home days of the lift-specific style. */
function isLightWeek(frequency: string): boolean {
  const { s, b, d } = parseFrequency(frequency)
  return s <= 4 && (d <= 2 || (d === 3 && (s === 1 || b === 1 || (s === 2 && b === 2))))
}

/** The lift-specific style: squats on days 1 and 4, bench press on 2 and 6, deadlifts on 3 and 5. */
// prettier-ignore
const singleLiftRule: LayoutRule = {
  days: { SQ: '14144', BN: '62264', DL: '35355' },
  moves: [
    ['SQ2', 1, ({ s, b, d }) => (s === 4 && b === 1 && d >= 4) || (s === 5 && (d === 5 || (d === 2 && b <= 3)))],
    ['SQ2', 5, ({ s, d }) => s === 5 && d === 1],
    ['SQ3', 4, ({ s, b, d }) => s === 4 && b === 1 && d >= 4],
    ['SQ3', 4, ({ s, b, d }) => s === 5 && (d === 5 || (d === 2 && b <= 3) || (d === 1 && b >= 2))],
    ['SQ3', 2, ({ s, b, d }) => s === 5 && d === 1 && b === 1],
    ['SQ4', 1, ({ s, d }) => s === 5 && d === 1],
    ['SQ4', 2, ({ s, b, d }) => s === 5 && d === 2 && b <= 3],
    ['SQ5', 2, ({ b, d }) => d === 5 && b === 1],
    ['BN3', 6, ({ b }) => b === 3],
    ['BN5', 5, ({ s, d }) => s === 4 || (s === 5 && d >= 3)],
    ['BN5', 3, ({ s, d }) => s === 5 && d <= 2],
    ['DL2', 4, ({ s, b, d }) => d === 4 && s === 1 && b <= 4],
    ['DL3', 2, ({ s, b, d }) => b === 1 && (d === 3 || d === 4 || (s === 1 && d === 5))],
    ['DL4', 2, ({ s, b, d }) => d === 5 && b === 1 && s >= 2 && s <= 4],
    ['DL4', 4, ({ s, b, d }) => d === 5 && s === 1 && b <= 4],
    ['DL5', 3, ({ s, b, d }) => d === 5 && b === 5 && s >= 4],
  ],
  order: [
    ['5', 'DL2 BN5 DL4', ({ s, b, d }) => s === 5 && b === 5 && d === 4],
    ['4', `SQ5 ${liftByLift('SQ', 'BN', 'DL')}`, ({ d }) => d <= 4],
    ['14', liftByLift('SQ', 'BN', 'DL')],
    ['26', liftByLift('BN', 'SQ', 'DL')],
    ['35', liftByLift('DL', 'SQ', 'BN')],
  ],
}

/** All three lifts on a day where that is possible. */
// prettier-ignore
const combinedRule: LayoutRule = {
  days: { SQ: '14325', BN: '52361', DL: '46521' },
  moves: [
    ['SQ2', 6, ({ s, b }) => s >= 3 && b <= 3],
    ['SQ2', 2, ({ s, b }) => s === 3 && b >= 4],
    ['SQ5', 4, ({ b, d }) => b <= 3 && d >= 3],
    ['BN1', 4, ({ s, b, d }) => s === 1 && b <= 2 && d >= 3],
    ['BN3', 4, ({ s, b, d }) => s <= 2 || (s >= 4 && b === 3 && d <= 2)],
    ['DL1', 3, ({ s, b, d }) => s <= 2 || (s >= 4 && b === 3 && d <= 2)],
    ['DL4', 1, ({ s, b, d }) => d === 4 && ((s === 3 && b === 4) || (s >= 4 && b >= 2 && b <= 4))],
  ],
  order: [['123456', liftByLift('SQ', 'BN', 'DL')]],
  weeks: {
    231: 'SQ1 | BN2 | DL1 | SQ2 | BN1 | BN3',
    312: 'SQ1 | DL2 | SQ3 | DL1 | BN1 | SQ2',
    213: 'SQ1 | DL3 | DL1 | SQ2 | BN1 | DL2',
    313: 'SQ1 | DL3 | SQ3 | DL1 | BN1 | SQ2 DL2',
    214: 'SQ1 DL3 | DL4 | DL1 | SQ2 | BN1 | DL2',
    314: 'SQ1 DL4 | DL3 | SQ3 | DL1 | BN1 | SQ2 DL2',
    454: 'SQ1 BN5 DL4 | SQ4 BN2 | SQ3 BN3 | SQ2 DL1 | BN1 DL3 | BN4 DL2',
    155: 'SQ1 BN5 | BN2 DL4 | DL1 | BN3 DL5 | BN1 DL3 | BN4 DL2',
    215: 'SQ1 DL3 | DL4 | DL1 | SQ2 DL5 | BN1 | DL2',
    315: 'SQ1 DL4 DL5 | DL3 | SQ3 | DL1 | BN1 | SQ2 DL2',
  },
}

/** Six training days, by split style. */
export const sixDayLayouts: readonly WeekLayout[] = [
  frequency => spreadSessions(frequency, false),
  frequency =>
    isLightWeek(frequency) ? spreadSessions(frequency, true) : layOutWeek(singleLiftRule, frequency, 6),
  frequency => layOutWeek(combinedRule, frequency, 6),
]
