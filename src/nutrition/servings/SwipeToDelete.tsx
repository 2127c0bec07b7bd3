import { useRef, type ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'

interface SwipeToDeleteProps {
  /** How far the swipe opens it. */
  width: number
  onDelete: () => void
  children: ReactNode
}

/** A row that a swipe to the left opens on a delete button. */
export function SwipeToDelete({ width, onDelete, children }: SwipeToDeleteProps) {
  const row = useRef<SwipeableMethods>(null)
  const remove = () => {
    row.current?.close()
    onDelete()
  }
  return (
    <ReanimatedSwipeable
      ref={row}
      overshootRight={false}
      renderRightActions={openShare => <Underlay width={width} openShare={openShare} onPress={remove} />}
    >
      {children}
    </ReanimatedSwipeable>
  )
}

interface UnderlayProps {
  width: number
  /** From 0, closed, to 1. */
  openShare: SharedValue<number>
  onPress: () => void
}

/** Comes up while the row opens. Who can't swipe has the button in the row. */
function Underlay({ width, openShare, onPress }: UnderlayProps) {
  const { colors } = useAppTheme()
  const fading = useAnimatedStyle(() => ({ opacity: openShare.get() }))
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: (1 + openShare.get()) / 2 }] }))
  return (
    <Animated.View style={fading}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={onPress}
        style={[styles.revealed, { width, backgroundColor: colors.error }]}
      >
        <Animated.View style={growing}>
          <SvgIcon type="trash" semanticColor="onError" />
        </Animated.View>
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ revealed: { flex: 1, alignItems: 'center', justifyContent: 'center' } })
