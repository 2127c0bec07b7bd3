/*
 * Shows the small button that unfolds the reasons to skip, and slides it out from behind the
 * session button when the day can be skipped. Two shared values drive it: presence for place and
 * opacity, expansion for the colour. Whether it is unfolded lives in the SkipFabState context,
 * since the session button reads it too. When the day stops being skippable, the reasons sink
 * first and the pill folds up after them.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  FadeIn,
  FadeOut,
  interpolateColor,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { LabelLargeText } from '#/theme/Text'
import { MaterialTouchable } from '#/ui/buttons/MaterialTouchable'
import { useSelectedTrainingDayStatus } from './activeDay'
import { moveTo, SESSION_BUTTON_HEIGHT, SKIP_DURATION } from './motion'
import { useSkipFabStateContext } from './SkipFabState'
import { SkipReasonHandler } from './SkipReasons'

const ICON_SIZE = 24
/** Behind the session button. */
const HIDDEN_OFFSET = (SESSION_BUTTON_HEIGHT + ICON_SIZE) / 2 + spacing.s

/** Opens the reasons to skip a day that hasn't begun; other days can't be skipped. */
export function SkipFab({ translateY }: { translateY: SharedValue<number> }) {
  const { colors, cornerRadius } = useAppTheme()
  const { isPendingOrTaper: canSkip } = useSelectedTrainingDayStatus()
  const { isExpanded, setExpanded } = useSkipFabStateContext()
  const presence = useSharedValue(0)
  const expansion = useSharedValue(0)
  useEffect(() => presence.set(moveTo(canSkip ? 1 : 0)), [canSkip, presence])
  useEffect(() => expansion.set(moveTo(isExpanded ? 1 : 0)), [expansion, isExpanded])
  // The pill stays unfolded for 417 ms while it fades, so its label doesn't vanish midway. If the
  // day becomes skippable or the button unmounts before that, the cleanup cancels the timer and
  // folds it at once; otherwise the next day would open with its reasons showing.
  useEffect(() => {
    if (canSkip) return
    const timer = setTimeout(() => setExpanded(false), SKIP_DURATION)
    return () => {
      clearTimeout(timer)
      setExpanded(false) // another day is shown already
    }
  }, [canSkip, setExpanded])

  const place = useAnimatedStyle(() => {
    // At presence 0 the pill lies HIDDEN_OFFSET lower, at 1 it stands spacing.s above its place in
    // the layout. Halfway the offset is 40 + s - (40 + 2s) / 2 = 20 points.
    const offset = HIDDEN_OFFSET - presence.get() * (HIDDEN_OFFSET + spacing.s)
    return { opacity: presence.get(), transform: [{ translateY: translateY.get() + offset }] }
  })
  const surface = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(expansion.get(), [0, 1], [colors.primaryContainer, colors.primary]),
  }))
  // The text colour switches at once, while the ground blends over the length of the animation.
  const color = isExpanded ? 'onPrimary' : 'onSurface'
  return (
    <View pointerEvents={canSkip ? 'box-none' : 'none'} aria-hidden={!canSkip} style={styles.column}>
      <Animated.View
        layout={LinearTransition.duration(SKIP_DURATION)}
        style={[styles.pill, { borderRadius: cornerRadius.M }, surface, place]}
      >
        <MaterialTouchable
          accessibilityLabel="Skip session?"
          aria-expanded={isExpanded}
          disabled={!canSkip}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.content}
        >
          <SvgIcon type="arrow-right-curved-circle" size={ICON_SIZE} semanticColor={color} />
          {isExpanded && (
            <Animated.View
              entering={FadeIn.duration(SKIP_DURATION)}
              exiting={FadeOut.duration(SKIP_DURATION)}
            >
              <LabelLargeText semanticColor={color}>Skip session?</LabelLargeText>
            </Animated.View>
          )}
        </MaterialTouchable>
      </Animated.View>
      <SkipReasonHandler isExpanded={isExpanded && canSkip} />
    </View>
  )
}

const styles = StyleSheet.create({
  // The reasons stand above the button, and are reached after it.
  column: { flexDirection: 'column-reverse', alignItems: 'flex-end' },
  pill: { overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.s },
})
