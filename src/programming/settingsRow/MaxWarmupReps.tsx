/*
 * Lets the lifter turn a wheel to the most reps that a warm-up may have, reading and writing the
 * number through the warm-ups context. The name shows first, and only then does the wheel mount,
 * measure its own width and cut it into equal boxes. A fixed frame around the middle box marks
 * where the chosen value stands.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { ItemList, ROW_HEIGHT, VALUES_IN_SIGHT } from '../protocols/ItemList'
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

const FEWEST = 1
/**
 * With a value of 25 the wheel runs from 1 to 25, and with 0 it runs from 0 to 20.
 */
const MOST = 20

function RepsWheel() {
  const { maxWarmupReps: value, setMaxWarmupReps } = useWarmupsContext()
  const [width, setWidth] = useState(0)
  // Zero until the first layout, which keeps the frame and the list from mounting without a width.
  const boxWidth = Math.floor(width / VALUES_IN_SIGHT)
  // Other screens take any number, and a wheel that lacks it would turn by itself.
  const [min, max] = [Math.min(FEWEST, value), Math.max(MOST, value)]
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.wheel}>
      {boxWidth > 0 && (
        <>
          <Frame boxWidth={boxWidth} />
          <ItemList
            name={NAME}
            boxWidth={boxWidth}
            data={Array.from({ length: max - min + 1 }, (_, index) => min + index)}
            value={value}
            valueColor="primary"
            onValueChange={setMaxWarmupReps}
          />
        </>
      )}
    </View>
  )
}

function Frame({ boxWidth }: { boxWidth: number }) {
  const { colors, cornerRadius } = useAppTheme()
  // Skips the boxes left of the middle: with 5 values in sight and boxes of 60, the frame would
  // start at 120.
  const place = { left: Math.floor(VALUES_IN_SIGHT / 2) * boxWidth, width: boxWidth }
  const look = { borderColor: colors.inverseTintSolid, borderRadius: cornerRadius.S }
  return <Animated.View entering={FadeIn.delay(500)} style={[styles.frame, place, look]} />
}

const FRAME_HEIGHT = 34

const styles = StyleSheet.create({
  wheel: { height: ROW_HEIGHT },
  frame: {
    position: 'absolute',
    top: (ROW_HEIGHT - FRAME_HEIGHT) / 2,
    height: FRAME_HEIGHT,
    borderWidth: 1.5,
  },
})
