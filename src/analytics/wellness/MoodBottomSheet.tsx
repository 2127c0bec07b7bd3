/*
 * Shows training mood over a selected period: the mean on a scale of 1 to 5, a scatter chart and
 * an explanation. The outer component takes the ref through which the sheet is opened and passes
 * the three series on to its content. The content reads the selected interval and picks the one
 * series that suits it, so the figure and the chart rest on the same points.
 */
import type { Ref } from 'react'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { getChartData, type ChartPoint } from '../kit/periods'
import { SheetValue } from '../kit/SheetValue'
import { useInterval } from '../kit/useInterval'
import type { IntervalKey } from '../slice'
import { MoodScatterChart } from './MoodScatterChart'
import { averageOf, writeTenths } from './series'
import { TextSection, WellnessSheet, WellnessSheetContent } from './WellnessSheet'

interface MoodProps {
  allMoodByDate: readonly ChartPoint[]
  allMoodByDateGroupedByWeek: readonly ChartPoint[]
  allMoodByDateGroupedByMonth: readonly ChartPoint[]
}

export const MoodBottomSheet = ({ ref, ...moods }: MoodProps & { ref?: Ref<FullScreenSheetHandle> }) => (
  <WellnessSheet ref={ref} icon="mood" title="Mood" intervalKey="TrainingMood">
    <MoodBottomSheetContent intervalKey="TrainingMood" {...moods} />
  </WellnessSheet>
)

function MoodBottomSheetContent({
  intervalKey,
  allMoodByDate,
  allMoodByDateGroupedByWeek,
  allMoodByDateGroupedByMonth,
}: MoodProps & { intervalKey: IntervalKey }) {
  // Must be the key that WellnessSheet got above, so that the sheet and its content speak of one
  // interval.
  const { intervalSelectedIndex } = useInterval(intervalKey)
  const data =
    getChartData(
      intervalSelectedIndex,
      allMoodByDate,
      allMoodByDateGroupedByWeek,
      allMoodByDateGroupedByMonth,
    ) ?? []
  // The fallback to an empty array matters here: WellnessSheetContent then puts its notice in
  // place of header and chart, so MoodHeader is not drawn without points to average.
  return (
    <WellnessSheetContent
      header={<MoodHeader data={data} />}
      data={data}
      chart={<MoodScatterChart intervalSelectedIndex={intervalSelectedIndex} data={data} />}
    >
      <AboutMood />
    </WellnessSheetContent>
  )
}

/** Answers count from 0, and the lifter from 1. */
const MoodHeader = ({ data }: { data: readonly ChartPoint[] }) => (
  <SheetValue
    value={writeTenths(averageOf(data) + 1)}
    suffix="/5"
    suffixColor="onSurfaceVariant"
    description="5 is highest"
  />
)

const AboutMood = () => (
  <TextSection
    title="About Mood"
    paragraphs={[
      'Training Mood is your attitudes and overall sentiment about training, fitness, and your relationship to it. It’s hard to boil down the totality of your mood into a general feeling, so this subjective rating is something you should take with a grain of salt since some people will be more pessimistic or optimistic than others.',
    ]}
  />
)
