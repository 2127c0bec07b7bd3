/*
 * Chooses the card for one lift and gathers what it shows. A completed lift is first split by
 * exercise; each part then goes through LiftCard, which skips it, offers a choice or hands it to
 * the card of its engine. Both engine cards end in the same CompletedCard or PlannedCard, so the
 * engines differ only in how they get count and rows.
 */
import { getDoneExercise, type DayLift } from '#/engine/dayEntries'
import { splitByExercise } from '#/engine/swappedSets'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { isNewerLift, type NewerLift, type OlderLift } from '#/model/lifts'
import type { ProgramDayLift, TrainingDayStatus } from '#/model/types'
import { useOrvaneSetValues } from '#/program/day/useOrvaneSetValues'
import { useSetValues } from '#/program/day/useSetValues'
import { CompletedCard } from './CompletedCard'
import { PlannedCard } from './PlannedCard'
import { getOrvaneRows, getPlannedCount, getPyrrelRows } from './plannedRows'
import { SelectExerciseCard } from './SelectExercise'
import { useAwaitsExercise, useExerciseOfLift } from './useFindExercise'

interface SingleExerciseCardProps {
  lift: DayLift
  status: TrainingDayStatus
}

/** One exercise of the day with its planned sets, or with those that were done. */
export function SingleExerciseCard({ lift: entry, ...card }: SingleExerciseCardProps) {
  // Rehabilitation rows have all that the engine reads of a lift.
  const lift = entry as ProgramDayLift
  // What was done before a swap and after it stands on two cards.
  const lifts = card.status === 'complete' ? splitByExercise(lift) : [lift]
  // The parts of a split lift differ in their exercise, which makes it a fitting key. A swap also
  // changes the key, so the card is mounted afresh.
  return lifts.map(each => <LiftCard key={getDoneExercise(each)} lift={each} {...card} />)
}

function LiftCard({ lift, status }: SingleExerciseCardProps & { lift: ProgramDayLift }) {
  const awaitsExercise = useAwaitsExercise()
  const exerciseDetails = useExerciseOfLift(lift, status)
  // This has to come before the test for missing details, or a waiting lift would offer the choice
  // of an exercise.
  if (awaitsExercise(lift)) return null
  if (!exerciseDetails) return <SelectExerciseCard item={lift} status={status} />
  // Each engine has a component of its own because each calls its own hook, and hooks must not be
  // called conditionally within one component.
  return isNewerLift(lift) ? (
    <OrvaneCard lift={lift} status={status} exerciseDetails={exerciseDetails} />
  ) : (
    <PyrrelCard lift={lift as OlderLift} status={status} exerciseDetails={exerciseDetails} />
  )
}

interface EngineCardProps<Lift> {
  lift: Lift
  status: TrainingDayStatus
  exerciseDetails: ExerciseSettings
}

function OrvaneCard({ lift, status, exerciseDetails }: EngineCardProps<NewerLift>) {
  const { rows, orvaneSetCount } = useOrvaneSetValues({ lift })
  const sets = rows.map(({ set }) => set)
  // Only exactly 1 takes the singular, so none reads "0 sets". A planned card replaces that with
  // its notice.
  const plannedCount = `${orvaneSetCount} ${orvaneSetCount === 1 ? 'set' : 'sets'}`
  const card = { lift, exerciseDetails, plannedCount }
  if (status === 'complete') return <CompletedCard {...card} />
  return <PlannedCard {...card} hasZeroSets={!orvaneSetCount} rows={getOrvaneRows(sets, exerciseDetails)} />
}

function PyrrelCard({ lift, status, exerciseDetails }: EngineCardProps<OlderLift>) {
  // The set values are needed on a completed day as well, since its card still names the planned
  // count.
  const { rows, setValues, exerciseType } = useSetValues({ lift, exerciseDetails })
  const card = { lift, exerciseDetails, plannedCount: getPlannedCount(lift, setValues) }
  if (status === 'complete') return <CompletedCard {...card} />
  return (
    <PlannedCard
      {...card}
      hasZeroSets={!rows.length}
      rows={getPyrrelRows({ lift, exerciseDetails, exerciseType, rows })}
    />
  )
}
