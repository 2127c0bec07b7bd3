/*
 * Draws the training week as columns of draggable bars, one column per day, with a strip that
 * deletes what is dropped on it. The microcycle is turned into days and then into flat grid items;
 * a shared grid holds the bars' live positions during a drag. Drops, deletions and additions
 * become edits for the microcycle context, and the changed microcycle comes back as new days.
 * Without days nothing is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { useSteadyPage } from '#/ui/platform/useSteadyPage'
import { Bar } from './Bar'
import { DashedBar, DeleteSection } from './DragGuides'
import { addContainer, arrangeContainers, deleteContainer } from './edits'
import { useMicrocycleContext } from './MicrocycleProvider'
import { NewButton } from './NewButton'
import { useBarDrag } from './useBarDrag'
import { BAR_HEIGHT, COLUMN_GAP, DELETE_HEIGHT, useWeekGrid, type WeekGrid } from './useWeekGrid'
import {
  getStackedBarData,
  positionsToCombinedContainer,
  toContainerKey,
  transformData,
  type GraphBar,
  type StackedBarDay,
} from './week'

/**
 * The week as a column of bars for each training day. They are dragged to other places, or to the trash. The legacy screen
 * has a button under each day that adds to it.
 */
export function StackedBarGraph({ withNewButtons = false }: { withNewButtons?: boolean }) {
  const days = getStackedBarData(useMicrocycleContext().microcycle)
  return days.length ? <Week days={days} withNewButtons={withNewButtons} /> : null
}

function Week({ days, withNewButtons }: { days: StackedBarDay[]; withNewButtons: boolean }) {
  // The flat list also holds items that are not bars. The grid receives them all, while the
  // drawing below picks out the bars.
  const items = transformData(days)
  // With buttons under the days, the delete strip shares the bottom with them; otherwise it lies
  // over the row of day letters. The grid must know the side too.
  const deleteSide = withNewButtons ? 'bottom' : 'top'
  const grid = useWeekGrid(items, days.length, deleteSide)
  const { getHeight, positions, heldId } = grid
  useSteadyPage(() => heldId.get() !== '')
  // The bars are absolutely placed, so the height has to come from the grid. It follows the live
  // positions and can change in the middle of a drag, over 300 ms.
  const area = useAnimatedStyle(() => ({ height: withTiming(getHeight(positions.get()), { duration: 300 }) }))
  // One element for two possible places below; withNewButtons picks exactly one of them.
  const strip = <DeleteSection grid={grid} style={{ height: DELETE_HEIGHT[deleteSide] }} />
  return (
    <View style={styles.graph}>
      <View style={[styles.columns, !withNewButtons && { height: DELETE_HEIGHT.top }]}>
        {days.map(({ day }) => (
          <LabelLargeText
            key={day}
            aria-label={day}
            semanticColor="labelSecondary"
            textAlign="center"
            style={{ width: grid.barWidth }}
          >
            {day[0]}
          </LabelLargeText>
        ))}
        {!withNewButtons && strip}
      </View>
      <Animated.View style={area}>
        <DashedBar grid={grid} style={{ width: grid.barWidth, height: BAR_HEIGHT }} />
        {items.map(
          item =>
            item.type === 'bar' && (
              <DraggableBar
                key={item.id}
                bar={item}
                day={days[item.column]!.day}
                grid={grid}
                columns={days.length}
              />
            ),
        )}
        {withNewButtons && (
          <View style={styles.bottom}>
            <NewButtonList days={days} width={grid.barWidth} />
            {strip}
          </View>
        )}
      </Animated.View>
    </View>
  )
}

interface DraggableBarProps {
  bar: GraphBar
  day: string
  grid: WeekGrid
  columns: number
}

function DraggableBar({ bar, day, grid, columns }: DraggableBarProps) {
  const { saveEditedStructure } = useMicrocycleContext()
  // The key under which the structure stores this bar's slots. Deletion needs it, whereas the grid
  // knows the bar by its id.
  const container = toContainerKey(`${bar.exercise}${bar.priorityContainer}`)
  // Both callbacks turn grid positions into the text for each day. For a deletion these are the
  // positions of the other bars, so deleteContainer also keeps any new arrangement, and it spares
  // the slots if the same container still stands elsewhere in the week.
  const { gesture, style } = useBarDrag(bar.id, grid, {
    onDrop: positions => saveEditedStructure(arrangeContainers(positionsToCombinedContainer(positions))),
    onDelete: others => saveEditedStructure(deleteContainer(container, positionsToCombinedContainer(others))),
  })
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View style={[styles.item, style]}>
        <Bar bar={bar} day={day} width={grid.barWidth} columns={columns} />
      </Animated.View>
    </GestureDetector>
  )
}

function NewButtonList({ days, width }: { days: StackedBarDay[]; width: number }) {
  // A button's index is the day's position counted from 0, so the third one passes 2 to
  // addContainer. That edit leaves the structure as it is when the movement has no free container
  // or slot.
  const { saveEditedStructure } = useMicrocycleContext()
  return (
    <View style={styles.columns}>
      {days.map(({ day }, column) => (
        <NewButton
          key={day}
          day={day}
          width={width}
          onExerciseAdd={code => saveEditedStructure(addContainer(column, code))}
        />
      ))}
    </View>
  )
}

/**
 * The bottom block is pinned to the lower edge of the animated area and moves along as the height
 * changes.
 */
const styles = StyleSheet.create({
  graph: { gap: spacing.sm },
  columns: { flexDirection: 'row', alignItems: 'center', gap: COLUMN_GAP },
  item: { position: 'absolute' },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
