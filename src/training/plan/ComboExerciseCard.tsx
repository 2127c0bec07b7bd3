import { StyleSheet, View } from 'react-native'
import { buildComboLiftSets, getRM10, getWeightDisplay } from '#/engine/comboSets'
import { getDoneExercise } from '#/engine/dayEntries'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { useActiveDay } from '../day/activeDay'
import { useSetValues } from '#/program/day/useSetValues'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { Divider, ExerciseCard, FooterText, Header, PlannedHeader } from './cardPieces'
import { ComboRound, type ComboLine } from './ComboRound'
import {
  describeLoggedSet,
  calculateTotalSets,
  formattedTotalSets,
  formattedTotalTonnage,
} from './performanceTotals'
import { LoadingCards } from './LoadingCards'
import type { PlannedRow } from './plannedRows'
import { SelectExerciseContent } from './SelectExercise'
import { SingleExerciseCard } from './SingleExerciseCard'
import { useAwaitsExercise, useExerciseOfLift, useFindExercise } from './useFindExercise'

interface ComboExerciseCardProps {
  lift: ProgramDayLift[]
  status: TrainingDayStatus
}

/** Accessories that are done together, set by set. */
export function ComboExerciseCard({ lift: lifts, status }: ComboExerciseCardProps) {
  const sets = useComboSets(lifts)
  const awaitsExercise = useAwaitsExercise()
  const [only, ...others] = lifts
  if (!only || (status === 'complete' && !calculateTotalSets(lifts))) return null
  if (lifts.some(awaitsExercise)) return <LoadingCards count={1} />
  if (others.length > 0) return <ComboCard lifts={lifts} sets={sets} status={status} />
  return <SingleExerciseCard lift={only} status={status} plannedRows={sets[0]?.map(toPlannedRow)} />
}

/** What each lift of a group does, as the workout will have it. */
function useComboSets(lifts: readonly ProgramDayLift[]): ComboSet[][] {
  const findExercise = useFindExercise()
  const blockType = useActiveDay()?.blockType ?? ''
  const find = (lift: ProgramDayLift | undefined) => findExercise(lift && getDoneExercise(lift))
  const { numberOfSetsRemaining: setCount } = useSetValues({ lift: lifts, exerciseDetails: find(lifts[0]) })
  return lifts.map((lift, position) =>
    buildComboLiftSets({ lift, position, exerciseDetails: find(lift), setCount, blockType }).map(set => {
      const load = getWeightDisplay({ ...getRM10(set, false), set })
      return { number: set.set, text: `${load} x ${set.intensity.join('-')} RIR`.trim() }
    }),
  )
}

interface ComboSet {
  /** From 1. */
  number: number
  text: string
}

const toPlannedRow = ({ number, text }: ComboSet): PlannedRow => ({ label: number, text })

interface ComboCardProps {
  lifts: readonly ProgramDayLift[]
  /** By lift. */
  sets: readonly ComboSet[][]
  status: TrainingDayStatus
}

function ComboCard({ lifts, sets, status }: ComboCardProps) {
  const isComplete = status === 'complete'
  const rounds = isComplete ? getLoggedRounds(lifts) : getPlannedRounds(sets)
  const setCount = rounds.reduce((sum, round) => sum + round.length, 0)
  return (
    <ExerciseCard>
      <LabelMediumText semanticColor="primary">Combo Set</LabelMediumText>
      {lifts.map((lift, index) => (
        <View key={lift.liftID} style={styles.header}>
          {index > 0 && <ComboDivider />}
          <ComboHeader lift={lift} status={status} />
        </View>
      ))}
      <Divider />
      <View style={styles.rounds}>
        {rounds.map((round, index) => (
          <ComboRound key={index} comboIndex={index} lines={round} />
        ))}
      </View>
      {setCount > 0 && <Divider />}
      <View style={styles.footer}>
        {setCount > 0 && <FooterText caption="Total sets" value={formattedTotalSets(setCount)} />}
        {isComplete && lifts.map(lift => <ComboTonnage key={lift.liftID} lift={lift} />)}
      </View>
    </ExerciseCard>
  )
}

/** A lift with fewer sets has no line in the last rounds. */
const getPlannedRounds = (sets: readonly ComboSet[][]): ComboLine[][] =>
  Array.from({ length: Math.max(...sets.map(({ length }) => length)) }, (_, round) =>
    sets.flatMap((ofLift, position) => {
      const set = ofLift[round]
      return set ? [{ position, text: set.text }] : []
    }),
  )

function getLoggedRounds(lifts: readonly ProgramDayLift[]): ComboLine[][] {
  const keys = new Set(lifts.flatMap(({ performance }) => Object.keys(performance ?? {})))
  return [...keys]
    .sort((a, b) => Number(a) - Number(b))
    .map(key =>
      lifts.flatMap(({ performance, isAccessory }, position) => {
        const set = performance?.[key]
        return set ? [{ position, text: describeLoggedSet(set, isAccessory) }] : []
      }),
    )
}

function ComboHeader({ lift, status }: { lift: ProgramDayLift; status: TrainingDayStatus }) {
  const exercise = useExerciseOfLift(lift, status)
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

function ComboTonnage({ lift }: { lift: ProgramDayLift }) {
  const name = useFindExercise()(getDoneExercise(lift))?.exerciseName
  return <FooterText caption={name ? `Tonnage (${name})` : 'Tonnage'} value={formattedTotalTonnage(lift)} />
}

const styles = StyleSheet.create({
  header: { gap: spacing.sm },
  rounds: { gap: spacing.sm },
  footer: { gap: spacing.xs },
  line: { flex: 1 },
})
