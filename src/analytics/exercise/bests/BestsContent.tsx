/*
 * Gathers an exercise's records in the chosen period and shows them in three sections: the actual
 * max, the estimated max and the records by rep count. Two lists feed them all: the heaviest sets
 * and the estimated maxes, both cut to the same period. The estimated ones are also given the
 * heaviest sets, from which their descriptions are made. Everything is derived on each render, so
 * a new interval or new sets need no further step.
 */
import { RegularContent } from '../../kit/blocks'
import { useInterval } from '../../kit/useInterval'
import { Ostrel } from './Ostrel'
import { BestsHeader } from './BestsHeader'
import {
  createRepsMaxIndex,
  formatRepLoadDateDataWithHeaviestDescriptionAndSets,
  getMaxLoadData,
  getTopThree,
  getTopThreeEstimatedWithHeaviestDescription,
  groupByRep,
  mergeActualAndEstimated,
  splitLoad,
  type TopThreeEntry,
} from './repRecords'
import { RepPRs } from './RepPRs'
import { findRecords, getPeriodStart } from '../tabs/loggedRecords'
import type { TabContentProps } from '../tabs/TabContentProps'

/** Sets of one day with the same weight are one record. */
const withoutRepeated = (entries: readonly TopThreeEntry[]) =>
  entries.filter(
    ({ value, longDate }, index) =>
      entries.findIndex(other => other.value === value && other.longDate === longDate) === index,
  )

/** What the lifter has lifted at most in the chosen period, and what their sets point to. */
export function BestsContent({ intervalKey, exercise }: TabContentProps) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  // One start for both lists, so that actual and estimated maxes cover the same days.
  const start = getPeriodStart(intervalSelectedIndex)
  // Sets without weight are left out here, as they would otherwise stand as records of 0.
  const heaviest = findRecords(exercise?.heaviest, start).filter(({ weightKG }) => weightKG > 0)
  const estimated = findRecords(exercise?.highestEstimatedMaxes, start)

  // `withoutRepeated` keeps the first of equal entries: 100 kg twice on one day and then 95 kg
  // become 100 kg and 95 kg. What was ranked first thus stays at index 0, where the max is read
  // below.
  const topThree = withoutRepeated(getTopThree(heaviest))
  const topThreeEstimated = withoutRepeated(getTopThreeEstimatedWithHeaviestDescription(estimated, heaviest))
  // Splits the text of the best entry into number and unit, which the header styles apart. Without
  // an entry it gets undefined.
  const actualMax = splitLoad(topThree[0]?.value)
  const estimatedMax = splitLoad(topThreeEstimated[0]?.value)
  // Built once and used twice below: alone for the actual maxes, and merged with the estimated
  // ones.
  const repMaxes = createRepsMaxIndex(heaviest)
  return (
    <RegularContent>
      <BestsHeader value={actualMax.value} unitType={actualMax.unitType} TOP_THREE_HEAVIEST_DATA={topThree} />
      <Ostrel
        value={estimatedMax.value}
        unitType={estimatedMax.unitType}
        TOP_THREE_HIGHTEST_ESTIMATED_DATA={topThreeEstimated}
      />
      <RepPRs
        exercise={exercise}
        REP_MAXES_ONE_TO_TEN={getMaxLoadData(repMaxes)}
        REP_MAXES_ONE_TO_TEN_ENTIRE_LIST_MERGED={mergeActualAndEstimated(
          repMaxes,
          createRepsMaxIndex(estimated),
        )}
        highestEstimatedMaxesWithHeaviestDescriptionAndSetsFormatted={groupByRep(
          formatRepLoadDateDataWithHeaviestDescriptionAndSets(estimated, heaviest),
        )}
        intervalKey={intervalKey}
      />
    </RegularContent>
  )
}
