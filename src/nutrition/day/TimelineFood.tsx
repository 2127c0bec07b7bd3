import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import type { LoggedFood } from '#/model/food'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelSmallText } from '#/theme/Text'
import { DatePicker } from '#/ui/platform/DatePicker'
import { pressOnlyWhenTapped } from '../servings/dragging'
import { FoodLogItemRow } from '../servings/FoodLogItemRow'
import { formatMealTime } from '../time/mealTime'
import { MOST_MAGNIFIED_TIME, TIME_WIDTH } from './HourLine'

const HIGHLIGHT_MS = 600

interface TimelineFoodProps {
  food: LoggedFood
  isNew: boolean
  isActive: boolean
  onEditServing: (open: boolean) => void
  onMove: (date: number) => void
}

/** A food with its time. Held, it can be dragged to another hour. */
export function TimelineFood({ food, isNew, isActive, onEditServing, onMove }: TimelineFoodProps) {
  const { colors, cornerRadius } = useAppTheme()
  const highlight = useAnimatedStyle(() => ({
    opacity: withTiming(isNew ? 1 : 0, { duration: HIGHLIGHT_MS }),
  }))
  return (
    <Sortable.Handle
      style={[styles.row, { backgroundColor: colors.bgSecondary, borderRadius: cornerRadius.L }]}
    >
      <Animated.View
        style={[
          styles.highlight,
          highlight,
          { backgroundColor: colors.fillSecondary, borderRadius: cornerRadius.L },
        ]}
      />
      <TimeButton food={food} onMove={onMove} />
      <View style={styles.food}>
        <FoodLogItemRow food={food} isActive={isActive} onEditServing={onEditServing} />
      </View>
    </Sortable.Handle>
  )
}

function TimeButton({ food, onMove }: Pick<TimelineFoodProps, 'food' | 'onMove'>) {
  const [isChoosing, setChoosing] = useState(false)
  const date = new Date(food.date)
  const time = formatMealTime(date).replace(/^0/, '')
  return (
    <>
      <Pressable
        role="button"
        accessibilityLabel={`${food.name}, eaten at ${time}. Change the time`}
        {...pressOnlyWhenTapped}
        onPress={() => setChoosing(true)}
        style={styles.time}
      >
        <LabelSmallText semanticColor="onSurfaceVariant" maxFontSizeMultiplier={MOST_MAGNIFIED_TIME}>
          {time.split(' ')[0]}
        </LabelSmallText>
        <SvgIcon type="align-justify" size={14} semanticColor="labelTertiary" />
      </Pressable>
      <DatePicker
        isVisible={isChoosing}
        mode="time"
        value={date}
        onConfirm={picked => {
          setChoosing(false)
          onMove(picked.getTime())
        }}
        onCancel={() => setChoosing(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // Its ground, which shows when it is new or dragged, is a little wider than the hours.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginHorizontal: -spacing.s,
    paddingLeft: spacing.s,
  },
  highlight: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  time: { width: TIME_WIDTH, minHeight: 56, justifyContent: 'center', gap: spacing.xs },
  food: { flex: 1 },
})
