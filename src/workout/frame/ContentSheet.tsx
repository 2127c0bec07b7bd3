import { createContext, use, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { useScreen } from '#/ui/platform/screen'
import { ContentSheetHandle } from './ContentSheetHandle'
import { BEHIND_HEADER, BELOW_TITLE, type SheetStops } from './sheetStops'

interface SheetPlace {
  /** Where the sheet rests, or between which stops it moves. */
  animatedIndex: SharedValue<number>
  /** How much of the sheet's content lies below the screen while the sheet is at its opening stop. */
  hiddenHeight: number
}

const SheetPlaceContext = createContext<SheetPlace | undefined>(undefined)

const INDEXES = [0, 1, 2, 3]
const DURATION = 250
/** Points a second: who lets go of the handle so fast means the next stop. */
const FLING = 500

export const snapTo = (animatedIndex: SharedValue<number>, index: number) => {
  'worklet'
  animatedIndex.set(withTiming(index, { duration: DURATION }))
}

/** The sheet that a list or a scroll view lies in. */
export function useSheetPlace(): SheetPlace {
  const place = use(SheetPlaceContext)
  if (!place) throw new Error('This content belongs into a DashboardContainer.')
  return place
}

interface ContentSheetProps {
  animatedIndex: SharedValue<number>
  stops: SheetStops
  isDraggable: boolean
  children?: ReactNode
}

/** Rests at four heights, and is dragged by its handle only. */
export function ContentSheet({ animatedIndex, stops, isDraggable, children }: ContentSheetProps) {
  const { height: screenHeight } = useScreen()
  const heights = [...stops]
  const heightAtStart = useSharedValue(0)
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: screenHeight - interpolate(animatedIndex.get(), INDEXES, heights) }],
  }))
  const drag = Gesture.Pan()
    .enabled(isDraggable)
    .onStart(() => heightAtStart.set(interpolate(animatedIndex.get(), INDEXES, heights)))
    .onChange(({ translationY }) => {
      const height = heightAtStart.get() - translationY
      animatedIndex.set(interpolate(height, heights, INDEXES, Extrapolation.CLAMP))
    })
    .onEnd(({ velocityY }) => {
      const flung = Math.abs(velocityY) > FLING ? -0.5 * Math.sign(velocityY) : 0
      snapTo(animatedIndex, Math.min(Math.max(Math.round(animatedIndex.get() + flung), 0), 3))
    })
  return (
    <Animated.View style={[styles.sheet, { height: stops[BEHIND_HEADER] }, place]}>
      <GestureDetector gesture={drag}>
        <ContentSheetHandle animatedIndex={animatedIndex} />
      </GestureDetector>
      <SheetPlaceContext
        value={{
          animatedIndex,
          hiddenHeight: stops[BEHIND_HEADER] - stops[BELOW_TITLE],
        }}
      >
        {children}
      </SheetPlaceContext>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ sheet: { position: 'absolute', top: 0, left: 0, right: 0 } })
