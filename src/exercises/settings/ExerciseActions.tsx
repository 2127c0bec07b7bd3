/*
 * Two buttons let the lifter delete or edit an exercise. Deleting runs in a fixed order: ask,
 * dispatch the deletion, then leave the screen if it succeeded. Editing passes the whole record to
 * the Create Exercise screen, which thus serves for old exercises too.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { openScreen } from '#/navigation/openScreen'
import { deleteExercise } from '#/program/exercises/exerciseSettings'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import type { ExerciseProps } from './exerciseRecord'

async function mayDelete(name = 'This exercise'): Promise<boolean> {
  // The alert answers with the index of the pressed button, so the order of this array matters: 0
  // is Cancel and 1 is Delete.
  const answer = await showAlert(
    'Delete Exercise?',
    `${name} goes with its maxes, notes and settings, and your program no longer uses it.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive' },
    ],
  )
  // An answer other than 1 counts as a no.
  return answer === 1
}

/** What only the lifter's own exercises allow. */
export function ExerciseActions({ exercise }: ExerciseProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  async function deleteAndLeave() {
    if (!(await mayDelete(exercise.exerciseName))) return
    // The dispatched deletion reports whether it worked. On failure the lifter stays on the screen
    // and gets an alert, since the exercise is still there to be shown.
    if (await dispatch(deleteExercise(exercise.exerciseShortcode))) navigation.goBack()
    else await showAlert('Error', 'Failed to delete exercise')
  }
  return (
    <View style={styles.row}>
      <Button variant="outlined" size="medium" leftIcon="cross" onPress={() => void deleteAndLeave()}>
        Delete Exercise
      </Button>
      <Button
        variant="primary"
        size="medium"
        leftIcon="edit"
        onPress={() => openScreen('Create Exercise', { exercise })}
      >
        Edit Exercise
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.s },
})
