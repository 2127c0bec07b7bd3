/*
 * Draws the two kinds of row in an exercise list: an exercise, with a name to open it and perhaps
 * a button to choose it, and a heading. Both take their height from ROW_HEIGHT, and ExerciseList
 * computes offsets from the same number instead of measuring rows.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelLargeText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Touchable } from '#/ui/buttons/Touchable'
import type { ListedExercise } from './exerciseSections'

interface ExerciseItemProps {
  exercise: ListedExercise
  onOpen: (shortcode: string) => void
  /** Without it there is nothing to choose an exercise for. */
  onChoose?: (shortcode: string) => void
}

/** An exercise in a long list, which draws its rows anew with every letter of a search. */
export const ExerciseItem = memo(function ExerciseItem({
  exercise: { exerciseName, exerciseShortcode },
  onOpen,
  onChoose,
}: ExerciseItemProps) {
  return (
    <View style={styles.row}>
      <Touchable style={styles.name} onPress={() => onOpen(exerciseShortcode)}>
        <BodyText1 numberOfLines={1} maxFontSizeMultiplier={LARGEST_SCALE}>
          {exerciseName}
        </BodyText1>
      </Touchable>
      {onChoose && (
        <IconButton
          variant="primary"
          size="small"
          icon="plus"
          accessibilityLabel={`Choose ${exerciseName}`}
          onPress={() => onChoose(exerciseShortcode)}
        />
      )}
    </View>
  )
})

/**
 * As tall as an exercise row although its text needs less; the text sits at the bottom, close to
 * the group it names. A height of its own would shift the offset of every row after it.
 */
export const ExerciseListHeading = ({ heading }: { heading: string }) => (
  <View style={styles.heading}>
    <LabelLargeText role="heading" semanticColor="primary" maxFontSizeMultiplier={LARGEST_SCALE}>
      {heading}
    </LabelLargeText>
  </View>
)

/**
 * Without the separator line, which ExerciseList adds. The cap on font scaling belongs to it: text
 * that outgrows this height would be cut off, not make the row taller.
 */
export const ROW_HEIGHT = 50
/** Up to here a row holds its line. */
const LARGEST_SCALE = 2

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.m },
  name: { flex: 1, height: '100%', justifyContent: 'center' },
  heading: {
    height: ROW_HEIGHT,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xs,
  },
})
