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
import { OrvaneSettingsRow } from '#/programming/settingsRow/OrvaneSettingsRow'
import { WarmupsProvider, type WarmupsInput } from '#/programming/warmups/WarmupsProvider'
import { StartTimerButton } from '../timer/StartTimerButton'
import { ExpandWarmupsButton } from '../warmups/ExpandWarmupsButton'
import { WarmupsSection } from '../warmups/WarmupsSection'
import { countLogged, findNextSet } from './cardProgress'
import type { CardProps } from './ExerciseCard'
import { OneExerciseCard } from './OneExerciseCard'
import { OrvaneSingleSetList } from './OrvaneSingleSetList'
import { RehabLabel } from './RehabLabel'
import { SelectExerciseRow } from './SelectExerciseRow'
import { SingleSetList } from './SingleSetList'

interface WorkoutExerciseCardProps extends CardProps {
  lift: DayLift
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
  if (isNewerLift(dayLift)) return <NewerCard lift={dayLift} {...props} />
  return isOlderLift(dayLift) && <OlderCard lift={dayLift} {...props} />
})

type EngineCardProps<Lift> = Omit<WorkoutExerciseCardProps, 'lift'> & { lift: Lift }

function NewerCard({
  lift,
  currentWeek,
  currentDay,
  repeatedBeforeExerciseCount,
  ...card
}: EngineCardProps<NewerLift>) {
  const { rows, updatedLift, exerciseDetails, addSet, subtractSet } = useOrvaneSetValues({
    lift,
    isActiveExercise: card.isNext,
  })
  const { navigateToExerciseSwap } = useExerciseNav({ lift: updatedLift, exerciseDetails })
  if (!exerciseDetails) return <SelectExerciseRow lift={lift} />
  const keys = rows.map(({ set }) => set.set)
  const place = { currentWeek, currentDay, exerciseIndex: card.index, lift: updatedLift, exerciseDetails }
  const [first] = rows
  return (
    <OneExerciseCard
      {...card}
      lift={updatedLift}
      exerciseDetails={exerciseDetails}
      itemCount={rows.length}
      completedItems={countLogged(keys, lift.performance)}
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
          isActiveExercise={card.isNext}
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
      <OrvaneSingleSetList
        rows={rows}
        place={{ ...place, exerciseType: getExerciseType(updatedLift) }}
        nextSet={card.isNext ? findNextSet(keys, lift.performance) : undefined}
      />
    </OneExerciseCard>
  )
}

function OlderCard({
  lift,
  currentWeek,
  currentDay,
  repeatedBeforeExerciseCount,
  ...card
}: EngineCardProps<OlderLift>) {
  const shortcode = lift.exercise.exerciseShortcode ?? ''
  const exerciseDetails = useTypedSelector(state => selectExercises(state)[shortcode])
  const { rows, exerciseType, setUserAddedSets, setUserRemovedSets } = useSetValues({
    lift,
    exerciseDetails,
  })
  if (!exerciseDetails) return <SelectExerciseRow lift={lift} />
  // A lifter who is told to finish has nothing left to do here.
  const asked = rows.filter(({ text, set }) => text !== 'FINISH' || lift.performance?.[set.set])
  const keys = asked.map(({ set }) => set.set)
  const place = { currentWeek, currentDay, exerciseIndex: card.index, lift, exerciseDetails, exerciseType }
  const [first] = rows
  return (
    <OneExerciseCard
      {...card}
      lift={lift}
      exerciseDetails={exerciseDetails}
      itemCount={keys.length}
      completedItems={countLogged(keys, lift.performance)}
      sets={{
        numberOfSetsRemaining: rows.length,
        lastLogged: getLastLogged(lift.performance),
        onRemoveSet: setUserRemovedSets,
        onAddSet: setUserAddedSets,
      }}
      historyButton={<HistoryIconButton exerciseShortcode={shortcode} exercise={exerciseDetails} />}
    >
      <RehabLabel lift={lift} />
      {first && isWarmup(lift) && (
        <Warmups
          {...{ repeatedBeforeExerciseCount, exerciseDetails, lift }}
          intensities={first.set.intensity}
          firstSet={first.set}
          expectedWeight={first.expectedPerformance.weight[0]}
        />
      )}
      <SingleSetList
        rows={rows}
        place={place}
        nextSet={card.isNext ? findNextSet(keys, lift.performance) : undefined}
      />
      {lift.isBridge && !lift.isAccessory && !!lift.restTime && <StartTimerButton time={lift.restTime} />}
    </OneExerciseCard>
  )
}

function Warmups(input: WarmupsInput) {
  const [isExpanded, setExpanded] = useState(false)
  return (
    <>
      <ExpandWarmupsButton isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)} />
      {isExpanded && (
        <WarmupsProvider {...input}>
          <WarmupsSection />
        </WarmupsProvider>
      )}
    </>
  )
}
