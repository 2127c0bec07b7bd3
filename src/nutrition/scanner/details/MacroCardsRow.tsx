/*
 * Adds up the macros of two lists, what is logged and what is about to be, and sets both against
 * the day's goals. Each card gets one macro of these sums and draws two bars from it, one up to
 * what was eaten and one up to the total with the foods. Nothing is stored, so each render with
 * changed foods or another day gives new bars.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Macros } from '#/model/food'
import { clampedPercentage } from '#/model/numbers'
import { sumMacros } from '#/program/food/servings'
import { useAppTheme } from '#/theme/appTheme'
import { mix, rgba } from '#/theme/color'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { LabelExtraSmallText, LabelMediumText, LabelSmallText, Text } from '#/theme/Text'
import { HorizontalBar } from '#/ui/charts/HorizontalBar'
import { HorizontalLinearGradientBar } from '#/ui/charts/HorizontalLinearGradientBar'
import { StackedHorizontalBars } from '#/ui/charts/StackedHorizontalBars'
import { useNutritionGoals } from '../../goals'

interface Card {
  /**
   * Picks the value from both sums and from the goals, and is the card's key in the row, so it may
   * occur only once.
   */
  macro: keyof Macros
  title: string
  unit: string
  /**
   * For the bar of what was eaten before.
   */
  previousColor: SemanticColor
  /**
   * For the bar that includes the foods; its gradient is made from this colour.
   */
  currentColor: SemanticColor
}

/**
 * The order here is the order on the screen, from left to right.
 */
const cards: readonly Card[] = [
  {
    macro: 'fats',
    title: 'Fat',
    unit: 'g',
    previousColor: 'primaryDataMiddle',
    currentColor: 'primaryDataHigh',
  },
  {
    macro: 'carbs',
    title: 'Carbs',
    unit: 'g',
    previousColor: 'secondaryDataMiddle',
    currentColor: 'secondaryDataHigh',
  },
  {
    macro: 'proteins',
    title: 'Proteins',
    unit: 'g',
    previousColor: 'tertiaryDataMiddle',
    currentColor: 'tertiaryDataHigh',
  },
  {
    macro: 'calories',
    title: 'Calories',
    unit: 'kcal',
    previousColor: 'quaternaryDataMiddle',
    currentColor: 'quaternaryDataHigh',
  },
]

interface MacroCardsRowProps {
  /** What the day holds already. */
  logged: readonly Macros[]
  /**
   * The foods not logged yet. One that is also in `logged` would count twice.
   */
  foods: readonly Macros[]
}

/** How much of the day's goals the foods add to what was eaten. */
export function MacroCardsRow({ logged, foods }: MacroCardsRowProps) {
  const goals = useNutritionGoals()
  // Summed once for all cards, over the exact values; rounding down happens only where a number is
  // shown.
  const previous = sumMacros(logged)
  const current = sumMacros(foods)
  return (
    <View style={styles.cards}>
      {cards.map(card => (
        <MacroCard
          key={card.macro}
          {...card}
          previous={previous[card.macro]}
          current={current[card.macro]}
          goal={goals[card.macro]}
        />
      ))}
    </View>
  )
}

function MacroCard({
  title,
  unit,
  previousColor,
  currentColor,
  previous,
  current,
  goal,
}: Omit<Card, 'macro'> & { previous: number; current: number; goal: number }) {
  // The amount is that of the foods alone, rounded down, so 12.9 reads 12. It stands in a
  // horizontal scroller because a card is just a quarter of the row: a long number can be moved
  // instead of being broken.
  const { colors, cornerRadius } = useAppTheme()
  // Both ends are percentages of the goal, and the impact is their difference. With a goal of 200,
  // 100 eaten and 50 in the foods, they are 50 and 75, and the card reads 25%.
  const before = clampedPercentage(previous, goal)
  // Counts from zero, not from `before`: the two bars begin at the same point, and the part by
  // which this one is longer is what the foods add.
  const after = clampedPercentage(previous + current, goal)
  const full = colors[currentColor]
  // Runs from the full colour to one lightened with white, which is reached at about 78% of the
  // bar and kept from there on.
  const gradient = { angle: 270, colors: [full, mix(0.6, 'white', full)], locations: [0, 0.7781] }
  return (
    <View style={[styles.card, { backgroundColor: colors.bgTertiary, borderRadius: cornerRadius.L }]}>
      <LabelMediumText numberOfLines={1}>{title}</LabelMediumText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} tabIndex={-1}>
        <Text variant="Header5">
          {Math.floor(current)}
          <LabelSmallText semanticColor="onSurfaceVariant">{unit}</LabelSmallText>
        </Text>
      </ScrollView>
      <LabelExtraSmallText semanticColor="onSurfaceVariant">{`IMPACT: ${after - before}%`}</LabelExtraSmallText>
      <View style={[styles.track, { backgroundColor: rgba('black', 0.2) }]}>
        <StackedHorizontalBars>
          <HorizontalLinearGradientBar percentage={after} customGradient={gradient} />
          <HorizontalBar percentage={before} semanticColor={previousColor} />
        </StackedHorizontalBars>
      </View>
    </View>
  )
}

/**
 * The cards share the width equally, whatever their text. The track hides what goes beyond it,
 * which gives the bars its rounded ends.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: spacing.s },
  card: { flex: 1, gap: spacing.xs, padding: spacing.s },
  track: { borderRadius: 6, overflow: 'hidden' },
})
