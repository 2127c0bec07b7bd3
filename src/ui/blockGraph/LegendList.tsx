/*
 * Draws one row per movement with its weekly count and lets a row be picked to highlight that
 * movement. The selected index is held by the parent: it passes through `LegendList` into
 * `SingleSelect` and comes back through `onSelectedIndexChange`. A row's position in the list
 * serves as its movement index, both for selecting and for counting. Each count comes from the
 * block where it has one, otherwise from the containers in the graph data.
 */
import { StyleSheet, View } from 'react-native'
import type { MicrocycleGraphDay } from '#/model/microcycleGraph'
import { getMovementIndexFromCode } from '#/model/orvaneMovements'
import { useAppTheme } from '#/theme/appTheme'
import { SFCompactRounded } from '#/theme/fonts'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelMediumText, Text } from '#/theme/Text'
import { Circle } from '../layout/Circle'
import { SingleSelect } from '../selection/SingleSelect'

/** A record that knows how often the main lifts come in a week. */
export interface BlockFrequencies {
  /**
   * Each field is optional. One left out falls back to counting containers, while a 0 is kept and
   * shown as "0x".
   */
  squatFrequency?: number
  benchFrequency?: number
  deadliftFrequency?: number
}

/**
 * The colours come in two sets: `color` paints the dot of an unselected row, and the other three
 * apply only while the row is selected.
 */
interface Legend {
  label: string
  color: SemanticColor
  containerColor: SemanticColor
  selectedTextColor: SemanticColor
  selectedUnitColor: SemanticColor
  /**
   * Names the block field to read. Without it, as for accessories, the number can come only from
   * the graph data.
   */
  frequency?: keyof BlockFrequencies
}

/** In the order of the movement indices. */
const legends: readonly Legend[] = [
  {
    label: 'Squat',
    color: 'squatData',
    containerColor: 'squatContainer',
    selectedTextColor: 'onSquatContainer',
    selectedUnitColor: 'onSquatContainerSecondary',
    frequency: 'squatFrequency',
  },
  {
    label: 'Bench Press',
    color: 'benchData',
    containerColor: 'benchContainer',
    selectedTextColor: 'onBenchContainer',
    selectedUnitColor: 'onBenchContainerSecondary',
    frequency: 'benchFrequency',
  },
  {
    label: 'Deadlift',
    color: 'deadliftData',
    containerColor: 'deadliftContainer',
    selectedTextColor: 'onDeadliftContainer',
    selectedUnitColor: 'onDeadliftContainerSecondary',
    frequency: 'deadliftFrequency',
  },
  {
    label: 'Accessories',
    color: 'gray1',
    containerColor: 'gray1',
    selectedTextColor: 'white',
    selectedUnitColor: 'labelPrimary',
  },
]

interface LegendListProps {
  data: readonly MicrocycleGraphDay[]
  block?: BlockFrequencies
  includeAccessories: boolean
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** How often each movement comes in the week. A press leaves only its chips in colour, a second one all. */
export function LegendList({ data, block, includeAccessories, ...selection }: LegendListProps) {
  // One entry per container, not per day: a day with two squat containers adds the squat index
  // twice.
  const indices = data.flatMap(({ exercises }) =>
    exercises.map(({ movementCode }) => getMovementIndexFromCode(movementCode)),
  )
  // Zero becomes undefined, so a movement that is absent from the week gets a row without a number
  // instead of "0x".
  const count = (movement: number) => indices.filter(index => index === movement).length || undefined
  // Accessories must stay last in `legends`, since `slice(0, -1)` drops the last entry and the
  // other rows must keep their indices. For the number, `??` prefers the block: with
  // `squatFrequency` 3 and two squat containers the row says "3x", and without that field it says
  // "2x".
  return (
    <SingleSelect
      {...selection}
      allowsDeselect
      data={includeAccessories ? legends : legends.slice(0, -1)}
      keyExtractor={({ label }) => label}
      renderItem={({ item, index, isSelected }) => (
        <LegendRow
          {...item}
          isSelected={isSelected}
          timesPerWeek={(item.frequency && block?.[item.frequency]) ?? count(index)}
        />
      )}
      style={{ gap: spacing.xs }}
    />
  )
}

function LegendRow({
  label,
  color,
  containerColor,
  selectedTextColor,
  selectedUnitColor,
  isSelected,
  timesPerWeek,
}: Legend & { isSelected: boolean; timesPerWeek?: number }) {
  const { colors, cornerRadius } = useAppTheme()
  // A selected row is filled with its container colour, so the label, dot and unit all switch to
  // colours meant for that background.
  const textColor = isSelected ? selectedTextColor : 'labelPrimary'
  return (
    <View
      style={[
        styles.row,
        {
          borderRadius: cornerRadius.S,
          backgroundColor: colors[isSelected ? containerColor : 'fillQuaternary'],
        },
      ]}
    >
      <Circle size={10} semanticColor={isSelected ? selectedTextColor : color} />
      <LabelMediumText semanticColor={textColor} style={styles.label}>
        {label}
      </LabelMediumText>
      {timesPerWeek !== undefined && (
        <Text semanticColor={textColor} style={styles.value}>
          {timesPerWeek}x
          <Text semanticColor={isSelected ? selectedUnitColor : 'labelSecondary'} style={styles.unit}>
            /WK
          </Text>
        </Text>
      )}
    </View>
  )
}

/**
 * Shared by the value and its smaller unit, so that both keep the same typeface and differ only in
 * size and colour.
 */
const number = { fontFamily: SFCompactRounded.Medium500, fontWeight: '500' } as const

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 19 + 2 * spacing.s, // also without a value
    padding: spacing.s,
  },
  label: { flex: 1 },
  value: { ...number, fontSize: 16 },
  unit: { ...number, fontSize: 13 },
})
