import { describeOrvaneReps } from '#/engine/repsText'
import type { OrvaneSetValue } from '#/model/slotTypes'
import type { NewerSetRow } from '#/program/day/useOrvaneSetValues'
import { useTypedSelector } from '#/state/store'
import { getNewerLogParams, type CardPlace } from './logParams'
import { SetRow } from './SetRow'
import { describeLoggedSet } from './setTexts'

interface OrvaneSingleSetListProps {
  rows: readonly NewerSetRow[]
  place: CardPlace
  /** The number of the set to do now. */
  nextSet: number | undefined
}

const getBadge = ({ type, set }: OrvaneSetValue): string =>
  ({ topSet: 'T', intermediateSet: 'I', lastSet: 'L', workSet: String(set) })[type]

const getPercent = ({ data }: OrvaneSetValue) => `${Math.round(100 * (data.percentage?.[0] ?? 0))}%`

function getEffort({ set, rpe, isAboveRpe10, isUsingPercentageOverride }: NewerSetRow): string {
  if (isAboveRpe10) return '> RPE 10'
  return isUsingPercentageOverride ? getPercent(set) : rpe
}

/** Before a load is known, "0 kg" would say nothing. */
const getPlannedLoads = ({ range }: NewerSetRow) =>
  range?.startsWith('0 ') ? undefined : (range ?? undefined)

/** The newer engine's sets. */
export function OrvaneSingleSetList({ rows, place, nextSet }: OrvaneSingleSetListProps) {
  const { lift, exerciseDetails } = place
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  return rows.map(row => {
    const { set } = row
    const logged = lift.performance?.[set.set]
    const isNext = set.set === nextSet
    const isOpen = set.data.reps?.[0] === -1
    const effort = getEffort(row)
    const percent = getPercent(set)
    const showsPercent = isNext && !isOpen && effort !== percent
    return (
      <SetRow
        key={set.set}
        badge={getBadge(set)}
        title={describeOrvaneReps(set.data, exerciseDetails?.style)}
        detail={showsPercent ? `${effort} • ${percent}` : effort}
        plan={getPlannedLoads(row)}
        logged={logged && describeLoggedSet(logged, exerciseDetails, !!lift.isAccessory, exercises)}
        isNext={isNext}
        logParams={getNewerLogParams(place, row)}
      />
    )
  })
}
