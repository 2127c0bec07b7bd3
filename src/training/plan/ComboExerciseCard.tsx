/*
 * Shows a group of accessories that are trained together as one card. ComboExerciseCard first
 * settles whether there is a card at all and whether a group is really a single lift; ComboCard
 * then stacks headers, rounds and totals. The status picks the source of the rounds: logged sets
 * once the day is complete, planned sets before that. Either way they reach ComboRounds in the
 * same shape, a list of rounds that each hold the lines of the lifts.
 */
import { StyleSheet, View } from 'react-native'
import { getDoneExercise } from '#/engine/dayEntries'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useActiveDay } from '../day/activeDay'
import { Divider, ExerciseCard, FooterText, Header, NoPerformanceText, PlannedHeader } from './cardPieces'
import { ComboRound } from './ComboRound'
import { buildComboPlannedRows, getLoggedRows, getPlannedSetCount, type ComboLine } from './comboRows'
import { calculateTotalSets, formattedTotalSets, formattedTotalTonnage } from './performanceTotals'
import { SelectExerciseContent } from './SelectExercise'
import { SingleExerciseCard } from './SingleExerciseCard'
import { useAwaitsExercise, useExerciseOfLift, useFindExercise } from './useFindExercise'

interface ComboProps {
  lifts: readonly ProgramDayLift[]
  status: TrainingDayStatus
}

interface ComboExerciseCardProps {
  lift: ProgramDayLift[]
  status: TrainingDayStatus
}

/** Accessories that are done together, set by set. */
export function ComboExerciseCard({ lift: lifts, status }: ComboExerciseCardProps) {
  const awaitsExercise = useAwaitsExercise()
  const [only, ...others] = lifts
  // An empty group leaves `only` undefined and shows nothing, and so does a completed group in
  // which no set was logged.
  if (!only || (status === 'complete' && !calculateTotalSets(lifts))) return null
  // A group of one gets the ordinary card, which also splits a completed lift where its exercise
  // was swapped.
  if (!others.length) return <SingleExerciseCard lift={only} status={status} />
  // One waiting lift holds back the whole group. The single card makes the same test for itself,
  // so a group of one needs no check here.
  if (lifts.some(awaitsExercise)) return null
  return <ComboCard lifts={lifts} status={status} />
}

function ComboCard({ lifts, status }: ComboProps) {
  const isComplete = status === 'complete'
  // While no lift has an exercise, a planned card consists of its headers and footer, without
  // rounds or the divider above them.
  const hasExercise = lifts.some(getDoneExercise)
  return (
    <ExerciseCard>
      <LabelMediumText semanticColor="primary">Combo Set</LabelMediumText>
      <View style={styles.parts}>
        <ComboHeaders lifts={lifts} status={status} />
        {(isComplete || hasExercise) && <Divider />}
        {isComplete ? (
          <ComboCompletedBody lifts={lifts} />
        ) : (
          hasExercise && <ComboPlannedBody lifts={lifts} />
        )}
        {isComplete && <Divider />}
        <ComboFooter lifts={lifts} status={status} />
      </View>
    </ExerciseCard>
  )
}

const ComboHeaders = ({ lifts, status }: ComboProps) => (
  <View style={styles.headers}>
    {lifts.map((lift, index) => (
      <View key={lift.liftID} style={styles.headers}>
        {index > 0 && <ComboDivider />}
        <ComboHeader lift={lift} status={status} />
      </View>
    ))}
  </View>
)

function ComboHeader({ lift, status }: { lift: ProgramDayLift; status: TrainingDayStatus }) {
  const exercise = useExerciseOfLift(lift, status)
  // The content gets the status too, because on a completed day it shows a sentence instead of the
  // button.
  if (!exercise) return <SelectExerciseContent lift={lift} status={status} />
  if (status === 'complete') return <Header title={exercise.exerciseName ?? ''} />
  return <PlannedHeader lift={lift} exerciseDetails={exercise} />
}

const ComboDivider = () => (
  <Row>
    <SvgIcon type="link2" size={16} />
    <View style={styles.line}>
      <Divider />
    </View>
  </Row>
)

function ComboPlannedBody({ lifts }: Pick<ComboProps, 'lifts'>) {
  const findExercise = useFindExercise()
  const blockType = useActiveDay()?.blockType ?? ''
  // Lifts of 3 and 4 sets make four rounds, since the longest lift sets the number.
  return <ComboRounds rounds={buildComboPlannedRows(lifts, blockType, findExercise)} />
}

function ComboCompletedBody({ lifts }: Pick<ComboProps, 'lifts'>) {
  const rounds = getLoggedRows(lifts)
  return rounds.length ? <ComboRounds rounds={rounds} /> : <NoPerformanceText />
}

const ComboRounds = ({ rounds }: { rounds: readonly ComboLine[][] }) => (
  <View style={styles.rounds}>
    {rounds.map((round, index) => (
      <ComboRound key={index} comboIndex={index} lines={round} />
    ))}
  </View>
)

function ComboFooter({ lifts, status }: ComboProps) {
  const findExercise = useFindExercise()
  // Planned sets are rounds times lifts: 3 and 4 sets in two lifts give 4 x 2 = 8. A completed day
  // counts what was logged instead. At 0 the line is left out.
  const setCount = status === 'complete' ? calculateTotalSets(lifts) : getPlannedSetCount(lifts)
  return (
    <View style={styles.footer}>
      {setCount > 0 && <FooterText caption="Total sets" value={formattedTotalSets(setCount)} />}
      {lifts.map(lift => {
        // Each lift has its own tonnage, in the unit of its first logged set, so two lines of one
        // card can differ in unit. Without a name the caption stays plain.
        const name = findExercise(getDoneExercise(lift))?.exerciseName
        const caption = name ? `Tonnage (${name})` : 'Tonnage'
        return <FooterText key={lift.liftID} caption={caption} value={formattedTotalTonnage(lift)} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  parts: { gap: spacing.m },
  headers: { gap: spacing.sm },
  rounds: { gap: spacing.sm },
  footer: { gap: spacing.s },
  line: { flex: 1 },
})
