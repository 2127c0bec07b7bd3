/*
 * Draws the pressable card of a training day, with its status tag, title and whatever the caller
 * puts below. The lock decides what a press does: an open card runs onPress, a locked one calls
 * onLockedPress or opens a dialog that explains the lock. The card shrinks slightly under the
 * finger.
 */
import { useState, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated'
import type { UiDayStatus } from '#/engine/days/dayStatus'
import { useAppTheme } from '#/theme/appTheme'
import { PADDING_HORIZONTAL, PADDING_VERTICAL } from '#/theme/scales'
import { spacing } from '#/theme/spacing'
import { HeaderText3 } from '#/theme/Text'
import { DayStatus } from './DayStatus'
import { PrepWeekSkippedDayDialog, PreviousBlockNotCompleteDialog } from './WorkoutDialogs'

/**
 * The footer is placed before the children, both under the title.
 */
interface ExerciseInfoCardProps {
  /** A press then says why, if there is no `onLockedPress`. */
  isLocked: boolean
  onLockedPress?: () => void
  dayStatus: UiDayStatus | 'locked'
  title: string
  isPrepWeek?: boolean
  footer?: ReactNode
  /** Without it an open card can't be pressed. */
  onPress?: () => void
  children?: ReactNode
}

const SPRING = { damping: 15, stiffness: 200 }

export function ExerciseInfoCard({
  isLocked,
  onLockedPress,
  dayStatus,
  title,
  isPrepWeek = false,
  footer,
  onPress,
  children,
}: ExerciseInfoCardProps) {
  const { colors, cornerRadius } = useAppTheme()
  const [isExplained, setExplained] = useState(false)
  const scale = useSharedValue(1)
  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  // Just the text of the explanation depends on the week; the dialog stays closed until
  // isExplained is set.
  const Explanation = isPrepWeek ? PrepWeekSkippedDayDialog : PreviousBlockNotCompleteDialog
  // A locked card ignores onPress even if it is given. An open card without onPress ends up with
  // undefined, which disables the Pressable and takes away its button role, so it doesn't shrink
  // either.
  const press = isLocked ? (onLockedPress ?? (() => setExplained(true))) : onPress

  return (
    <Animated.View style={pressed}>
      <Pressable
        role={press && 'button'}
        disabled={!press}
        onPress={press}
        onPressIn={() => scale.set(withSpring(0.97, SPRING))}
        onPressOut={() => scale.set(withSpring(1, SPRING))}
        style={{ backgroundColor: colors.fillTertiary, borderRadius: cornerRadius.XXL }}
      >
        <View style={[styles.content, isLocked && styles.locked]}>
          <View style={styles.top}>
            <DayStatus status={dayStatus} />
          </View>
          <HeaderText3 semanticColor="onSurface">{title}</HeaderText3>
          {footer}
          {children}
        </View>
      </Pressable>
      <Explanation isVisible={isExplained} onClose={() => setExplained(false)} />
    </Animated.View>
  )
}

/**
 * The minimum height of the top row keeps the titles of neighbouring cards level, since DayStatus
 * renders nothing for some statuses. The fading of a locked card applies to its content, not to
 * its ground.
 */
const styles = StyleSheet.create({
  // Not from the spacing scale: on small phones its steps would push the text into the round corners.
  content: {
    paddingHorizontal: PADDING_HORIZONTAL.M,
    paddingVertical: PADDING_VERTICAL.S,
    gap: spacing.xs,
  },
  locked: { opacity: 0.38 },
  top: { minHeight: 32, alignItems: 'flex-end', justifyContent: 'center' },
})
