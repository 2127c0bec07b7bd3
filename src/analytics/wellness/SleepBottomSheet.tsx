/*
 * Details sleep over a selected period: the average out of 10, a bar chart and a summary in words.
 * The content picks the series for the interval and gives it to all three parts. The trend comes
 * in ready made from outside, so the last sentence of the summary does not change with the
 * interval. Only the shortest and tallest bars carry their value, which keeps the chart readable.
 */
import type { Ref } from 'react'
import { Text as SvgText } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'
import { rgba } from '#/theme/color'
import { SFCompactText } from '#/theme/fonts'
import { spacing } from '#/theme/spacing'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { BarChart } from '../kit/charts/BarChart'
import { getChartData, type AnalyticsInterval, type ChartPoint } from '../kit/periods'
import { SheetValue } from '../kit/SheetValue'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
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

interface SleepProps {
  allSleepHoursByDate: readonly ChartPoint[]
  allSleepHoursByDateGroupedByWeek: readonly ChartPoint[]
  allSleepHoursByDateGroupedByMonth: readonly ChartPoint[]
  /** This week's answers over those of twelve weeks. */
  sleepTrend: number
}

export const SleepBottomSheet = ({ ref, ...sleep }: SleepProps & { ref?: Ref<FullScreenSheetHandle> }) => (
  <WellnessSheet ref={ref} icon="moon" title="Sleep" intervalKey="Sleep">
    <SleepBottomSheetContent intervalKey="Sleep" {...sleep} />
  </WellnessSheet>
)

export function SleepBottomSheetContent({
  intervalKey,
  allSleepHoursByDate,
  allSleepHoursByDateGroupedByWeek,
  allSleepHoursByDateGroupedByMonth,
  sleepTrend,
}: SleepProps & { intervalKey: IntervalKey }) {
  // Changing the stored interval draws this content anew with another series; nothing is kept in
  // the component itself.
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const data =
    getChartData(
      intervalSelectedIndex,
      allSleepHoursByDate,
      allSleepHoursByDateGroupedByWeek,
      allSleepHoursByDateGroupedByMonth,
    ) ?? []
  // The chart and the summary need the interval as well as the points: the summary names the
  // period and words its range by it.
  const shown = { intervalSelectedIndex, data }
  return (
    <WellnessSheetContent
      header={<SleepHeader data={data} />}
      data={data}
      chart={<SleepBarChart {...shown} />}
    >
      <SleepSummary {...shown} sleepTrend={sleepTrend} />
      <AboutSleep />
    </WellnessSheetContent>
  )
}

interface ShownSleep {
  intervalSelectedIndex: AnalyticsInterval
  data: readonly ChartPoint[]
}

const SleepHeader = ({ data }: Pick<ShownSleep, 'data'>) => (
  <SheetValue
    value={writeTenths(averageOf(data))}
    suffix="/10"
    suffixColor="onSurfaceVariant"
    description="10 is highest"
  />
)

/**
 * The labels rely on the chart having at least one bar, which holds because WellnessSheetContent
 * draws it only for data that is not empty.
 */
function SleepBarChart(shown: ShownSleep) {
  const { colors } = useAppTheme()
  return (
    <BarChart
      {...shown}
      yAxisInterval={2}
      barFillColor={colors.tertiaryDataMiddle}
      accessibilityLabel="Hours of sleep"
    >
      {({ minValueIndex, maxValueIndex, data, x, y, meta: { barWidth } }) =>
        Array.from(new Set([minValueIndex, maxValueIndex]), index => {
          // The set has merged the two indices if one bar is both lowest and highest. Otherwise a
          // single bar would get two labels on top of each other, with the same React key. Half a
          // bar's width is added below because the text is anchored by its middle.
          const { date, value } = data[index]!
          return (
            <SvgText
              key={index}
              x={x(date) + barWidth / 2}
              y={y(value) - spacing.xs}
              fill={rgba(colors.onSurface, 0.65)}
              fontFamily={SFCompactText.Regular400}
              fontSize={11}
              textAnchor="middle"
            >
              {writeFullTenths(value)}
            </SvgText>
          )
        })
      }
    </BarChart>
  )
}

function SleepSummary({
  intervalSelectedIndex,
  sleepTrend,
  data,
}: ShownSleep & Pick<SleepProps, 'sleepTrend'>) {
  // Intervals from index 2 on show means of weeks or months, so their lowest and highest are
  // averages and the sentence says so. At index 2, one month, the points are weekly means.
  const isOfMeans = intervalSelectedIndex > 1
  // The summary is drawn for an empty period too, and then reads "between - and -".
  const range = `${lowestOf(data)?.value ?? '-'} and ${highestOf(data)?.value ?? '-'}`
  // The words have to fit before "average": a trend of 2 gives "higher than average".
  const comparison = chooseByTrend(sleepTrend, 'higher than', 'less than', 'close to your')
  return (
    <TextSection
      title="Summary"
      paragraphs={[
        `Your sleep scores fluctuate between${isOfMeans ? ', on average,' : ''} ${range} over this ${getPeriodName(intervalSelectedIndex)} period. The most recent week is ${comparison} average.`,
      ]}
    />
  )
}

const AboutSleep = () => (
  <TextSection
    title="About Sleep"
    paragraphs={[
      'While much emphasis is placed on perfect training and nutrition, sleep is the unsung hero. Sleep is the foundation of your ability to recover between training sessions, grow new muscle, and gain more efficiency in your technique. It boosts mood, perceived energy levels, reduces muscle soreness, and increases perceived training quality.',
      'Athletes may need more sleep than the average population, and simply extending total hours slept is the most straightforward path to performance improvement.',
    ]}
  />
)
