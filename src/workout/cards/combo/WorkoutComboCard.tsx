import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import {
  alphabet,
  buildComboLiftSets,
  getLastLoggedRound,
  interleave,
  isIn10RMTest,
  lacks10RM,
} from '#/engine/comboSets'
import { getExerciseNameByShortcode } from '#/engine/exerciseNames'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { selectOpenDay } from '#/program/day/openDay'
import { useSetValues } from '#/program/day/useSetValues'
import { selectExercises } from '#/program/exercises/useExercises'
import { useTypedSelector } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelMediumText } from '#/theme/Text'
import { useExerciseSheet, type ExerciseOnCard } from '../ExerciseBottomSheet'
import { ExerciseCard, type CardProps } from '../ExerciseCard'
import { ExerciseName } from '../ExerciseName'
import { RM10Header } from '../RM10Header'
import { SelectExerciseRow } from '../SelectExerciseRow'
import { SetBadge } from '../SetBadge'
import { getLetterColors } from './comboColors'
import { ComboSetGroup } from './ComboSetGroup'

interface WorkoutComboCardProps extends CardProps {
  lifts: readonly ProgramDayLift[]
  currentWeek: number
  currentDay: number
}

type Exercises = Readonly<Record<string, ExerciseSettings | undefined>>

const codeOf = ({ exercise }: ProgramDayLift) => exercise.exerciseShortcode ?? ''

/** Accessories that are done in turn, set by set. */
export const WorkoutComboCard = memo(function WorkoutComboCard({
  lifts,
  currentWeek,
  currentDay,
  ...card
}: WorkoutComboCardProps) {
  const exercises: Exercises = useTypedSelector(
    state => Object.fromEntries(lifts.map(lift => [codeOf(lift), selectExercises(state)[codeOf(lift)]])),
    shallowEqual,
  )
  const blockType = useTypedSelector(state => selectOpenDay(state)?.blockType ?? '')
  const isComplete = useTypedSelector(state => selectOpenDay(state)?.status === 'complete')
  const { numberOfSetsRemaining, setUserAddedSets, setUserRemovedSets } = useSetValues({
    lift: lifts,
    exerciseDetails: exercises[codeOf(lifts[0]!)],
  })
  // No press and no setting hides a set that is done.
  const lastLogged = getLastLoggedRound(lifts)
  const setCount = Math.max(numberOfSetsRemaining, lastLogged)
  const rounds = interleave(
    lifts.map((lift, position) =>
      buildComboLiftSets({ lift, position, setCount, exerciseDetails: exercises[codeOf(lift)], blockType }),
    ),
  )
  const sets = rounds.flat()
  const isLogged = ({ lift, set }: (typeof sets)[number]) => !!lift.performance?.[set - 1]
  const nextSet = card.isNext ? sets.find(set => !isLogged(set)) : undefined
  const lastLift = lifts.at(-1)!

  return (
    <ExerciseCard
      {...card}
      header={<ComboHeader {...{ lifts, exercises }} />}
      itemCount={sets.length}
      completedItems={sets.filter(isLogged).length}
      footer={
        !isIn10RMTest(lastLift, exercises[codeOf(lastLift)]) && {
          numberOfSetsRemaining: setCount,
          lastLogged,
          onRemoveSet: setUserRemovedSets,
          onAddSet: update => setUserAddedSets(added => update(added) + setCount - numberOfSetsRemaining),
        }
      }
    >
      {rounds.map((round, index) => (
        <ComboSetGroup
          key={index}
          sets={round}
          number={index + 1}
          isComboSet={lifts.length > 1}
          {...{ nextSet, isComplete, currentWeek, currentDay }}
        />
      ))}
      {lifts.map((lift, position) => (
        <ComboNote key={lift.liftID} lift={lift} letter={lifts.length > 1 ? alphabet[position] : undefined} />
      ))}
    </ExerciseCard>
  )
})

function ComboHeader({ lifts, exercises }: Pick<WorkoutComboCardProps, 'lifts'> & { exercises: Exercises }) {
  const isComboSet = lifts.length > 1
  return (
    <View style={styles.header}>
      {isComboSet && <LabelMediumText semanticColor="onSurfaceVariant">Combo Set</LabelMediumText>}
      {lifts.map((lift, position) => {
        const exerciseDetails = exercises[codeOf(lift)]
        const letter = alphabet[position] ?? ''
        return (
          <View key={lift.liftID} style={styles.lift}>
            {isComboSet && (
              <View style={styles.letter}>
                <SetBadge colors={getLetterColors(letter)}>{letter}</SetBadge>
              </View>
            )}
            <View style={styles.name}>
              {exerciseDetails ? (
                <ComboLiftHeader lift={lift} exerciseDetails={exerciseDetails} />
              ) : (
                <SelectExerciseRow lift={lift} />
              )}
            </View>
          </View>
        )
      })}
    </View>
  )
}

function ComboLiftHeader({ lift, exerciseDetails }: ExerciseOnCard) {
  const { sheet, openSheet } = useExerciseSheet({ lift, exerciseDetails })
  const code = codeOf(lift)
  return (
    <>
      <ExerciseName
        name={getExerciseNameByShortcode(code, { [code]: exerciseDetails })}
        onPress={openSheet}
      />
      {lacks10RM(exerciseDetails) && <RM10Header exercise={exerciseDetails} exerciseID={code} />}
      {sheet}
    </>
  )
}

function ComboNote({ lift: { userNotes }, letter }: { lift: ProgramDayLift; letter: string | undefined }) {
  if (!userNotes?.trim()) return null
  return <BodyText3>{`${letter ?? 'Note'}: ${userNotes}`}</BodyText3>
}

const styles = StyleSheet.create({
  header: { flex: 1, gap: spacing.xs, paddingVertical: spacing.s },
  lift: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s },
  /** As high as the first line of a name. */
  letter: { height: 44, justifyContent: 'center' },
  name: { flex: 1 },
})
