/*
 * Explains readiness over a selected period: average, high and low, a chart, a comparison with the
 * last twelve weeks, and texts with the rating scale. The content picks the series for the
 * interval and averages it for the figures shown. For the comparison it averages the single
 * check-ins of the same period instead and divides by the baseline. Missing data travels as NaN
 * through these sums, and the section with the comparison tests for it before it writes a
 * sentence.
 */
import type { Ref } from 'react'
import { View } from 'react-native'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { GradientProgressBar } from '#/ui/progress/GradientProgressBar'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { RatingScaleTable } from '../exercise/tabs/RatingScaleTable'
import { Section } from '../kit/blocks'
import { getChartData, type AnalyticsInterval, type ChartPoint } from '../kit/periods'
import { ValueDescriptionText } from '../kit/SheetTexts'
import { SheetValue } from '../kit/SheetValue'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
import { ReadinessAreaChart } from './ReadinessAreaChart'
import { getReadinessLevel, READINESS_SCALE } from './readinessScore'
import {
  averageOf,
  chooseByTrend,
  getPeriodName,
  highestOf,
  lowestOf,
  writeFullTenths,
  writeTenths,
} from './series'
import { TextSection, WellnessSheet, WellnessSheetContent } from './WellnessSheet'

interface ReadinessProps {
  allReadinessByDate: readonly ChartPoint[]
  allReadinessByDateGroupedByWeek: readonly ChartPoint[]
  allReadinessByDateGroupedByMonth: readonly ChartPoint[]
  /** The average of the last twelve weeks; not a number without check-ins in these. */
  baseline: number
}

export const ReadinessBottomSheet = ({
  ref,
  ...readiness
}: ReadinessProps & { ref?: Ref<FullScreenSheetHandle> }) => (
  <WellnessSheet ref={ref} icon="battery-2" title="Readiness" intervalKey="Readiness">
    <ReadinessBottomSheetContent intervalKey="Readiness" {...readiness} />
  </WellnessSheet>
)

/**
 * Takes all it shows from its props and the stored interval, so it can also be drawn without the
 * sheet around it.
 */
export function ReadinessBottomSheetContent({
  intervalKey,
  allReadinessByDate,
  allReadinessByDateGroupedByWeek,
  allReadinessByDateGroupedByMonth,
  baseline,
}: ReadinessProps & { intervalKey: IntervalKey }) {
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const data =
    getChartData(
      intervalSelectedIndex,
      allReadinessByDate,
      allReadinessByDateGroupedByWeek,
      allReadinessByDateGroupedByMonth,
    ) ?? []
  // The mean of the points in the chart. For longer intervals these are themselves means, so a
  // week with one check-in weighs as much as a week with five. An empty period gives NaN.
  const averageScore = averageOf(data)
  // As the baseline is made: means of weeks and months can differ from it though nothing has changed.
  const checkins =
    getChartData(intervalSelectedIndex, allReadinessByDate, allReadinessByDate, allReadinessByDate) ?? []
  // The daily series stands in all three places above, so whichever the interval picks, single
  // check-ins come out. Take check-ins of 50, 50 and 80, the first two in one week: the weekly
  // means 50 and 80 average 65, but the check-ins average 60. Over a baseline of 60 that is 1, no
  // change, where 65 / 60 would suggest a rise.
  const readinessTrend = averageOf(checkins) / baseline
  return (
    <WellnessSheetContent
      header={<ReadinessHeader data={data} averageScore={averageScore} />}
      data={data}
      chart={<ReadinessAreaChart intervalSelectedIndex={intervalSelectedIndex} data={data} />}
    >
      <ReadinessBaseLine {...{ intervalSelectedIndex, averageScore, readinessTrend }} />
      <AboutReadinessScore />
      <ReadinessScore />
    </WellnessSheetContent>
  )
}

interface ReadinessHeaderProps {
  data: readonly ChartPoint[]
  averageScore: number
}

