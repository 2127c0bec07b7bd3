import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { WEEK_DAYS } from '#/model/trainingDays'
import type { TrainingDays } from '#/model/types'
import { DashedBar, DeleteSection } from '#/splits/structure/DragGuides'
import { useBarDrag } from '#/splits/structure/useBarDrag'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { DragHandle } from '#/ui/lists/DragHandle'
import { useSteadyPage } from '#/ui/platform/useSteadyPage'
import {
  addAccessory,
  decodePositions,
  type AccessoryItem,
  type AccessoryPositions,
  type CustomAccessoryLayout,
} from './accessoryWeek'
import { AddButton } from './AddButton'
import { useAccessoryGrid, type AccessoryGrid } from './useAccessoryGrid'

interface GraphProps {
  items: readonly AccessoryItem[]
  trainingDays: Partial<TrainingDays>
  onChange: (layout: CustomAccessoryLayout) => void
}

/** The week's accessories: dragged to other days or to the trash, and added below each day. */
export function Graph({ items, trainingDays, onChange }: GraphProps) {
  const grid = useAccessoryGrid(items)
  const { getHeight, positions, heldId, barWidth, barHeight } = grid
  useSteadyPage(() => heldId.get() !== '')
  const area = useAnimatedStyle(() => ({ height: withTiming(getHeight(positions.get()), { duration: 300 }) }))
  const save = (changed: AccessoryPositions) => onChange(decodePositions(changed, trainingDays))
  return (
    <View style={styles.graph}>
      <Animated.View style={area}>
        <DashedBar grid={grid} style={{ width: barWidth, height: barHeight }} />
        {items.map(
          item =>
            item.code && <Bar key={item.id} id={item.id} code={item.code} grid={grid} onChange={save} />,
        )}
      </Animated.View>
      <View style={styles.buttons}>
        {WEEK_DAYS.map((day, column) => (
          <View key={day} style={{ width: barWidth, alignItems: 'center' }}>
            {trainingDays[day] && (
              <AddButton
                day={day}
                onAccessoryAdd={code => {
                  const changed = addAccessory(positions.get(), column, code)
                  positions.set(changed)
                  save(changed)
                }}
              />
            )}
          </View>
        ))}
      </View>
      <DeleteSection grid={grid} style={styles.delete} />
    </View>
  )
}

interface BarProps {
  id: string
  code: string
  grid: AccessoryGrid
  onChange: (positions: AccessoryPositions) => void
}

function Bar({ id, code, grid, onChange }: BarProps) {
  const { colors } = useAppTheme()
  const { gesture, style } = useBarDrag(id, grid, { onDrop: onChange, onDelete: onChange })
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

const styles = StyleSheet.create({
  graph: { gap: spacing.s },
  item: { position: 'absolute' },
  bar: { alignItems: 'center', justifyContent: 'space-between', paddingTop: spacing.s, borderRadius: 5 },
  code: { fontSize: 15, fontWeight: '600' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  delete: { left: 'auto', right: -spacing.m, top: 0, bottom: 0, width: 20 },
})
