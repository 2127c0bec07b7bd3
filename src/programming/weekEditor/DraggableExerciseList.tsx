/*
 * Shows the week as one sortable column, where day headers and exercises are items of the same
 * list. An exercise belongs to the day whose header stands above it, so one drag can change both
 * its place and its day. The order after a drag goes to the editor's context, which hands it back
 * as the list of the next render.
 */
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import type { WeekExerciseListItem } from '#/program/week/weekExercises'
import { spacing } from '#/theme/spacing'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { ExerciseHeader } from './ExerciseHeader'
import { ExerciseRow } from './ExerciseRow'
import { useModeContext, useUpdatedDayDataContext } from './WeekEditorProviders'

/** However fast the finger leaves, whoever takes the handle wants to drag. */
const HANDLE_ONLY_DRAGS = 1000

/**
 * The first header keeps its place whatever is dragged. The later ones can't be picked up either,
 * but they give way when an exercise passes them, and so it gets into another day.
 */
const renderItem = ({ item, index }: { item: WeekExerciseListItem; index: number }) =>
  item.type === 'header' ? (
    // Whatever stands above the first day would belong to none.
    <Sortable.Handle mode={index === 0 ? 'fixed-order' : 'non-draggable'}>
      <ExerciseHeader tag={item.tag} day={item.day} />
    </Sortable.Handle>
  ) : (
    <ExerciseRow item={item} />
  )

/** The week's days and their exercises, which the lifter drags to other places and days. */
export function DraggableExerciseList() {
  // Shared with the grid, so that the page scrolls when an item is dragged to its edge.
  const page = useAnimatedRef<Animated.ScrollView>()
  const { mode } = useModeContext()
  const { list, isLoading, setUnsavedDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  if (isLoading) return <MaterialActivityIndicator />
  return (
    <Animated.ScrollView ref={page} style={styles.page} contentContainerStyle={styles.content}>
      <Sortable.Grid
        columns={1}
        data={list}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        customHandle
        sortEnabled={mode === 'edit'}
        dragActivationDelay={0}
        dragActivationFailOffset={HANDLE_ONLY_DRAGS}
        overDrag="vertical"
        inactiveItemOpacity={1}
        activeItemOpacity={0.8}
        activeItemScale={1.05}
        scrollableRef={page}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          raiseManualChanges()
          // An exercise dropped where it was leaves the held order alone. Were its ids stored all
          // the same, a list that still follows the stored week would be pinned to them.
          if (fromIndex !== toIndex) setUnsavedDragPositions(data)
        }}
      />
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: spacing.s, paddingBottom: 100 },
})
