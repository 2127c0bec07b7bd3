/*
 * Tells the lifter in words what their plan is based on: their expenditure, their goal, the weekly
 * change and the calories that follow. The figures come in as props, while the unit and the diet
 * goal are read from the sign-up state. When the goal is to maintain, the sentence leaves out the
 * weekly change and the calorie target.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { dietGoals } from '#/model/dietGoals'
import { getShownUnit, toShownWeight } from '#/model/shownWeight'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { HeaderText4, Text } from '#/theme/Text'
import { SummaryCard } from './SummaryCard'

/** Of the figures, in place of the text's. */
interface SummaryColors {
  expenditure: string
  /**
   * Also colours the words on maintaining, which take the place of the weekly change.
   */
  change: string
  calories: string
}

interface SummaryProps {
  tdee: number
  /**
   * In kilograms, whatever unit the lifter sees.
   */
  weightChangePerWeek: number
  dailyCalorieTarget: number
  /**
   * Without it the figures stand out by their bold weight alone.
   */
  colors?: SummaryColors
}

export function Summary({ tdee, weightChangePerWeek, dailyCalorieTarget, colors }: SummaryProps) {
  const unitsIndex = useTypedSelector(({ signUp }) => signUp.userBioData.unitsIndex)
  // Index 1 stands in while no goal is stored. The ?? matters, since || would also replace index
  // 0, which is a goal of its own.
  const dietGoal = dietGoals[useTypedSelector(({ signUp }) => signUp.userNutritionData.currentDietGoal) ?? 1]
  // Converted first and then fixed to two decimals, so 0.5 kg reads "0.50 kg".
  const change = `${toShownWeight(weightChangePerWeek, unitsIndex).toFixed(2)} ${getShownUnit(unitsIndex)}`
  return (
    <View style={{ gap: spacing.m }}>
      <HeaderText4 role="heading">Welcome to your individually built nutrition plan</HeaderText4>
      <SummaryCard>
        <Text variant="NutritionSummaryBody">
          As you use Tovrin, your estimated energy expenditure will be continuously refined and adjusted.
          {'\n\n'}
          Based on your onboarding data, we determined that your daily energy expenditure is approximately{' '}
          <Bold color={colors?.expenditure}>{Math.round(tdee)} Calories.</Bold>
          {'\n\n'}
          {dietGoal === 'maintain' ? (
            <>
              You have chosen a weight that is very close to your current weight, therefore you will eat to{' '}
              <Bold color={colors?.change}>maintain your current bodyweight.</Bold>
            </>
          ) : (
            <>
              Your goal is to {dietGoal} <Bold color={colors?.change}>{change} of body weight per week</Bold>,
              so your daily average calorie goal will be around{' '}
              <Bold color={colors?.calories}>{Math.round(dailyCalorieTarget)} calories</Bold>.
            </>
          )}
        </Text>
      </SummaryCard>
    </View>
  )
}

/**
 * Without a colour the second style is undefined, and the text keeps the colour it would have
 * anyway.
 */
const Bold = ({ color, children }: { color?: string; children: ReactNode }) => (
  <Text variant="NutritionSummaryBody" style={[{ fontWeight: '700' }, color ? { color } : undefined]}>
    {children}
  </Text>
)
