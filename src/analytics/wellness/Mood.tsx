/*
 * Shows the training mood card and opens its detailed sheet on a press. Check-ins come from the
 * store through useAnalytics; one pass over them gives the card its figure and trend, another
 * gives the sheet its series by date, week and month.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { BodyText1 } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { Card } from '../kit/Card'
import { CardTitle, LoadingCard } from '../kit/TitledCard'
import { selectAllReadiness } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { CardFigure } from './CardFigure'
import { MoodBackground } from './MoodBackground'
import { MoodBottomSheet } from './MoodBottomSheet'
import { createMoodSeries, summarizeMood } from './moodLevels'
import { chooseByTrend } from './series'

const TITLE = { icon: 'mood', title: 'TRAINING MOOD' } as const

export function Mood() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const checkins = useAnalytics(selectAllReadiness)
  // Undefined means the check-ins are still loading. An empty list is an answer and goes on to the
  // card. The return stands after both hooks, so their order holds.
  if (!checkins) return <LoadingCard {...TITLE} />
  const { mood, moodTrend } = summarizeMood(checkins)
  const { byDate, byWeek, byMonth } = createMoodSeries(checkins)
  // The card has no padding so that the background can reach its edges; the inner view pads the
  // texts instead. The empty growing view pushes the trend's sentence to the bottom.
  return (
    <>
      <Card backgroundColor="transparent" padding="none" gap="none" onPress={() => sheet.current?.present()}>
        <MoodBackground mood={mood} />
        <View style={{ flexGrow: 1, padding: spacing.m, gap: spacing.s }}>
          <CardTitle {...TITLE} />
          <CardFigure value={mood} outOf={5} />
          <View style={{ flexGrow: 1 }} />
          <BodyText1>
            {chooseByTrend(
              moodTrend,
              'Mood is improving',
              'Mood is waning',
              'Mood ratings are staying the same',
            )}
          </BodyText1>
        </View>
      </Card>
      <MoodBottomSheet
        ref={sheet}
        allMoodByDate={byDate}
        allMoodByDateGroupedByWeek={byWeek}
        allMoodByDateGroupedByMonth={byMonth}
      />
    </>
  )
}
