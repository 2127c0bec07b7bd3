import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { floorMacros } from '#/program/food/servings'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { Chip } from '#/ui/chips/Chip'
import { wordWidth } from '#/ui/layout/wordWidth'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FoodValues } from '../search/FoodValues'
import { shortenUnit } from './measureNames'
import { readMacros, readQuantity, type ServedFood } from './serving'
import { ServingEditor } from './ServingEditor'
import { SwipeToDelete } from './SwipeToDelete'

interface ServingRowProps<Food extends ServedFood> {
  food: Food
  /** How far a swipe opens the row. */
  swipeWidth: number
  isActive: boolean
  onEditServing?: (open: boolean) => void
  onDelete: () => void
  onSave: (food: Food) => void
  /** What its buttons have besides. */
  buttons?: { delayLongPress: number; onLongPress: () => void }
  /** What lies on the swiped ground. */
  style?: StyleProp<ViewStyle>
}

/** A food with its values and its serving, which can be changed. */
export function ServingRow<Food extends ServedFood>({
  food,
  swipeWidth,
  isActive,
  onEditServing,
  onDelete,
  onSave,
  buttons,
  style,
}: ServingRowProps<Food>) {
  const { name, servingUnit = '' } = food
  const quantity = readQuantity(food)
  return (
    <SwipeToDelete width={swipeWidth} onDelete={onDelete}>
      <View style={[styles.row, style]}>
        <View style={styles.title}>
          <BodyText1 style={[styles.name, { minWidth: wordWidth() }]}>
            {capitalizeFirstLetter(name)}
          </BodyText1>
          <View style={styles.controls}>
            <Chip
              {...buttons}
              variant="normal"
              state="unselected"
              aria-label={`Serving of ${name}: ${quantity} ${servingUnit}`}
              onPress={() => onEditServing?.(true)}
              style={styles.serving}
            >
              {`${quantity} ${shortenUnit(servingUnit, name)}`}
            </Chip>
            <TransparentButton
              {...buttons}
              accessibilityLabel={`Delete ${name}`}
              onPress={onDelete}
              style={styles.delete}
            >
              <SvgIcon type="trash" size={20} semanticColor="onSurfaceVariant" />
            </TransparentButton>
          </View>
        </View>
        <FoodValues {...floorMacros(readMacros(food))} />
      </View>
      {isActive && <ServingEditor food={food} onSave={onSave} onClose={() => onEditServing?.(false)} />}
    </SwipeToDelete>
  )
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    gap: spacing.xs,
    minHeight: 56,
    paddingVertical: spacing.s,
  },
  // In large text the serving stands below the name.
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: spacing.s,
  },
  name: { flex: 1 },
  controls: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  serving: { minHeight: 36 },
  delete: { padding: spacing.s, marginRight: -spacing.s },
})
