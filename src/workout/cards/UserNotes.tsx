import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText3 } from '#/theme/Text'

/** What the lifter has noted for an exercise. */
export function UserNotes({ notes }: { notes: string | undefined }) {
  const { colors, cornerRadius } = useAppTheme()
  if (!notes?.trim()) return null
  return (
    <View style={[styles.box, { borderRadius: cornerRadius.M, backgroundColor: colors.surfaceContainerLow }]}>
      <BodyText3>{notes}</BodyText3>
    </View>
  )
}

const styles = StyleSheet.create({ box: { padding: spacing.sm } })
