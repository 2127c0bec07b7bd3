/*
 * Lists the reasons to skip above the skip button and dispatches the chosen one. SkipReasonHandler
 * builds a heading and one button per reason, SkipReasonList wraps each in an AnimatedReason, and
 * that wrapper works out its own delay and height from its index. The items stay mounted while
 * shut, so they can animate both ways; until then they are transparent, disabled and closed to
 * touches. Nothing here shuts the list: isExpanded turns false in SkipFab, for instance once the
 * day's status is skipped.
 */
import { Children, useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay } from 'react-native-reanimated'
import { skipTrainingDay, type SkipReason } from '#/program/day/trainingDayState'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { moveTo } from './motion'

/**
 * The order is the one on screen from top to bottom.
 */
const REASONS: [reason: SkipReason, label: string][] = [
  ['other', 'Other'],
  ['fatigue', 'Fatigue'],
  ['scheduling', 'Scheduling'],
]
/**
 * Used for the button style and for the lift below; the two must agree, or the buttons would
 * overlap or drift apart.
 */
const REASON_HEIGHT = 36
/**
 * Milliseconds between the start of one item and the next.
 */
const STAGGER = 83

/** Why the lifter skips the open day; choosing a reason skips it. */
export function SkipReasonHandler({ isExpanded }: { isExpanded: boolean }) {
  const dispatch = useAppDispatch()
  const { colors } = useAppTheme()
  return (
    <SkipReasonList isExpanded={isExpanded}>
      {/* Its ground sets it off from the text of the cards below. */}
      <LabelLargeText
        semanticColor="onSurface"
        style={[styles.heading, { backgroundColor: colors.surfaceContainerHigh }]}
      >
        REASON
      </LabelLargeText>
      {REASONS.map(([reason, label]) => (
        <SkipReasonButton
          key={reason}
          label={label}
          disabled={!isExpanded}
          onPress={() => void dispatch(skipTrainingDay({ reason }))}
        />
      ))}
    </SkipReasonList>
  )
}

/**
 * Children.count flattens the mapped array, so the heading and three reasons make a count of 4.
 * Children.map gives the wrappers their keys.
 */
const SkipReasonList = ({ isExpanded, children }: { isExpanded: boolean; children: ReactNode }) => (
  <View pointerEvents={isExpanded ? 'box-none' : 'none'} aria-hidden={!isExpanded} style={styles.list}>
    {Children.map(children, (child, index) => (
      <AnimatedReason count={Children.count(children)} index={index} isExpanded={isExpanded}>
        {child}
      </AnimatedReason>
    ))}
  </View>
)

interface AnimatedReasonProps {
  count: number
  index: number
  isExpanded: boolean
  children: ReactNode
}

/** They rise one after the other, the heading first, and sink in reverse. */
function AnimatedReason({ count, index, isExpanded, children }: AnimatedReasonProps) {
  const { cornerRadius } = useAppTheme()
  const presence = useSharedValue(0)
  useEffect(() => {
    // With 4 items the delays on opening are 0, 83, 166 and 249 ms from the heading down. On
    // closing the last reason goes at once and the heading after 249 ms.
    const delay = STAGGER * (isExpanded ? index : count - index - 1)
    presence.set(withDelay(delay, moveTo(isExpanded ? 1 : 0)))
  }, [count, index, isExpanded, presence])
  // The skip button itself stands a little higher than its place.
  const lift =
    spacing.s + (REASON_HEIGHT + spacing.s) * (count - index) - (index === 0 ? 1.25 * spacing.m : 0)
  const risen = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: -lift * presence.get() }],
  }))
  return (
    <Animated.View style={[styles.reason, { borderRadius: cornerRadius.M }, risen]}>{children}</Animated.View>
  )
}

interface SkipReasonButtonProps {
  label: string
  disabled?: boolean
  onPress: () => void
}

/**
 * The label is plain text that lets presses through to the touchable around it.
 */
function SkipReasonButton({ label, disabled = false, onPress }: SkipReasonButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <MaterialTouchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { borderRadius: cornerRadius.M, backgroundColor: colors.primaryContainer }]}
    >
      <LabelLargeText semanticColor="onSurface" style={styles.label}>
        {label}
      </LabelLargeText>
    </MaterialTouchable>
  )
}

const styles = StyleSheet.create({
  /** In a browser the text of a disabled button would catch presses on what lies below. */
  label: { pointerEvents: 'none' },
  list: { height: 0, alignSelf: 'stretch', alignItems: 'flex-end' },
  heading: { paddingHorizontal: spacing.s },
  reason: { position: 'absolute', right: 0, overflow: 'hidden' },
  button: {
    height: REASON_HEIGHT,
    paddingHorizontal: spacing.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
