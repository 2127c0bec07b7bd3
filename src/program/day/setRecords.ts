import type { MaxEstimate } from '#/engine/estimatedMax'
import { convertLoad } from '#/engine/loadUnits'
import { readLoggedSet, readLoggedSets } from '#/engine/loggedSets'
import { formatIsoDay, getCalendarDay } from '#/model/dates'
import type {
  EstimatedMaxRecord,
  HeaviestSetRecord,
  PerformancePost,
  SessionVolumeRecord,
  SetPerformance,
} from '#/model/exerciseTypes'

/** The collections below an exercise in which each logged set leaves a document. */
export const RECORD_COLLECTIONS = ['heaviest', 'highestEstimatedMaxes', 'highestVolume'] as const

/** The day on this device, "YYYY-MM-DD". */
export const getLocalDate = (date: Date) => formatIsoDay(getCalendarDay(date))

/** Load times reps, over a lift's sets up to and with this one, in both units. */
export function getVolume(
  sets: Readonly<Record<string, SetPerformance>>,
  setIndex: number,
): Pick<SessionVolumeRecord, 'kgVolume' | 'lbVolume'> {
  const logged = readLoggedSets(sets)
  const units = logged.get(setIndex)?.units ?? 'kg'
  let volume = 0
  for (const [key, { weight, reps, units: own }] of logged)
    if (key <= setIndex) volume += convertLoad(weight, own, units) * reps
  return { kgVolume: convertLoad(volume, units, 'kg'), lbVolume: convertLoad(volume, units, 'lb') }
}

/** All sets of an entry of the history. Older entries hold only the one that was logged last. */
export function getLoggedSets({ lift, performance, setIndex }: PerformancePost): [number, SetPerformance][] {
  const sets = Object.entries(lift.performance ?? {}).filter(([, set]) => set)
  if (sets.length) return sets.map(([key, set]) => [Number(key), set])
  return performance ? [[setIndex, performance]] : []
}

interface SetRecords {
  heaviest: HeaviestSetRecord
  highestEstimatedMaxes?: EstimatedMaxRecord
  highestVolume: SessionVolumeRecord
}

/** What a logged set leaves in the record collections. `post.lift` holds the exercise's sets of that day, with this one. */
export function createSetRecords(
  post: PerformancePost,
  estimate: MaxEstimate | undefined,
  loggedAt: Date,
): SetRecords {
  const { performance: set, setIndex, isAccessory } = post
  const { weight, units } = readLoggedSet(set)
  const common = {
    unit: units,
    orvaneSetType: set.orvaneSetType ?? 'notOrvane',
    date: getLocalDate(loggedAt),
    day: post.currentDay,
    week: post.currentWeek,
    exerciseIndex: post.exerciseIndex,
    // The device's time: sets that wait for a connection reach the server all in one second.
    timestamp: loggedAt,
    isAccessory,
  }
  const effort = { RPE: set.rpe, reps: set.reps }
  const { calculatedRpe } = set
  return {
    heaviest: {
      ...common,
      ...effort,
      weightKG: units === 'kg' ? set.weight : convertLoad(weight, units, 'kg'),
      weightLB: units === 'lb' ? set.weight : convertLoad(weight, units, 'lb'),
    },
    ...(estimate && {
      highestEstimatedMaxes: {
        ...common,
        ...effort,
        weightKG: convertLoad(estimate.middle, units, 'kg'),
        weightLB: convertLoad(estimate.middle, units, 'lb'),
        percentageBased: Boolean(set.percentageBased),
        subFourRpe: typeof calculatedRpe === 'number' && calculatedRpe < 4,
        ...(set.percentageBased && {
          calculatedRpe,
          originalRpe: set.originalRpe ?? set.rpe,
          estimatedMaxFromPercentage: set.estimatedMaxFromPercentage,
        }),
      },
    }),
    highestVolume: { ...common, ...getVolume(post.lift.performance ?? {}, setIndex) },
  }
}
