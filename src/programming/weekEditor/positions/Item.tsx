/*
 * Places one row of the week and lets it be dragged, held or deleted. The drag hook supplies the
 * gesture, the current top and whether the row is held; the styles here follow these shared values
 * without a new render. The row writes its moves into the positions it shares with its siblings,
 * which then make room by themselves.
 */
import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { DeleteButton } from '../DeleteButton'
import { useExerciseName } from '../useExerciseName'
import { useUpdatedDayDataContext } from '../WeekEditorProviders'
import { ITEM_HEIGHT, type DayContainerLayout, type Gaps, type Positions } from './positions'
import { useRowDrag } from './useRowDrag'

const HOLD_MS = 150
const LONG_PRESS_MS = 500

/**
 * Passed on through both delete components down to the button.
 */
interface DeleteOptions {
  /** An exercise of the list is being deleted: no other can be. */
  isGloballyDeleting?: boolean
  onExerciseDeleted?: () => void
}

/**
 * The gaps must be those the list uses for its grounds and its height, or the rows won't line up
 * with them.
 */
interface ItemProps extends Gaps, DeleteOptions {
  id: string
  /** Its exercise can be deleted. No screen uses it. */
  editable?: boolean
  /** It can be dragged. */
  enabled: boolean
  /**
   * Shared by the rows of the list and written during a drag.
   */
  positions: SharedValue<Positions>
  dayContainerLayouts: SharedValue<DayContainerLayout[]>
  onDragStart?: (id: string) => void
  /** It has changed places with another row. */
  onDragUpdate?: (id: string) => void
  /**
   * Comes after the drop animation has finished, not when the finger lifts. A row taken up again
   * before that reports only its last drop.
   */
  onDragEnd: () => void
  /** Of a row that can't be dragged: any other is taken up before. */
  onLongPress?: () => void
  children: ReactNode
}

/** A row that stands where its position says, and takes itself elsewhere. */
export function Item({
  id,
  editable = false,
  enabled,
  positions,
  dayContainerLayouts,
  onDragStart,
  onDragUpdate,
  onDragEnd,
  onLongPress,
  onExerciseDeleted,
  isGloballyDeleting,
  children,
  dayPadding,
  dayGap,
  exerciseGap,
}: ItemProps) {
  const { drag, offset, isActive } = useRowDrag({
    id,
    enabled,
    positions,
    dayContainerLayouts,
    gaps: { dayPadding, dayGap, exerciseGap },
    holdMs: HOLD_MS,
    isGloballyDeleting,
    onDragStart,
    onDragUpdate,
    onDragEnd,
  })
  // Needs 500 ms where the drag needs 150. In the race below the first gesture to begin cancels
  // the other, so an enabled drag gets ahead of it.
  const longPress = Gesture.LongPress()
    .enabled(!!onLongPress)
    .minDuration(LONG_PRESS_MS)
    .onStart(() => {
      // The gesture callback runs on the interface thread, so the handler has to be sent over to
      // the JavaScript thread.
      if (onLongPress) scheduleOnRN(onLongPress)
    })

  // The held row lies above its siblings until it has come to rest, else it would slide beneath
  // those drawn after it.
  const place = useAnimatedStyle(() => ({ top: offset.get(), zIndex: isActive.get() ? 1000 : 0 }))
  // The controls only fade and keep their space, so the content doesn't shift sideways while the
  // row is held.
  const controls = useAnimatedStyle(() => ({ opacity: withTiming(isActive.get() ? 0 : 1) }))
  return (
    <GestureDetector gesture={Gesture.Race(drag, longPress)} touchAction="pan-y">
      <Animated.View style={[styles.row, place]}>
        {editable && enabled && (
          <Animated.View style={controls}>
            <DeleteControl id={id} {...{ isGloballyDeleting, onExerciseDeleted }} />
          </Animated.View>
        )}
        {children}
        {enabled && (
          <Animated.View style={[styles.handle, controls]}>
            <SvgIcon type="align-justify" size={22} semanticColor="labelTertiary" />
          </Animated.View>
        )}
      </Animated.View>
    </GestureDetector>
  )
}

/**
 * Looks the item up by its id and shows nothing for a header or for an id that the list no longer
 * has.
 */
function DeleteControl({ id, ...options }: DeleteOptions & { id: string }) {
  const item = useUpdatedDayDataContext().list.find(each => each.id === id)
  return item?.type === 'exercise' && <DeleteExercise item={item} {...options} />
}

/**
 * Apart from the lookup, so that the name hook gets an exercise in every render.
 */
function DeleteExercise({
  item,
  isGloballyDeleting,
  onExerciseDeleted,
}: DeleteOptions & { item: WeekExerciseItem }) {
  const { colors } = useAppTheme()
  return (
    <DeleteButton
      item={item}
      name={useExerciseName(item)}
      disabled={isGloballyDeleting}
      progress={<ActivityIndicator size="small" color={colors.primary} style={styles.progress} />}
      onDeleted={onExerciseDeleted}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    width: '100%',
    height: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
  },
  progress: { width: 34, height: 34 },
  handle: { marginLeft: 1.5 * spacing.xs },
})
