import { View } from 'react-native'
import type { MicrocycleDayData } from '#/engine/split/microcycle'
import { spacing } from '#/theme/spacing'
import { useExerciseCodeContext } from '../ExerciseCodeProvider'
import { useMovementIndexContext } from '../MovementIndexProvider'
import { SetDetails } from '../SetDetails'
import { Chip } from './Chip'
import { chooseFullChips } from './chipLayout'
import { VolumeGraph } from './VolumeGraph'

interface GraphSectionProps {
  data: readonly MicrocycleDayData[]
  selectedAccessory: string
  /** How high the bars may get. */
  room: number
}

/** A training week, under what the adjusted movement comes to in it. */
export function GraphSection({ data, selectedAccessory, room }: GraphSectionProps) {
  const { movementIndex } = useMovementIndexContext()
  const { code } = useExerciseCodeContext()
  return (
    <View style={{ gap: spacing.sm }}>
      <SetDetails data={data} selectedAccessory={selectedAccessory} />
      <VolumeGraph
        data={data}
        isFull={chooseFullChips(data, { movementIndex, code }, room)}
        renderChip={chip => <Chip {...chip} />}
      />
    </View>
  )
}
