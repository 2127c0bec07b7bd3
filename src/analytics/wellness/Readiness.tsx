/*
 * Shows the latest readiness as a dial on a card that opens the detailed sheet. Check-ins come
 * from the store; until they are there, a loading card stands in. One summary supplies the dial,
 * the baseline and the series for the sheet.
 */
import { useRef } from 'react'
import type { FullScreenSheetHandle } from '#/ui/sheets/FullScreenBottomSheet'
import { CircularProgress } from '../kit/dial/CircularProgress'
import { LoadingCard, TitledCard } from '../kit/TitledCard'
import { selectAllReadiness } from '../state/profileAnalytics'
import { useAnalytics } from '../state/useAnalytics'
import { ReadinessBottomSheet } from './ReadinessBottomSheet'
import { summarizeReadiness } from './readinessScore'

const TITLE = { icon: 'battery-2', title: 'READINESS' } as const
/**
 * Half of the dial, 50 / 100, when there is no latest score.
 */
const UNKNOWN = 50

export function Readiness() {
  const sheet = useRef<FullScreenSheetHandle>(null)
  const checkins = useAnalytics(selectAllReadiness)
  if (!checkins) return <LoadingCard {...TITLE} />
  const { latest = UNKNOWN, baseline, series } = summarizeReadiness(checkins)
  const { byDate, byWeek, byMonth } = series
  // Without a single dated point the card gets no press handler, so the sheet cannot be opened
  // from it.
  return (
    <>
      <TitledCard {...TITLE} onPress={byDate.length ? () => sheet.current?.present() : undefined}>
        <CircularProgress progress={latest / 100} />
      </TitledCard>
      <ReadinessBottomSheet
        ref={sheet}
        allReadinessByDate={byDate}
        allReadinessByDateGroupedByWeek={byWeek}
        allReadinessByDateGroupedByMonth={byMonth}
        baseline={baseline}
      />
    </>
  )
}
