import { StyleSheet, View } from 'react-native'
import { floorMacros } from '#/program/food/servings'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { DeleteButton } from '#/ui/buttons/DeleteButton'
import { Chip } from '#/ui/chips/Chip'
import { Row } from '#/ui/layout/Row'
import type { ServedFood } from './serving'

interface ServingRowProps<Food extends ServedFood> {
  food: Food
  isActive: boolean
  onEditServing?: (open: boolean) => void
  onLongPress?: () => void
  onDelete: () => void
  onSave: (food: Food) => void
}

/** A food with its serving and its values. */
export function ServingRow<Food extends ServedFood>({
  food,
  onEditServing,
  onDelete,
}: ServingRowProps<Food>) {
  const { calories, fats, carbs, proteins } = floorMacros(food)
  return (
    <Row style={styles.row}>
      <View style={styles.food}>
        <BodyText1>{food.name}</BodyText1>
        <BodyText3 semanticColor="onSurfaceVariant">
          {`Cal: ${calories}  F: ${fats}g  C: ${carbs}g  P: ${proteins}g`}
        </BodyText3>
      </View>
      <Chip variant="normal" state="unselected" onPress={() => onEditServing?.(true)}>
        {`${food.servingQty ?? ''} ${food.servingUnit ?? ''}`}
      </Chip>
      <DeleteButton onPress={onDelete} />
    </Row>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  food: { flex: 1 },
})
