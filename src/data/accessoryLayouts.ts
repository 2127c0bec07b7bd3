import { FREQUENCIES, labelWeek, parseFrequency, type WeekSessions } from '#/data/dayLayoutRules'
import { lazyTable } from '#/model/table'

/** The accessory work of a powerlifting week by training day: "QD 1" is the week's first entry for quadriceps. */
type AccessoryLayoutRow = {
  readonly days: string
  /** Weekly sessions of squat, bench press and deadlift as three digits. */
  readonly mainLiftFrequency: string
  /** The split style; all three have the same layout. */
  readonly style: string
  readonly qd_ab: number
  readonly tr_bi_sh_bk: number
  readonly pc: string
} & WeekSessions

/** By number of training days: the week with up to two squat sessions, then the one with more. */
// prettier-ignore
const WEEKS: Readonly<Record<string, readonly [string, string]>> = {
  '3Day': [
    'QD1 PC2 AB1 | BK1 SH1 TR1 BI1 | PC1 BK2 SH2 TR2 BI2 AB2',
    'QD1 PC2 AB1 | BK1 SH1 TR1 BI1 | PC1 QD2 BK2 SH2 TR2 BI2 AB2',
  ],
  '4Day': [
    'QD1 PC2 AB1 | BK2 SH2 TR2 BI2 | PC1 QD2 AB2 | BK1 SH1 TR1 BI1',
    'QD1 PC2 AB1 | BK2 SH2 TR2 BI2 | PC1 QD2 AB2 | BK1 SH1 TR1 BI1 QD3 PC3 AB3',
  ],
  '5Day': [
    'QD1 PC2 AB1 BK3 SH3 TR3 BI3 | BK2 SH2 TR2 BI2 | PC1 QD3 AB2 | QD2 PC2 AB3 | BK1 SH1 TR1 BI1',
    'QD1 PC4 AB1 | BK2 SH2 TR2 BI2 | PC1 QD3 AB2 | QD2 PC2 AB3 | BK1 SH1 TR1 BI1 PC3 AB4',
  ],
  '6Day': [
    'QD1 PC3 AB1 | BK2 SH2 TR2 BI2 | PC1 QD3 AB2 | BK3 SH3 TR3 BI3 QD4 PC4 AB4 | PC2 QD2 AB3 | BK1 SH1 TR1 BI1',
    'QD1 PC3 AB1 | BK2 SH2 TR2 BI2 | PC1 QD3 AB2 | BK3 SH3 TR3 BI3 | PC2 QD2 AB3 | BK1 SH1 TR1 BI1 PC4 AB4',
  ],
}

/** The default accessory work of powerlifting weeks, by number of training days. */
export const accessoryDayLayouts: Readonly<Record<string, readonly AccessoryLayoutRow[]>> = lazyTable(
  Object.keys(WEEKS),
  days => {
    const layouts = WEEKS[days]!.map(week => labelWeek(week.split(' | ').map(day => day.split(' '))))
    return ['0', '1', '2'].flatMap(style =>
      FREQUENCIES.map((mainLiftFrequency): AccessoryLayoutRow => {
        const { s, b, d } = parseFrequency(mainLiftFrequency)
        return {
          days,
          mainLiftFrequency,
          style,
          qd_ab: s <= 2 ? 12 : 22,
          tr_bi_sh_bk: b <= 2 ? 2222 : 3333,
          pc: d <= 2 ? '2' : '3',
          ...layouts[s <= 2 ? 0 : 1]!,
        }
      }),
    )
  },
)
