/*
 * Draws the button that leads on from the scanner and animates each new food into its count. When
 * a food is found, the delayed animations wait; once it is no longer being shown, a coloured disc
 * flies in, shrinks into the count, and the new number grows there. Keys made from the count
 * remount the animated parts, which is what restarts them for each food.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { LabelMediumText } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'
import { overCamera } from './overCamera'
import { SCANNED_ITEM_VISIBILITY_DURATION } from './useScan'

/**
 * Width, height and twice the corner radius of the button, and also the distance the discs slide,
 * so they start just outside it and are clipped.
 */
const DOUBLE_CHEVRON_BUTTON_SIZE = 84
/**
 * The count's centre lies at 18 + 10 = 28 across and 14 + 10 = 24 down. The flying disc starts
 * from the button's centre at 42, 42 and moves by −14 and −18, which lands exactly there; move one
 * and the other must follow.
 */
const ITEM_COUNT_ELLIPSE_SIZE = 20
const outside = { translateX: -DOUBLE_CHEVRON_BUTTON_SIZE }

/** They wait until the found food has been read. */
const later = { animationDelay: SCANNED_ITEM_VISIBILITY_DURATION, animationFillMode: 'both' } as const
/**
 * In place after a quarter of 750 ms, as the flying disc is. The disc that uses it has no key, so
 * it slides in when the first food arrives and not again for later ones.
 */
const slideIn = {
  ...later,
  animationName: { from: { transform: [outside] }, '25%': { transform: [{ translateX: 0 }] } },
  animationDuration: 750,
} satisfies CSSAnimationProperties
/**
 * The number stays at scale 0 for 750 ms after the delay, as long as the flying disc takes, and
 * grows in the last 250 ms. Filling in both directions keeps it hidden during the delay as well.
 */
const grow = {
  ...later,
  animationName: { from: { transform: [{ scale: 0 }] }, '75%': { transform: [{ scale: 0 }] } },
  animationDuration: 1000,
} satisfies CSSAnimationProperties
/** By itself: what an element leaves behind when it goes would stay on the screen that follows. */
const vanish = {
  ...later,
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 250,
} satisfies CSSAnimationProperties
/** Into the button, then up to the count. */
const fly = {
  animationName: {
    from: { transform: [outside, { translateY: 0 }, { scale: 1 }] },
    '25%': { transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
    '75%': { transform: [{ translateX: -14 }, { translateY: -18 }, { scale: 0 }] },
    to: { transform: [{ translateX: -14 }, { translateY: -18 }, { scale: 0 }] },
  },
  animationDuration: 750,
  animationFillMode: 'forwards',
} satisfies CSSAnimationProperties

interface DoubleChevronButtonProps {
  /**
   * Expected to rise by one at a time: the number that fades out is taken to be count − 1.
   */
  count: number
  /** The last food is being shown. */
  isFound: boolean
  onPress: () => void
}

/** On to the found foods, which it counts. Before there are any it only keeps its place. */
export function DoubleChevronButton({ count, isFound, onPress }: DoubleChevronButtonProps) {
  const { colors } = useAppTheme()
  // An empty view of the same size keeps the row from shifting when the first food appears.
  if (!count) return <View style={styles.button} />
  // The old number lies on top of the new one and fades while the new is still at scale 0. At a
  // count of 1 there is no old number to fade. The flying disc ignores touches, so it cannot block
  // the press.
  return (
    <TransparentButton
      aria-label={`Next: ${count} ${count === 1 ? 'food' : 'foods'}`}
      onPress={onPress}
      style={styles.button}
    >
      <Animated.View style={[styles.disc, overCamera, slideIn]}>
        <View style={styles.firstChevron}>
          <SvgIcon type="chevron-right" size={36} semanticColor="onSurface" />
        </View>
        <SvgIcon type="chevron-right" size={36} semanticColor="onSurface" />
        <View style={[styles.count, { backgroundColor: colors.secondary }]}>
          <Animated.View key={count} style={grow}>
            <Count>{count}</Count>
          </Animated.View>
          {count > 1 && (
            <Animated.View key={`before ${count}`} style={[styles.replaced, vanish]}>
              <Count>{count - 1}</Count>
            </Animated.View>
          )}
        </View>
      </Animated.View>
      {!isFound && (
        <Animated.View
          key={count}
          pointerEvents="none"
          style={[styles.disc, styles.flash, { backgroundColor: colors.secondary }, fly]}
        />
      )}
    </TransparentButton>
  )
}

/**
 * Font scaling is off because the circle around the number has a fixed height of 20.
 */
const Count = ({ children }: { children: number }) => (
  <LabelMediumText semanticColor="onSecondary" allowFontScaling={false} style={styles.number}>
    {children}
  </LabelMediumText>
)

const styles = StyleSheet.create({
  button: {
    width: DOUBLE_CHEVRON_BUTTON_SIZE,
    height: DOUBLE_CHEVRON_BUTTON_SIZE,
    borderRadius: DOUBLE_CHEVRON_BUTTON_SIZE / 2,
    overflow: 'hidden',
  },
  disc: {
    width: DOUBLE_CHEVRON_BUTTON_SIZE,
    height: DOUBLE_CHEVRON_BUTTON_SIZE,
    borderRadius: DOUBLE_CHEVRON_BUTTON_SIZE / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  flash: { position: 'absolute' },
  firstChevron: { marginRight: -24 },
  count: {
    position: 'absolute',
    top: 14,
    left: 18,
    minWidth: ITEM_COUNT_ELLIPSE_SIZE,
    height: ITEM_COUNT_ELLIPSE_SIZE,
    borderRadius: ITEM_COUNT_ELLIPSE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  replaced: { position: 'absolute' },
  number: { fontWeight: '700' },
})
