import { getSlotKey } from '#/engine/dayEntries'
import { splitByExercise } from '#/engine/swappedSets'
import type {
  AwardRecord,
  EstimatedMaxRecord,
  HeaviestSetRecord,
  SessionVolumeRecord,
  WeightUnit,
} from '#/model/exerciseTypes'
import { readTypedNumber } from '#/model/numbers'
import type { SlotPreferences } from '#/model/slotTypes'
import type { ProgramDay } from '#/model/types'
import { findMilestone, type Milestone } from './milestones'
import { ALL_TIME_RECORD, getRankPoints, getRankTexts, RANK_RANGE, RANK_RANGE_REP_SPECIFIC } from './ranks'

// What a session's sets are worth against everything that the lifter has done before.

/** All records of one exercise, by collection. */
export interface ExerciseRecords {
  heaviest: readonly HeaviestSetRecord[]
  highestEstimatedMaxes: readonly EstimatedMaxRecord[]
  highestVolume: readonly SessionVolumeRecord[]
}

type AnyRecord = HeaviestSetRecord | EstimatedMaxRecord | SessionVolumeRecord

export interface SessionAwards {
  /** By exercise. */
  awardSet: Record<string, AwardRecord>
  /** By exercise, where an all-time record is a milestone too. */
  milestoneSet: Record<string, Milestone>
}

/** The exercises whose records a session can break. */
export function getExercisesToRank(
  { exercises = [], mainLifts = [] }: Pick<ProgramDay, 'exercises' | 'mainLifts'>,
  /** By slot key, of the day's own block type. */
  slotPreferences: Readonly<Partial<Record<string, SlotPreferences>>> = {},
): string[] {
  const lifted = mainLifts
    .flatMap(splitByExercise)
    .flatMap(lift => [
      lift.exercise.exerciseShortcode,
      lift.exercise.blockPreferenceExerciseShortcode,
      slotPreferences[getSlotKey(lift) ?? '']?.exercises?.exerciseShortcode,
    ])
  return [...new Set([...exercises, ...lifted].flatMap(code => code || []))]
}

/** A record with what it is compared by. */
interface Entry<Kind extends AnyRecord = AnyRecord> {
  record: Kind
  value: number
  isToday: boolean
}

/** A record is exact only in the unit of its set: all are read in that of today's sets. */
function readValue(record: AnyRecord, unit: WeightUnit): number {
  if ('kgVolume' in record) return unit === 'kg' ? record.kgVolume : record.lbVolume
  return readTypedNumber(String(unit === 'kg' ? record.weightKG : record.weightLB))
}

/** From the highest value down; of equal ones the oldest comes first, so that a tie with it isn't taken for a record. */
function readRecords<Kind extends AnyRecord>(records: readonly Kind[], today: string): Entry<Kind>[] {
  const unit = records.find(({ date }) => date === today)?.unit
  // Nothing was done today.
  if (!unit) return []
  return records
    .map(record => ({ record, value: readValue(record, unit), isToday: record.date === today }))
    .sort((a, b) => b.value - a.value || a.record.date.localeCompare(b.record.date))
}

const withoutEqual = (entries: readonly Entry[]) =>
  entries.filter(({ value }, index) => value !== entries[index - 1]?.value)

/** The first place whose record a set reaches; null when all are heavier. */
function findPlace({ value }: Entry, list: readonly Entry[]): { rank: number; isTie: boolean } | null {
  const index = list.findIndex(other => value >= other.value)
  const other = list[index]
  return other ? { rank: index + 1, isTie: value === other.value && !other.isToday } : null
}

interface Candidate {
  points: number
  record: AnyRecord
  isRepPR: boolean
  /** Of an all-time record only. */
  milestone?: Milestone
}

const repsOf = ({ record }: Entry<HeaviestSetRecord | EstimatedMaxRecord>) => Number(record.reps)

/** Today's best set of each number of reps, against all sets and against those of the same reps. */
function rankSets(
  kind: 'weight' | 'estimate',
  entries: readonly Entry<HeaviestSetRecord | EstimatedMaxRecord>[],
): Candidate[] {
  // A set without a load breaks no record.
  const today = entries.filter(({ isToday, value }) => isToday && value > 0)
  const counts = [...new Set(today.map(repsOf))].sort((a, b) => a - b)
  return counts.flatMap(count => {
    const set = today.find(entry => repsOf(entry) === count)!
    const others = entries.filter(entry => entry !== set)
    const overall = withoutEqual(others).slice(0, RANK_RANGE)
    const sameReps = withoutEqual(others.filter(entry => repsOf(entry) === count))
    const place = findPlace(set, overall) ?? { rank: overall.length + 1, isTie: false }
    const repPlace = findPlace(set, sameReps.slice(0, RANK_RANGE_REP_SPECIFIC))

    const { record, value } = set
    const isMilestone = kind === 'weight' && overall.some(other => value >= other.value)
    const milestone = isMilestone ? findMilestone(value, record.unit) : undefined
    const points = overall.length ? getRankPoints(kind, place.rank, place.isTie) : 0
    const repPoints = repPlace ? getRankPoints(kind, repPlace.rank, repPlace.isTie) : 0
    return [
      { points, record, isRepPR: false, ...(points === ALL_TIME_RECORD && { milestone }) },
      { points: repPoints, record, isRepPR: true, ...(repPoints === ALL_TIME_RECORD && { milestone }) },
    ]
  })
}

function rankVolume(entries: readonly Entry<SessionVolumeRecord>[]): Candidate[] {
  const biggest = entries.find(({ isToday, value }) => isToday && value > 0)
  // It stands among them itself. Alone it has nothing to be compared with.
  const place = biggest && entries.length > 1 && findPlace(biggest, entries.slice(0, RANK_RANGE))
  if (!place) return []
  const points = getRankPoints('volume', place.rank, place.isTie)
  return [{ points, record: biggest.record, isRepPR: false }]
}

const milestonePointsOf = ({ milestone }: Candidate) => milestone?.milestonePoints ?? 0

/** The best ranking, of equal ones that with the greatest milestone, and then that of the fewest reps. */
const chooseBest = (candidates: readonly Candidate[]): Candidate | undefined =>
  candidates
    .filter(({ points }) => points > 0)
    .sort((a, b) => b.points - a.points || milestonePointsOf(b) - milestonePointsOf(a))[0]

/** 0 reps are logged for a failed set: it is no record, and others aren't measured by it. */
const wasLifted = ({ reps }: HeaviestSetRecord) => Number.parseFloat(reps) !== 0

/** The awards of a day, "YYYY-MM-DD", from the records of its exercises. */
export function rankSession(
  recordsByExercise: Readonly<Record<string, ExerciseRecords>>,
  today: string,
): SessionAwards {
  const awards: SessionAwards = { awardSet: {}, milestoneSet: {} }
  for (const [lift, records] of Object.entries(recordsByExercise)) {
    const best = chooseBest([
      ...rankSets('weight', readRecords(records.heaviest.filter(wasLifted), today)),
      ...rankSets('estimate', readRecords(records.highestEstimatedMaxes, today)),
      ...rankVolume(readRecords(records.highestVolume, today)),
    ])
    if (!best) continue
    const { points: rankPoints, record, isRepPR, milestone } = best
    const texts = getRankTexts(rankPoints, isRepPR)
    awards.awardSet[lift] = { ...record, lift, rankPoints, ...texts, isRepPR, ...milestone }
    if (milestone) awards.milestoneSet[lift] = milestone
  }
  return awards
}
