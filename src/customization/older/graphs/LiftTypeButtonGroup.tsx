/*
 * Lets the lifter switch between the lift types, with the selection held in a context so that
 * other components follow it.
 */
import { StyleSheet } from 'react-native'
import { Text } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { LIFT_TYPES, useLiftTypeContext } from '../LiftTypeProvider'

export function LiftTypeButtonGroup() {
  // The index is a position in `LIFT_TYPES`, so the buttons must keep that list's order.
  const { selectedIndex, setSelectedIndex } = useLiftTypeContext()
  return (
    <MaterialButtonGroup
      data={LIFT_TYPES}
      keyExtractor={type => type}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
      renderItem={({ item, isSelected }) => (
        <Text
          semanticColor={isSelected ? 'onSecondaryContainer' : 'onSurface'}
          style={[styles.label, isSelected && styles.selected]}
        >
          {item}
        </Text>
      )}
    />
  )
}

/**
 * `selected` comes later in the style array, so its weight overrides that of `label`.
 */
const styles = StyleSheet.create({
  label: { fontSize: 14, letterSpacing: 0, fontWeight: '400' },
  selected: { fontWeight: '600' },
})
