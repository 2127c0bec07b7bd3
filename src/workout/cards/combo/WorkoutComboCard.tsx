/*
 * Draws accessories that are done in turn as one card, or a single accessory in the same form. It
 * looks up the settings of each lift, builds a list of sets per lift from one shared set count,
 * and regroups these lists into rounds for `ComboSetGroup`. Above the rounds stands a header with
 * a name or a choice for each lift, below them the lifter's notes. The first lift's settings
 * decide whether the card may disappear and whether sets can be added or removed.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import { alphabet, buildComboLiftSets, interleave, isIn10RMTest, lacks10RM } from '#/engine/comboSets'
import { getExerciseNameByShortcode } from '#/engine/exerciseNames'
import { readLoggedSets } from '#/engine/loggedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import type { ProgramDayLift } from '#/model/types'
import { selectOpenDay } from '#/program/day/openDay'
import { useSetValues } from '#/program/day/useSetValues'
import { selectExercises } from '#/program/exercises/useExercises'
import { useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelMediumText } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { useExerciseSheet, type ExerciseOnCard } from '../ExerciseBottomSheet'
import { ExerciseCard } from '../ExerciseCard'
import { ExerciseName } from '../ExerciseName'
import { RM10Header } from '../RM10Header'
import { SelectExerciseRow } from '../SelectExerciseRow'
import { SetBadge } from '../SetBadge'
import { getBadgeLook } from './comboColors'
import { ComboSetGroup } from './ComboSetGroup'

interface WorkoutComboCardProps {
  lifts: readonly ProgramDayLift[]
  currentWeek: number
  currentDay: number
}

type Exercises = Readonly<Record<string, ExerciseSettings | undefined>>

/**
 * One way to get a lift's key, so that writing to and reading from `exercises` can't drift apart.
 */
const codeOf = ({ exercise }: ProgramDayLift) => exercise.exerciseShortcode ?? ''

/** Accessories that are done in turn, set by set. */
export const WorkoutComboCard = memo(function WorkoutComboCard({ lifts, ...day }: WorkoutComboCardProps) {
  // The selector builds a new object on each run. `shallowEqual` compares its entries instead,
  // without which each change in the store would draw the card anew.
  const exercises: Exercises = useTypedSelector(
    state => Object.fromEntries(lifts.map(lift => [codeOf(lift), selectExercises(state)[codeOf(lift)]])),
    shallowEqual,
  )
  const blockType = useTypedSelector(state => selectOpenDay(state)?.blockType ?? '')
  const isComplete = useTypedSelector(state => selectOpenDay(state)?.status === 'complete')
  // `lifts` must hold at least one lift, as the first is read without a check.
  const firstExercise = exercises[codeOf(lifts[0]!)]
  // One count serves all lifts, so a round is added to or removed from the combo as a whole.
  const {
    numberOfSetsRemaining: setCount,
    setUserAddedSets,
    setUserRemovedSets,
  } = useSetValues({ lift: lifts, exerciseDetails: firstExercise })
  // A count of zero hides the card only when the first exercise is known. Without it the card has
  // to stay, as its header is where another exercise is chosen. The hooks all stand above this
  // return.
  if (setCount <= 0 && firstExercise) return null

  const setsOfLifts = lifts.map((lift, position) =>
    buildComboLiftSets({ lift, position, setCount, exerciseDetails: exercises[codeOf(lift)], blockType }),
  )
  // Turns lists by lift into lists by round: lifts A and B with three sets each become A1 B1, A2
  // B2 and A3 B3.
  const rounds = interleave(setsOfLifts)
  // A lift without sets adds nothing to the item count, so its logged sets are kept out of the
  // completed ones as well.
  const liftsWithSets = lifts.filter((_, position) => setsOfLifts[position]!.length)
  const isComboSet = lifts.length > 1
  // The footer is also withheld while `isIn10RMTest` holds for this lift, which leaves no way to
  // change the number of sets during that time.
  const lastLift = lifts.at(-1)!
  return (
    <ExerciseCard
      header={isExpanded => <ComboHeader {...{ lifts, exercises, isExpanded }} />}
      itemCount={rounds.flat().length}
      completedItems={liftsWithSets.reduce(
        (sum, { performance }) => sum + readLoggedSets(performance).size,
        0,
      )}
      footer={
        !!firstExercise &&
        !isIn10RMTest(lastLift, exercises[codeOf(lastLift)]) && {
          numberOfSetsRemaining: setCount,
          onRemoveSet: setUserRemovedSets,
          onAddSet: setUserAddedSets,
        }
      }
    >
      {rounds.map((sets, index) => (
        <ComboSetGroup key={index} number={index + 1} {...{ sets, isComboSet, isComplete }} {...day} />
      ))}
      {lifts.map((lift, position) => (
        <ComboNoteRow
          key={lift.liftID}
          notes={lift.userNotes}
          letter={isComboSet ? (alphabet[position] ?? '') : undefined}
        />
      ))}
    </ExerciseCard>
  )
})

