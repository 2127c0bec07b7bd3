import { LabelMediumText } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { LIFT_TYPES, useLiftTypeContext } from '../LiftTypeProvider'

export function LiftTypeButtonGroup() {
  const { selectedIndex, setSelectedIndex } = useLiftTypeContext()
  return (
    <MaterialButtonGroup
      data={LIFT_TYPES}
      keyExtractor={type => type}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
      renderItem={({ item, isSelected }) => (
        <LabelMediumText semanticColor={isSelected ? 'onSecondaryContainer' : 'onSurface'}>
          {item}
        </LabelMediumText>
      )}
    />
  )
}
