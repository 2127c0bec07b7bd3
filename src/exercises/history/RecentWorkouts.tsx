/*
 * Lists the last workouts with an exercise, with a description and an age for each. The hook's
 * result decides what is drawn: a spinner for undefined, a text for an empty list, otherwise the
 * rows.
 */
import { StyleSheet, View } from 'react-native'
import { dateToDate } from '#/model/dates'
import { spacing } from '#/theme/spacing'
import { BodyText1, BodyText2, BodyText3, LabelMediumText } from '#/theme/Text'
import { MaterialActivityIndicator } from '#/ui/layout/MaterialActivityIndicator'
import { Row } from '#/ui/layout/Row'
import { describeAge } from './ages'
import { describeWorkout } from './describeWorkout'
import { useRecentWorkouts } from './exerciseHistory'

/** What the lifter did in their last workouts with an exercise. Draw it only while it is seen: it listens. */
export function RecentWorkouts({ exerciseShortcode }: { exerciseShortcode: string }) {
  const workouts = useRecentWorkouts(exerciseShortcode)
  // Has to come before the check of the length, which undefined doesn't have.
  if (!workouts) {
    return (
      <View style={styles.loading}>
        <MaterialActivityIndicator />
      </View>
    )
  }
  if (!workouts.length) {
    return (
      <BodyText1 semanticColor="labelSecondary">
        Your exercise history does not contain any data for this exercise yet.
      </BodyText1>
    )
  }
  // A single workout needs no "Latest:" above it. The index will do as a key, since the rows keep
  // no state here.
  return (
    <View style={styles.list}>
      {workouts.length > 1 && <LabelMediumText semanticColor="onSurfaceVariant">Latest:</LabelMediumText>}
      {workouts.map((workout, index) => (
        <Row key={index} justifyContent="space-between" alignItems="baseline">
          <BodyText2 style={styles.workout}>{describeWorkout(workout)}</BodyText2>
          <BodyText3 semanticColor="onSurfaceVariant" style={styles.age}>
            {describeAge(dateToDate(workout.date))}
          </BodyText3>
        </Row>
      ))}
    </View>
  )
}

/**
 * The fixed height gives the sheet a size before the workouts arrive. An age takes at most 40% of
 * its row, and the description wraps in the rest.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.l },
  loading: { height: 120 },
  workout: { flex: 1 },
  age: { maxWidth: '40%' },
})
