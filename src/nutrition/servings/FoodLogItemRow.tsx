/*
 * Binds a row of the day's log to the store: `ServingRow` does the showing and editing, and a
 * deletion or a changed serving is dispatched from here to the food log. No copy of the food is
 * kept, so what is passed on to be shown is what the parent gives.
 */
import { StyleSheet, type ViewProps } from 'react-native'
import type { LoggedFood } from '#/model/food'
import { deleteFoodLogItem, updateFoodLogItem } from '#/program/food/foodLog'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { pressOnlyWhenTapped } from './dragging'
import { ServingRow } from './ServingRow'

interface FoodLogItemRowProps {
  food: LoggedFood
  /** What its name has besides. */
  title?: ViewProps
  /** Its serving is being edited. One row at most is. */
  isActive: boolean
  /**
   * The parent holds `isActive`, so it can close one row as it opens another.
   */
  onEditServing?: (open: boolean) => void
}

/** A food of the day. */
export function FoodLogItemRow({ food, title, isActive, onEditServing }: FoodLogItemRowProps) {
  // The results of both operations are dropped with `void`: the row doesn't wait for them.
  const dispatch = useAppDispatch()
  return (
    <ServingRow
      food={food}
      title={title}
      swipeWidth={52}
      isActive={isActive}
      onEditServing={onEditServing}
      onDelete={() => void dispatch(deleteFoodLogItem(food))}
      onSave={changed => void dispatch(updateFoodLogItem(changed))}
      buttons={pressOnlyWhenTapped}
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({ row: { paddingHorizontal: spacing.s } })
