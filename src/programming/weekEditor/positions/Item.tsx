import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import {
  getDayContainerLayouts,
  getOrder,
  getPosition,
  isAloneInDay,
  ITEM_HEIGHT,
  moveTo,
  type DayContainerLayout,
  type Gaps,
  type Positions,
} from './positions'

const HOLD_MS = 150
const MAKE_ROOM = { duration: 150, easing: Easing.out(Easing.quad) }
const DROP = { duration: 300, easing: Easing.out(Easing.quad) }

interface ItemProps extends Gaps {
  id: string
  /** It can be dragged. */
  enabled: boolean
  positions: SharedValue<Positions>
  dayContainerLayouts: SharedValue<DayContainerLayout[]>
  deleteButton?: ReactNode
  onDragEnd: () => void
  children: ReactNode
}

/** A row that stands where its position says, and takes itself elsewhere. */
export function Item({
  id,
  enabled,
  positions,
  dayContainerLayouts,
  deleteButton,
  onDragEnd,
  children,
  dayPadding,
  dayGap,
  exerciseGap,
}: ItemProps) {
  const gaps = { dayPadding, dayGap, exerciseGap }
  const isActive = useSharedValue(false)
  const start = useSharedValue(0)
  const offset = useSharedValue(0)

  useAnimatedReaction(
    () => getPosition({ for: id, positions: positions.get(), ...gaps }),
    (top, before) => {
      if (!isActive.get() && top !== before) offset.set(before ? withTiming(top, MAKE_ROOM) : top)
    },
  )

  const drag = Gesture.Pan()
    .enabled(enabled)
    .activateAfterLongPress(HOLD_MS)
    .onStart(() => {
      if (isAloneInDay(positions.get(), id)) return
      isActive.set(true)
      start.set(offset.get())
    })
    .onUpdate(({ translationY }) => {
      if (!isActive.get()) return
      const ty = start.get() + translationY
      offset.set(ty)
      const index = getOrder({ positions: positions.get(), ty, dayGap, exerciseGap })
      const moved = moveTo(positions.get(), id, index)
      if (!moved) return
      positions.set(moved)
      dayContainerLayouts.set(getDayContainerLayouts({ positions: moved, ...gaps }))
    })
    .onFinalize(() => {
      if (!isActive.get()) return
      const top = getPosition({ for: id, positions: positions.get(), ...gaps })
      offset.set(
        withTiming(top, DROP, () => {
          isActive.set(false)
          scheduleOnRN(onDragEnd)
        }),
      )
    })

  const place = useAnimatedStyle(() => ({ top: offset.get(), zIndex: isActive.get() ? 1000 : 0 }))
  const controls = useAnimatedStyle(() => ({ opacity: withTiming(isActive.get() ? 0 : 1) }))
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={[styles.row, place]}>
        {enabled && <Animated.View style={controls}>{deleteButton}</Animated.View>}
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
  handle: { marginLeft: 1.5 * spacing.xs },
})
