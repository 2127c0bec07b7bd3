import { labelWeek, type WeekSessions } from '#/data/dayLayoutRules'
import { deepFreeze } from '#/model/table'

/** Groups of sessions by training day. */
type PowerbuildingLayout = Readonly<Record<number, readonly (readonly string[])[]>>

function layout(...days: string[]): PowerbuildingLayout {
  return Object.fromEntries(days.map((day, i) => [i + 1, day.split(' ').map(session => [session])]))
}

/**
 * Where the sessions of a powerbuilding week fall, by number of training days and split style (0 traditional, 1 upper
 * and lower days). The order within a day counts: a lift's set counts go to its sessions in reading order.
 */
export const powerbuildingDayLayouts: Readonly<Record<string, PowerbuildingLayout>> = deepFreeze({
  day3_0: layout('SQ1 DL2 BN3', 'BN1 UP1', 'DL1 SQ2 BN2 UP2'),
  day3_1: layout('SQ1 SQ2 UP1', 'BN1 BN2 BN3', 'DL1 DL2 UP2'),
  day4_0: layout('BN1 UP2', 'SQ1 DL2', 'UP1 BN2', 'DL1 SQ2 BN3'),
  day4_1: layout('BN1 UP2 BN3', 'SQ1 SQ2', 'UP1 BN2', 'DL1 DL2'),
  day5_0: layout('UP1', 'BN1', 'SQ1 DL2 BN3', 'BN2 UP2', 'DL1 SQ2'),
  day5_1: layout('UP1', 'BN1 BN3', 'SQ1 SQ2', 'BN2 UP2', 'DL1 DL2'),
  day6_0: layout('UP1', 'BN1', 'SQ1 DL2 BN3', 'UP2', 'BN2', 'DL1 SQ2'),
  day6_1: layout('UP1', 'BN1 BN3', 'SQ1 SQ2', 'UP2', 'BN2', 'DL1 DL2'),
})

const LIFTS = ['SQ', 'BN', 'DL', 'UP']

/** The sessions that the weekly frequencies of squat, bench press, deadlift and upper pull (four digits) call for. */
export function findPowerbuildingLayout(
  dayCount: number,
  style: string | number,
  frequency: string,
): WeekSessions | undefined {
  const days = powerbuildingDayLayouts[`day${dayCount}_${style}`]
  if (!days) return undefined
  const isTrained = (session: string) =>
    Number(session.slice(2)) <= Number(frequency[LIFTS.indexOf(session.slice(0, 2))] ?? 0)
  return labelWeek(Object.values(days).map(groups => groups.flat().filter(isTrained)))
}