/**
 * Drawn only when the period has points, since WellnessSheetContent leaves the header out
 * otherwise.
 */
const ReadinessHeader = ({ data, averageScore }: ReadinessHeaderProps) => (
  <SheetValue
    value={writeFullTenths(averageScore)}
    suffix="/100"
    suffixColor="onSurfaceVariant"
    description={`Readiness Score\nH: ${writeTenths(highestOf(data)?.value)} L: ${writeTenths(lowestOf(data)?.value)}`}
  />
)

/**
 * One location for each colour, in rising order. The first and last lie slightly outside the range
 * from 0 to 1.
 */
const LOW_TO_HIGH = {
  angle: 90,
  colors: ['#6C0701', '#9C6C0E', '#BFCB38', '#50D655', '#5076D6'],
  locations: [-0.106, 0.3524, 0.5545, 0.7284, 1.003],
}

interface ReadinessBaseLineProps {
  intervalSelectedIndex: AnalyticsInterval
  /** Not a number for a period without check-ins. */
  averageScore: number
  /** The period's average over that of the last twelve weeks; not a number without check-ins in these. */
  readinessTrend: number
}

function ReadinessBaseLine({ intervalSelectedIndex, averageScore, readinessTrend }: ReadinessBaseLineProps) {
  // This section is drawn for an empty period too, unlike header and chart, so it has to check for
  // itself. NaN then gives a dash for the level and no card.
  const isKnown = Number.isFinite(averageScore)
  // Chosen even when the trend is NaN, but put into the text only when the trend is finite. The
  // phrases have to read on into "previous 3 month average".
  const comparison = chooseByTrend(readinessTrend, 'higher than', 'less than', 'close to your')
  // The two checks are separate: a period can have an average while the baseline is NaN, and then
  // the sentence ends after the figure. The figure is the chart's mean, while the comparison rests
  // on the single check-ins. The bar takes a fraction, so a score of 65 becomes 0.65.
  return (
    <Section>
      <View>
        <HeaderText4>{isKnown ? getReadinessLevel(averageScore) : '-'}</HeaderText4>
        <ValueDescriptionText>Readiness Baseline</ValueDescriptionText>
      </View>
      {isKnown && (
        <MaterialCard gap="m">
          <BodyText1>
            Your average readiness for this {getPeriodName(intervalSelectedIndex)} period is{' '}
            {writeTenths(averageScore)}
            {Number.isFinite(readinessTrend) && `, which is ${comparison} previous 3 month average`}.
          </BodyText1>
          <GradientProgressBar height={4} gradient={LOW_TO_HIGH} progress={averageScore / 100} />
        </MaterialCard>
      )}
    </Section>
  )
}

const AboutReadinessScore = () => (
  <TextSection
    title="About Readiness Score"
    paragraphs={[
      'The readiness score is an approximate measure of the balance between the amount and difficulty of training you’re doing and your body’s ability to adapt to it. It includes how well you’re eating and sleeping, how sore you feel, and how you rate your training volume in your weekly check-in.',
      'A high readiness score could either mean your training is too light and easy, or you’ve been really good at optimizing sleep and nutrition.',
      'A low readiness score might mean training is too hard, or that you’ve had systemically poor sleep and inadequate nutrition.',
    ]}
  />
)

/**
 * The table's scale comes from the same module as getReadinessLevel, which names the level further
 * up in the sheet.
 */
const ReadinessScore = () => (
  <TextSection
    title="Readiness Score"
    paragraphs={[
      'Readiness is closely related to overall volume and intensity. It is meant to fluctuate up and down and depending on the phase of training you are in is intended to go up or down.',
      'However, if training is constantly at the upper or lower limits changing your volume baselines in the end of block assessments will help keep you from being over-recovered or over-trained.',
    ]}
  >
    <RatingScaleTable items={READINESS_SCALE} showRangeHeader showDescriptionHeader />
  </TextSection>
)
