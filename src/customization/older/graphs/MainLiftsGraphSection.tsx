import { MOVEMENTS_FULL_NAME_WO_UPPER_PULL } from '#/model/movements'
import { LabelMediumText } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { useMovementContext } from '../MovementProvider'

/** The block's week, and the lift that is being shaped. */
export function MainLiftsGraphSection() {
  const { selectedIndex, setSelectedIndex } = useMovementContext()
  return (
    <MaterialButtonGroup
      data={MOVEMENTS_FULL_NAME_WO_UPPER_PULL}
      keyExtractor={name => name}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
      renderItem={({ item }) => <LabelMediumText>{item}</LabelMediumText>}
    />
  )
}
