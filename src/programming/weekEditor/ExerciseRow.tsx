/*
 * Puts an exercise's card between a delete button and a drag handle, both of which exist only in
 * edit mode. The handle can also be used without dragging: arrow keys and screen reader actions
 * become a step of one place. Such a move ends in the same context calls as a drag, so saving
 * doesn't depend on how the exercise was moved.
 */
import { Platform, StyleSheet, View } from 'react-native'
import Sortable from 'react-native-sortables'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { DeleteButton } from './DeleteButton'
import { Exercise } from './Exercise'
import { useExerciseName } from './useExerciseName'
import { moveItem } from './weekList'
import { useModeContext, useUpdatedDayDataContext } from './WeekEditorProviders'

/** An exercise with what changes its place. */
export function ExerciseRow({ item }: { item: WeekExerciseItem }) {
  const { mode } = useModeContext()
  const name = useExerciseName(item)
  const isEditing = mode === 'edit'
  return (
    <View style={styles.row}>
      {isEditing && <DeleteButton item={item} name={name} />}
      <Exercise name={name} item={item} />
      {isEditing && (
        <FadeTransitionView>
          <Sortable.Handle>
            <Handle item={item} name={name} />
          </Sortable.Handle>
        </FadeTransitionView>
      )}
    </View>
  )
}

/**
 * Holds both the names of keys and those of the accessibility actions declared below; they must
 * match. Up is -1, since the list counts from the top.
 */
const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, up: -1, down: 1 }

/** The exercise is dragged by it. The keyboard and a screen reader move it from place to place. */
function Handle({ item, name }: { item: WeekExerciseItem; name: string }) {
  const { list, setUnsavedDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  // A name missing from the table gives undefined, and then moveItem isn't called. If moveItem
  // returns nothing, neither the flag nor the order is touched. The list is the one last rendered,
  // so a move starts from what the lifter sees.
  const move = (step: number | undefined) => {
    const changed = step && moveItem(list, item.id, step)
    if (!changed) return
    raiseManualChanges()
    setUnsavedDragPositions(changed)
  }
  // Spread into the view on the web only.
  const keys = {
    tabIndex: 0 as const,
    'aria-keyshortcuts': 'ArrowUp ArrowDown',
    onKeyDown: (event: KeyboardEvent) => {
      // Other keys, such as Tab, keep their usual effect. No step in the table is 0, so this test
      // can't reject a valid key.
      if (!steps[event.key]) return
      event.preventDefault() // the page would scroll
      move(steps[event.key])
    },
  }
  return (
    <View
      accessible
      role="button"
      aria-label={`Move ${name}`}
      accessibilityActions={[
        { name: 'up', label: 'Move up' },
        { name: 'down', label: 'Move down' },
      ]}
      onAccessibilityAction={({ nativeEvent }) => move(steps[nativeEvent.actionName])}
      {...(Platform.OS === 'web' && keys)}
      style={styles.handle}
    >
      <SvgIcon type="align-justify" size={22} semanticColor="labelTertiary" />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs },
  handle: { padding: spacing.sm },
})
