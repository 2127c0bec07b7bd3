import {
  FREQUENCIES,
  labelWeek,
  layOutWeek,
  type LayoutRule,
  type WeekLayout,
  type WeekSessions,
} from '#/data/dayLayoutRules'
import { fiveDayRules } from '#/data/dayLayoutsFiveDays'
import { fourDayRules } from '#/data/dayLayoutsFourDays'
import { sixDayLayouts } from '#/data/dayLayoutsSixDays'
import { threeDayRules } from '#/data/dayLayoutsThreeDays'
import { lazyTable } from '#/model/table'

export type MainLiftLayoutRow = {
  readonly days: string
  /** Weekly sessions of squat, bench press and deadlift as three digits. */
  readonly frequency: string
  /** "0" traditional, "1" one lift a day, "2" all three lifts on a day. */
  readonly style: string
} & WeekSessions

const byRules = (rules: readonly LayoutRule[], dayCount: number) =>
  rules.map(
    (rule): WeekLayout =>
      frequency =>
        layOutWeek(rule, frequency, dayCount),
  )

/** By number of training days, then by split style. */
const LAYOUTS: Readonly<Record<string, readonly WeekLayout[]>> = {
  '3Day': byRules(threeDayRules, 3),
  '4Day': byRules(fourDayRules, 4),
  '5Day': byRules(fiveDayRules, 5),
  '6Day': sixDayLayouts,
}

function layOutRow(days: string, style: number, layout: WeekLayout, frequency: string): MainLiftLayoutRow {
  return { days, frequency, style: String(style), ...labelWeek(layout(frequency)) }
}

/**
 * Where the sessions of a powerlifting week fall, by number of training days. The order within a day counts: a
 * lift's set counts go to its sessions in reading order. The app takes single rows by `findMainLiftLayout`.
 */
export const powerliftingDayLayouts: Readonly<Record<string, readonly MainLiftLayoutRow[]>> = lazyTable(
  Object.keys(LAYOUTS),
  days =>
    LAYOUTS[days]!.flatMap((layout, style) =>
      FREQUENCIES.map(frequency => layOutRow(days, style, layout, frequency)),
    ),
)

/** The table's row for a week, laid out alone. */
export function findMainLiftLayout(
  days: string,
  frequency: string,
  style: string | number,
): MainLiftLayoutRow | undefined {
  const layout = LAYOUTS[days]?.[Number(style)]
  return layout && /^[1-5]{3}$/.test(frequency)
    ? layOutRow(days, Number(style), layout, frequency)
    : undefined
}
