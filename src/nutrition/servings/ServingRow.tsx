/*
 * Draws one food as a swipeable row: its name, a chip with its quantity and unit, and its macros,
 * followed by an editor while the row is active. It holds no state of its own. A press on the chip
 * asks the parent through onEditServing to open the editor, and the editor's closing asks it to
 * shut it again. The swipe and the accessibility action on the chip both end in onDelete.
 */
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { floorMacros } from '#/program/food/servings'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import { Chip } from '#/ui/chips/Chip'
import { wordWidth } from '#/ui/layout/wordWidth'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { FoodValues } from '../search/FoodValues'
import { readMacros, readQuantity, type ServedFood } from './serving'
import { ServingEditor } from './ServingEditor'
import { deletable, SwipeToDelete } from './SwipeToDelete'

interface ServingRowProps<Food extends ServedFood> {
  food: Food
  /** What its name has besides. */
  title?: ViewProps
  /** How its unit reads in the row. */
  writeUnit?: (unit: string, foodName: string) => string
  /** How far a swipe opens the row. */
  swipeWidth: number
  /**
   * Set by the parent alone. Without onEditServing a press on the chip changes nothing.
   */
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
  title,
  writeUnit = unit => unit,
  swipeWidth,
  isActive,
  onEditServing,
  onDelete,
  onSave,
  buttons,
  style,
}: ServingRowProps<Food>) {
  const { name, servingUnit = '' } = food
  // Read from the text in servingQty, and 1 where that is no number: "0.13" shows as 0.13, "some"
  // as 1.
  const quantity = readQuantity(food)
  // The title's style is merged by hand because the style given after the spread would replace it.
  // Macros are floored for display alone, so 47.5 calories read as 47, while the editor gets the
  // food as it is.
  return (
    <SwipeToDelete name={name} width={swipeWidth} onDelete={onDelete}>
      <View style={[styles.row, style]}>
        <View style={styles.title}>
          <View {...title} style={[styles.name, { minWidth: wordWidth() }, title?.style]}>
            <BodyText1>{capitalizeFirstLetter(name)}</BodyText1>
          </View>
          <View style={styles.serving}>
            <Chip
              {...buttons}
              {...deletable(onDelete)}
              variant="normal"
              state="unselected"
              aria-label={`Serving of ${name}: ${quantity} ${servingUnit}`}
              onPress={() => onEditServing?.(true)}
              style={styles.chip}
            >
              {`${quantity} ${writeUnit(servingUnit, name)}`}
            </Chip>
          </View>
        </View>
        <FoodValues {...floorMacros(readMacros(food))} />
      </View>
      {isActive && <ServingEditor food={food} onSave={onSave} onClose={() => onEditServing?.(false)} />}
    </SwipeToDelete>
  )
}

/**
 * The name's minWidth makes the wrapping work: flex lets the name shrink no further than that, so
 * a serving that no longer fits beside it moves to the next line.
 */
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
  name: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  serving: { flexShrink: 1 },
  chip: { minHeight: 36 },
})
