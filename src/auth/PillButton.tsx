/*
 * Draws a pill-shaped button whose label changes in two steps: the old text fades out, then the
 * new one zooms in. The label is the key of the animated view, so another text mounts a new view,
 * while the button around it stays.
 */
import { StyleSheet } from 'react-native'
import Animated, { FadeOut, LayoutAnimationConfig, ZoomIn } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { Text } from '#/theme/Text'
import { TransparentButton } from '#/ui/buttons/TransparentButton'

/**
 * The zoom waits 250 ms, as long as the fade takes, and then runs for 250 ms itself: a change
 * lasts 500 ms in all.
 */
const CHANGE_MS = 250

interface PillButtonProps {
  label: string
  disabled?: boolean
  onPress: () => void
}

/** A rounded label. A new one takes the place of the old one. */
export function PillButton({ label, disabled, onPress }: PillButtonProps) {
  const { colors } = useAppTheme()
  return (
    <TransparentButton
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colors.primary }]}
    >
      <LayoutAnimationConfig skipEntering>
        <Animated.View
          key={label}
          entering={ZoomIn.delay(CHANGE_MS).duration(CHANGE_MS)}
          exiting={FadeOut.duration(CHANGE_MS)}
        >
          <Text variant="ButtonLarge" semanticColor="onPrimary">
            {label}
          </Text>
        </Animated.View>
      </LayoutAnimationConfig>
    </TransparentButton>
  )
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 160,
    alignItems: 'center',
    paddingVertical: 14,
    paddingHorizontal: 28,
    borderRadius: 100,
  },
})
