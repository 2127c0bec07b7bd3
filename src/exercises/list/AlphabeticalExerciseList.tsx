/*
 * Draws the rows it is given through ExerciseList and can lay a column of heading letters over the
 * right edge. A press on a letter turns that heading's row index into a pixel offset and scrolls
 * the list there through the ref. A heading at row 12 lies at 51 * 12 = 612, which holds only
 * while headings, exercises and the lines between them keep the fixed heights behind ROW_DISTANCE.
 */
import { useRef } from 'react'
import { Pressable, StyleSheet, View, type FlatList } from 'react-native'
import { spacing } from '#/theme/spacing'
import { ButtonMicroText } from '#/theme/Text'
import { ExerciseList, ROW_DISTANCE, type RowActions, type ListRow } from './ExerciseList'
import type { ExerciseSections } from './exerciseSections'

interface AlphabeticalExerciseListProps extends RowActions {
  sections: ExerciseSections
  /** A few exercises are found without. */
  hasJumpBar?: boolean
}

/** Exercises by name, with all their first letters at the edge, to jump there. */
export function AlphabeticalExerciseList({
  sections: { rows, headings },
  hasJumpBar = false,
  ...actions
}: AlphabeticalExerciseListProps) {
  const list = useRef<FlatList<ListRow>>(null)
  return (
    <View style={styles.container}>
      <ExerciseList ref={list} rows={rows} paddingRight={BAR_WIDTH} {...actions} />
      {hasJumpBar && (
        <View style={styles.bar}>
          {headings.map(({ title, row }) => (
            <Pressable
              key={title}
              role="button"
              accessibilityLabel={`Jump to ${title}`}
              onPress={() => list.current?.scrollToOffset({ offset: ROW_DISTANCE * row })}
              style={styles.letter}
            >
              <ButtonMicroText semanticColor="labelPrimary" allowFontScaling={false}>
                {title}
              </ButtonMicroText>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * Also the list's right padding, so that the buttons at the end of the rows don't lie under the
 * letters. Change both together.
 */
const BAR_WIDTH = spacing.xl

const styles = StyleSheet.create({
  container: { flex: 1 },
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: BAR_WIDTH,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  letter: { flexShrink: 1, flexBasis: 28, alignItems: 'center', justifyContent: 'center' },
})
