/*
 * Lays out an exercise that is still to be done from values its caller has worked out: header,
 * planned rows and, for some main lifts, the strategy. When no sets are planned, a notice takes
 * the place of the count and the list is dropped, but the strategy can still follow.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelLargeText } from '#/theme/Text'
import { Tag } from '#/ui/chips/Tag'
import { Row } from '#/ui/layout/Row'
import { findMovementType } from '../dayCard/movementType'
import { Divider, ExerciseCard, FooterText, PlannedHeader, SetLabel } from './cardPieces'
import type { PlannedRow } from './plannedRows'

interface PlannedCardProps {
  lift: ProgramDayLift
  exerciseDetails: ExerciseSettings
  /** "3 sets" */
  plannedCount: string
  /**
   * Passed apart from the rows because the two engines judge it differently, one by its set count
   * and the other by its rows.
   */
  hasZeroSets: boolean
  rows: readonly PlannedRow[]
}

export const PlannedCard = ({ lift, exerciseDetails, plannedCount, hasZeroSets, rows }: PlannedCardProps) => (
  <ExerciseCard>
    <PlannedHeader lift={lift} exerciseDetails={exerciseDetails}>
      {hasZeroSets ? 'No sets planned based on set progression' : plannedCount}
    </PlannedHeader>
    {!hasZeroSets && (
      <>
        <Divider />
        <BodyText3 style={styles.caption}>Planned:</BodyText3>
        <PlannedExerciseList rows={rows} />
      </>
    )}
    {lift.type === 'mainLift' && !lift.isOrvaneProgram && (
      <>
        <Divider />
        <FooterText caption="Strategy" value={findMovementType(lift)} />
      </>
    )}
  </ExerciseCard>
)

/**
 * A repeated row shows only the repeat sign, so its label and text are ignored. It refers to the
 * row above it, which makes the order of the rows matter.
 */
const PlannedExerciseList = ({ rows }: { rows: readonly PlannedRow[] }) => (
  <View style={styles.list}>
    {rows.map((row, index) => (row.isRepeat ? <RepeatRow key={index} /> : <SetRow key={index} {...row} />))}
  </View>
)

/**
 * A row without a label draws no badge, and its text then starts at the left edge.
 */
const SetRow = ({ label, text, detail, tag }: PlannedRow) => (
  <Row>
    {label !== undefined && <SetLabel>{label}</SetLabel>}
    <LabelLargeText style={styles.text}>{text}</LabelLargeText>
    {detail && <LabelLargeText semanticColor="onSurfaceVariant">{detail}</LabelLargeText>}
    {tag && (
      <Tag state="toggleOn" size="inline">
        {tag}
      </Tag>
    )}
  </Row>
)

const RepeatRow = () => (
  <Row>
    <SvgIcon type="repeat-vector" size={20} strokeWidth={2} semanticColor="outline" />
    <LabelLargeText semanticColor="onSurfaceVariant">repeat</LabelLargeText>
  </Row>
)

/**
 * The text takes all free width, which pushes detail and tag to the end of the row.
 */
const styles = StyleSheet.create({
  caption: { opacity: 0.65 },
  list: { gap: spacing.s },
  text: { flex: 1 },
})
