import { View } from 'react-native'
import type { MicrocycleDayData } from '#/engine/split/microcycle'
import { spacing } from '#/theme/spacing'
import { SetDetails } from '../SetDetails'
import { Chip } from './Chip'
import { VolumeGraph } from './VolumeGraph'

interface GraphSectionProps {
  data: readonly MicrocycleDayData[]
  selectedAccessory: string
  showAllFullHeight?: boolean
  blockFullName?: string
}

/** A training week, under what the adjusted movement comes to in it. */
export const GraphSection = ({
  data,
  selectedAccessory,
  showAllFullHeight = false,
  blockFullName,
}: GraphSectionProps) => (
  <View style={{ gap: spacing.sm }}>
    <SetDetails data={data} selectedAccessory={selectedAccessory} blockFullName={blockFullName} />
    <VolumeGraph data={data} showAllFullHeight={showAllFullHeight} renderChip={chip => <Chip {...chip} />} />
  </View>
)
