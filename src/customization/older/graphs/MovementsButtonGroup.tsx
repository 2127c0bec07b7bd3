import { StyleSheet, View } from 'react-native'
import { MOVEMENT_CODES, MOVEMENTS_FULL_NAME_WO_UPPER_PULL } from '#/model/movements'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, Text } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { Circle } from '#/ui/layout/Circle'
import { Row } from '#/ui/layout/Row'
import { useMovementContext } from '../MovementProvider'
import { GRAPH_COLORS } from './graphColors'
import { countSets, type MainLiftBar } from './mainLifts'

const colorOf = (index: number) => GRAPH_COLORS[MOVEMENT_CODES[index]!]!

/** Chooses the lift that is being shaped, with its sets of a week. */
export function MovementsButtonGroup({ bars }: { bars: readonly MainLiftBar[] }) {
  const { selectedIndex, setSelectedIndex } = useMovementContext()
  return (
    <MaterialButtonGroup
      data={MOVEMENTS_FULL_NAME_WO_UPPER_PULL}
      keyExtractor={name => name}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
      selectionColor={colorOf}
      renderItem={({ item, index, isSelected }) => {
        const sets = countSets(bars, MOVEMENT_CODES[index]!)
        return (
          <View accessible accessibilityLabel={`${item}, ${sets} sets`} style={styles.button}>
            <Row gap="xs">
              {!isSelected && <Circle size={9} semanticColor={colorOf(index)} />}
              <LabelMediumText numberOfLines={1} semanticColor={isSelected ? 'white100' : 'onSurfaceVariant'}>
                {item.toUpperCase()}
              </LabelMediumText>
            </Row>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              semanticColor={isSelected ? 'white100' : 'onSurface'}
              style={styles.total}
            >
              {sets}
              <Text semanticColor={isSelected ? 'white100' : 'onSurfaceVariant'} style={styles.unit}>
                {' '}
                sets
              </Text>
            </Text>
          </View>
        )
      }}
    />
  )
}

/** The same totals in a line, above the accessories. */
export const CollapsedMovements = ({ bars }: { bars: readonly MainLiftBar[] }) => (
  <Row justifyContent="space-around">
    {MOVEMENTS_FULL_NAME_WO_UPPER_PULL.map((name, index) => (
      <Row key={name} gap="xs">
        <Circle size={9} semanticColor={colorOf(index)} />
        <LabelMediumText semanticColor="onSurfaceVariant">{name[0]}</LabelMediumText>
        <Text style={styles.collapsedTotal}>{countSets(bars, MOVEMENT_CODES[index]!)}</Text>
      </Row>
    ))}
  </Row>
)

const styles = StyleSheet.create({
  button: { width: '100%', gap: spacing.xs, padding: spacing.xs },
  total: { fontSize: 32, lineHeight: 38, fontWeight: '500', fontVariant: ['tabular-nums'] },
  unit: { fontSize: 16, fontWeight: '500' },
  collapsedTotal: { fontSize: 24, fontWeight: '500' },
})
