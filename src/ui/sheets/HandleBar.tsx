import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'

/** The bar at the top of a sheet by which it can be dragged. */
export function HandleBar({ color = 'outline' }: { color?: SemanticColor }) {
  const { colors } = useAppTheme()
  return <View style={[styles.bar, { backgroundColor: colors[color] }]} />
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'center', width: 32, height: 4, borderRadius: 4, margin: spacing.m },
})
