/*
 * Shows the notification slice's current notice as a banner, for as long as the slice says that it
 * is to be shown. The banner never hides itself: its timer and its touch handler both dispatch
 * `dismissNotification`, and the change in the store then unmounts it, at which point the fade
 * begins.
 */
import { useEffect, useState } from 'react'
import { PanResponder, StyleSheet } from 'react-native'
import Animated, {
  Easing,
  FadeOut,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { dismissNotification } from '#/state/slices/notifications'
import { useAppDispatch, useTypedSelector, type RootState } from '#/state/store'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { BodyText1, Headline } from '#/theme/Text'
import { AboveModals } from '#/ui/platform/AboveModals'

const SHOWN_MS = 5000
/** About; from there it comes down. */
const HEIGHT = 120

/** The newest notice, at the top of the screen until its time is up. It covers what is there, so a touch takes it away. */
export function NoticeBanner() {
  const notice = useTypedSelector(state => state.notifications)
  if (!notice.showNotification) return null
  return (
    <AboveModals>
      <Banner notice={notice} />
    </AboveModals>
  )
}

function Banner({ notice }: { notice: RootState['notifications'] }) {
  const dispatch = useAppDispatch()
  const { colors, cornerRadius, shadows } = useAppTheme()
  const statusBar = useTypedSelector(state => state.safeAreaInsets.top)
  const { title, description, alertType } = notice

  // The effect hangs on the notice object, so a new one that arrives while the banner is up gets
  // its own five seconds. Without the cleanup the old timer would cut the newer notice short.
  useEffect(() => {
    const timer = setTimeout(() => dispatch(dismissNotification()), SHOWN_MS)
    return () => clearTimeout(timer)
  }, [dispatch, notice])

  // The state initialiser makes the responder once, so a rerender in the middle of a touch doesn't
  // swap its handlers.
  const [touch] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderRelease: () => dispatch(dismissNotification()),
    }),
  )

  const lowered = useSharedValue(0)
  useEffect(() => lowered.set(withTiming(1, { duration: 200, easing: Easing.bounce })), [lowered])
  // At 0 the banner is moved by (0 - 1) * 120 = -120, above the edge; at 0.5 by -60, and at 1 it
  // is in place.
  const lowering = useAnimatedStyle(() => ({ transform: [{ translateY: (lowered.get() - 1) * HEIGHT }] }))

  const isError = alertType.toLowerCase() === 'error'
  const textColor = isError ? 'onError' : 'onSurface'
  return (
    <Animated.View
      role="alert"
      exiting={FadeOut.duration(200)}
      style={[
        styles.banner,
        shadows.containerHigh,
        lowering,
        {
          paddingTop: statusBar + spacing.m,
          backgroundColor: isError ? colors.error : colors.surfaceContainerHighest,
          borderBottomLeftRadius: cornerRadius.L,
          borderBottomRightRadius: cornerRadius.L,
        },
      ]}
      {...touch.panHandlers}
    >
      <Headline semanticColor={textColor}>{title}</Headline>
      <BodyText1 semanticColor={textColor}>{description}</BodyText1>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2000,
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.m,
  },
})
