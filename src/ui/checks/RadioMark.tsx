import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'

/** Stands in a row that is a radio button, and only shows its state. */
export function RadioMark({ isSelected }: { isSelected: boolean }) {
  const { colors } = useAppTheme()
  const color = isSelected ? colors.primary : colors.onSurfaceVariant
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
})
