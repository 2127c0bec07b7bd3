/*
 * Shows one food as a card that can be swiped away, with its name, an input for the serving and a
 * line of macros. The card stores nothing: an edit is turned into a complete new food by
 * `changeServing` and handed to the parent, which renders the card again with the new values.
 */
import { StyleSheet, View } from 'react-native'
import type { Macros, MeasuredFood } from '#/model/food'
import { floorMacros } from '#/program/food/servings'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, LabelSmallText } from '#/theme/Text'
import { wordWidth } from '#/ui/layout/wordWidth'
import { capitalizeFirstLetter } from '#/ui/text/capitalize'
import { deletable, SwipeToDelete } from '../../servings/SwipeToDelete'
import { changeServing, findUnit } from './changeServing'
import { ServingInput } from './ServingInput'

interface FoodListItemProps {
  food: MeasuredFood
  /**
   * Gets a whole food, with its macros already fitted to the new serving, so the parent only has
   * to put it in place of the old one.
   */
  onChange: (food: MeasuredFood) => void
  onDelete: () => void
}

/** A scanned food, with its serving in reach. */
export function FoodListItem({ food, onChange, onDelete }: FoodListItemProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Quantity and unit are changed one at a time. Each callback passes just its own part, and
  // `changeServing` takes the other from the food as it stands.
  return (
    <View style={[styles.clip, { borderRadius: cornerRadius.L }]}>
      <SwipeToDelete name={food.name} width={100} onDelete={onDelete}>
        <View style={[styles.card, { backgroundColor: colors.bgTertiary }]}>
          <View style={styles.title}>
            <BodyText1 {...deletable(onDelete)} style={[styles.name, { minWidth: wordWidth() }]}>
              {capitalizeFirstLetter(food.name)}
            </BodyText1>
            <ServingInput
              foodName={food.name}
              quantity={food.servingQty ?? '0'}
              onQuantityChange={quantity => onChange(changeServing(food, { quantity }))}
              units={food.servingMeasurements}
              unitIndex={findUnit(food)}
              onUnitIndexChange={unitIndex => onChange(changeServing(food, { unitIndex }))}
            />
          </View>
          <MacrosSummaryRow food={food} />
        </View>
      </SwipeToDelete>
    </View>
  )
}

/**
 * Only the text uses the result of `floorMacros`. The food itself keeps its exact values, from
 * which sums and later changes are made.
 */
function MacrosSummaryRow({ food }: { food: Macros }) {
  const { fats, carbs, proteins, calories } = floorMacros(food)
  // The share sets the basis as well as the growth, so the proportions hold at any width of the
  // row. Calories, with the longest text, start at 75 and the others at 50, which makes 225 in
  // all; the rest of the row is divided 1.5 to 1.
  const value = (text: string, share = 1) => (
    <LabelSmallText
      semanticColor="onSurfaceVariant"
      style={[styles.value, { flexGrow: share, flexBasis: share * LEAST_WIDTH }]}
    >
      {text}
    </LabelSmallText>
  )
  return (
    <View style={styles.values}>
      {value(`F: ${fats} G`)}
      {value(`C: ${carbs} G`)}
      {value(`P: ${proteins} G`)}
      {value(`CAL: ${calories} KCAL`, 1.5)}
    </View>
  )
}

/** Of a value, so that all four stand beside each other on a narrow phone. */
const LEAST_WIDTH = 50

/**
 * `clip` cuts the card and whatever the swipe uncovers to the same rounded corners.
 */
const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  card: { gap: spacing.s, padding: spacing.sm },
  // In large text the serving stands below the name.
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.s,
  },
  name: { flex: 1 },
  values: { flexDirection: 'row', flexWrap: 'wrap' },
  value: { fontVariant: ['tabular-nums'] },
})
