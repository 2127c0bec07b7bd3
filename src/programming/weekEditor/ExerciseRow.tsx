import { StyleSheet, View } from 'react-native'
import Sortable from 'react-native-sortables'
import type { WeekExerciseItem } from '#/program/week/weekExercises'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { DeleteButton } from './DeleteButton'
import { Exercise } from './Exercise'
import { SlotButton } from './SlotButton'
import { useExerciseName } from './useExerciseName'
import { useModeContext } from './WeekEditorProviders'

/** An exercise with what changes its place. */
export function ExerciseRow({ item }: { item: WeekExerciseItem }) {
  const { mode } = useModeContext()
  const name = useExerciseName(item)
  const isEditing = mode === 'edit'
  return (
    <View style={styles.row}>
      {isEditing && <DeleteButton item={item} name={name} />}
      <Exercise name={name} item={item}>
        {isEditing && <SlotButton item={item} name={name} />}
      </Exercise>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs },
  handle: { padding: spacing.sm },
})
