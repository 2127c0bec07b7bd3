import { findExercise } from '#/data/exercises/catalogue'
import { findExerciseCode } from '#/data/weaknessExercises'
import type { OlderMovement } from '#/engine/split/olderWeek'
import type { ProgramDetails } from '#/model/detailsTypes'
import type { ProgramDay, ProgramDayLift, TrainingDayStatus, VolumeData } from '#/model/types'
import type { CalendarDay } from '#/model/dates'
import { isNewerEngine } from '#/model/engines'
import { getLifts, getProgramName } from './answers'
import { createOlderLift, getWeaknessNumber, OLDER_VOLUME_KEYS } from './lifts'
import { getBlockWeekdays, getPeakDays } from './newerLayout'
import { getOlderPeakDays } from './olderEngine'

// The last one or two weeks: light practice of all three lifts, one last heavy single each, then the meet.

const MOST_DAYS = 14

/** One status for each day from the phase's Monday to the meet. Nobody trains on two days running. */
export function getFinalStatuses(
  details: ProgramDetails,
  { monday, start, ...days }: { monday: CalendarDay; start: CalendarDay; meet: CalendarDay },
): TrainingDayStatus[] {
  const meet = Math.min(days.meet, monday + MOST_DAYS - 1)
  const isTrainingDay = getBlockWeekdays(details, 'peaking')
  const statuses: TrainingDayStatus[] = []
  for (let day = monday; day < meet - 1; day++) {
    const isFree = day < start || !isTrainingDay[(day - monday) % 7] || statuses.at(-1) === 'taper'
    statuses.push(isFree ? 'off' : 'taper')
  }
  if (meet > monday) statuses.push(meet - 1 < start ? 'off' : 'RAS')
  return [...statuses, 'comp']
}

type TaperLift = Exclude<OlderMovement, 'UP'>

/**
 * Days to the meet on which a lift is best taken heavy for the last time, about a week behind the heaviest single of its
 * peak: whether the deadlift's came later in the week than the squat's.
 */
const BEST_HEAVY_DAYS = {
  deadliftFirst: { SQ: 9, BN: 6, DL: 11 },
  squatFirst: { SQ: 11, BN: 6, DL: 9 },
} as const
const HEAVY_LIFT_NAMES: Readonly<Record<TaperLift, string>> = { SQ: 'squat', BN: 'bench', DL: 'deadlift' }
const TAPER_LIFTS = ['SQ', 'BN', 'DL'] as const

/** Later than this a heavy single costs more than it gives, and the deadlift rests altogether. */
const LAST_HEAVY_DAY = 5

/** So many days before and behind its last heavy single the deadlift rests, too. */
const DEADLIFT_REST = 3

/** Days between the heaviest single of the peak and this one. */
const REST_BEHIND_PEAK = 5

/**
 * All days count down to the meet. The deadlift needs its rest behind the peak: without a day that leaves it, the peak's
 * single was its last heavy one.
 */
function getHeavyDay(
  lift: TaperLift,
  best: number,
  days: readonly number[],
  peak: number,
): number | undefined {
  const distance = (day: number) => Math.abs(day - best)
  const possible = days.filter(day => day >= LAST_HEAVY_DAY)
  const rested = possible.filter(day => peak - day >= REST_BEHIND_PEAK)
  return (rested.length > 0 || lift === 'DL' ? rested : possible).reduce<number | undefined>(
    (found, day) => (found === undefined || distance(day) < distance(found) ? day : found),
    undefined,
  )
}

interface Work {
  sets: number
  reps: number
  fraction: number
  rpe: number
}

function getWork(daysToMeet: number, isHeavy: boolean): Work {
  if (isHeavy) return { sets: 1, reps: 1, fraction: 0.9, rpe: 7.5 }
  if (daysToMeet >= 8) return { sets: 3, reps: 2, fraction: 0.75, rpe: 5 }
  if (daysToMeet >= 4) return { sets: 2, reps: 2, fraction: 0.65, rpe: 5 }
  return { sets: 2, reps: 1, fraction: 0.6, rpe: 5 }
}

const listNames = (names: readonly string[]) =>
  names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${names.at(-1)}` : names[0]

type FinalDay = Pick<ProgramDay, 'mainLifts' | 'accLifts' | 'isComp' | 'taperDayDescription'>

/** What each day of the phase holds, by its statuses. */
export function planFinalPhase(
  details: ProgramDetails,
  volumeData: VolumeData,
  statuses: readonly TrainingDayStatus[],
): FinalDay[] {
  const lifts = getLifts(details)
  const isEquipped = getProgramName(details.userProgramData) === 'equipped'
  const daysToMeet = (index: number) => statuses.length - 1 - index
  const taperDays = statuses.flatMap((status, index) => (status === 'taper' ? [daysToMeet(index)] : []))
  const isNewer = isNewerEngine(details.userProgramData)
  const peaks = isNewer ? getPeakDays(details) : getOlderPeakDays(details, volumeData)
  const best = BEST_HEAVY_DAYS[peaks.SQ < peaks.DL ? 'squatFirst' : 'deadliftFirst']
  const heavyDays = Object.fromEntries(
    TAPER_LIFTS.map(lift => [lift, getHeavyDay(lift, best[lift], taperDays, daysToMeet(peaks[lift]))]),
  )

  const isDeadliftDay = (day: number): boolean => {
    const distance = Math.abs(day - (heavyDays.DL ?? Infinity))
    return day >= LAST_HEAVY_DAY && (distance === 0 || distance > DEADLIFT_REST)
  }

  const createLift = (movement: TaperLift, liftID: number, day: number): ProgramDayLift => {
    const isHeavy = heavyDays[movement] === day
    const { sets, reps, fraction, rpe } = getWork(day, isHeavy)
    const geared = isHeavy && isEquipped ? findExerciseCode(movement, '31', 'P4_3', lifts) : undefined
    const prescription = { reps: [reps], rpe: [rpe], percentage: [fraction] }
    return createOlderLift({
      liftID,
      movement,
      type: 'A',
      sets,
      exercise: findExercise(geared ?? `${movement}0`)!,
      weakness: getWeaknessNumber(movement, lifts),
      category: `${movement}_${getWeaknessNumber(movement, lifts)}_A_P1`,
      volume: Object.fromEntries(OLDER_VOLUME_KEYS.map(key => [key, prescription])),
    })
  }

  return statuses.map((status, index): FinalDay => {
    if (status === 'off') return {}
    const day = daysToMeet(index)
    if (status === 'comp') return { mainLifts: [], accLifts: [], isComp: true }
    if (status === 'RAS') return { mainLifts: [], accLifts: [] }
    const trained = TAPER_LIFTS.filter(lift => lift !== 'DL' || isDeadliftDay(day))
    const heavy = trained.filter(lift => heavyDays[lift] === day).map(lift => HEAVY_LIFT_NAMES[lift])
    return {
      mainLifts: trained.map((lift, liftID) => createLift(lift, liftID, day)),
      accLifts: [],
      ...(heavy.length > 0 && { taperDayDescription: `Last heavy ${listNames(heavy)}` }),
    }
  })
}
