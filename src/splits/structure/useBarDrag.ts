import { useEffect } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { BEYOND_REST } from '#/programming/weekEditor/positions/useRowDrag'
import { moveBar, type GridCell, type GridPositions } from './grid'

interface Place {
  x: number
  y: number
}

/** A grid whose bars can be dragged. Its functions run on the interface thread. */
export interface BarGrid<Cell extends GridCell = GridCell> {
  positions: SharedValue<GridPositions<Cell>>
  /** The bar that a finger holds, or that still glides to where it was let go; '' without one. */
  heldId: SharedValue<string>
  isNearDeleteIcon: SharedValue<boolean>
  /** The top left corner of a cell. */
  toPlace: (cell: GridCell | undefined) => Place
  toCell: (place: Place) => GridCell
  /** Whether a bar that is let go there is deleted. On the very edge that stays as it was. */
  isOverDelete: (place: Place, wasOver: boolean) => boolean
  /** Where a deleted bar vanishes. */
  getDeletePlace: () => Place
}

interface BarDragCallbacks<Cell extends GridCell> {
  /** After every release, also where the bar came from. */
  onDrop: (positions: GridPositions<Cell>) => void
  /** `positions` are those of the other bars. */
  onDelete: (positions: GridPositions<Cell>) => void
}

/** How long a finger rests on a bar before it takes it along in any direction. */
const HOLD_MS = 200
const SIDE_STEP = 8

/**
 * Lets a finger take a bar to another cell, or to the delete strip. Not held, the bar glides to where its cell is. Bars can
 * fill a small screen: a finger that goes straight up or down at once scrolls the page, and deletes nothing.
 */
export function useBarDrag<Cell extends GridCell>(
  id: string,
  { positions, heldId, isNearDeleteIcon, toPlace, toCell, isOverDelete, getDeletePlace }: BarGrid<Cell>,
  { onDrop, onDelete }: BarDragCallbacks<Cell>,
) {
  const isActive = useSharedValue(false)
  const translateX = useSharedValue(0)
  const translateY = useSharedValue(0)
  const scale = useSharedValue(1)
  const start = useSharedValue<Place>({ x: 0, y: 0 })

  useAnimatedReaction(
    () => {
      const cell = positions.get()[id]
      return cell ? toPlace(cell) : null
    },
    (place, before) => {
      if (!place || isActive.get() || (place.x === before?.x && place.y === before.y)) return
      translateX.set(before ? withTiming(place.x) : place.x)
      translateY.set(before ? withTiming(place.y) : place.y)
      if (!before) scale.set(1) // a deleted bar's id can come back for another one
    },
  )

  const finish = () => {
    'worklet'
    isActive.set(false)
    // Another finger may hold another bar by now.
    if (heldId.get() === id) heldId.set('')
  }

  // A bar that vanishes under the finger holds nothing any more.
  useEffect(
    () => () => {
      if (heldId.get() !== id) return
      heldId.set('')
      isNearDeleteIcon.set(false) // or the next bar that is only held would be deleted
    },
    [heldId, id, isNearDeleteIcon],
  )

  const createPan = () =>
    Gesture.Pan()
      .onStart(() => {
        isActive.set(true)
        heldId.set(id)
        start.set({ x: translateX.get(), y: translateY.get() })
        scale.set(withTiming(1.1))
      })
      .onUpdate(({ translationX, translationY }) => {
        const place = { x: start.get().x + translationX, y: start.get().y + translationY }
        translateX.set(place.x)
        translateY.set(place.y)
        isNearDeleteIcon.set(isOverDelete(place, isNearDeleteIcon.get()))
        const moved = moveBar(positions.get(), id, toCell(place))
        if (moved) positions.set(moved)
      })
      .onEnd(() => {
        const isDeleted = isNearDeleteIcon.get()
        isNearDeleteIcon.set(false)
        const { x, y } = isDeleted ? getDeletePlace() : toPlace(positions.get()[id])
        scale.set(withTiming(isDeleted ? 0 : 1))
        translateX.set(withTiming(x))
        translateY.set(
          withTiming(y, undefined, isFinished => {
            if (!isFinished) return // taken up again
            finish()
            if (!isDeleted) return scheduleOnRN(onDrop, positions.get())
            const { [id]: _deleted, ...others } = positions.get()
            positions.set(others)
            scheduleOnRN(onDelete, others)
          }),
        )
      })
  const gesture = Gesture.Race(
    createPan().activateAfterLongPress(HOLD_MS).minDistance(BEYOND_REST),
    createPan().activeOffsetX([-SIDE_STEP, SIDE_STEP]).failOffsetY([-SIDE_STEP, SIDE_STEP]),
  )

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }, { scale: scale.get() }],
    zIndex: isActive.get() ? 1000 : 0,
  }))
  return { gesture, style }
}
