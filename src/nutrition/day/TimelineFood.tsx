import { StyleSheet } from 'react-native'
import Sortable from 'react-native-sortables'
import type { LoggedFood } from '#/model/food'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { adjustable } from '#/ui/sliders/adjustable'
import { FoodLogItemRow } from '../servings/FoodLogItemRow'
import { formatHour } from '../time/mealTime'

interface TimelineFoodProps {
  food: LoggedFood
  isActive: boolean
  onEditServing: (open: boolean) => void
  onMove: (date: number) => void
}

/** A food that is dragged to another hour while it is held. The keyboard and a screen reader move it by its name. */
export function TimelineFood({ food, isActive, onEditServing, onMove }: TimelineFoodProps) {
  const { colors, cornerRadius } = useAppTheme()
  const hour = new Date(food.date).getHours()
  const title = {
    ...adjustable({
      label: `Hour of ${food.name}`,
      min: 0,
      max: 23,
      step: 1,
      value: hour,
      onValueChange: next => onMove(new Date(food.date).setHours(next, 0, 0, 0)),
    }),
    'aria-valuetext': formatHour(hour),
    style: styles.title,
  }
  return (
    <Sortable.Handle
      style={[styles.ground, { backgroundColor: colors.bgSecondary, borderRadius: cornerRadius.L }]}
    >
      <FoodLogItemRow food={food} title={title} isActive={isActive} onEditServing={onEditServing} />
    </Sortable.Handle>
  )
}

const styles = StyleSheet.create({
  // A little wider than the hours: it shows while the food is dragged.
  ground: { marginHorizontal: -spacing.s },
  // Room for the frame that it has while the keyboard moves it.
  title: { marginLeft: -spacing.s, paddingLeft: spacing.s },
})
