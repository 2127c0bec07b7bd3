/*
 * Draws the card of a single exercise in a workout, in one of two forms depending on which engine
 * planned the lift. Each form gets its rows of sets from its engine's hook, falls back to a row
 * for choosing an exercise when the settings are unknown, and otherwise fills a shared
 * `OneExerciseCard` with warm-ups, sets and history. Adding and removing sets goes from the card's
 * footer back into the same hook, which then yields the new rows.
 */
import { memo, useState } from 'react'
import type { DayLift } from '#/engine/dayEntries'
import { getLastLogged } from '#/engine/loggedSets'
import { getExerciseType } from '#/engine/older/liftKinds'
import { isWarmup } from '#/engine/warmups/firstWorkingSet'
import { HistoryIconButton, OrvaneHistoryIconButton } from '#/exercises/history/HistoryIconButton'
import { useExerciseNav } from '#/exercises/swap/useExerciseNav'
import { isNewerLift, isOlderLift, type NewerLift, type OlderLift } from '#/model/lifts'
import type { ProgramDayLift } from '#/model/types'
import { selectExercises } from '#/program/exercises/useExercises'
import { useOrvaneSetValues } from '#/program/day/useOrvaneSetValues'
import { useSetValues } from '#/program/day/useSetValues'
import { useTypedSelector } from '#/state/store'
import { LabelLargeText } from '#/theme/Text'
import { OrvaneSettingsRow } from '#/programming/settingsRow/OrvaneSettingsRow'
import { WarmupsProvider } from '#/programming/warmups/WarmupsProvider'
import { StartTimerButton } from '../timer/StartTimerButton'
import { ExpandWarmupsButton } from '../warmups/ExpandWarmupsButton'
import { WarmupsSection } from '../warmups/WarmupsSection'
import { countCompleted, countRepsLeft } from './cardProgress'
import { OneExerciseCard } from './OneExerciseCard'
import { OrvaneSingleSetList } from './OrvaneSingleSetList'
import { RehabLabel } from './RehabLabel'
import { SelectExerciseRow } from './SelectExerciseRow'
import { SingleSetHeader, SingleSetList } from './SingleSetList'

/**
 * `memo` compares these one by one and objects by identity, so a lift that hasn't changed must
 * keep its object for the card to skip a redraw.
 */
interface WorkoutExerciseCardProps {
  lift: DayLift
  /** Position on the screen. */
  index: number
  /** The lifter is at this exercise now. */
  isActiveExercise: boolean
  currentWeek: number
  currentDay: number
  /** How many cards above show the same exercise. */
  repeatedBeforeExerciseCount: number
}

/** One exercise of the workout. It is drawn anew only when something of it changes. */
export const WorkoutExerciseCard = memo(function WorkoutExerciseCard({
  lift,
  ...props
}: WorkoutExerciseCardProps) {
  // Rehabilitation rows lack only the id, which `SingleSetList` looks for.
  const dayLift = lift as ProgramDayLift
  // Two components and not one with branches, since each engine needs hooks of its own and hooks
  // can't be called conditionally.
  if (isNewerLift(dayLift)) return <NewerCard lift={dayLift} {...props} />
  // A lift that belongs to neither engine draws nothing.
  return isOlderLift(dayLift) && <OlderCard lift={dayLift} {...props} />
})

/**
 * The props of the outer card, with the lift already narrowed to one engine's kind.
 */
type EngineCardProps<Lift> = Omit<WorkoutExerciseCardProps, 'lift'> & { lift: Lift }

/**
 * The card for the newer engine. It works with two forms of the lift: `lift` as it came in, and
 * `updatedLift` from the hook. Logged sets are counted on the first, while the name, the history,
 * the warm-ups and the sets are drawn from the second. `OrvaneSettingsRow` is given both.
 */
