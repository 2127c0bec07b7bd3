/*
 * Draws a round button with a microphone at rest and an animated stop sign while listening. The
 * parent chooses between them through isListening, and a press is only reported to it. The stop
 * sign is a component of its own, so its animation starts when it mounts, and one shared value
 * moves both its parts in step.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { Touchable } from '#/ui/buttons/Touchable'
import { keepFocus } from '#/ui/keepFocus'

/**
 * Half of it is the radius of button and ring, which makes both of them circles.
 */
const SIZE = 74

interface MicrophoneButtonProps {
  isListening: boolean
  onPress: () => void
}

/** A microphone, or while it listens a stop sign in a pulsing ring. */
export function MicrophoneButton({ isListening, onPress }: MicrophoneButtonProps) {
  const { colors } = useAppTheme()
  return (
    <Touchable
      {...keepFocus} // without it the text above would come back and move the button away from under the finger
      accessibilityLabel={isListening ? 'Stop listening' : 'Speak'}
      onPress={onPress}
      style={[styles.button, !isListening && { backgroundColor: colors.primary }]}
    >
      {isListening ? <StopSign /> : <SvgIcon type="mic" size={32} semanticColor="onPrimary" />}
    </Touchable>
  )
}

function StopSign() {
  const { colors } = useAppTheme()
  /** From -1 to 1 and back, without end. */
  const swing = useSharedValue(-1)
  useEffect(() => {
    // The -1 repeats without end, and true runs every second pass backwards; otherwise the value
    // would jump from 1 to -1. There and back takes 1.2 seconds.
    swing.set(withRepeat(withTiming(1, { duration: 600, easing: Easing.inOut(Easing.quad) }), -1, true))
  }, [swing])
  // Scales from 0.94 to 1.06, so the ring of 74 swings between about 69.6 and 78.4.
  const pulsing = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.06 * swing.get() }] }))
  const wiggling = useAnimatedStyle(() => ({ transform: [{ rotate: `${8 * swing.get()}deg` }] }))
  return (
    <>
      <Animated.View style={[styles.ring, { borderColor: colors.primary }, pulsing]} />
      <Animated.View style={[styles.square, { backgroundColor: colors.primary }, wiggling]} />
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 3, borderRadius: SIZE / 2 },
  square: { width: 22, height: 22, borderRadius: 4 },
})
