/*
 * Adds up the day's logged foods and sets them against the lifter's goals, as rings with a figure
 * in the middle and as a legend of amounts. One table of lines feeds both, so a ring and its
 * legend entry share colour and order. Below them stand the buttons, some of which depend on the
 * props and on what has been eaten.
 */
import { StyleSheet, View } from 'react-native'
import type { LoggedFood, Macros } from '#/model/food'
import { openScreen } from '#/navigation/openScreen'
import { sumMacros } from '#/program/food/servings'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { HeaderText4, LabelMediumText, LabelSmallText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { useNutritionGoals } from '../goals'
import { AddWeight } from '../weight/AddWeight'
import { activityConfig, MacroRings } from './MacroRings'

/**
 * One ring together with its legend entry; `macro` is the key into both the totals and the goals.
 */
interface Line {
  macro: keyof Macros
  label: string
  /**
   * Put right behind the number, so a unit that needs a space brings its own: "150g", but "2000
   * cal".
   */
  unit: string
  color: SemanticColor
}

/** The innermost ring first. */
const lines: readonly Line[] = [
  { macro: 'proteins', label: 'Protein', unit: 'g', color: 'quaternaryDataMiddle' },
  { macro: 'carbs', label: 'Carbs', unit: 'g', color: 'primaryDataMiddle' },
  { macro: 'fats', label: 'Fat', unit: 'g', color: 'secondaryDataMiddle' },
  { macro: 'calories', label: 'Total', unit: ' cal', color: 'tertiaryDataMiddle' },
]

/** The texts stand in a ring of their own size. */
const MOST_MAGNIFIED = 1.2

interface DailyTotalsHeaderProps {
  isFasting: boolean
  /** Absent until it is known whether the lifter has eaten. */
  onFast?: () => void
  items: readonly LoggedFood[]
  canUpdateMacros: boolean
}

/** What the day's foods add up to, beside what the lifter should eat. */
export function DailyTotalsHeader({ isFasting, onFast, items, canUpdateMacros }: DailyTotalsHeaderProps) {
  const sums = sumMacros(items)
  // Rounded once for both places: 1999.6 shows as 2000 in the middle and in the legend, whose
  // rounding down would otherwise make it 1999. The fasting button tests the unrounded sum, so
  // even 0.4 calories hide it.
  const totals = { ...sums, calories: Math.round(sums.calories) } // they are shown twice
  const goals = useNutritionGoals()
  // A share is a fraction of the goal, not capped here: 90 g of 180 g gives 0.5, and 225 g gives
  // 1.25.
  const rings = lines.map(({ macro, color }) => ({ color, share: totals[macro] / goals[macro] }))
  // Fasting replaces only the text in the middle; the rings and the legend still follow the logged
  // foods.
  const [value, label] = isFasting ? ['Fasting', 'N/A'] : [totals.calories, 'Daily Total']
  return (
    <View style={styles.header}>
      <View style={styles.totals}>
        <MacroRings rings={rings}>
          <HeaderText4 numberOfLines={1} maxFontSizeMultiplier={MOST_MAGNIFIED}>
            {value}
          </HeaderText4>
          <LabelSmallText semanticColor="onSurfaceVariant" maxFontSizeMultiplier={MOST_MAGNIFIED}>
            {label}
          </LabelSmallText>
        </MacroRings>
        <View style={styles.legend}>
          {lines.map(line => (
            <LegendEntry key={line.macro} {...line} total={totals[line.macro]} goal={goals[line.macro]} />
          ))}
        </View>
      </View>
      <View style={styles.buttons}>
        {onFast && sums.calories === 0 && !isFasting && (
          <Button variant="tonal" size="normal" leftIcon="fasting" onPress={onFast}>
            Fasting
          </Button>
        )}
        <AddWeight />
        {canUpdateMacros && (
          <Button variant="success" size="normal" onPress={() => openScreen('FineTuneMacrosResults')}>
            Fine tune your macros
          </Button>
        )}
      </View>
    </View>
  )
}

/**
 * Amounts are rounded down, so 149.8 g of 150 g reads "149g / 150g" and a goal doesn't look
 * reached too early. The goal is printed as it comes.
 */
function LegendEntry({ label, unit, color, total, goal }: Line & { total: number; goal: number }) {
  const { colors } = useAppTheme()
  return (
    <View>
      <View style={styles.name}>
        <View style={[styles.dot, { backgroundColor: colors[color] }]} />
        <LabelMediumText semanticColor="onSurfaceVariant">{label}</LabelMediumText>
      </View>
      <LabelMediumText style={styles.amount}>
        {`${Math.floor(total)}${unit} / ${goal}${unit}`}
      </LabelMediumText>
    </View>
  )
}

/**
 * Also part of the amount's left margin, which lines the amount up with the label behind the dot.
 */
const DOT = 8

const styles = StyleSheet.create({
  header: { gap: spacing.s, paddingBottom: spacing.s },
  totals: {
    flexDirection: 'row',
    // With large text the legend stands below the rings.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.s,
  },
  legend: { gap: spacing.s, minWidth: activityConfig.size * 0.7 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  amount: { fontVariant: ['tabular-nums'], marginLeft: DOT + spacing.xs },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.s },
})
