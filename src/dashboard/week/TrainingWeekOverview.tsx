/*
 * Shows the active week as a card with its header, a row for each training day, the button that
 * completes it and the dialogs a press may raise. The week comes from the context, and without one
 * that has a block type only the heading is left. A single `press` value links the rows to
 * DayDialogs: a row reports its index, and the dialogs read from the same value what to show.
 */
import type { ProgramWeek } from '#/model/types'
import { useActiveWeekContext } from '#/program/week/ActiveWeekProvider'
import { useProfile } from '#/state/profile'
import { HeaderText4 } from '#/theme/Text'
import { CompleteButton } from '#/training/calendar/CompleteButton'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { DayDialogs } from './DayDialogs'
import { TrainingWeekOverviewCardItem } from './TrainingWeekOverviewCardItem'
import { TrainingWeekOverviewHeader } from './TrainingWeekOverviewHeader'
import { useDayPress } from './useDayPress'

/** The shown week of the program: its days, and how it ends. */
export function TrainingWeekOverview() {
  const { activeWeek } = useActiveWeekContext()
  return (
    <>
      <HeaderText4 role="heading">Training</HeaderText4>
      {activeWeek?.blockType && <TrainingWeekOverviewCard activeWeek={activeWeek} />}
    </>
  )
}

/**
 * A component of its own, so that useDayPress is called only once there is a week to give it.
 */
function TrainingWeekOverviewCard({ activeWeek }: { activeWeek: ProgramWeek }) {
  const { resetActiveWeek } = useActiveWeekContext()
  // May be undefined, and then there is no way back to offer. The button appears only for a week
  // whose cycleID is greater than this.
  const { currentBlock } = useProfile()
  const press = useDayPress(activeWeek)
  return (
    <MaterialCard gap="s">
      <TrainingWeekOverviewHeader activeWeek={activeWeek} />
      {activeWeek.trainingDayStatus.map((status, index) => (
        <TrainingWeekOverviewCardItem
          key={index}
          {...{ status, index, activeWeek }}
          onPress={() => press.pressDay(index)}
        />
      ))}
      <CompleteButton activeWeek={activeWeek} />
      {currentBlock !== undefined && activeWeek.cycleID > currentBlock && (
        <Button variant="primary" size="medium" leftIcon="calendar-event" onPress={resetActiveWeek}>
          Back to Today
        </Button>
      )}
      <DayDialogs press={press} />
    </MaterialCard>
  )
}
