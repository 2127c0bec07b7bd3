/*
 * Shows how the lifts of the whole history divide among the four movements, as one stacked bar
 * with a sentence about the leading one. The weekly volumes are added up first, then each
 * movement's total becomes a whole percentage that serves both the bar and the choice of the
 * leader. Pressing the card opens the totals sheet at its volume page.
 */
import { useRef } from 'react'
import { BodyText1 } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { EmptyChartData } from '../kit/blocks'
import { HorizontalStackedBarChart } from '../kit/charts/HorizontalStackedBarChart'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { useAnalytics } from '../state/useAnalytics'
import { selectWeekVolumes } from './selectors'
import { TotalBottomSheet } from './TotalBottomSheet'
import { calculateTotalForAllWeeks } from './weekVolume'

const TITLE = { icon: 'grid-14', title: 'VOLUME DISTRIBUTION' } as const

/**
 * The movement is the key into the totals, while the label is only shown, so the two may differ as
 * they do for the bench.
 */
const LIFTS = [
  { movement: 'SQ', label: 'SQ', name: 'Squat', color: 'primaryDataMiddle' },
  { movement: 'BN', label: 'BP', name: 'Bench', color: 'secondaryDataMiddle' },
  { movement: 'DL', label: 'DL', name: 'Deadlift', color: 'tertiaryDataMiddle' },
  { movement: 'OP', label: 'OP', name: 'Overhead Press', color: 'quaternaryDataHighest' },
] as const

/** The lifts' shares of all that was ever trained. */
export function VolumeDistribution() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const weeks = useAnalytics(selectWeekVolumes)
  if (!weeks) return <LoadingCard {...TITLE} />
  const totals = calculateTotalForAllWeeks(weeks)
  const segments = LIFTS.map(lift => ({
    ...lift,
    value: totals.total && Math.round((totals[lift.movement] / totals.total) * 100),
  }))
  // Compares the rounded shares, and on a tie the later lift in the list wins. If even the leader
  // has 0, nothing was logged and the empty notice is shown.
  const leading = segments.reduce((most, segment) => (segment.value >= most.value ? segment : most))
  return (
    <>
      <TitledCard {...TITLE} onPress={() => sheet.current?.present()}>
        <HorizontalStackedBarChart data={segments} backgroundColor="surfaceContainerHighest" />
        {leading.value > 0 ? (
          <BodyText1>{leading.name} takes up the majority of your volume by number of lifts.</BodyText1>
        ) : (
          <EmptyChartData />
        )}
      </TitledCard>
      <TotalBottomSheet ref={sheet} intervalKey="Intensity" initialContent="Volume" />
    </>
  )
}
