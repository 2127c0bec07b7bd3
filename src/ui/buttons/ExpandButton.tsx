/*
 * The parent holds the open state; this button only reports presses and animates towards the angle
 * that `isExpanded` calls for.
 */
import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { FadeTransitionView } from '../FadeTransitionView'
import { TransparentButton } from './TransparentButton'

/** A chevron that turns over while what it belongs to is open. */
export function ExpandButton({ isExpanded, onToggle }: { isExpanded: boolean; onToggle: () => void }) {
  const { cornerRadius } = useAppTheme()
  const angle = isExpanded ? -180 : 0
  // Starts at the current angle, so a button mounted open is drawn turned without an animation.
  const rotation = useSharedValue(angle)
  // Runs when the angle changes. A toggle during the turn starts from the angle reached so far, so
  // the chevron reverses without a jump.
  useEffect(() => rotation.set(withTiming(angle, { duration: 300 })), [rotation, angle])
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }))
  return (
    <TransparentButton
      accessibilityLabel={isExpanded ? 'Collapse' : 'Expand'}
      aria-expanded={isExpanded}
      onPress={onToggle}
      style={{ borderRadius: cornerRadius.round }}
    >
      <FadeTransitionView style={turned}>
        <SvgIcon type="chevron-down" semanticColor="labelPrimary" />
      </FadeTransitionView>
    </TransparentButton>
  )
}
