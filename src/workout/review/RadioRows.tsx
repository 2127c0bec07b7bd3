import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { Touchable } from '#/ui/buttons/Touchable'
import { Radios } from '#/ui/selection/Radios'

interface RadioRowsProps {
  labels: readonly string[]
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}

/** One option a row, with a radio button at its end. */
export const RadioRows = ({ labels, ...choice }: RadioRowsProps) => (
  <View role="radiogroup">
    <Radios {...choice} data={labels} keyExtractor={label => label}>
      {({ choice: { item, isSelected }, touch }) => (
        <Touchable {...touch} style={styles.row}>
          <BodyText2 style={styles.label}>{item}</BodyText2>
          <RadioMark isSelected={isSelected} />
        </Touchable>
      )}
    </Radios>
  </View>
)

function RadioMark({ isSelected }: { isSelected: boolean }) {
  const { colors } = useAppTheme()
  const color = isSelected ? colors.primary : colors.onSurfaceVariant
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  label: { flex: 1 },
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
