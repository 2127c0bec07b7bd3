/*
 * Switches a strip between three warm-up controls, with a box for the control and buttons beside
 * it. `mode` decides both: from the weight field two buttons lead to the style and the reps, and
 * from those the buttons reset the shown setting or close it, back to the weight. Style and reps
 * thus never lead straight to each other. The settings live in the warm-ups context, so switching
 * drops only what a control keeps for itself.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import type { IconName, IconVariant } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { spacing } from '#/theme/spacing'
import { Touchable } from '#/ui/buttons/Touchable'
import { FadeTransitionView } from '#/ui/FadeTransitionView'
import { useWarmupsContext } from '../warmups/WarmupsProvider'
import { MaxWarmupReps } from './MaxWarmupReps'
import { TargetFirstSetWeight } from './TargetFirstSetWeight'
import { WarmupStyle } from './WarmupStyle'

type Mode = 'weight' | 'style' | 'reps'

/** One control at a time: the load that the warm-ups lead to, their style, or the most reps of one. */
export function WarmupsSettingsRow() {
  const { resetWarmupStyle, resetMaxWarmupReps } = useWarmupsContext()
  // Each control mounts anew when its mode begins. Typed text that was no valid load is therefore
  // gone after a switch, and the weight field starts from the context again.
  const [mode, setMode] = useState<Mode>('weight')
  // Also decides the key of the buttons' wrapper: a change between 'open' and 'close' mounts a new
  // view, which lets the fade play at each switch.
  const isWeight = mode === 'weight'
  return (
    <View style={styles.strip}>
      <MorphingBox isRound={!isWeight}>
        {isWeight && <TargetFirstSetWeight />}
        {mode === 'style' && <WarmupStyle />}
        {mode === 'reps' && <MaxWarmupReps />}
      </MorphingBox>
      <FadeTransitionView key={isWeight ? 'open' : 'close'} style={styles.buttons}>
        {isWeight ? (
          <>
            <StripButton
              icon="scribble"
              variant="filled"
              label="Warmup Style"
              onPress={() => setMode('style')}
            />
            <StripButton
              icon="one-two-three"
              variant="filled"
              label="Max Warmup Reps"
              onPress={() => setMode('reps')}
            />
          </>
        ) : (
          <>
            <StripButton
              icon="rotate-ccw"
              label="Reset to Default"
              onPress={mode === 'style' ? resetWarmupStyle : resetMaxWarmupReps}
            />
            <StripButton icon="cross" label="Close" onPress={() => setMode('weight')} />
          </>
        )}
      </FadeTransitionView>
    </View>
  )
}

const LOW = 46
/**
 * The strip takes this as its least height, so the box can grow from 46 to 54 without moving what
 * lies below.
 */
const HIGH = 54

function MorphingBox({ isRound, children }: { isRound: boolean; children: ReactNode }) {
  const { colors, cornerRadius } = useAppTheme()
  // Half of 54 is 27, which rounds the ends fully at that height. The radius runs for 700 ms and
  // so goes on changing after the height has settled.
  const shape = useAnimatedStyle(() => ({
    minHeight: withTiming(isRound ? HIGH : LOW),
    borderRadius: withTiming(isRound ? HIGH / 2 : cornerRadius.L, { duration: 700 }),
  }))
  return (
    <Animated.View style={[styles.box, { backgroundColor: colors.fillQuaternary }, shape]}>
      {children}
    </Animated.View>
  )
}

interface StripButtonProps {
  icon: IconName
  /** The filled ones stand in a circle. */
  variant?: IconVariant
  /**
   * The button shows an icon only, so this is its name for screen readers.
   */
  label: string
  onPress: () => void
}

function StripButton({ icon, variant, label, onPress }: StripButtonProps) {
  const { colors } = useAppTheme()
  return (
    <Touchable
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, variant === 'filled' && { backgroundColor: colors.fillQuaternary }]}
    >
      <SvgIcon
        type={icon}
        variant={variant}
        size={variant === 'filled' ? 20 : 24}
        semanticColor="labelPrimary"
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, minHeight: HIGH },
  box: { flex: 1, justifyContent: 'center', paddingHorizontal: 12 },
  buttons: { flexDirection: 'row', gap: spacing.xs },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
})