function NewerCard({
  lift,
  index,
  currentWeek,
  currentDay,
  repeatedBeforeExerciseCount,
  isActiveExercise,
}: EngineCardProps<NewerLift>) {
  const { rows, updatedLift, exerciseDetails, addSet, subtractSet } = useOrvaneSetValues({
    lift,
    isActiveExercise,
  })
  const { navigateToExerciseSwap } = useExerciseNav({ lift: updatedLift, exerciseDetails })
  // Stands below the hooks, because React needs the same hooks in the same order on each render,
  // also on the one where the settings turn up.
  if (!exerciseDetails) return <SelectExerciseRow lift={lift} />
  // Warm-ups and the settings row are derived from the first working set, so without rows both are
  // left out. The expected weight is the first entry of that set's weights.
  const [first] = rows
  return (
    <OneExerciseCard
      lift={updatedLift}
      exerciseDetails={exerciseDetails}
      itemCount={rows.length}
      completedItems={countCompleted(lift)}
      sets={{
        numberOfSetsRemaining: rows.length,
        lastLogged: getLastLogged(lift.performance),
        onRemoveSet: subtractSet,
        onAddSet: addSet,
      }}
      historyButton={
        <OrvaneHistoryIconButton
          exerciseDetails={exerciseDetails}
          lift={updatedLift}
          transformedOrvaneSetValues={rows.map(({ set }) => set)}
          isActiveExercise={isActiveExercise}
        />
      }
    >
      {first && (
        <WarmupsProvider
          {...{ repeatedBeforeExerciseCount, exerciseDetails }}
          lift={updatedLift}
          intensities={first.set.data.percentage}
          firstSet={first.set}
          expectedWeight={first.expectedPerformance.weight[0]}
        >
          <OrvaneSettingsRow
            unalteredLift={lift}
            overriddenLift={updatedLift}
            onSwapExercisePress={() => navigateToExerciseSwap('PreferenceOnly')}
          />
        </WarmupsProvider>
      )}
      <LabelLargeText>Working Sets</LabelLargeText>
      <OrvaneSingleSetList
        rows={rows}
        place={{
          ...{ currentWeek, currentDay, exerciseDetails },
          exerciseIndex: index,
          lift: updatedLift,
          exerciseType: getExerciseType(updatedLift),
        }}
      />
    </OneExerciseCard>
  )
}

/**
 * The card for the older engine. Its parts stand in a fixed order: the warm-up button, the
 * rehabilitation label, the header of the first group, the unfolded warm-ups, the sets, and for
 * some bridge lifts a rest timer.
 */
function OlderCard({
  lift,
  index,
  currentWeek,
  currentDay,
  repeatedBeforeExerciseCount,
}: EngineCardProps<OlderLift>) {
  // Warm-ups start folded, and the choice lasts as long as the card is mounted.
  const [hasWarmupsExpanded, setWarmupsExpanded] = useState(false)
  const shortcode = lift.exercise.exerciseShortcode ?? ''
  const exerciseDetails = useTypedSelector(state => selectExercises(state)[shortcode])
  const { rows, exerciseType, setUserAddedSets, setUserRemovedSets } = useSetValues({
    lift,
    exerciseDetails,
  })
  // Below all hooks for the same reason as in `NewerCard`.
  if (!exerciseDetails) return <SelectExerciseRow lift={lift} />
  // Header and list receive the same object, so the first group is worded from the same data as
  // the later ones.
  const place = { currentWeek, currentDay, exerciseIndex: index, lift, exerciseDetails, exerciseType }
  const [first] = rows
  // Decides both whether the button is offered and whether the section may show, so warm-ups that
  // were unfolded vanish if the lift stops having any.
  const hasWarmups = isWarmup(lift)
  // A bridge lift is open-ended while reps are left: with 30 asked for and sets of 12 and 5
  // logged, 13 remain and the card stays open though each row may be done. Other lifts give
  // undefined, which counts as not open-ended, as do zero and less.
  const repsLeft = countRepsLeft(lift)
  // The header for index 0 is drawn here because the warm-ups go between it and the first set.
  // `SingleSetList` skips that index, or the header would appear twice.
  return (
    <OneExerciseCard
      lift={lift}
      exerciseDetails={exerciseDetails}
      itemCount={rows.length}
      completedItems={countCompleted(lift)}
      isOpenEnded={!!repsLeft && repsLeft > 0}
      sets={{
        numberOfSetsRemaining: rows.length,
        lastLogged: getLastLogged(lift.performance),
        onRemoveSet: setUserRemovedSets,
        onAddSet: setUserAddedSets,
      }}
      historyButton={<HistoryIconButton exerciseShortcode={shortcode} exercise={exerciseDetails} />}
    >
      {hasWarmups && (
        <ExpandWarmupsButton
          isExpanded={hasWarmupsExpanded}
          onPress={() => setWarmupsExpanded(!hasWarmupsExpanded)}
        />
      )}
      <RehabLabel lift={lift} />
      <SingleSetHeader rows={rows} place={place} index={0} />
      {hasWarmups && hasWarmupsExpanded && first && (
        <WarmupsProvider
          {...{ repeatedBeforeExerciseCount, exerciseDetails, lift }}
          intensities={first.set.intensity}
          firstSet={first.set}
        >
          <WarmupsSection />
        </WarmupsProvider>
      )}
      <SingleSetList rows={rows} place={place} />
      {lift.isBridge && !lift.isAccessory && !!lift.restTime && <StartTimerButton time={lift.restTime} />}
    </OneExerciseCard>
  )
}
