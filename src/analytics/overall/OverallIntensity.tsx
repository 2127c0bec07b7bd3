/*
 * Rates the last training week out of ten on a card that opens the totals sheet at its intensity
 * page. The week intensities come from the store, calculateWeekData condenses them, and compare
 * puts the resulting percentage into a sentence. The description and the comparison are left out
 * when there is nothing to base them on.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { BodyText1, BodyText3 } from '#/theme/Text'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { numberToWords } from '../kit/periods'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { useAnalytics } from '../state/useAnalytics'
import { selectWeekIntensities } from './selectors'
import { CardFigure } from '../wellness/CardFigure'
import { TotalBottomSheet } from './TotalBottomSheet'
import { listWeeks } from './weekGroups'
import { calculateWeekData, describeIntensity } from './weekIntensity'

const TITLE = { icon: 'fire', title: 'OVERALL INTENSITY' } as const

/**
 * A percentage of 100 stands for the average itself, so 92.5 reads as 7.5% lower. The number words
 * end at nine; a larger week count would leave a hole in the sentence.
 */
function compare(percentage: number, weekCount: number): string {
  const weeks = numberToWords(weekCount)
  return percentage > 100
    ? `Increasing the last ${weeks} weeks.`
    : `${(100 - percentage).toFixed(1)}% lower than your ${weeks}-week average.`
}

/** How hard the main lifts of the last training week were, and whether that is more than usual. */
export function OverallIntensity() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const weeks = useAnalytics(selectWeekIntensities)
  if (!weeks) return <LoadingCard {...TITLE} />
  const { last4Weeks, percentage, lastSevenDaysOverallIntensity } = calculateWeekData(listWeeks(weeks))
  // An unrated week hands NaN to the figure, which then shows a dash in front of the 10.
  const isRated = last4Weeks.length > 0 && Number.isFinite(lastSevenDaysOverallIntensity)
  return (
    <>
      <TitledCard {...TITLE} onPress={() => sheet.current?.present()}>
        <View>
          <CardFigure value={isRated ? lastSevenDaysOverallIntensity : NaN} outOf={10} />
          {isRated && (
            <BodyText1 semanticColor="onSurfaceVariant">
              {describeIntensity(lastSevenDaysOverallIntensity)}
            </BodyText1>
          )}
        </View>
        {isRated && Number.isFinite(percentage) && (
          <BodyText3>{compare(percentage, last4Weeks.length)}</BodyText3>
        )}
      </TitledCard>
      <TotalBottomSheet ref={sheet} intervalKey="Intensity" initialContent="Intensity" />
    </>
  )
}
