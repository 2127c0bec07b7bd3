import { StyleSheet } from 'react-native'
import type { MeasuredFood } from '#/model/food'
import { spacing } from '#/theme/spacing'
import { shortenUnit } from './measureNames'
import { ServingRow } from './ServingRow'

interface SelectedFoodItemProps {
  item: MeasuredFood
  onDeleteItem: () => void
  /** Its serving is being edited. One row at most is. */
  isActive: boolean
  onEditServing?: (open: boolean) => void
  updateItemOnParent: (food: MeasuredFood) => void
}

/** A food that has been chosen and is yet to be logged. */
export const SelectedFoodItem = ({
  item,
  onDeleteItem,
  isActive,
  onEditServing,
  updateItemOnParent,
}: SelectedFoodItemProps) => (
  <ServingRow
    food={item}
    writeUnit={shortenUnit}
    swipeWidth={80}
    isActive={isActive}
    onEditServing={onEditServing}
    onDelete={onDeleteItem}
    onSave={updateItemOnParent}
    style={styles.row}
  />
)

const styles = StyleSheet.create({ row: { paddingHorizontal: spacing.m } })
