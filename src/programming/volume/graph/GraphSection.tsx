/*
 * Puts the summary above the graph and gives both the same days, so that they agree. VolumeGraph
 * hands the props of a chip to `renderChip`, which draws a Chip with them.
 */
import { View } from 'react-native'
import type { MicrocycleDayData } from '#/engine/split/microcycle'
import { spacing } from '#/theme/spacing'
import { SetDetails } from '../SetDetails'
import { Chip } from './Chip'
import { VolumeGraph } from './VolumeGraph'

interface GraphSectionProps {
  data: readonly MicrocycleDayData[]
  selectedAccessory: string
}

/** A training week, under what the adjusted movement comes to in it. */
export function GraphSection({ data, selectedAccessory }: GraphSectionProps) {
  return (
    <View style={{ gap: spacing.sm }}>
      <SetDetails data={data} selectedAccessory={selectedAccessory} />
      <VolumeGraph data={data} renderChip={chip => <Chip {...chip} />} />
    </View>
  )
}
