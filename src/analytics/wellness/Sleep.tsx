/*
 * Shows hours of sleep out of 10, a level in words and the direction of the trend, on a card that
 * opens the detailed sheet. The summary of the check-ins fills the card, and the series made from
 * the same check-ins go to the sheet. The trend goes to both, so card and sheet cannot disagree
 * about it.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BodyText1 } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { selectAllReadiness } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { CardFigure } from './CardFigure'
import { chooseByTrend } from './series'
import { SleepBottomSheet } from './SleepBottomSheet'
import { createSleepSeries, summarizeSleep } from './sleepHours'

const TITLE = { icon: 'moon', title: 'SLEEP' } as const

export function Sleep() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const checkins = useAnalytics(selectAllReadiness)
  if (!checkins) return <LoadingCard {...TITLE} />
  // The trend is a ratio, so 1 means no change; chooseByTrend turns it into one of three
  // sentences, for more, less and about the same.
  const { hours, level, sleepTrend } = summarizeSleep(checkins)
  const { byDate, byWeek, byMonth } = createSleepSeries(checkins)
  // The empty view that grows takes up the spare height and so pushes the sentence on the trend to
  // the bottom of the card.
  return (
    <>
      <TitledCard {...TITLE} onPress={() => sheet.current?.present()}>
        <CardFigure value={hours} outOf={10} />
        <BodyText1 semanticColor="onSurfaceVariant">{level}</BodyText1>
        <View style={{ flexGrow: 1 }} />
        <BodyText1>
          {chooseByTrend(
            sleepTrend,
            'Sleep ratings are increasing',
            'Sleep ratings are decreasing',
            'Sleep ratings are staying the same',
          )}
        </BodyText1>
      </TitledCard>
      <SleepBottomSheet
        ref={sheet}
        allSleepHoursByDate={byDate}
        allSleepHoursByDateGroupedByWeek={byWeek}
        allSleepHoursByDateGroupedByMonth={byMonth}
        sleepTrend={sleepTrend}
      />
    </>
  )
}
