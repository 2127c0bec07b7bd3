/*
 * Draws one button of the tab bar: an icon with a label, both in a colour that tells whether the
 * tab is focused. The name of that colour is also the identity of the content, so a change of
 * focus replaces the old picture by a new one and the two cross-fade. Until the store is restored
 * the content is a plain view without animation.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native'
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from 'react-native-reanimated'
import { useIsRestored } from '#/state/store'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Text } from '#/theme/Text'
import { DEFAULT_HIT_SLOP } from '#/ui/hitSlop'

const ANIMATION_DURATION = 500
const TAB_BAR_PADDING_VERTICAL = 12
/** Larger labels would run into each other. */
const LARGEST_SCALE = 1.2

interface TabItemProps extends Omit<PressableProps, 'children' | 'style'> {
  isFocused: boolean
  icon: IconName
  children: string
}

export function TabItem({
  isFocused,
  icon,
  children,
  hitSlop = DEFAULT_HIT_SLOP,
  ...pressable
}: TabItemProps) {
  // One string serves as colour and as the `name` of Fading: the content is replaced just when the
  // focus changes, and a new icon or label alone doesn't fade.
  const semanticColor = isFocused ? 'primary' : 'onSurfaceVariant'
  return (
    <Pressable {...pressable} role="tab" aria-selected={isFocused} hitSlop={hitSlop} style={styles.item}>
      <Fading name={semanticColor}>
        <SvgIcon type={icon} variant="filled" semanticColor={semanticColor} />
        <Text
          variant="ButtonMedium"
          semanticColor={semanticColor}
          numberOfLines={1}
          maxFontSizeMultiplier={LARGEST_SCALE}
          style={styles.label}
        >
          {children}
        </Text>
      </Fading>
    </Pressable>
  )
}

/** Another `name` fades the content in. The first picture shows it without the animation, which takes its time to set up. */
function Fading({ name, children }: { name: string; children: ReactNode }) {
  // Once restored, the plain view gives way to a newly mounted animated one. `skipEntering` keeps
  // that first mount from fading in, while later changes of the key still animate.
  if (!useIsRestored()) return <View style={styles.content}>{children}</View>
  return (
    <LayoutAnimationConfig skipEntering>
      <Animated.View
        key={name}
        entering={FadeIn.duration(ANIMATION_DURATION)}
        exiting={FadeOut.duration(ANIMATION_DURATION)}
        style={styles.content}
      >
        {children}
      </Animated.View>
    </LayoutAnimationConfig>
  )
}

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center', paddingVertical: TAB_BAR_PADDING_VERTICAL },
  content: { alignItems: 'center', gap: spacing.xs },
  label: { flexShrink: 0 },
})
