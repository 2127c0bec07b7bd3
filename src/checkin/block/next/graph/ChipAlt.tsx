/*
 * Draws one container of a training day as a chip: a row with its name, then a row with the set
 * count of each exercise. The chip's height comes from numberOfExercises, while its rows come from
 * exerciseIndices, so the two must agree or rows are cut off or space stays empty. Warning and
 * selection together decide fill, border and shadow.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { isChipExpanded } from '#/programming/volume/chipStacks'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { getChipHeight, getWarning, ROW_HEIGHT } from './chipLayout'

interface ChipAltProps extends MicrocycleContainer {
  selectedMovementIndex: number
}

/** A container of a training day: its name, and the sets of each exercise. */
export function ChipAlt({ selectedMovementIndex, ...container }: ChipAltProps) {
  const { colors, cornerRadius } = useAppTheme()
  const { movementIndex, text, exerciseIndices } = container
  const warning = getWarning(container)
  const isHighlighted = movementIndex === selectedMovementIndex
  // A chip without a warning is raised only while it is selected. One with a warning can also be
  // raised when isChipExpanded says so for the current selection.
  const isRaised = isHighlighted || (warning && isChipExpanded(movementIndex, selectedMovementIndex))
  const shadow = warning ? colors[warning.border] : colors.shadow
  // Used only without a warning. A selected chip with a warning keeps its warning tint, and shows
  // the selection by its shadow and its darker label instead.
  const fill = isHighlighted ? colors.bgTertiary : 'transparent'
  return (
    <Animated.View
      style={[
        styles.chip,
        fade,
        {
          height: getChipHeight(container),
          borderRadius: cornerRadius.XXXS,
          backgroundColor: warning ? rgba(colors[warning.fill], 0.15) : fill,
          borderWidth: warning ? 1 : 0,
          borderColor: warning && colors[warning.border],
          boxShadow: isRaised ? `0 3px 8px ${rgba(shadow, 0.5)}` : undefined,
        },
      ]}
    >
      <LabelTextAlt isHighlighted={isHighlighted}>{text}</LabelTextAlt>
      <ExerciseDetailsAlt exerciseIndices={exerciseIndices} />
    </Animated.View>
  )
}

/** The columns are too narrow for larger text. */
const fixed = { numberOfLines: 1, maxFontSizeMultiplier: 1.2 }

const LabelTextAlt = ({ isHighlighted, children }: { isHighlighted: boolean; children: string }) => (
  <View style={styles.row}>
    <Text {...fixed} semanticColor={isHighlighted ? 'labelPrimary' : 'labelSecondary'} style={styles.strong}>
      {children}
    </Text>
  </View>
)

const ExerciseDetailsAlt = ({ exerciseIndices }: Pick<MicrocycleContainer, 'exerciseIndices'>) => {
  const { colors } = useAppTheme()
  // The entries are set counts, despite their name. They can repeat, as in [3, 3], so the position
  // serves as the key.
  return exerciseIndices.map((count, index) => (
    <View key={index} style={styles.row}>
      <View style={[styles.bar, { backgroundColor: colors.labelTertiary }]} />
      <SetCountAlt count={count} />
    </View>
  ))
}

/**
 * Only exactly 1 takes the singular; 0 reads "0 sets".
 */
const SetCountAlt = ({ count }: { count: number }) => (
  <Text {...fixed} semanticColor="labelSecondary" style={styles.strong}>
    {count}
    <Text {...fixed} semanticColor="labelSecondary" style={styles.unit}>
      {count === 1 ? ' set' : ' sets'}
    </Text>
  </Text>
)

/**
 * Just the background fades when the selection moves; border and shadow switch at once.
 */
const fade = { transitionProperty: 'backgroundColor', transitionDuration: 200 } as const

/**
 * A name and two exercises take three rows of 20, the 60 that getChipHeight gives. Vertical
 * padding on the chip would push the last row out of the box, where overflow hides it.
 */
const styles = StyleSheet.create({
  chip: { paddingHorizontal: spacing.xs, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, height: ROW_HEIGHT },
  strong: { fontSize: 12, fontWeight: '700', letterSpacing: 0 },
  unit: { fontSize: 10, fontWeight: '400', letterSpacing: 0 },
  bar: { width: 3, height: ROW_HEIGHT - 4, borderRadius: 3 },
})
