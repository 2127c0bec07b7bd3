/*
 * Lays out containers and their slots as one flat list of absolutely placed rows that can be
 * reordered by dragging. The order lives in shared values, which the drag gesture and the animated
 * styles have in common, so rows can move without a React render. When a drag ends, the order is
 * read back, grouped by container and saved as an edit. An effect brings the stored split back
 * into the shared values, except while a row is held.
 */
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { useMovementIndexContext } from '#/programming/volume/MovementIndexProvider'
import { DayContainer } from '#/programming/weekEditor/positions/DayContainer'
import {
  createPositions,
  getContentContainerHeight,
  getDayContainerLayouts,
  getPosition,
  type DayContainerLayout,
  type Gaps,
  type Positions,
} from '#/programming/weekEditor/positions/positions'
import { getPlaceholderColorByIndex } from '#/programming/weekEditor/positions/slotLists'
import { useRowDrag } from '#/programming/weekEditor/positions/useRowDrag'
import { isSame } from '#/state/isSame'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { useSteadyPage } from '#/ui/platform/useSteadyPage'
import { arrangeSlots } from './edits'
import { useMicrocycleContext } from './MicrocycleProvider'
import { SlotHeader } from './SlotHeader'
import { groupSlots, type SlotListEntry } from './slotList'
import { SlotRow } from './SlotRow'

const ITEM_HEIGHT = 48
const LARGEST_SCALE = 1.5
/**
 * How long a finger must rest on a slot before the drag begins.
 */
const HOLD_MS = 500

/** Rows grow with the lifter's text, up to a point. */
function useGaps(): Gaps & { itemHeight: number } {
  const { fontScale } = useWindowDimensions()
  // A font scale of 1.2 gives 57.6; 0.8 counts as 1 and gives 48, and 2 is capped at 1.5 and gives
  // 72.
  const itemHeight = ITEM_HEIGHT * Math.min(Math.max(fontScale, 1), LARGEST_SCALE)
  // Total height, container layouts and row places are computed from these same numbers. A
  // different set in one of them would put rows outside their containers.
  return { dayPadding: 12, dayGap: 24, exerciseGap: 7, itemHeight }
}

/** Containers and their slots. Held for a moment, a slot can be dragged to another place, also into another container. */
export function SlotRows({ entries }: { entries: SlotListEntry[] }) {
  const { saveEditedStructure } = useMicrocycleContext()
  const gaps = useGaps()
  const list = useSlotPositions(entries, gaps)
  // Tells the page whether a row is held at the moment of asking; the value is read inside the
  // callback, as a drag causes no render here.
  useSteadyPage(() => list.heldId.get() !== '')
  // Runs after a drag, with the positions as the gesture left them. Headers are sorted along with
  // the slots, so the slots' places relative to them show which container each one belongs to.
  function keepOrder() {
    const positions = list.positions.get()
    const placeOf = ({ id }: SlotListEntry) => positions[id]?.index ?? 0
    // Sorts a copy, because sort works in place and the entries are a prop. An entry without a
    // position counts as 0 and moves to the front.
    saveEditedStructure(arrangeSlots(groupSlots([...entries].sort((a, b) => placeOf(a) - placeOf(b)))))
  }
  return (
    <View style={{ height: getContentContainerHeight({ data: entries, ...gaps }) }}>
      {entries
        .filter(({ type }) => type === 'header')
        .map(({ id }, index) => (
          <DayContainer key={id} index={index} layouts={list.dayContainerLayouts} />
        ))}
      <DashedRow {...list} />
      {entries.map(entry => (
        <Item key={entry.id} entry={entry} list={list} onDragEnd={keepOrder} />
      ))}
    </View>
  )
}

interface SlotPositions {
  positions: SharedValue<Positions>
  dayContainerLayouts: SharedValue<DayContainerLayout[]>
  /**
   * The id of the row under the finger, or an empty string when none is held.
   */
  heldId: SharedValue<string>
  gaps: ReturnType<typeof useGaps>
}

/** Follow the stored split, but never under a finger. */
function useSlotPositions(entries: SlotListEntry[], gaps: SlotPositions['gaps']): SlotPositions {
  const stored = createPositions(entries)
  // The argument counts on the first render only; later changes of the stored split arrive through
  // the effect below.
  const positions = useSharedValue(stored)
  const storedLayouts = getDayContainerLayouts({ positions: stored, ...gaps })
  const dayContainerLayouts = useSharedValue(storedLayouts)
  const heldId = useSharedValue('')
  // Has no dependency list, so it runs after every render and catches up on the first one after a
  // drag, when heldId is empty again.
  useEffect(() => {
    // During a drag the gesture owns the positions; overwriting them would make rows jump.
    if (heldId.get()) return
    // Writing only what differs spares the animated styles a needless update.
    if (!isSame(positions.get(), stored)) positions.set(stored)
    if (!isSame(dayContainerLayouts.get(), storedLayouts)) dayContainerLayouts.set(storedLayouts)
  })
  return { positions, dayContainerLayouts, heldId, gaps }
}

interface ItemProps {
  entry: SlotListEntry
  list: SlotPositions
  onDragEnd: () => void
}

function Item({ entry, list, onDragEnd }: ItemProps) {
  // Headers get the same hook with the drag disabled: they take part in the layout and can't be
  // picked up.
  const { drag, offset, isActive } = useRowDrag({
    ...list,
    id: entry.id,
    enabled: entry.type === 'exercise',
    holdMs: HOLD_MS,
    onDragEnd,
  })
  // The held row lies above the dashed frame, whose zIndex is 500, and the resting rows lie below
  // it.
  const place = useAnimatedStyle(() => ({ top: offset.get(), zIndex: isActive.get() ? 1000 : 0 }))
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={[styles.item, { height: list.gaps.itemHeight }, place]}>
        {entry.type === 'header' ? <SlotHeader entry={entry} /> : <SlotRow entry={entry} />}
      </Animated.View>
    </GestureDetector>
  )
}

/** Where the slot that a finger holds would stand. */
function DashedRow({ positions, heldId, gaps }: SlotPositions) {
  const { colors, cornerRadius } = useAppTheme()
  const { movementIndex } = useMovementIndexContext()
  const color = colors[getPlaceholderColorByIndex(movementIndex) ?? 'labelSecondary']
  const place = useAnimatedStyle(() => {
    const id = heldId.get()
    const top = getPosition({ for: id, positions: positions.get(), ...gaps })
    // While a row is held, the frame fades in and glides to each new place. After release it fades
    // out, and its top is set without animation.
    return { opacity: withTiming(id ? 1 : 0), top: id ? withTiming(top) : top }
  })
  return (
    <Animated.View
      style={[
        styles.item,
        styles.dashed,
        { height: gaps.itemHeight, borderRadius: cornerRadius.S, borderColor: color },
        place,
      ]}
    />
  )
}

/**
 * Absolute rows add nothing to their parent's height, which is why SlotRows sets it from the
 * entries. The frame ignores touches so that they reach the rows beneath.
 */
const styles = StyleSheet.create({
  item: { position: 'absolute', left: spacing.s, right: spacing.s },
  dashed: { borderWidth: 3, borderStyle: 'dashed', pointerEvents: 'none', zIndex: 500 },
})
