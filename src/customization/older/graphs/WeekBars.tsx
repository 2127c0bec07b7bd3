import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import type { Weekday } from '#/model/types'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelSmallText } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { GRAPH_COLORS } from './graphColors'
import type { MainLiftBar, MainLiftSegment } from './mainLifts'

const HEIGHT = 130
const COLLAPSED_HEIGHT = 40
const TIMING = { duration: 350 }
/** Between two segments. */
const GAP = 3
/** Above the highest bar, for its total. */
const ROOM = 1.2

interface WeekBarsProps {
  bars: readonly MainLiftBar[]
  /** Its segments stand out. */
  movementCode: string
  /** Bars of one height, without numbers. */
  isCollapsed: boolean
  onDayPress: (day: Weekday) => void
}

/** The week's sessions, a bar for each day. A press on a day's letter takes it in or out. */
export function WeekBars({ bars, movementCode, isCollapsed, onDayPress }: WeekBarsProps) {
  const most = Math.max(1, ...bars.map(({ total }) => total)) * ROOM
  const height = isCollapsed ? COLLAPSED_HEIGHT : HEIGHT
  const area = useAnimatedStyle(() => ({ height: withTiming(height, TIMING) }))
  return (
    <View style={styles.week}>
      <Animated.View style={[styles.columns, area]}>
        {bars.map(({ day, segments, total }) => (
          <View key={day} style={styles.column}>
            {!isCollapsed && total > 0 && (
              <LabelSmallText semanticColor="onSurfaceVariant">{total}</LabelSmallText>
            )}
            {[...segments].reverse().map((segment, index) => (
              <Segment
                key={`${segment.movementCode} ${index}`}
                segment={segment}
                height={height * (isCollapsed ? 1 / segments.length : segment.quantity / most)}
                isChosen={!isCollapsed && segment.movementCode === movementCode}
                isNumbered={!isCollapsed}
              />
            ))}
          </View>
        ))}
      </Animated.View>
      <View style={styles.columns}>
        {bars.map(bar => (
          <DayButton key={bar.day} bar={bar} onPress={() => onDayPress(bar.day)} />
        ))}
      </View>
    </View>
  )
}

interface SegmentProps {
  segment: MainLiftSegment
  height: number
  isChosen: boolean
  isNumbered: boolean
}

function Segment({ segment: { movementCode, quantity }, height, isChosen, isNumbered }: SegmentProps) {
  const { colors } = useAppTheme()
  const opacity = isChosen ? 1 : 0.38
  const size = useAnimatedStyle(() => ({ height: withTiming(Math.max(0, height - GAP), TIMING) }))
  const ground = useAnimatedStyle(() => ({ opacity: withTiming(opacity, TIMING) }))
  return (
    <Animated.View style={[styles.segment, size]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.ground,
          { backgroundColor: colors[GRAPH_COLORS[movementCode] ?? 'onSurfaceVariant'] },
          ground,
        ]}
      />
      {isNumbered && (
        <LabelSmallText semanticColor={isChosen ? 'white100' : 'onSurface'}>{quantity}</LabelSmallText>
      )}
    </Animated.View>
  )
}

function DayButton({ bar: { day, isTrainingDay }, onPress }: { bar: MainLiftBar; onPress: () => void }) {
  const { colors } = useAppTheme()
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={day}
      aria-checked={isTrainingDay}
      onPress={onPress}
      style={styles.dayButton}
    >
      <View
        style={[
          styles.day,
          { backgroundColor: isTrainingDay ? colors.inverseSurface : colors.surfaceContainerHighest },
        ]}
      >
        <LabelSmallText
          allowFontScaling={false}
          semanticColor={isTrainingDay ? 'inverseOnSurface' : 'onSurface'}
        >
          {day[0]!.toUpperCase()}
        </LabelSmallText>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  week: { gap: spacing.xs },
  columns: { flexDirection: 'row', gap: spacing.xs },
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: GAP },
  segment: { width: '80%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  ground: { borderRadius: 4 },
  dayButton: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  day: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
})
