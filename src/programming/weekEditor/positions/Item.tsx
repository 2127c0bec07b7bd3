import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { ITEM_HEIGHT, type DayContainerLayout, type Gaps, type Positions } from './positions'
import { useRowDrag } from './useRowDrag'

const HOLD_MS = 150

interface ItemProps extends Gaps {
  id: string
  /** It can be dragged. */
  enabled: boolean
  positions: SharedValue<Positions>
  dayContainerLayouts: SharedValue<DayContainerLayout[]>
  onDragEnd: () => void
  children: ReactNode
}

/** A row that stands where its position says, and takes itself elsewhere. */
export function Item({
  id,
  enabled,
  positions,
  dayContainerLayouts,
  onDragEnd,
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
    onDragEnd,
  })

  const place = useAnimatedStyle(() => ({ top: offset.get(), zIndex: isActive.get() ? 1000 : 0 }))
  const controls = useAnimatedStyle(() => ({ opacity: withTiming(isActive.get() ? 0 : 1) }))
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={[styles.row, place]}>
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
