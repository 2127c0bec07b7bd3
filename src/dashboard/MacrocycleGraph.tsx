/*
 * Draws the card with the graph of the whole program. The weeks to mark come from the active
 * week's context and the engine from the stored program, while the chosen lift is kept here and
 * passed on to the graph.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { MacrocycleGraphType } from '#/data/macrocycle'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useTypedSelector } from '#/state/store'
import { MacrocycleVolumeIntensityGraph } from '#/training/macrocycle/MacrocycleVolumeIntensityGraph'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { CardHeader } from './CardHeader'
import { GraphTypeButton } from './GraphTypeButton'

/**
 * The order is that of the buttons. The first of each pair goes to the graph, the second is what
 * the lifter reads.
 */
const graphTypes: readonly [MacrocycleGraphType, label: string][] = [
  ['all', 'All'],
  ['squat', 'Squat'],
  ['bench', 'Bench'],
  ['deadlift', 'Deadlift'],
]

/** Where in the program the shown week lies. `focusedBlock` is the name of a block to light up alone. */
export function MacrocycleGraph({ focusedBlock }: { focusedBlock?: string }) {
  // The two can differ, so the graph gets both. Without an active week its start and date are
  // undefined.
  const { currentWeek, activeWeek } = useActiveWeekContext()
  // The lift buttons are drawn only for a known engine other than 'orvane', so they don't flash up
  // while the engine is still unknown.
  const engine = useTypedSelector(state => selectProgramData(state)?.zandrelEngine)
  // Starts with all lifts, and stays there where no buttons are drawn to change it.
  const [graphType, setGraphType] = useState<MacrocycleGraphType>('all')
  return (
    <MaterialCard gap="m">
      <CardHeader icon="bar-chart-4" iconVariant="gestalt" title="Macrocycle" />
      {engine && engine !== 'orvane' && (
        <View role="radiogroup" aria-label="Lift" style={styles.graphTypes}>
          {graphTypes.map(([type, label]) => (
            <GraphTypeButton key={type} isActive={type === graphType} onPress={() => setGraphType(type)}>
              {label}
            </GraphTypeButton>
          ))}
        </View>
      )}
      <MacrocycleVolumeIntensityGraph
        currentWeek={currentWeek}
        activeWeek={activeWeek?.startingWeek}
        expectedDate={activeWeek?.expectedDate}
        {...{ graphType, focusedBlock }}
      />
    </MaterialCard>
  )
}

const styles = StyleSheet.create({
  graphTypes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
})
