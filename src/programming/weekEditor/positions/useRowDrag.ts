import { useEffect } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import {
  Easing,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import {
  getDayContainerLayouts,
  getOrder,
  getPosition,
  isAloneInDay,
  moveTo,
  type DayContainerLayout,
  type Gaps,
  type Positions,
} from './positions'

const MAKE_ROOM = { duration: 150, easing: Easing.out(Easing.quad) }
/** Where an exercise has been deleted. */
const CLOSE_UP = { duration: 600, easing: Easing.out(Easing.cubic) }
const DROP = { duration: 300, easing: Easing.out(Easing.quad) }

/** A drag that waits for a rest gives up past 15 pixels. By itself it would begin at the 15th, in the midst of a scroll. */
export const BEYOND_REST = 16

interface RowDragOptions {
  id: string
  /** It can be dragged. */
  enabled: boolean
  positions: SharedValue<Positions>
  dayContainerLayouts: SharedValue<DayContainerLayout[]>
  gaps: Gaps
  /** How long a finger rests on the row before it takes it along. */
  holdMs: number
  /** Is set to the row while a finger holds it, and until it has come to rest. */
  heldId?: SharedValue<string>
  /** An exercise of the list is being deleted. */
  isGloballyDeleting?: boolean
  onDragStart?: (id: string) => void
  /** It has changed places with another row. */
  onDragUpdate?: (id: string) => void
  onDragEnd: () => void
}

/** Keeps a row where its position says, and lets a finger take it elsewhere. */
export function useRowDrag({
  id,
  enabled,
  positions,
  dayContainerLayouts,
  gaps,
  holdMs,
  heldId,
  isGloballyDeleting = false,
  onDragStart,
  onDragUpdate,
  onDragEnd,
}: RowDragOptions) {
  const isActive = useSharedValue(false)
  const start = useSharedValue(0)
  const offset = useSharedValue(0)
  const move = isGloballyDeleting ? CLOSE_UP : MAKE_ROOM

  useAnimatedReaction(
    () => getPosition({ for: id, positions: positions.get(), ...gaps }),
    (top, before) => {
      if (!isActive.get() && top !== before) offset.set(before ? withTiming(top, move) : top)
    },
  )

  // A row that vanishes under the finger holds nothing any more.
  useEffect(
    () => () => {
      if (heldId?.get() === id) heldId.set('')
    },
    [heldId, id],
  )

  const drag = Gesture.Pan()
    .enabled(enabled)
    .activateAfterLongPress(holdMs)
    .minDistance(BEYOND_REST)
    .onStart(() => {
      if (isAloneInDay(positions.get(), id)) return
      if (onDragStart) scheduleOnRN(onDragStart, id)
      isActive.set(true)
      heldId?.set(id)
      start.set(offset.get())
    })
    .onUpdate(({ translationY }) => {
      if (!isActive.get()) return
      const ty = start.get() + translationY
      offset.set(ty)
      const index = getOrder({ positions: positions.get(), ty, ...gaps })
      const moved = moveTo(positions.get(), id, index)
      if (!moved) return
      positions.set(moved)
      dayContainerLayouts.set(getDayContainerLayouts({ positions: moved, ...gaps }))
      if (onDragUpdate) scheduleOnRN(onDragUpdate, id)
    })
    .onFinalize(() => {
      if (!isActive.get()) return
      const top = getPosition({ for: id, positions: positions.get(), ...gaps })
      offset.set(
        withTiming(top, DROP, isFinished => {
          if (!isFinished) return // taken up again
          isActive.set(false)
          heldId?.set('')
          scheduleOnRN(onDragEnd)
        }),
      )
    })
  return { drag, offset, isActive }
}
