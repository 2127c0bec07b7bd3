import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { Text } from '#/theme/Text'
import { SnapScrollView } from '#/ui/platform/SnapScrollView'
import { adjustable } from '#/ui/sliders/adjustable'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { StripContent, WithAnimatedPlaceholder } from './StripContent'

const NAME = 'Max Warmup Reps'

export const MaxWarmupReps = () => (
  <StripContent icon="one-two-three">
    <WithAnimatedPlaceholder placeholder={NAME}>
      <RepsWheel />
    </WithAnimatedPlaceholder>
  </StripContent>
)

/** On either side of the chosen one. */
const NEIGHBOURS = 2
const FEWEST = 1
const MOST = 20

function RepsWheel() {
  const { maxWarmupReps: value, setMaxWarmupReps } = useWarmupsContext()
  const { colors, cornerRadius } = useAppTheme()
  const [width, setWidth] = useState(0)
  const boxWidth = Math.round(width / (2 * NEIGHBOURS + 1))
  // Other screens take any number, and a wheel that lacks it would turn by itself.
  const [min, max] = [Math.min(FEWEST, value), Math.max(MOST, value)]
  const counts = Array.from({ length: max - min + 1 }, (_, index) => min + index)
  const frame = {
    ...{ left: NEIGHBOURS * boxWidth, width: boxWidth },
    ...{ borderColor: colors.inverseTintSolid, borderRadius: cornerRadius.S },
  }
  return (
    <View
      {...adjustable({ min, max, value, step: 1, label: NAME, onValueChange: setMaxWarmupReps })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.wheel}
    >
      {boxWidth > 0 && (
        <>
          <Animated.View entering={FadeIn.delay(500)} style={[styles.frame, frame]} />
          <SnapScrollView
            horizontal
            itemSize={boxWidth}
            freePlaces={NEIGHBOURS}
            tabIndex={-1} // the wheel itself takes the keys
            selectedIndex={value - min}
            onSelectedIndexChange={index => setMaxWarmupReps(min + index)}
          >
            {counts.map(count => (
              <View key={count} style={styles.place}>
                <Text
                  maxFontSizeMultiplier={1.2} // the frame stays as it is
                  semanticColor={count === value ? 'primary' : 'labelPrimary'}
                  style={styles.count}
                >
                  {count}
                </Text>
              </View>
            ))}
          </SnapScrollView>
        </>
      )}
    </View>
  )
}

const HEIGHT = 44
const FRAME_HEIGHT = 34

const styles = StyleSheet.create({
  wheel: { height: HEIGHT },
  frame: {
    position: 'absolute',
    top: (HEIGHT - FRAME_HEIGHT) / 2,
    height: FRAME_HEIGHT,
    borderWidth: 1.5,
  },
  place: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 16, letterSpacing: -0.2 },
})
