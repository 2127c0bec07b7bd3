/*
 * Decides whether a check-in gets extra pages for a change of block, and builds them in the order
 * they are shown. It compares the checked-in week with the one after it, both from the store. Two
 * review pages come first, then one page for a final phase or two for other blocks. Only the last
 * page's button completes the week.
 */
import type { ReactElement } from 'react'
import { isFinalPhase } from '#/model/weekCode'
import type { MainRoutes } from '#/navigation/routes'
import { openScreen } from '#/navigation/openScreen'
import { selectIsNewerEngine } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import { AverageReadinessCard } from '../review/AverageReadinessCard'
import { SummaryCard } from '../review/SummaryCard'
import { endsBlock, getAverageReadiness } from './blockChange'
import { OrvaneNextBlockSummaryCard } from './OrvaneNextBlockSummaryCard'
import { MeetPhaseCard, OrvaneYourNextBlockCard } from './OrvaneYourNextBlockCard'

type CheckedInWeek = Pick<MainRoutes['EndOfWeekScreen'], 'week' | 'cycleID'>

/**
 * The end of a check-in when the newer engine enters another block: how the old one went, what the new one will be, and
 * the last changes to it. Nothing in all other weeks.
 */
export function useBlockChangePages(
  { week, cycleID }: CheckedInWeek,
  completeWeek: () => Promise<void>,
): ReactElement[] | undefined {
  const isNewerEngine = useTypedSelector(selectIsNewerEngine)
  const weeks = useTypedSelector(({ firestore }) => firestore.data.programWeeks) ?? {}
  // Checking in week 4 compares week4 with week5. Either is undefined while the weeks are not
  // loaded, or when the program has no later week; then there are no extra pages.
  const [ended, next] = [weeks[`week${week}`], weeks[`week${week + 1}`]]
  if (!isNewerEngine || !ended || !next || !endsBlock(ended, next)) return undefined

  // The dashboard opens only once completeWeek has resolved; if it rejects, the lifter stays on
  // this page.
  const letsGo = async () => {
    await completeWeek()
    openScreen('DashboardTab')
  }
  const review = [
    <AverageReadinessCard key="readiness" {...getAverageReadiness(Object.values(weeks), cycleID)} />,
    <SummaryCard key="summary" activeWeek={ended} />,
  ]
  return isFinalPhase(next.blockType)
    ? [...review, <MeetPhaseCard key="go" currentBlockNumber={cycleID} onLetsGoPress={letsGo} />]
    : [
        ...review,
        <OrvaneNextBlockSummaryCard key="next" currentBlockNumber={cycleID} />,
        <OrvaneYourNextBlockCard key="go" currentBlockNumber={cycleID} onLetsGoPress={letsGo} />,
      ]
}
