import { ModernizedRPEChart } from '#/data/rpeChart'
import { getExerciseUnit } from '#/engine/loggedSets'
import { readGroupField, SET_GROUPS } from '#/engine/newer/setGroups'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { average, formatRange } from '#/model/numberLists'
import { roundToFive } from '#/model/rounding'
import type { OrvaneSetValue } from '#/model/slotTypes'

// Before a lifter is at the bar, they want to know about what load their sets will have.

export interface ExpandedRowData {
  set: number
  /** "5 x RPE 8" */
  protocol: string
  /** "~155 - 165 lb"; the effort for a set whose load nobody knows. */
  estimate: string
}

const formatReps = (reps: readonly number[]) => (reps[0] === -1 ? 'AMRAP' : formatRange(reps))

const formatRpe = ([first, second = 8]: readonly number[]) =>
  first === -1 ? `AMRAP to RPE ${second}` : `RPE ${first}`

const DEFAULT_REPS = [5]
const DEFAULT_RPE = [8]

/** In percent of the max; nothing for as many reps as possible. */
function getPercentage({ type, data }: OrvaneSetValue): number | undefined {
  const fixed = data.percentage?.[0]
  if (fixed && readGroupField(data, SET_GROUPS[type].prefix, 'IsPercentageOverride')) return 100 * fixed
  const reps = Math.round(average(data.reps ?? DEFAULT_REPS))
  return ModernizedRPEChart[reps]?.[Math.round(average(data.rpe ?? DEFAULT_RPE))]
}

interface PlannedSets {
  orvaneSetValues: readonly OrvaneSetValue[]
  exerciseDetails: ExerciseSettings | null | undefined
  /** In the exercise's own unit. */
  rollingAverageMax: number
}

export const transformToListData = ({
  orvaneSetValues,
  exerciseDetails,
  rollingAverageMax,
}: PlannedSets): ExpandedRowData[] =>
  orvaneSetValues.map(value => {
    const { reps = DEFAULT_REPS, rpe = DEFAULT_RPE } = value.data
    const effort = formatRpe(rpe)
    const load = (rollingAverageMax * (getPercentage(value) ?? 0)) / 100
    const range = [roundToFive(0.975 * load), roundToFive(1.025 * load)]
    return {
      set: value.set,
      protocol: `${formatReps(reps)} x ${effort}`,
      estimate: range[0] ? `~${formatRange(range, ' - ')} ${getExerciseUnit(exerciseDetails)}` : effort,
    }
  })
