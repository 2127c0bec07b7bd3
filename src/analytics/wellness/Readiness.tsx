import { useRef } from 'react'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { CircularProgress } from '../kit/dial/CircularProgress'
import { selectAllReadiness } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { ReadinessBottomSheet } from './ReadinessBottomSheet'
import { summarizeReadiness } from './readinessScore'
import { LoadingCard, WellnessCard } from './WellnessCard'

const TITLE = { icon: 'battery-2', title: 'READINESS' } as const
const UNKNOWN = 50

export function Readiness() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const checkins = useAnalytics(selectAllReadiness)
  if (!checkins) return <LoadingCard {...TITLE} />
  const { latest = UNKNOWN, readinessTrend, series } = summarizeReadiness(checkins)
  const { byDate, byWeek, byMonth } = series
  return (
    <>
      <WellnessCard {...TITLE} onPress={byDate.length ? () => sheet.current?.present() : undefined}>
        <CircularProgress progress={latest / 100} />
      </WellnessCard>
      <ReadinessBottomSheet
        ref={sheet}
        allReadinessByDate={byDate}
        allReadinessByDateGroupedByWeek={byWeek}
        allReadinessByDateGroupedByMonth={byMonth}
        readinessTrend={readinessTrend}
      />
    </>
  )
}