interface ComboHeaderProps {
  lifts: readonly ProgramDayLift[]
  exercises: Exercises
  isExpanded: boolean
}

/**
 * Shows a lettered line per lift in a combo, and just the name for a lift alone. Each line falls
 * back to a choice of exercise by itself, so one missing exercise doesn't affect the others.
 */
function ComboHeader({ lifts, exercises, isExpanded }: ComboHeaderProps) {
  const isComboSet = lifts.length > 1
  return (
    <View style={styles.header}>
      {isComboSet && <LabelMediumText semanticColor="onSurfaceVariant">Combo Set</LabelMediumText>}
      {lifts.map((lift, position) => {
        const exerciseDetails = exercises[codeOf(lift)]
        const letter = alphabet[position] ?? 'A'
        // In a combo the 10RM is asked for only while the card is unfolded and the lift lacks one.
        // A lift alone is asked in either state, and goes on being asked when its first logged set
        // is marked as a 10RM test.
        return (
          <View key={lift.liftID} style={styles.lift}>
            {isComboSet && (
              <View style={styles.letter}>
                <SetBadge {...getBadgeLook(letter)}>{letter}</SetBadge>
              </View>
            )}
            <View style={styles.name}>
              {exerciseDetails ? (
                <ComboLiftHeader
                  lift={lift}
                  exerciseDetails={exerciseDetails}
                  asksFor10RM={
                    isComboSet
                      ? isExpanded && lacks10RM(exerciseDetails)
                      : lacks10RM(exerciseDetails) || !!lift.performance?.[0]?.is10RMTest
                  }
                />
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

/**
 * Each lift has its own sheet, opened by pressing its name and rendered next to it.
 */
function ComboLiftHeader({ lift, exerciseDetails, asksFor10RM }: ExerciseOnCard & { asksFor10RM: boolean }) {
  const { sheet, openSheet } = useExerciseSheet({ lift, exerciseDetails })
  // The name is looked up in a map of just this exercise, which is all that the lookup by code
  // needs here.
  const code = codeOf(lift)
  return (
    <>
      <ExerciseName
        name={getExerciseNameByShortcode(code, { [code]: exerciseDetails })}
        onPress={openSheet}
      />
      {asksFor10RM && <RM10Header exercise={exerciseDetails} exerciseID={code} />}
      {sheet}
    </>
  )
}

/** The lifter's note for a lift, which has a letter when it isn't alone. */
function ComboNoteRow({ notes, letter }: { notes: string | undefined; letter: string | undefined }) {
  // Blank notes give no row, so the card can map over all lifts without checking first.
  if (!notes?.trim()) return null
  return (
    <Row>
      {letter !== undefined && <SetBadge {...getBadgeLook(letter)}>{letter}</SetBadge>}
      <SvgIcon type="note-text" size={18} />
      <BodyText3 numberOfLines={1} style={styles.name}>
        {letter === undefined ? `Note: ${notes}` : notes}
      </BodyText3>
    </Row>
  )
}

const styles = StyleSheet.create({
  header: { flex: 1, gap: spacing.xs, paddingVertical: spacing.s },
  lift: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s },
  /** As high as the first line of a name. */
  letter: { height: 44, justifyContent: 'center' },
  name: { flex: 1 },
})
