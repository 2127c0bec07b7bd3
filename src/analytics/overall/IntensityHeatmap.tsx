/*
 * Shows a card with a lift filter, the heat grid and a legend for its colours. The choice is kept
 * as a position in FILTERS: the buttons set it, and the grid receives the filter found there
 * together with the number of weeks. Until the workout history has arrived, a loading card takes
 * its place.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Gradient } from '#/theme/gradients'
import { LabelSmallText } from '#/theme/Text'
import { AlignCenter } from '#/ui/layout/AlignCenter'
import { LinearGradient } from '#/ui/layout/LinearGradient'
import { Row } from '#/ui/layout/Row'
import { SegmentedButtons } from '#/ui/selection/SegmentedButtons'
import { Card } from '../kit/Card'
import { CardTitle, LoadingCard } from '../kit/TitledCard'
import { selectWorkoutHistory } from '#/program/documents/workoutHistory'
import { useAnalytics } from '../state/useAnalytics'
import type { LiftFilter } from './heatMap'
import { IntensityHeatmapGrid } from './IntensityHeatmapGrid'

const FILTERS: readonly { label: string; filter: LiftFilter }[] = [
  { label: 'All', filter: 'ALL' },
  { label: 'SQ', filter: 'SQ' },
  { label: 'BN', filter: 'BN' },
  { label: 'DL', filter: 'DL' },
]
/**
 * Made from FILTERS so that both lists keep one order: position 2 is the button BN and also the
 * filter BN.
 */
const LABELS = FILTERS.map(({ label }) => label)

const TITLE = { icon: 'compass', title: 'INTENSITY HEATMAP' } as const

interface IntensityHeatmapProps {
  /** In weeks. */
  intervalSelectedIndex?: number
  /**
   * Matters only once the history is there; the loading card is given the title either way.
   */
  showHeader?: boolean
}

/** How often the lifter has trained at which repetitions and RPE. */
export function IntensityHeatmap({ intervalSelectedIndex = 12, showHeader = false }: IntensityHeatmapProps) {
  // Tells a history that has not arrived from an empty one, which still gets the card with its
  // filter and grid.
  const isLoaded = useAnalytics(state => selectWorkoutHistory(state) !== undefined)
  const [selected, setSelected] = useState(0)
  if (!isLoaded) return <LoadingCard {...TITLE} />
  return (
    <Card>
      {showHeader && <CardTitle {...TITLE} />}
      <SegmentedButtons
        accessibilityLabel="Lift"
        data={LABELS}
        selectedIndex={selected}
        onSelectedIndexChange={setSelected}
      />
      <AlignCenter>
        <IntensityHeatmapGrid
          intervalIndex={intervalSelectedIndex}
          movementFilter={FILTERS[selected]!.filter}
        />
      </AlignCenter>
      <Legend />
    </Card>
  )
}

/**
 * Written apart from the HEAT colours of the grid, so a new palette has to be entered in both
 * places.
 */
const FREQUENCY: Gradient = { angle: -90, colors: ['#FF6161', '#61B3FF'], locations: [0, 1] }

const Legend = () => (
  <Row>
    <LabelSmallText>Less Frequent</LabelSmallText>
    <LinearGradient customGradient={FREQUENCY} style={styles.frequency} />
    <LabelSmallText>More Frequent</LabelSmallText>
  </Row>
)

const styles = StyleSheet.create({
  frequency: { flex: 1, height: 4, borderRadius: 2 },
})
