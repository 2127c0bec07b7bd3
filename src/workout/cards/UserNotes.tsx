import { Pressable, StyleSheet } from 'react-native'
import type { ExerciseSettings } from '#/model/exerciseTypes'
import { openScreen } from '#/navigation/openScreen'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'

/** What the lifter has noted for an exercise. A press leads to the notes. */
export function UserNotes({ exerciseDetails }: { exerciseDetails: ExerciseSettings }) {
  const { colors, cornerRadius } = useAppTheme()
  const { userNotes } = exerciseDetails
  if (!userNotes?.trim()) return null
  return (
    <Pressable
      role="button"
      onPress={() => openScreen('NotesScreen', { exercise: exerciseDetails, notesType: 'Exercise' })}
      style={[styles.box, { borderRadius: cornerRadius.M, backgroundColor: colors.surfaceContainerLow }]}
    >
      <BodyText3>{userNotes}</BodyText3>
    </Pressable>
  )
}

const styles = StyleSheet.create({ box: { minHeight: 44, justifyContent: 'center', padding: spacing.sm } })
