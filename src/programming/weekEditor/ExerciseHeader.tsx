/*
 * Draws a day's name as a row of the sortable list and, in edit mode, a button beside it that adds
 * an exercise to that day. The mode comes from the context, so the header must stand inside a
 * ModeProvider.
 */
import { StyleSheet, View } from 'react-native'
import type { WeekHeaderItem } from '#/program/week/weekExercises'
import { spacing } from '#/theme/spacing'
import { HeaderText5 } from '#/theme/Text'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { AddExerciseButtonAlt } from './addExercise/AddExerciseButtonAlt'
import { ITEM_HEIGHT } from './positions/positions'
import { useModeContext } from './WeekEditorProviders'

/** The name of a day above its exercises. */
export function ExerciseHeader({ tag, day }: Pick<WeekHeaderItem, 'tag' | 'day'>) {
  const { mode } = useModeContext()
  return (
    <View style={styles.header}>
      <HeaderText5 role="heading" semanticColor="labelPrimary" style={styles.label}>
        {tag}
      </HeaderText5>
      {mode === 'edit' && (
        <FadeTransitionView style={styles.button}>
          <AddExerciseButtonAlt day={day} />
        </FadeTransitionView>
      )}
    </View>
  )
}

/**
 * The height is a minimum, so larger text can make the row grow. The label may shrink, which keeps
 * a long name from pushing the button out of the row.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginHorizontal: spacing.sm,
  },
  label: { flexShrink: 1 },
  // Its sign stands beside the name and above the handles.
  button: { marginBottom: -spacing.s, marginRight: -spacing.s },
})
