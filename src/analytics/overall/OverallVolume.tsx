/*
 * Shows the number of lifts in the last training week, compares it with the average of recent
 * weeks, and opens the totals sheet at its volume page when pressed. The card only words what
 * calculateWeekData returns for the listed weeks.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BodyText1, BodyText3 } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { ValueText } from '../kit/CardValueText'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { useAnalytics } from '../state/useAnalytics'
import { selectWeekVolumes } from './selectors'
import { TotalBottomSheet } from './TotalBottomSheet'
import { listWeeks } from './weekGroups'
import { calculateWeekData } from './weekVolume'

const TITLE = { icon: 'soundwave', title: 'OVERALL VOLUME' } as const

/** How many lifts the last training week had, and whether that is more than usual. */
export function OverallVolume() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const weeks = useAnalytics(selectWeekVolumes)
  // Only a missing result means loading. An empty history goes on and shows 0 lifts without a
  // comparison.
  if (!weeks) return <LoadingCard {...TITLE} />
  // The average includes the last week itself: 10 lifts now and 30 a week earlier average 20, so
  // the percentage is 50 and the card says 50% lower.
  const { last12Weeks, percentage, lastSevenDaysOverallVolume } = calculateWeekData(listWeeks(weeks))
  return (
    <>
      <TitledCard {...TITLE} onPress={() => sheet.current?.present()}>
        <View>
          <ValueText>{lastSevenDaysOverallVolume}</ValueText>
          <BodyText1 semanticColor="onSurfaceVariant">Number of lifts</BodyText1>
        </View>
        {last12Weeks.length > 0 && Number.isFinite(percentage) && (
          <BodyText3>
            {Math.abs(percentage - 100).toFixed(0)}% {percentage > 100 ? 'higher' : 'lower'} than your{' '}
            {last12Weeks.length}-week average.
          </BodyText3>
        )}
      </TitledCard>
      <TotalBottomSheet ref={sheet} intervalKey="Volume" initialContent="Volume" />
    </>
  )
}
