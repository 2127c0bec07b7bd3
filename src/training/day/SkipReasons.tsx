import { Children, useEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay } from 'react-native-reanimated'
import { skipTrainingDay, type SkipReason } from '#/program/day/trainingDayState'
import { useAppDispatch } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { moveTo } from './motion'

const REASONS: [reason: SkipReason, label: string][] = [
  ['other', 'Other'],
  ['fatigue', 'Fatigue'],
  ['scheduling', 'Scheduling'],
]
const REASON_HEIGHT = 36
const STAGGER = 83

/** Why the lifter skips the open day; choosing a reason skips it. */
export function SkipReasonHandler({ isExpanded }: { isExpanded: boolean }) {
  const dispatch = useAppDispatch()
  const [isBusy, setBusy] = useState(false)
  const skip = async (reason: SkipReason) => {
    setBusy(true)
    await dispatch(skipTrainingDay({ reason }))
    setBusy(false)
  }
  return (
    <SkipReasonList isExpanded={isExpanded}>
      <LabelLargeText semanticColor="onSurface">REASON</LabelLargeText>
      {REASONS.map(([reason, label]) => (
        <SkipReasonButton
          key={reason}
          label={label}
          disabled={!isExpanded || isBusy}
          onPress={() => void skip(reason)}
        />
      ))}
    </SkipReasonList>
  )
}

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

/**
 * They appear one after the other, the heading first, and go in reverse. Each stands in its place from the start: a press
 * on something that moves is easily lost, or meets its neighbour.
 */
function AnimatedReason({ count, index, isExpanded, children }: AnimatedReasonProps) {
  const { cornerRadius } = useAppTheme()
  const opacity = useSharedValue(0)
  useEffect(() => {
    const delay = STAGGER * (isExpanded ? index : count - index - 1)
    opacity.set(withDelay(delay, moveTo(isExpanded ? 1 : 0)))
  }, [count, index, isExpanded, opacity])
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  // The skip button itself stands a little higher than its place.
  const lift =
    spacing.s + (REASON_HEIGHT + spacing.s) * (count - index) - (index === 0 ? 1.25 * spacing.m : 0)
  return (
    <Animated.View style={[styles.reason, { top: -lift, borderRadius: cornerRadius.M }, fading]}>
      {children}
    </Animated.View>
  )
}

interface SkipReasonButtonProps {
  label: string
  disabled?: boolean
  onPress: () => void
}

function SkipReasonButton({ label, disabled = false, onPress }: SkipReasonButtonProps) {
  const { colors, cornerRadius } = useAppTheme()
  return (
    <MaterialTouchable
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { borderRadius: cornerRadius.M, backgroundColor: colors.primaryContainer }]}
    >
      <LabelLargeText semanticColor="onSurface">{label}</LabelLargeText>
    </MaterialTouchable>
  )
}

const styles = StyleSheet.create({
  list: { height: 0, alignSelf: 'stretch', alignItems: 'flex-end' },
  reason: { position: 'absolute', right: 0, overflow: 'hidden' },
  button: {
    height: REASON_HEIGHT,
    paddingHorizontal: spacing.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
