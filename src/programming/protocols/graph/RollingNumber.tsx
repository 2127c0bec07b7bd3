/*
 * Shows a short text of digits and dashes in which each digit is a window onto a strip from 0 to
 * 9. A new value slides the strip by whole rows, so the strip's line height and the window's
 * height must both be ROW_HEIGHT.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Text } from '#/theme/Text'
import { ROW_HEIGHT } from './graphRules'

const DIGITS = Array.from({ length: 10 }, (_, digit) => digit).join('\n')
const ROLL = { duration: 450, easing: Easing.out(Easing.cubic) }

const DIGIT_WIDTH = 9

/** A number, or a range of two, whose digits roll to their next value. They move together where there is little room. */
export function RollingNumber({ children, room }: { children: string; room: number }) {
  // Five signs in a room of 40 get 8 each, while four in 58 would get 14.5 and are held at 9.
  const width = Math.min(DIGIT_WIDTH, room / children.length)
  return (
    <View style={styles.number}>
      {[...children].map((sign, index) => {
        // From "9-11" to "10-12" the 9 and the 0 share key 4, so that digit rolls, and the new 1
        // is mounted with key 5.
        const fromEnd = children.length - index // the ones stay the ones when tens come in front of them
        return sign === '-' ? (
          <Text key={fromEnd} allowFontScaling={false} style={[styles.sign, { width }]}>
            –
          </Text>
        ) : (
          <Digit key={fromEnd} value={Number(sign)} width={width} />
        )
      })}
    </View>
  )
}

function Digit({ value, width }: { value: number; width: number }) {
  const shown = useSharedValue(value)
  useEffect(() => shown.set(withTiming(value, ROLL)), [shown, value])
  // A 3 moves the strip up by 72, which brings its fourth line into the window.
  const rolled = useAnimatedStyle(() => ({ transform: [{ translateY: -shown.get() * ROW_HEIGHT }] }))
  return (
    <View style={[styles.window, { width }]}>
      <Animated.View style={rolled}>
        <Text allowFontScaling={false} style={styles.sign}>
          {DIGITS}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', justifyContent: 'center' },
  window: { height: ROW_HEIGHT, overflow: 'hidden' },
  sign: { fontSize: 13.5, lineHeight: ROW_HEIGHT, textAlign: 'center' },
})
