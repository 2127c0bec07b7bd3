/*
 * Draws one food of a list as a single large button with its name, serving, values and mark. It
 * does not know the selection: the parent says whether the food is picked and supplies both
 * actions, and the row chooses between them.
 */
import { StyleSheet, View } from 'react-native'
import { floorMacros } from '#/program/food/servings'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText3 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FoodValues } from './FoodValues'
import type { ChosenFood } from './slice'

interface Props {
  item: ChosenFood
  /**
   * Decides the action, the spoken label and the icon together, so the three cannot disagree.
   */
  isAdded: boolean
  onAddItem: () => void
  onRemoveItem: () => void
}

/** A food that was found. A press anywhere on it picks it, another one leaves it out again. */
export function FoodResultItem({ item, isAdded, onAddItem, onRemoveItem }: Props) {
  // Lowered first, so that a name written in capitals does not stay that way.
  const name = capitalizeFirstLetter(item.name.toLowerCase())
  // A missing quantity counts as 0: with the unit "cup" it reads "0 cup".
  const serving = `${item.servingQty ?? 0} ${item.servingUnit ?? ''}`.trim()
  // Computed once for the columns and the spoken label, so that both give the same calories.
  const values = floorMacros(item)
  return (
    <Touchable
      accessibilityLabel={`${isAdded ? 'Remove' : 'Add'} ${name}, ${serving}, ${values.calories} calories`}
      onPress={isAdded ? onRemoveItem : onAddItem}
      style={styles.row}
    >
      <View style={styles.food}>
        <BodyText1 numberOfLines={3}>
          {name} <BodyText3 semanticColor="onSurfaceVariant">({serving})</BodyText3>
        </BodyText1>
        <FoodValues {...values} />
      </View>
      <SvgIcon
        type={isAdded ? 'legacy-added' : 'legacy-add'}
        variant="filled"
        size={28}
        semanticColor={isAdded ? 'success' : 'primary'}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    minHeight: 56,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
  },
  food: { flex: 1 },
})
