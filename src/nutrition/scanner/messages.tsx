/*
 * Draws the messages that lie over the camera picture while codes are scanned: a food was found,
 * something went wrong, or a look-up is running. The three share one pill and differ in icon, text
 * and movement. Two of them take their delays from the time that a found message stays up, so
 * changing that constant shifts these movements as well.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  Easing,
  FadeInDown,
  FadeOut,
  SlideOutDown,
  SlideOutRight,
  type CSSAnimationProperties,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { BodyText2 } from '#/theme/Text'
import { overCamera } from './overCamera'
import { SCANNED_ITEM_VISIBILITY_DURATION } from './useScan'

/**
 * Has no `to` frame, so the view moves from 150 below to its own place.
 */
const slideIn = {
  animationName: { from: { transform: [{ translateY: 150 }] } },
  animationDuration: 300,
} satisfies CSSAnimationProperties
/**
 * The `backwards` fill holds the first frame during the delay. Without it the pill would stand in
 * its place for 2500 ms, then jump down and slide in. A look-up whose message is unmounted sooner
 * never slides it in.
 */
const slideInLater = {
  ...slideIn,
  animationDelay: SCANNED_ITEM_VISIBILITY_DURATION,
  animationFillMode: 'backwards',
} satisfies CSSAnimationProperties
/**
 * Starts at 2500 + 300 = 2800 ms and swings twice for 600 ms, so it ends at 4000 ms, within the
 * 5000 ms that useScan.ts gives an error.
 */
const shake = {
  animationName: { '50%': { transform: [{ translateX: 75 }] } },
  animationDuration: 600,
  animationDelay: SCANNED_ITEM_VISIBILITY_DURATION + 300,
  animationIterationCount: 2,
  animationTimingFunction: 'ease-in-out',
} satisfies CSSAnimationProperties
/**
 * Linear, because an easing would slow the loader down at the end of each round.
 */
const turn = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} satisfies CSSAnimationProperties

function Pill({ icon, children }: { icon: ReactNode; children: string }) {
  const { cornerRadius } = useAppTheme()
  return (
    <View style={[styles.pill, overCamera, { borderRadius: cornerRadius.L }]}>
      {icon}
      <BodyText2 style={styles.text}>{children}</BodyText2>
    </View>
  )
}

export const ItemScannedMessage = () => (
  <Animated.View entering={FadeInDown} exiting={SlideOutRight.easing(Easing.quad)} style={styles.aboveRow}>
    <Pill icon={<SvgIcon type="check" semanticColor="success" />}>Item Scanned</Pill>
  </Animated.View>
)

/**
 * Two nested views, because both animations set `transform`: on a single view one would replace
 * the other.
 */
export const ErrorMessage = ({ children }: { children: string }) => (
  <Animated.View exiting={SlideOutDown} style={slideIn}>
    <Animated.View style={shake}>
      <Pill icon={<SvgIcon type="alert-octagon" semanticColor="onSurface" />}>{children}</Pill>
    </Animated.View>
  </Animated.View>
)

export const ScanningMessage = () => (
  <Animated.View exiting={FadeOut} style={slideInLater}>
    <Pill
      icon={
        <Animated.View style={turn}>
          <SvgIcon type="loader" semanticColor="onSurface" />
        </Animated.View>
      }
    >
      Scanning
    </Pill>
  </Animated.View>
)

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s,
    padding: spacing.sm,
  },
  text: { flexShrink: 1 },
  aboveRow: { paddingBottom: spacing.s },
})
