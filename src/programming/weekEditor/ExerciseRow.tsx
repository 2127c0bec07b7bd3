import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Sortable from 'react-native-sortables'
import { getExerciseNamesFromShortCode } from '#/engine/days/dayExerciseNames'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { useWeeklyInfoContext } from '#/program/week/WeekExercisesProviders'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch, useTypedSelector } from '#/state/store'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { IconButton } from '#/ui/buttons/IconButton'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { isLogged } from './dayLifts'
import { Exercise } from './Exercise'
import { deleteExerciseHelper } from './weekChanges'
import { useModeContext, useUpdatedDayDataContext } from './WeekEditorProviders'

async function mayDelete(name: string): Promise<boolean> {
  const answer = await showAlert(
    'Delete Exercise?',
    `You have logged sets of ${name} on this day. They stay in your history, but leave the day.`,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete', style: 'destructive' },
    ],
  )
  return answer === 1
}

/** An exercise with what changes its place. */
export function ExerciseRow({ item }: { item: WeekExerciseItem }) {
  const { mode } = useModeContext()
  const exercises = useTypedSelector(({ firestore }) => firestore.data.allExercises)
  const code = item.exerciseShortcode
  const name = (code && getExerciseNamesFromShortCode(exercises, [code])[0]) || 'Unknown Exercise'
  const isEditing = mode === 'edit'
  return (
    <View style={styles.row}>
      {isEditing && <DeleteButton item={item} name={name} />}
      <Exercise name={name} item={item} />
      {isEditing && (
        <FadeTransitionView>
          <Sortable.Handle>
            <View role="img" aria-label={`Move ${name}`} style={styles.handle}>
              <SvgIcon type="align-justify" size={22} semanticColor="labelTertiary" />
            </View>
          </Sortable.Handle>
        </FadeTransitionView>
      )}
    </View>
  )
}

function DeleteButton({ item, name }: { item: WeekExerciseItem; name: string }) {
  const dispatch = useAppDispatch()
  const week = useWeeklyInfoContext()!.activeWeek.startingWeek
  const { holdDragPositions, raiseManualChanges } = useUpdatedDayDataContext()
  const [isDeleting, setDeleting] = useState(false)
  async function deleteExercise() {
    if (isLogged(item.fullMainLift) && !(await mayDelete(name))) return
    setDeleting(true)
    const { day, liftID } = item
    const isDeleted = await dispatch(deleteExerciseHelper({ week, day, liftID }))
    setDeleting(false)
    if (!isDeleted) return
    holdDragPositions(item.id)
    raiseManualChanges()
  }
  return (
    <FadeTransitionView>
      <IconButton
        variant="text"
        size="medium"
        icon="minus-circle"
        iconVariant="filled"
        semanticIconColor="error"
        noMargin
        accessibilityLabel={`Delete ${name}`}
        disabled={isDeleting}
        onPress={() => void deleteExercise()}
      />
    </FadeTransitionView>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs },
  handle: { padding: spacing.sm },
})
