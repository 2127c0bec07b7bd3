/*
 * Shows the open day from the store with a card for each main lift, whose buttons log a further
 * set or clear the last one. No set is kept in the component: both buttons dispatch, and the cards
 * are drawn again from the lift's `performance` in the store.
 */
import type { SetPerformance } from '#/model/exerciseTypes'
import { clearPerformance, postPerformance } from '#/program/day/logSet'
import { dayNumberOf, selectOpenDay } from '#/program/day/openDay'
import type { ProgramDay, ProgramDayLift } from '#/model/types'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import { MaterialCard } from '#/ui/cards/MaterialCard'
import { Row } from '#/ui/layout/Row'

/** The main lifts of the open training day, whose sets are logged as in a workout. */
export function OpenDay() {
  const day = useTypedSelector(selectOpenDay)
  // Null means that there is no day; undefined means that it isn't known yet.
  if (!day) return <BodyText1>{day === null ? 'No training day' : 'Loading the training day...'}</BodyText1>
  return (
    <>
      <HeaderText4>{`Week ${day.week}, day ${dayNumberOf(day)}`}</HeaderText4>
      {day.mainLifts?.map(lift => (
        <Lift key={lift.liftID} day={day} lift={lift} />
      ))}
    </>
  )
}

const describe = ({ weight, units, reps, rpe }: SetPerformance) => `${weight} ${units} x ${reps} @${rpe}`

function Lift({ day, lift }: { day: ProgramDay; lift: ProgramDayLift }) {
  const dispatch = useAppDispatch()
  const sets = Object.entries(lift.performance ?? {})
  // Whole-number keys are listed in ascending order, so the last entry has the highest set number,
  // with 10 after 9. Without any sets it is 0, which makes the next set number 1.
  const lastSet = Number(sets.at(-1)?.[0] ?? 0)
  const name = lift.exercise.exerciseName

  const logSet = () => {
    const setIndex = lastSet + 1
    // The weight grows with the set, so that logged sets can be told apart: 95 + 5 * 1 = 100 for
    // the first, 105 for the second.
    const performance = { weight: String(95 + 5 * setIndex), units: 'kg', reps: '5', rpe: '8' } as const
    const place = { currentWeek: day.week, currentDay: dayNumberOf(day), isAccessory: false, lift }
    return dispatch(postPerformance({ ...place, setIndex, performance, isMaxTest: false }))
  }
  const clearSet = () => dispatch(clearPerformance({ isAccessory: false, lift, setIndex: lastSet }))

  return (
    <MaterialCard gap="s">
      <BodyText1>{name}</BodyText1>
      {sets.map(([set, performance]) => (
        <BodyText1 key={set}>{`Set ${set}: ${describe(performance)}`}</BodyText1>
      ))}
      <Row>
        <Button
          variant="primary"
          size="small"
          accessibilityLabel={`Log ${name}`}
          onPress={() => void logSet()}
        >
          Log a set
        </Button>
        <Button
          variant="text"
          size="small"
          accessibilityLabel={`Clear ${name}`}
          onPress={() => void clearSet()}
        >
          Clear the last
        </Button>
      </Row>
    </MaterialCard>
  )
}
