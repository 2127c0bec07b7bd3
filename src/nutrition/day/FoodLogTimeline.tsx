import { useEffect, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import type { LoggedFood } from '#/model/food'
import { BottomTabBarAvoidingFooter } from '#/navigation/BottomTabBarAvoidingFooter'
import { getFoodLogKey, updateFoodLogItem } from '#/program/food/foodLog'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { DRAG_DELAY } from '../servings/dragging'
import { HourLine } from './HourLine'
import { TimelineFood } from './TimelineFood'
import { buildTimelineRows, findHour, type TimelineRow } from './timelineRows'

/** A finger that moves before a food is held long enough scrolls the day or swipes the food. */
const HOLDING_STILL = 10
const BACK_TO_TOP_AFTER = 250

interface FoodLogTimelineProps {
  /** A time of the shown day. */
  shownDay: number
  items: readonly LoggedFood[]
  /** Stands above the hours and scrolls with them. */
  children: ReactNode
}

/** The hours of a day with what was eaten in them. A food that is held can be dragged to another hour. */
export function FoodLogTimeline({ shownDay, items, children }: FoodLogTimelineProps) {
  const dispatch = useAppDispatch()
  const page = useAnimatedRef<Animated.ScrollView>()
  const day = getFoodLogKey(shownDay)
  const [edited, setEdited] = useState<string>()
  /** Stands where it was dropped until the stored day has it there. */
  const [moved, setMoved] = useState<LoggedFood>()
  const rows = buildTimelineRows(
    items.map(food => (food.id === moved?.id ? { ...food, date: moved.date } : food)),
    shownDay,
  )

  useEffect(() => {
    const timer = setTimeout(() => page.current?.scrollTo({ y: 0, animated: true }), BACK_TO_TOP_AFTER)
    return () => clearTimeout(timer)
  }, [day, page])

  async function move(food: LoggedFood, date: number) {
    const changed = { ...food, date }
    setMoved(changed)
    await dispatch(updateFoodLogItem(changed))
    setMoved(latest => (latest === changed ? undefined : latest))
  }

  const renderItem = ({ item }: { item: TimelineRow }) =>
    item.isHeader ? (
      <Sortable.Handle mode={item === rows[0] ? 'fixed-order' : 'non-draggable'}>
        <HourLine date={item.date} />
      </Sortable.Handle>
    ) : (
      <TimelineFood
        food={item.food}
        isActive={item.id === edited}
        onEditServing={open => setEdited(open ? item.id : undefined)}
        onMove={date => void move(item.food, date)}
      />
    )

  return (
    <Animated.ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
      <Sortable.Grid
        columns={1}
        data={rows}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        customHandle
        dragActivationDelay={DRAG_DELAY}
        dragActivationFailOffset={HOLDING_STILL}
        itemEntering={null}
        itemExiting={null}
        itemsLayoutTransitionMode="reorder"
        overDrag="none"
        inactiveItemOpacity={1}
        activeItemScale={1.03}
        scrollableRef={page}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          const dropped = data[toIndex]
          const hour = findHour(data, toIndex)
          if (fromIndex === toIndex || !dropped || dropped.isHeader || hour === undefined) return
          void move(dropped.food, hour)
        }}
      />
      <BottomTabBarAvoidingFooter extraOffset="m" />
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.m } })
