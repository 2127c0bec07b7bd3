/*
 * Sums up the active day in a card: completion, readiness, soreness and notes. Each section
 * fetches its own data through the day's hooks, so `OverviewCard` passes nothing down but the
 * completion text. Every section has a text for missing data, which keeps the card's layout the
 * same.
 */
import { average } from '#/model/numberLists'
import { spacing } from '#/theme/spacing'
import { BodyText2, BodyText3, LabelLargeText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useSelectedTrainingDayStatus } from '../day/activeDay'
import {
  selectScores,
  useIsPowerlifting,
  useOverviewReadiness,
  useReadinessScore,
} from '../day/readinessOfDay'
import { Divider, ExerciseCard } from '../plan/cardPieces'

export function OverviewCard() {
  const { isComplete } = useSelectedTrainingDayStatus()
  return (
    <ExerciseCard>
      <BodyText2 textAlign="center">Overview</BodyText2>
      <Divider />
      <OverviewRow caption="Session Complete?" value={isComplete ? 'Yes' : 'No'} />
      <ReadinessRow />
      <SorenessRow />
      <NotesSection />
    </ExerciseCard>
  )
}

const OverviewRow = ({ caption, value }: { caption: string; value: string }) => (
  <Row justifyContent="space-between">
    <LabelLargeText>{caption}</LabelLargeText>
    <BodyText3>{value}</BodyText3>
  </Row>
)

function ReadinessRow() {
  // Dividing by 6 brings the score to the scale of 5: 24 reads "4.0/5". Without a score it reads
  // "0/5".
  const { readinessScore } = useReadinessScore()
  return (
    <OverviewRow
      caption="Readiness"
      value={`${readinessScore === undefined ? 0 : (readinessScore / 6).toFixed(1)}/5`}
    />
  )
}

function SorenessRow() {
  const { initialScore, finalScore } = useReadinessScore().readinessData
  const isPowerlifting = useIsPowerlifting()
  // The final score replaces the initial one, but counts only if there is an initial one.
  const scores = initialScore ? selectScores(finalScore ?? initialScore, isPowerlifting) : []
  return <OverviewRow caption="Soreness" value={scores.length ? average(scores).toFixed(1) : 'N/A'} />
}

function NotesSection() {
  const { sessionMindset, sessionNegative, sessionPositive } = useOverviewReadiness()
  // Empty notes are dropped first, so that joining leaves no stray spaces and 'No notes' appears
  // when nothing remains.
  const notes = [sessionMindset, sessionNegative, sessionPositive].filter(Boolean)
  return (
    <>
      <LabelLargeText style={{ marginTop: spacing.s }}>Notes</LabelLargeText>
      <BodyText3>{notes.join(' ') || 'No notes'}</BodyText3>
    </>
  )
}
