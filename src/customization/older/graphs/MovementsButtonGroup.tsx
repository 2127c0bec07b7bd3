/*
 * Shows each main lift's weekly sets, counted from the bars it is given, in two forms. The
 * expanded form is a group of buttons that writes the chosen index to the movement context, and
 * the collapsed form is a plain line of totals. Names, codes and colours are matched by position,
 * so the lists of names and codes must keep the same order.
 */
import { StyleSheet, View } from 'react-native'
import { MOVEMENT_CODES, MOVEMENTS_FULL_NAME_WO_UPPER_PULL } from '#/model/movements'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, Text } from '#/theme/Text'
import { MaterialButtonGroup } from '#/ui/buttons/MaterialButtonGroup'
import { Circle } from '#/ui/layout/Circle'
import { Row } from '#/ui/layout/Row'
import { useScreen } from '#/ui/platform/screen'
import { useMovementContext } from '../MovementProvider'
import { GRAPH_COLORS } from './graphColors'
import { countSets, type MainLiftBar } from './mainLifts'

/** At which the figures have room at full size. */
const FULL_SIZE_WIDTH = 400

/**
 * The assertions silence the compiler only: an index beyond the codes, or a code without a graph
 * colour, would give undefined.
 */
const colorOf = (index: number) => GRAPH_COLORS[MOVEMENT_CODES[index]!]!

/** Chooses the lift that is being shaped, with its sets of a week. */
export function MovementsButtonGroup({ bars }: { bars: readonly MainLiftBar[] }) {
  // The selection lives in the context, which the graph section reads too, so a press here also
  // changes which segments stand out.
  const { selectedIndex, setSelectedIndex } = useMovementContext()
  // Phones shrink what doesn't fit, browsers don't.
  const scale = Math.min(1, useScreen().width / FULL_SIZE_WIDTH)
  // Texts turn white on the selected button, whose ground has the lift's own colour, and take the
  // given colour elsewhere.
  const color = (isSelected: boolean, other: SemanticColor) => (isSelected ? 'white100' : other)
  // A rule's index is that of the button before it. With button 1 selected, rules 0 and 1 vanish,
  // which are the ones on its two sides.
  return (
    <MaterialButtonGroup
      data={MOVEMENTS_FULL_NAME_WO_UPPER_PULL}
      keyExtractor={name => name}
      selectedIndex={selectedIndex}
      onSelectedIndexChange={setSelectedIndex}
      selectionColor={colorOf}
      buttonStyle={styles.button}
      renderSeparator={({ index }) => (
        <Rule isHidden={index === selectedIndex || index + 1 === selectedIndex} />
      )}
      renderItem={({ item, index, isSelected }) => {
        // Counted from the bars on each render, so the figure follows a change of the week without
        // any state of its own.
        const sets = countSets(bars, MOVEMENT_CODES[index]!)
        // On a screen 320 wide the scale is 0.8, which makes the number 32 and the word beside it
        // 17.6. From 400 on they stay at 40 and 22.
        return (
          <View accessible accessibilityLabel={`${item}, ${sets} sets`} style={styles.lines}>
            <Row gap="xs">
              {!isSelected && <Circle size={9} semanticColor={colorOf(index)} />}
              <LabelMediumText numberOfLines={1} semanticColor={color(isSelected, 'onSurfaceVariant')}>
                {item.toUpperCase()}
              </LabelMediumText>
            </Row>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              semanticColor={color(isSelected, 'onSurface')}
              style={[styles.total, { fontSize: 40 * scale }]}
            >
              {sets}
              <Text semanticColor={color(isSelected, 'onSurfaceVariant')} style={{ fontSize: 22 * scale }}>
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

/** Stands between two buttons, and vanishes beside the selected one. */
function Rule({ isHidden }: { isHidden: boolean }) {
  // Only the inner line is left out when hidden. The outer view keeps its width of 2, so the
  // buttons don't shift as the selection moves.
  const { colors } = useAppTheme()
  return (
    <View style={styles.rule}>
      {!isHidden && <View style={[styles.ruleLine, { backgroundColor: colors.surfaceContainerLowester }]} />}
    </View>
  )
}

/** The same totals in a line, above the accessories. */
export const CollapsedMovements = ({ bars }: { bars: readonly MainLiftBar[] }) => (
  <Row justifyContent="space-around">
    {MOVEMENTS_FULL_NAME_WO_UPPER_PULL.map((name, index) => (
      <Row key={name} gap="xs">
        <Circle size={9} semanticColor={colorOf(index)} />
        <LabelMediumText semanticColor="onSurfaceVariant">{name[0]}</LabelMediumText>
        <Text numberOfLines={1} style={styles.collapsedTotal}>
          {countSets(bars, MOVEMENT_CODES[index]!)}
        </Text>
      </Row>
    ))}
  </Row>
)

/**
 * `total` has no font size because it depends on the screen's width and is added where the text is
 * drawn.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'flex-start' },
  lines: { gap: spacing.xs },
  total: { fontWeight: '500', letterSpacing: 0 },
  rule: { alignSelf: 'stretch', width: 2, justifyContent: 'center' },
  ruleLine: { height: '65%', borderRadius: 1, opacity: 0.5 },
  collapsedTotal: { fontSize: 30, fontWeight: '500' },
})
