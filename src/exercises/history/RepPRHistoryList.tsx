/*
 * Lists the heaviest sets of one rep count with their load, RPE and age. It keeps no state and
 * works the list out from its props on each render, so a new count or unit shows at once.
 */
import { Fragment } from 'react'
import type { WeightUnit } from '#/model/exerciseTypes'
import { BodyText2, BodyText3, LabelLargeText } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Column } from '#/ui/layout/Column'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import { Row } from '#/ui/layout/Row'
import { countDaysSince, describeDaysAgo } from './ages'
import { formatLoad, getWeight, type PerformancePoint } from './loggedSets'

/**
 * At most so many sets are shown.
 */
const COUNT = 10

interface RepPRHistoryListProps {
  /**
   * May hold sets of other rep counts and in any order; both are dealt with here.
   */
  performanceData: readonly PerformancePoint[]
  selectedRepCount: number
  units: WeightUnit
  title?: string
}

/** The heaviest sets of exactly so many reps. */
export function RepPRHistoryList({
  performanceData,
  selectedRepCount,
  units,
  title = 'Rep PR History',
}: RepPRHistoryListProps) {
  // The filter makes a new array, so sort, which works in place, doesn't touch the caller's data.
  // The cut comes last, or heavier sets further down would be lost. For 5 reps, sets of 100 x 5,
  // 110 x 3 and 105 x 5 leave 105 and then 100; equal loads keep the order they came in.
  const heaviest = performanceData
    .filter(({ reps }) => reps === selectedRepCount)
    .sort((a, b) => getWeight(b, units) - getWeight(a, units))
    .slice(0, COUNT)
  return (
    <Column gap="s" alignItems="stretch">
      <LabelLargeText>{`${title} (${selectedRepCount} Rep${selectedRepCount === 1 ? '' : 's'})`}</LabelLargeText>
      <MaterialCard noShadow gap="s" backgroundColor="surfaceContainerHigh">
        {!heaviest.length && <BodyText3>{`No ${selectedRepCount} rep performances found`}</BodyText3>}
        {heaviest.map((point, index) => {
          // Shown alone and again in the line below, where the RPE is a dash if it is 0 or wasn't
          // given.
          const load = `${formatLoad(getWeight(point, units), units)} ${units}`
          return (
            <Fragment key={index}>
              {index > 0 && <HorizontalLine semanticColor="outlineVariant" />}
              <Row justifyContent="space-between">
                <Column style={{ flexShrink: 1 }}>
                  <BodyText2>{load}</BodyText2>
                  <BodyText3 semanticColor="onSurfaceVariant">
                    {`${selectedRepCount} x ${load} @ RPE ${point.RPE || '-'}`}
                  </BodyText3>
                </Column>
                <BodyText3 semanticColor="onSurfaceVariant">
                  {describeDaysAgo(countDaysSince(point.date))}
                </BodyText3>
              </Row>
            </Fragment>
          )
        })}
      </MaterialCard>
    </Column>
  )
}
