/*
 * Shows the notes of an exercise in a tinted box that can be pressed, and nothing at all when
 * there are none.
 */
import { Pressable, StyleSheet } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'

interface UserNotesProps {
  notes: string | undefined
  /** Leads to where they are written. */
  onPress: () => void
}

/** What the lifter has noted for an exercise. */
export function UserNotes({ notes, onPress }: UserNotesProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Notes of nothing but spaces count as none. The check follows the hook, which has to run on
  // each render.
  if (!notes?.trim()) return null
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.box, { borderRadius: cornerRadius.M, backgroundColor: colors.surfaceContainerLow }]}
    >
      <BodyText3>{notes}</BodyText3>
    </Pressable>
  )
}

const styles = StyleSheet.create({ box: { minHeight: 44, justifyContent: 'center', padding: spacing.sm } })
