import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { GraphContainer } from '#/model/microcycleGraph'
import { getMovementIndexFromCode } from '#/model/orvaneMovements'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { Circle } from '../layout/Circle'
import { BAR_HEIGHT } from './blockGraphLayout'

type ChipProps = Pick<GraphContainer, 'movementCode' | 'color' | 'numberOfExercises'> & {
  textColor: GraphContainer['textColor'] | 'white'
  label?: string
  /** The movement that alone is in colour; -1 for all. */
  selectedIndex?: number
  /** Where it is known, a narrow chip has a smaller label. */
  width?: number
  style?: StyleProp<ViewStyle>
}

const NARROW = 60

/** Leaves "MAIN" whole beside two dots. */
const getLabelSize = (width: number) => Math.min((width - 20) / 2.7, 11)

/** A container of a training day, with a dot for each exercise. */
export function Chip({
  movementCode,
  color,
  textColor,
  label = '',
  numberOfExercises,
  selectedIndex = -1,
  width = Infinity,
  style,
}: ChipProps) {
  const { colors, cornerRadius } = useAppTheme()
  const isHighlighted = selectedIndex < 0 || selectedIndex === getMovementIndexFromCode(movementCode)
  // Accessories come with one grey for chip and dots, which would hide the dots.
  const onColor = textColor === color ? 'white' : textColor
  const contentColor = isHighlighted ? onColor : 'labelSecondary'
  return (
    <View
      style={[
        styles.chip,
        width < NARROW && styles.narrow,
        {
          borderRadius: cornerRadius.XXXS,
          backgroundColor: isHighlighted ? colors[color] : colors.fillQuaternary,
        },
        style,
      ]}
    >
      <View style={styles.row}>
        <Text
          numberOfLines={1}
          allowFontScaling={false} // the chip doesn't grow with its letters
          semanticColor={contentColor}
          style={[styles.label, width < NARROW && { fontSize: getLabelSize(width), letterSpacing: 0 }]}
        >
          {label}
        </Text>
        <View style={styles.dots}>
          {Array.from({ length: numberOfExercises }, (_, index) => (
            <Circle key={index} size={4} semanticColor={contentColor} />
          ))}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: { height: BAR_HEIGHT, paddingVertical: 2, paddingHorizontal: 5, justifyContent: 'center' },
  narrow: { paddingHorizontal: 3 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  label: { flexShrink: 1, fontSize: 11, fontWeight: '700', letterSpacing: 0.2 },
  dots: { flexDirection: 'row', gap: spacing.xss },
})
