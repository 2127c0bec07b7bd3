import { useState, type ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { Portal } from 'react-native-paper'
import Animated, {
  FadeIn,
  FadeOut,
  SlideInDown,
  SlideOutDown,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useAppTheme } from '#/theme/appTheme'
import type { SemanticColor } from '#/theme/schemes'
import { Footer } from '../layout/Footer'
import { HorizontalLine } from '../layout/HorizontalLine'
import { ModalLayer } from '../platform/ModalLayer'
import { useScreen } from '../platform/screen'
import { useIsFocusedScreen } from '../platform/useIsFocusedScreen'
import { Content } from './Content'
import { HandleBar } from './HandleBar'
import { SheetTitle, type SheetTitleProps } from './SheetTitle'

/** How far the sheet may be pulled above its resting place. */
const OVERDRAG = 20

const DRAG_SPRING = { damping: 50, stiffness: 50 }
const SLIDE_OUT_MS = 300
/** Until a finger has moved this far, a list inside the sheet may take the movement for its own scrolling. */
const DRAG_SLOP = 15

const slideIn = SlideInDown.springify()
  .damping(500)
  .stiffness(1000)
  .mass(3)
  .overshootClamping(1)
  .restDisplacementThreshold(10)
  .restSpeedThreshold(10)

interface AnimatedBottomSheetProps extends Omit<SheetTitleProps, 'subtitle'> {
  isVisible?: boolean
  /** Only when the user closes the sheet; its owner then hides it. */
  onClose?: () => void
  backgroundColor?: SemanticColor
  handleColor?: SemanticColor
  subTitle?: SheetTitleProps['subtitle']
  titleSeparator?: boolean
  /** For a list, which goes on to the sheet's end and ends with a footer of its own. */
  fillsToEnd?: boolean
  children?: ReactNode
}

/** A sheet as high as its content, which follows the finger wherever it is touched. */
export function AnimatedBottomSheet({ isVisible = false, ...sheet }: AnimatedBottomSheetProps) {
  const isFocused = useIsFocusedScreen()
  return (
    <Portal>
      {/* Stays, or the sheet couldn't slide out. */}
      <ModalLayer isOpen={isVisible && isFocused} onClose={() => sheet.onClose?.()}>
        {isVisible && <OpenSheet {...sheet} />}
      </ModalLayer>
    </Portal>
  )
}

function OpenSheet({
  onClose,
  backgroundColor = 'surfaceContainerLow',
  handleColor,
  subTitle,
  titleSeparator = true,
  fillsToEnd = false,
  children,
  ...title
}: Omit<AnimatedBottomSheetProps, 'isVisible'>) {
  const { colors, cornerRadius } = useAppTheme()
  const { height: screenHeight, insets } = useScreen()
  const close = () => onClose?.()

  const height = useSharedValue(0)
  const offset = useSharedValue(0)
  const drag = Gesture.Pan()
    .activeOffsetY([-DRAG_SLOP, DRAG_SLOP])
    .onChange(({ changeY }) => {
      const next = offset.get() + changeY
      offset.set(next > 0 ? next : withSpring(Math.max(next, -OVERDRAG), DRAG_SPRING))
    })
    .onFinalize(() => {
      if (offset.get() < height.get() / 3) offset.set(withSpring(0, DRAG_SPRING))
      else
        offset.set(
          withTiming(height.get(), { duration: SLIDE_OUT_MS }, isFinished => {
            if (isFinished) scheduleOnRN(close)
          }),
        )
    })
  const dragged = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return (
    <>
      <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.backdrop}>
        <Pressable aria-label="Close" tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      </Animated.View>
      <Animated.View
        entering={slideIn}
        exiting={SlideOutDown}
        style={[styles.place, { maxHeight: screenHeight - insets.top }]}
      >
        <GestureDetector gesture={drag}>
          <Animated.View
            onLayout={event => height.set(event.nativeEvent.layout.height)}
            style={[
              styles.sheet,
              {
                backgroundColor: colors[backgroundColor],
                borderTopLeftRadius: cornerRadius.XXL,
                borderTopRightRadius: cornerRadius.XXL,
              },
              dragged,
            ]}
          >
            {/* What shows below the sheet while it is pulled up. */}
            <View style={[styles.below, { backgroundColor: colors[backgroundColor] }]} />
            <HandleBar color={handleColor} />
            <SheetTitle {...title} subtitle={subTitle} isSubtitleInset />
            {titleSeparator && <HorizontalLine />}
            <ScrollWhenTall>
              <Content style={fillsToEnd && { paddingBottom: 0 }}>{children}</Content>
              {!fillsToEnd && <Footer />}
            </ScrollWhenTall>
          </Animated.View>
        </GestureDetector>
      </Animated.View>
    </>
  )
}

/** Content that fits doesn't scroll, so that a finger on it drags the sheet. */
function ScrollWhenTall({ children }: { children: ReactNode }) {
  const [room, setRoom] = useState(Infinity)
  const [contentHeight, setContentHeight] = useState(0)
  return (
    <ScrollView
      scrollEnabled={contentHeight > room + 1}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={event => setRoom(event.nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => setContentHeight(height)}
      style={styles.scroll}
    >
      <View>{children}</View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  sheet: { flexShrink: 1 },
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: OVERDRAG },
  scroll: { flexGrow: 0, flexShrink: 1 },
})
