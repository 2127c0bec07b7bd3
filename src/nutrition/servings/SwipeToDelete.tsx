import { useRef, type ReactNode } from 'react'
import { Pressable, StyleSheet, type ViewProps } from 'react-native'
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'

interface SwipeToDeleteProps {
  /** What is deleted. */
  name: string
  /** How far the swipe opens it. */
  width: number
  onDelete: () => void
  children: ReactNode
}

/** For a control in the row: on phones no screen reader finds what lies below it. */
export const deletable = (
  onDelete: () => void,
): Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'> => ({
  accessibilityActions: [{ name: 'delete', label: 'Delete' }],
  onAccessibilityAction: ({ nativeEvent }) => {
    if (nativeEvent.actionName === 'delete') onDelete()
  },
})

/** A row that a swipe to the left opens on a delete button. */
export function SwipeToDelete({ name, width, onDelete, children }: SwipeToDeleteProps) {
  const row = useRef<SwipeableMethods>(null)
  const remove = () => {
    row.current?.close()
    onDelete()
  }
  return (
    <ReanimatedSwipeable
      ref={row}
      overshootRight={false}
      renderRightActions={openShare => (
        <Underlay
          label={`Delete ${name}`}
          width={width}
          openShare={openShare}
          onFocus={() => row.current?.openRight()}
          onBlur={() => row.current?.close()}
          onPress={remove}
        />
      )}
    >
      {children}
    </ReanimatedSwipeable>
  )
}

interface UnderlayProps {
  label: string
  width: number
  /** From 0, closed, to 1. */
  openShare: SharedValue<number>
  onFocus: () => void
  onBlur: () => void
  onPress: () => void
}

/** Comes up while the row opens. The focus of a keyboard opens it, too. */
function Underlay({ label, width, openShare, onFocus, onBlur, onPress }: UnderlayProps) {
  const { colors } = useAppTheme()
  const fading = useAnimatedStyle(() => ({ opacity: openShare.get() }))
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: (1 + openShare.get()) / 2 }] }))
  return (
    <Animated.View style={fading}>
      <Pressable
        role="button"
        aria-label={label}
        onFocus={onFocus}
        onBlur={onBlur}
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
