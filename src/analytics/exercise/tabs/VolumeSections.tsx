/*
 * Holds the lower part of the volume tab: two bars that set a period's tonnage beside the previous
 * one, and a card of explanatory text. The totals come in already rounded and converted, so `unit`
 * is only written behind them and converts nothing. Both bars and the sentence above them use the
 * same two numbers.
 */
import type { WeightUnit } from '#/model/exerciseTypes'
import { useAppTheme } from '#/theme/appTheme'
import { HorizontalBarChart } from '../../kit/charts/HorizontalBarChart'
import { calculateVolumeTrend } from '../../kit/periods'
import { TextCard } from '../../kit/TextCard'
import { TitledSection } from '../../kit/TitledSection'

interface OneMonthComparisonChartProps {
  comparisonTimeFrame: string
  current: number
  previous: number
  unit: WeightUnit
}

/**
 * A fixed colour, whereas the current bar takes its colour from the theme.
 */
const PREVIOUS_COLOR = 'rgba(228, 225, 233, 0.38)'

/** A period's tonnage beside that of the one before. */
export function OneMonthComparisonChart({
  comparisonTimeFrame,
  current,
  previous,
  unit,
}: OneMonthComparisonChartProps) {
  const { colors } = useAppTheme()
  // A word or phrase that has to fit into the sentence below, such as "up" or "the same".
  const trend = calculateVolumeTrend(current, previous)
  return (
    <TitledSection title={comparisonTimeFrame}>
      <TextCard text={`Volume is ${trend} compared to the previous period.`}>
        <HorizontalBarChart
          data={[
            {
              value: current,
              label: `${current} ${unit}`,
              innerLabel: 'Current',
              barColor: colors.inverseSurface,
              innerLabelColor: 'inverseOnSurface',
            },
            {
              value: previous,
              label: `${previous} ${unit}`,
              innerLabel: 'Previous',
              barColor: PREVIOUS_COLOR,
              innerLabelColor: 'onSurface',
            },
          ]}
        />
      </TextCard>
    </TitledSection>
  )
}

/**
 * The blank line inside the template is part of the text and separates its two paragraphs.
 */
const ABOUT_VOLUME = `Training volume is a measure of the overall amount of work you’re doing. We can find use in measuring volume for individual lifts, for body part groups, and for your overall training to help make training decisions.

We differ in significant ways in how much volume we need in order to progress based on genetics, training age, and more. Good research demonstrates that setting volume at the appropriate levels is one of the most fundamental factors to your rate of training progress.`

export const AboutVolume = () => (
  <TitledSection title="About Volume">
    <TextCard text={ABOUT_VOLUME} />
  </TitledSection>
)
