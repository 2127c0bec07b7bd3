/*
 * Shows a list of steps through a window of four rows and slides it as the selected index changes.
 * One shared value, `position`, runs towards the index and drives both the shift of the whole
 * column and the opacity of each step, so the two stay in time. The row height is measured: each
 * step reports its own, the highest wins and goes back to all of them as a minimum.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText1 } from '#/theme/Text'
import { Row } from '../layout/Row'

/**
 * One row for the step just done, one for the current step and two for those to come.
 */
const ROWS_IN_WINDOW = 4

interface AnimatedStepTextProps {
  /** Each a different text. */
  steps: readonly string[]
  selectedIndex: number
  style?: StyleProp<ViewStyle>
}

/** Steps that move up as they are done: the current one stands in the second of four rows. */
export function AnimatedStepText({ steps, selectedIndex, style }: AnimatedStepTextProps) {
  // Zero until the first layout, so the window has no height before the steps are measured. It
  // only grows, which lets the round of measuring and setting `minHeight` come to rest.
  const [rowHeight, setRowHeight] = useState(0)
  const position = useSharedValue(selectedIndex)
  useEffect(() => position.set(withTiming(selectedIndex)), [position, selectedIndex])

  // With rows of 24, step 0 is moved down by 24 into the second row; step 3, whose top is at 72,
  // is moved up by 48 and also lands at 24.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - position.get()) * rowHeight }],
  }))
  return (
    <View style={[styles.window, { height: ROWS_IN_WINDOW * rowHeight }, style]}>
      <Animated.View style={moved}>
        {steps.map((step, index) => (
          <Step
            key={step}
            index={index}
            position={position}
            text={step}
            minHeight={rowHeight}
            onLayout={({ nativeEvent: { layout } }) =>
              setRowHeight(highest => Math.max(highest, layout.height))
            }
          />
        ))}
      </Animated.View>
    </View>
  )
}

interface StepProps {
  index: number
  position: SharedValue<number>
  text: string
  /** Of the highest row: on a narrow screen a long text takes two lines. */
  minHeight: number
  onLayout: (event: LayoutChangeEvent) => void
}

function Step({ index, position, text, minHeight, onLayout }: StepProps) {
  // At position 3, step 2 has 0.38, step 3 is fully opaque, step 4 has 0.5 and step 5 has 0.2.
  // Clamping keeps steps further away at the outer values.
  const faded = useAnimatedStyle(() => ({
    opacity: interpolate(
      position.get(),
      [index - 2, index - 1, index, index + 1],
      [0.2, 0.5, 1, 0.38],
      'clamp',
    ),
  }))
  return (
    <Animated.View style={[faded, { minHeight }]} onLayout={onLayout}>
      <Row>
        <SvgIcon type="check" semanticColor="primary" />
        <BodyText1 numberOfLines={2} style={{ flexShrink: 1 }}>
          {text}
        </BodyText1>
      </Row>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ window: { overflow: 'hidden', pointerEvents: 'none' } })
