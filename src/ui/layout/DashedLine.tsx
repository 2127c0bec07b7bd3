import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { useAppTheme } from '#/theme/appTheme'

/** Joins what stands one below the other, from behind. `style` says from where to where. */
export function DashedLine({ style }: { style: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.line, style]}>
      <Svg width="100%" height="100%">
        <Line x1={0.5} y1={0} x2={0.5} y2="100%" stroke={colors.outline} strokeDasharray="5 3" />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({ line: { position: 'absolute', width: 1 } })
