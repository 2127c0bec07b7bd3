import { StyleSheet, View } from 'react-native'
import type { MicrocycleContainer } from '#/engine/split/microcycle'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { ROW_HEIGHT } from './chipLayout'

interface ChipContentProps {
  container: Pick<MicrocycleContainer, 'text' | 'exerciseIndices'>
  semanticColor: SemanticColor
  /** Of the sets. */
  setsColor?: SemanticColor
}

/** What a chip says: its container's name, and the sets of each exercise. */
export function ChipContent({ container, semanticColor, setsColor = semanticColor }: ChipContentProps) {
  const { colors } = useAppTheme()
  return (
    <>
      <View style={styles.row}>
        <Text {...fixed} semanticColor={semanticColor} style={styles.strong}>
          {container.text}
        </Text>
      </View>
      {container.exerciseIndices.map((count, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.bar, { backgroundColor: colors[setsColor] }]} />
          <SetCount count={count} semanticColor={setsColor} />
        </View>
      ))}
    </>
  )
}

const SetCount = ({ count, semanticColor }: { count: number; semanticColor: SemanticColor }) => (
  <Text {...fixed} semanticColor={semanticColor} style={[styles.strong, styles.count]}>
    {count}
    <Text {...fixed} semanticColor={semanticColor} style={styles.unit}>
      {count === 1 ? ' set' : ' sets'}
    </Text>
  </Text>
)

/** The columns are too narrow for larger text. */
const fixed = { numberOfLines: 1, maxFontSizeMultiplier: 1.2 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, height: ROW_HEIGHT },
  strong: { fontSize: 12, fontWeight: '700', letterSpacing: 0 },
  count: { marginRight: -spacing.xs }, // into the chip's padding, or six days would cut it off on a small phone
  unit: { fontSize: 10, fontWeight: '400', letterSpacing: 0 },
  bar: { width: 3, height: ROW_HEIGHT - 4, borderRadius: 3 },
})
