/*
 * Sums up the shown day in a card, with rows that depend on its status and on what has loaded. The
 * day's lifting data feeds the counts, and the block type gives the training phase. Sets and
 * tonnage are reserved for a completed day.
 */
import type { DayEntry } from '#/engine/dayEntries'
import { isGroup } from '#/engine/older/olderSets'
import { useAllLiftingData } from '#/program/day/allLiftingData'
import { selectWeightUnit } from '#/program/exercises/exerciseDocuments'
import { useTypedSelector } from '#/state/store'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2, BodyText3 } from '#/theme/Text'
import { Row } from '#/ui/layout/Row'
import { ExerciseCard } from '../plan/cardPieces'
import { calculateTotalSets, formattedTotalSets, formattedTotalTonnage } from '../plan/performanceTotals'
import { useActiveDay, useSelectedTrainingDayStatus } from './activeDay'

/**
 * Keyed by the first letter of a day's block type, in capitals.
 */
const PHASES: Readonly<Record<string, string>> = {
  H: 'Hypertrophy',
  B: 'Bridge',
  R: 'Preparatory',
  P: 'Peaking',
  S: 'Strength',
  W: 'Work Capacity',
}

/**
 * A group counts as having an exercise as soon as one of its members does; the recursion also
 * covers groups within groups.
 */
const hasExercise = (entry: DayEntry): boolean =>
  isGroup(entry) ? entry.some(hasExercise) : !!entry.exercise.exerciseShortcode

/** The shown day in a few figures. */
export function SessionInformation() {
  const { isComplete } = useSelectedTrainingDayStatus()
  // Without a day the key is an empty string, which has no entry, and the phase row is left out,
  // as it is for an unknown letter.
  const phase = PHASES[useActiveDay()?.blockType.charAt(0) ?? '']
  const { allLiftingData } = useAllLiftingData()
  // The empty list lets the totals be computed while data loads. The rows still test
  // allLiftingData itself, so loading shows no figure, whereas a loaded but empty day shows 0
  // exercises.
  const entries = allLiftingData ?? []
  const unit = useTypedSelector(selectWeightUnit)
  const setCount = isComplete ? calculateTotalSets(entries) : 0
  return (
    <ExerciseCard>
      <BodyText2>Session Information</BodyText2>
      <InformationRow
        icon="dumbbell"
        caption="Total Exercises:"
        value={allLiftingData && (isComplete ? entries.filter(hasExercise) : entries).length}
      />
      {setCount > 0 && (
        <InformationRow icon="dumbbell" caption="Total Sets:" value={formattedTotalSets(setCount)} />
      )}
      {isComplete && (
        <InformationRow
          icon="dumbbell"
          caption="Total Tonnage:"
          value={allLiftingData && formattedTotalTonnage(entries, unit)}
        />
      )}
      {phase && <InformationRow icon="moon" caption="Training Phase:" value={phase} />}
    </ExerciseCard>
  )
}

/**
 * A group is one entry and adds one to the exercise count, however many members it has.
 */
interface InformationRowProps {
  icon: IconName
  caption: string
  /** Null while it loads. */
  value: string | number | null
}

const InformationRow = ({ icon, caption, value }: InformationRowProps) => (
  <Row>
    <SvgIcon type={icon} size={16} />
    <BodyText3 style={{ opacity: 0.65 }}>{caption}</BodyText3>
    <BodyText3 style={{ flexShrink: 1 }}>{value}</BodyText3>
  </Row>
)
