/*
 * Draws the coloured area behind one day and slides it to its new top and height whenever the
 * shared layouts change, as during a drag.
 */
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { DayContainerLayout } from './positions'

interface DayContainerProps {
  /**
   * The day's place among the layouts, not among the rows.
   */
  index: number
  layouts: SharedValue<DayContainerLayout[]>
}

/** The ground behind a day's rows. */
export function DayContainer({ index, layouts }: DayContainerProps) {
  const { colors, cornerRadius } = useAppTheme()
  const place = useAnimatedStyle(() => {
    // The layouts can still be empty at the first drawing; the ground then has no height.
    const { y, height } = layouts.get()[index] ?? { y: 0, height: 0 }
    return { top: withTiming(y), height: withTiming(height) }
  })
  return (
    <Animated.View
      style={[styles.ground, { backgroundColor: colors.bgTertiary, borderRadius: cornerRadius.XL }, place]}
    />
  )
}

const styles = StyleSheet.create({ ground: { position: 'absolute', width: '100%' } })
