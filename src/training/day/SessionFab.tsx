/*
 * Draws the main button of the open day together with its skip button and dialogs, and lets the
 * day's status decide label, icon and action. A press goes to one of three functions of
 * useSessionAction, and the same session object is handed to SessionDialogs, so a dialog opened
 * here is shown there. One shared value from useNudge moves both buttons, which keeps them in
 * step. Inside the button two faces are stacked and slide by one button height when the day is
 * skipped or unskipped.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  type SharedValue,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import type { TrainingDayStatus } from '#/model/types'
import { useSelectedTrainingDayStatus } from './activeDay'
import { moveTo, SESSION_BUTTON_HEIGHT } from './motion'
import { SessionDialogs } from './SessionDialogs'
import { SkipFab } from './SkipFab'
import { useSkipFabStateContext } from './SkipFabState'
import { useSessionAction } from './useSessionAction'

/**
 * A status without an entry has no label, and then neither the buttons nor the dialogs are
 * rendered.
 */
const LABELS: Partial<Record<TrainingDayStatus, string>> = {
  pending: 'Start Session',
  taper: 'Start Session',
  active: 'Resume Session',
  complete: 'Restart Session',
  skipped: 'Unskip Session',
}
const MOVE = 208
/**
 * Distance in points, times in milliseconds. A full nudge lasts 375 + 208 + 167 + 208 = 958 ms.
 */
const NUDGE = { distance: 8.4, delay: 375, pause: 167 }

/** Starts, resumes, restarts or unskips the open day. Days that can't be trained have none. */
export function SessionFab() {
  const { status, isComplete, isSkipped } = useSelectedTrainingDayStatus()
  const { colors, components, cornerRadius, shadows } = useAppTheme()
  // While the reasons to skip are open, the session button is disabled.
  const { isExpanded } = useSkipFabStateContext()
  const session = useSessionAction()
  const nudge = useNudge(isSkipped)
  const nudged = useAnimatedStyle(() => ({ transform: [{ translateY: nudge.get() }] }))
  const label = status && LABELS[status]
  // The return stands after the hooks, because React needs the same hooks in the same order on
  // each render, also when the status arrives later.
  if (!label) return null

  // A completed day is not restarted by the press itself, which opens the dialog. Pending, taper
  // and active days share the last branch, where handleStartWorkout tells them apart.
  const press = () => {
    if (isSkipped) session.unskipTrainingDay()
    else if (isComplete) session.setDialog('restart')
    else session.handleStartWorkout()
  }
  // Face 0 offers to unskip, face 1 holds the label of the other statuses. On a skipped day face 1
  // reads "Start Session" instead of label, or both faces would say "Unskip Session" while they
  // slide past each other.
  const selectedIndex = isSkipped ? 0 : 1
  return (
    <>
      <SkipFab translateY={nudge} />
      <Animated.View style={[{ borderRadius: cornerRadius.L }, shadows.containerFaint, nudged]}>
        <MaterialTouchable
          accessibilityLabel={label}
          disabled={isExpanded}
          onPress={press}
          style={[
            styles.button,
            { borderRadius: cornerRadius.L, backgroundColor: components.button.colors.inversePrimary },
          ]}
        >
          <View aria-hidden>
            <SessionFabRow
              {...{ selectedIndex, index: 0, icon: 'arrow-right-curved-circle', iconVariant: 'filled' }}
              color={colors.inverseOnSurface}
            >
              Unskip Session
            </SessionFabRow>
            <SessionFabRow {...{ selectedIndex, index: 1, icon: 'plus' }} color={colors.inverseOnSurface}>
              {isSkipped ? 'Start Session' : label}
            </SessionFabRow>
          </View>
        </MaterialTouchable>
      </Animated.View>
      <SessionDialogs session={session} />
    </>
  )
}

/** The buttons give way for a moment when a day is skipped, and rise when it is there again. */
function useNudge(isSkipped: boolean): SharedValue<number> {
  const offset = useSharedValue(0)
  // The effect runs on mount too, so a day that isn't skipped starts with a small rise after the
  // delay.
  useEffect(() => {
    const { distance, delay, pause } = NUDGE
    // Positive values point down: a skipped day sends the buttons 8.4 points down, another one 8.4
    // up, and the sequence then brings them back to 0.
    const there = moveTo(isSkipped ? distance : -distance, MOVE)
    offset.set(withDelay(delay, withSequence(there, withDelay(pause, moveTo(0, MOVE)))))
  }, [isSkipped, offset])
  return offset
}

interface SessionFabRowProps {
  selectedIndex: number
  index: number
  icon: IconName
  iconVariant?: IconVariant
  color: string
  children: string
}

/** One face of the button; the other one lies above or below it, out of sight. */
function SessionFabRow({ selectedIndex, index, icon, iconVariant, color, children }: SessionFabRowProps) {
  const isSelected = index === selectedIndex
  // Both values start at their targets, so the first render shows the right face without sliding.
  const offset = useSharedValue(-selectedIndex * SESSION_BUTTON_HEIGHT)
  const opacity = useSharedValue(isSelected ? 1 : 0)
  useEffect(() => {
    // The face that leaves waits 0.4 * 375 = 150 ms, while the one that comes starts at once; each
    // then takes 375 + 208 = 583 ms.
    const delay = isSelected ? 0 : 0.4 * NUDGE.delay
    const duration = NUDGE.delay + MOVE
    // Both faces get the same offset. With index 1 selected it is -56: face 0 moves above the
    // button, where overflow hides it, and face 1 takes its place.
    offset.set(withDelay(delay, moveTo(-selectedIndex * SESSION_BUTTON_HEIGHT, duration)))
    opacity.set(withDelay(delay, moveTo(isSelected ? 1 : 0, duration)))
  }, [isSelected, offset, opacity, selectedIndex])
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }))
  return (
    <Animated.View style={[styles.row, style]}>
      <SvgIcon type={icon} variant={iconVariant} color={color} />
      <LabelLargeText numberOfLines={1} style={{ color }}>
        {children}
      </LabelLargeText>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  button: { height: SESSION_BUTTON_HEIGHT, minWidth: 80, overflow: 'hidden' },
  row: {
    height: SESSION_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
})
