import { convertToKG } from '#/engine/loadUnits'
import { dateToDate } from '#/model/dates'
import type { ExerciseMax, MaxHistoryEntry } from '#/model/exerciseTypes'
import {
  ATTEMPTS,
  COMPETITION_LIFTS,
  type AttemptEntry,
  type AttemptKey,
  type LiftAttempts,
  type MeetDayRecord,
} from '#/model/meetDay'
import { averages, round } from '#/model/rounding'
import type { CompetitionLift } from '#/model/types'

type Load = Pick<ExerciseMax, 'amount' | 'units'>

/** A set of more reps says little about a single. */
const MOST_REPS = 3

/** What is no number counts as no load: it must never get onto the bar. */
function toKilograms({ amount, units }: Load): number {
  const load = Number(amount)
  if (!Number.isFinite(load)) return 0
  return units === 'kg' ? load : convertToKG(load)
}

/** Null without a max. */
export const handleKGConvert = (max: Load | null | undefined): number | null =>
  max ? toKilograms(max) : null

/** Three attempts that lead up to what the lifter should be good for, in kilograms. */
export function planAttempts(estimate: number): LiftAttempts {
  const attempt = (share: number): AttemptEntry => ({
    attempt: { weight: round(share * estimate, 2.5), units: 'kg' },
    status: 'pending',
  })
  return { first: attempt(0.92), second: attempt(0.96), third: attempt(1) }
}

/** What their heavy sets and peak singles say, each kind as much as the other. */
function estimateBest(records: readonly MaxHistoryEntry[], max: number): number {
  if (!records.length) return max
  const hardSets = records
    .filter(({ type }) => type === 'rpe10')
    .sort((a, b) => dateToDate(a.date).getTime() - dateToDate(b.date).getTime())
  const heavy = hardSets.filter(({ reps }) => reps && Number(reps) <= MOST_REPS).map(toKilograms)
  const earliest = hardSets[0]
  const singles = records.filter(({ type }) => type === 'peakSingle').map(toKilograms)
  const kinds = [heavy.length ? heavy : [earliest ? toKilograms(earliest) : max], singles]
  return averages(kinds.filter(({ length }) => length).map(loads => averages(loads)))
}

export const findAttempts = ({
  records,
  max,
}: {
  /** A lift's history since the program began. */
  records: readonly MaxHistoryEntry[]
  max: Load | null | undefined
}): LiftAttempts => planAttempts(estimateBest(records, handleKGConvert(max) ?? 0))

export interface AttemptPlace {
  lift: CompetitionLift
  type: AttemptKey
}

export const hasMarks = (attempts: LiftAttempts | undefined): boolean =>
  ATTEMPTS.some(type => (attempts?.[type].status ?? 'pending') !== 'pending')

/** What new attempts would wipe. */
export const hasResults = (meetDay: MeetDayRecord | undefined): boolean =>
  meetDay?.status === 'completed' || COMPETITION_LIFTS.some(lift => hasMarks(meetDay?.[lift]))
