import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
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
import { arrangeSlots } from './edits'
import { useMicrocycleContext } from './MicrocycleProvider'
import { SlotHeader } from './SlotHeader'
import { groupSlots, type SlotListEntry } from './slotList'
import { SlotRow } from './SlotRow'

const ITEM_HEIGHT = 48
const GAPS: Gaps = { dayPadding: 12, dayGap: 24, exerciseGap: 7, itemHeight: ITEM_HEIGHT }
const HOLD_MS = 500

/** Containers and their slots. Held for a moment, a slot can be dragged to another place, also into another container. */
export function SlotRows({ entries }: { entries: SlotListEntry[] }) {
  const { saveEditedStructure } = useMicrocycleContext()
  const list = useSlotPositions(entries)
  function keepOrder() {
    const positions = list.positions.get()
    const placeOf = ({ id }: SlotListEntry) => positions[id]?.index ?? 0
    saveEditedStructure(arrangeSlots(groupSlots([...entries].sort((a, b) => placeOf(a) - placeOf(b)))))
  }
  return (
    <View style={{ height: getContentContainerHeight({ data: entries, ...GAPS }) }}>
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
  heldId: SharedValue<string>
}

/** Follow the stored split, but never under a finger. */
function useSlotPositions(entries: SlotListEntry[]): SlotPositions {
  const stored = createPositions(entries)
  const positions = useSharedValue(stored)
  const dayContainerLayouts = useSharedValue(getDayContainerLayouts({ positions: stored, ...GAPS }))
  const heldId = useSharedValue('')
  useEffect(() => {
    if (heldId.get() || isSame(positions.get(), stored)) return
    positions.set(stored)
    dayContainerLayouts.set(getDayContainerLayouts({ positions: stored, ...GAPS }))
  })
  return { positions, dayContainerLayouts, heldId }
}

interface ItemProps {
  entry: SlotListEntry
  list: SlotPositions
  onDragEnd: () => void
}

function Item({ entry, list, onDragEnd }: ItemProps) {
  const { drag, offset, isActive } = useRowDrag({
    ...list,
    id: entry.id,
    enabled: entry.type === 'exercise',
    gaps: GAPS,
    holdMs: HOLD_MS,
    onDragEnd,
  })
  const place = useAnimatedStyle(() => ({ top: offset.get(), zIndex: isActive.get() ? 1000 : 0 }))
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View style={[styles.item, place]}>
        {entry.type === 'header' ? <SlotHeader entry={entry} /> : <SlotRow entry={entry} />}
      </Animated.View>
    </GestureDetector>
  )
}

/** Where the slot that a finger holds would stand. */
function DashedRow({ positions, heldId }: SlotPositions) {
  const { colors, cornerRadius } = useAppTheme()
  const { movementIndex } = useMovementIndexContext()
  const color = colors[getPlaceholderColorByIndex(movementIndex) ?? 'labelSecondary']
  const place = useAnimatedStyle(() => {
    const id = heldId.get()
    const top = getPosition({ for: id, positions: positions.get(), ...GAPS })
    return { opacity: withTiming(id ? 1 : 0), top: id ? withTiming(top) : top }
  })
  return (
    <Animated.View
      style={[styles.item, styles.dashed, { borderRadius: cornerRadius.S, borderColor: color }, place]}
    />
  )
}

const styles = StyleSheet.create({
  item: { position: 'absolute', left: spacing.s, right: spacing.s, height: ITEM_HEIGHT },
  dashed: { borderWidth: 3, borderStyle: 'dashed', pointerEvents: 'none', zIndex: 500 },
})
