/*
 * Draws the week's accessories as bars that can be dragged between weekday columns, with a button
 * to add more under each training day. `useAccessoryGrid` turns `items` into shared `positions`,
 * and the bars, the buttons and the height of the area are all placed from these. A drop, an
 * addition or a deletion yields changed positions, which `save` decodes into a layout for
 * `onChange`. The new layout is expected back as `items`, since a bar is rendered only for an item
 * and not for a position alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { DashedBar, DeleteSection } from '#/splits/structure/DragGuides'
import { useBarDrag } from '#/splits/structure/useBarDrag'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { DragHandle } from '#/ui/lists/DragHandle'
import { useSteadyPage } from '#/ui/platform/useSteadyPage'
import {
  addAccessory,
  decodePositions,
  toPositions,
  type AccessoryItem,
  type AccessoryPositions,
  type CustomAccessoryLayout,
} from './accessoryWeek'
import { AddButton } from './AddButton'
import { useAccessoryGrid, type AccessoryGrid } from './useAccessoryGrid'

interface GraphProps {
  /**
   * Bars and day ends come mixed; an item without a `code` is an end and is drawn as the add
   * button.
   */
  items: readonly AccessoryItem[]
  /**
   * Says which columns count as training days when positions are decoded, so it has to be the same
   * week that `items` were made from.
   */
  trainingDays: Partial<TrainingDays>
  onChange: (layout: CustomAccessoryLayout) => void
}

/** The week's accessories: dragged to other days or to the trash, and added below each day. */
export function Graph({ items, trainingDays, onChange }: GraphProps) {
  const { colors } = useAppTheme()
  const grid = useAccessoryGrid(items)
  const { getHeight, positions, heldId, barWidth, barHeight } = grid
  // An empty `heldId` means that no bar is held.
  useSteadyPage(() => heldId.get() !== '')
  // Bars and buttons are positioned absolutely and take no room in the layout, so the area needs
  // an explicit height. It reads `positions` inside the animated style and so follows a drag
  // without a render.
  const area = useAnimatedStyle(() => ({ height: withTiming(getHeight(positions.get()), { duration: 300 }) }))
  // Columns become `day1`, `day2` and so on by their rank among the training days: with Monday and
  // Wednesday on, column 2 is saved as `day2`.
  const save = (changed: AccessoryPositions) => onChange(decodePositions(changed, trainingDays))
  const placeholder = {
    width: barWidth,
    height: barHeight,
    borderColor: colors.primary,
    backgroundColor: rgba(colors.primary, 0.08),
  }
  return (
    <View style={styles.graph}>
      <Animated.View style={area}>
        <DashedBar grid={grid} style={placeholder} />
        {items.map(({ id, code, column }) =>
          code ? (
            <Bar
              key={id}
              id={id}
              code={code}
              grid={grid}
              onDrop={save}
              // The others stand again where they were before the finger took the bar past them.
              onDelete={() => save(toPositions(items.filter(item => item.id !== id)))}
            />
          ) : (
            <DayEnd key={id} id={id} grid={grid}>
              <AddButton
                day={WEEK_DAYS[column]!}
                onAccessoryAdd={added => {
                  // Starts from the live positions rather than `items`. On a day with two bars the
                  // end is at row 2: the new bar takes row 2 and the end moves to row 3.
                  const changed = addAccessory(positions.get(), column, added)
                  // Set before saving, so that the button and the height move at once instead of
                  // waiting for the stored layout to return.
                  positions.set(changed)
                  save(changed)
                }}
              />
            </DayEnd>
          ),
        )}
      </Animated.View>
      <DeleteSection grid={grid} style={styles.delete} />
    </View>
  )
}

interface BarProps {
  /**
   * Also the bar's key in `positions`, so it must match the id of the item.
   */
  id: string
  code: string
  grid: AccessoryGrid
  /**
   * Gets the positions as the drop left them, whereas `onDelete` gets nothing and its caller
   * rebuilds them from `items`.
   */
  onDrop: (positions: AccessoryPositions) => void
  onDelete: () => void
}

/**
 * `callbacks` collects `onDrop` and `onDelete` and passes them on to the drag hook, whose gesture
 * and style belong to the same bar.
 */
function Bar({ id, code, grid, ...callbacks }: BarProps) {
  const { colors } = useAppTheme()
  const { gesture, style } = useBarDrag(id, grid, callbacks)
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View style={[styles.item, style]}>
        <View
          accessible
          accessibilityLabel={code}
          style={[
            styles.bar,
            { width: grid.barWidth, height: grid.barHeight, backgroundColor: colors.surfaceContainerHighest },
          ]}
        >
          <Text allowFontScaling={false} style={styles.code}>
            {code}
          </Text>
          <DragHandle color="onSurface" />
        </View>
      </Animated.View>
    </GestureDetector>
  )
}

/** Keeps a button below the last bar of its day. */
function DayEnd({ id, grid, children }: { id: string; grid: AccessoryGrid; children: ReactNode }) {
  const { positions, toPlace, barWidth } = grid
  // Only the vertical move is animated: when a bar is added, the end keeps its column and slides
  // down one row.
  const place = useAnimatedStyle(() => {
    const { x, y } = toPlace(positions.get()[id])
    return { transform: [{ translateX: x }, { translateY: withTiming(y) }] }
  })
  return (
    <Animated.View style={[styles.item, styles.end, { width: barWidth }, place]}>{children}</Animated.View>
  )
}

const styles = StyleSheet.create({
  graph: { zIndex: 1000 },
  item: { position: 'absolute' },
  end: { alignItems: 'center' },
  bar: { alignItems: 'center', justifyContent: 'space-between', paddingTop: spacing.s, borderRadius: 5 },
  code: { fontSize: 15, fontWeight: '600' },
  delete: { left: 'auto', right: 3 - spacing.m, top: 0, bottom: 0, width: 20 },
})
