/*
 * Builds the volume page of the totals sheet for one chosen period. A single call of
 * summarizeVolume supplies everything the sections show: the points for the chart of lifts, the
 * repetitions of each lift for the distribution, and the tonnage of this period and the one before
 * for the comparison. The unit preference affects only the tonnage, since the other sections count
 * repetitions.
 */
import { exerciseNiceNames } from '#/model/movements'
import { average } from '#/model/numberLists'
import { useAppTheme } from '#/theme/appTheme'
import { BodyText1 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { SheetValue } from '../kit/SheetValue'
import { TitledSection } from '../kit/TitledSection'
import { UnitOption } from '../exercise/tabs/UnitOption'
import { useAnalyticsUnit } from '../exercise/tabs/useProfileUnitSelectionPreference'
import { AboutVolume, OneMonthComparisonChart } from '../exercise/tabs/VolumeSections'
import { HighlightedContent, RegularContent } from '../kit/blocks'
import { AreaChart } from '../kit/charts/AreaChart'
import { HorizontalStackedBarChart } from '../kit/charts/HorizontalStackedBarChart'
import { intervalIndexToComparisonString, type AnalyticsInterval, type ChartPoint } from '../kit/periods'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
import { useAnalytics } from '../state/useAnalytics'
import type { VolumeMovement } from './mainLifts'
import { chooseAxisInterval, summarizeVolume } from './periodVolume'
import { selectVolumeSets } from './selectors'
import { sum } from './sum'

interface NumberOfLiftsProps {
  intervalSelectedIndex: AnalyticsInterval
  points: readonly ChartPoint[]
}

function NumberOfLifts({ intervalSelectedIndex, points }: NumberOfLiftsProps) {
  const { colors } = useAppTheme()
  // An empty period is treated as a single zero. Without it Math.max and Math.min would return
  // -Infinity and Infinity, which would end up in the description and in the choice of the axis
  // interval.
  const values = points.length ? points.map(({ value }) => value) : [0]
  // Taken over the chart's points and not over sets: points of 10 and 20 repetitions give H: 20,
  // L: 10 and an average of 15.0.
  const [highest, lowest] = [Math.max(...values), Math.min(...values)]
  return (
    <HighlightedContent>
      <SheetValue
        value={average(values).toFixed(1)}
        suffix="Reps"
        description={`Number of Lifts (NL)\nH: ${highest} L: ${lowest}`}
      />
      <AreaChart
        intervalSelectedIndex={intervalSelectedIndex}
        data={points}
        yAxisInterval={chooseAxisInterval(highest)}
        accessibilityLabel="Number of lifts"
        curveColor={colors.onSurfaceVariant} // on a light card the top of the area is white on white
      />
    </HighlightedContent>
  )
}

/**
 * The label is also the key under which a lift's repetitions are looked up, so it cannot be
 * reworded freely. The order decides which lift is named on a tie.
 */
const LIFTS = [
  { label: 'SQ', name: exerciseNiceNames.SQ, color: 'primaryDataMiddle' },
  { label: 'BN', name: exerciseNiceNames.BN, color: 'secondaryDataMiddle' },
  { label: 'DL', name: exerciseNiceNames.DL, color: 'tertiaryDataMiddle' },
  { label: 'OP', name: 'Overhead press', color: 'quaternaryDataMiddle' },
] as const

function Distribution({ reps }: { reps: Record<VolumeMovement, number> }) {
  const segments = LIFTS.map(lift => ({ ...lift, value: reps[lift.label] }))
  const total = sum(Object.values(reps))
  // The strict comparison keeps the earlier lift when two are equal. With no repetitions at all
  // this is the first one, SQ, but the text below then does not name it.
  const leading = segments.reduce((most, segment) => (segment.value > most.value ? segment : most))
  // Without repetitions this divides zero by zero and becomes "NaN", so it may be used only behind
  // the check for a positive total. With 30 of 40 repetitions it is "75".
  const share = ((leading.value / total) * 100).toFixed(0)
  return (
    <TitledSection title="Volume Distribution">
      <MaterialCard gap="m">
        <BodyText1>
          {total > 0
            ? `${share}% of training sessions are from ${leading.name?.toLowerCase()}.`
            : 'No workouts logged during this time period'}
        </BodyText1>
        <HorizontalStackedBarChart
          data={segments}
          backgroundColor="surfaceContainerHighest"
          height={24}
          barBorderRadius={4}
        />
      </MaterialCard>
    </TitledSection>
  )
}

/** How much work the main lifts were in the chosen period. */
export function VolumeBottomSheetContent({ intervalKey }: { intervalKey: IntervalKey }) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const unit = useAnalyticsUnit()
  // The selector's result is passed on as it is, even before there is one, so summarizeVolume has
  // to cope with a missing list.
  const { points, reps, tonnage, previousTonnage } = summarizeVolume(
    useAnalytics(selectVolumeSets),
    intervalSelectedIndex,
  )
  return (
    <>
      <NumberOfLifts intervalSelectedIndex={intervalSelectedIndex} points={points} />
      <RegularContent>
        <Distribution reps={reps} />
        <OneMonthComparisonChart
          comparisonTimeFrame={intervalIndexToComparisonString(intervalSelectedIndex)}
          current={tonnage[unit]}
          previous={previousTonnage[unit]}
          unit={unit}
        />
        <AboutVolume />
        <UnitOption />
      </RegularContent>
    </>
  )
}
