/*
 * Draws the card of one lift on a completed day: name and planned count, then the logged sets,
 * then their totals. The planned count comes from the caller, while sets and totals are read from
 * the lift's performance.
 */
import { View } from 'react-native'
import type { ExerciseSettings, SetPerformance } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { Divider, ExerciseCard, FooterText, Header, NoPerformanceText, SetLabel } from './cardPieces'
import {
  calculateTotalSets,
  describeLoggedSet,
  formattedTotalSets,
  formattedTotalTonnage,
  getHighestEstimatedMax,
} from './performanceTotals'

interface CompletedCardProps {
  lift: ProgramDayLift
  exerciseDetails: ExerciseSettings
  /** "3 sets" */
  plannedCount: string
}

export function CompletedCard({ lift, exerciseDetails, plannedCount }: CompletedCardProps) {
  // A performance record can exist without a logged set in it, so the card tests both the record
  // and its count before it shows list and footer.
  const { performance, isAccessory } = lift
  return (
    <ExerciseCard>
      <Header title={exerciseDetails.exerciseName ?? ''}>{plannedCount}</Header>
      <Divider />
      {performance && calculateTotalSets(lift) > 0 ? (
        <>
          <PerformanceList data={performance} isAccessory={isAccessory} />
          <Divider />
          <CompletedFooter lift={lift} />
        </>
      ) : (
        <NoPerformanceText />
      )}
    </ExerciseCard>
  )
}

interface PerformanceListProps {
  data: Readonly<Record<string, SetPerformance>>
  isAccessory?: boolean
}

function PerformanceList({ data, isAccessory }: PerformanceListProps) {
  // The sets of a group are numbered from 0.
  const first = '0' in data ? 1 : 0
  // Labels start at 1 either way: keys 0, 1, 2 get 1 added, and keys 1, 2, 3 stay as they are.
  return (
    <View style={{ gap: spacing.s }}>
      {/* Keys are whole numbers, which an object lists rising. */}
      {Object.entries(data).map(([key, set]) => (
        <Row key={key}>
          <SetLabel>{Number(key) + first}</SetLabel>
          <LabelLargeText style={{ flex: 1 }}>{describeLoggedSet(set, isAccessory)}</LabelLargeText>
        </Row>
      ))}
    </View>
  )
}

function CompletedFooter({ lift }: { lift: ProgramDayLift }) {
  // An estimate of 0 means that there is none, and its line is left out. Otherwise it is a bare
  // number in the unit of the first logged set.
  const estimatedMax = getHighestEstimatedMax(lift)
  return (
    <View style={{ gap: spacing.xs }}>
      <FooterText caption="Total sets" value={formattedTotalSets(calculateTotalSets(lift))} />
      {estimatedMax > 0 && <FooterText caption="Highest e1RM" value={estimatedMax} />}
      <FooterText caption="Tonnage" value={formattedTotalTonnage(lift)} />
    </View>
  )
}
