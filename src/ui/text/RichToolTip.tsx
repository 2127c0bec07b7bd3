/*
 * Shows a titled explanation with a closing button in a portal above the screen. Whether it is
 * visible is up to the caller: the button, the back action and the loss of the screen's focus all
 * just call `onClose`. The explanation is mounted only while visible, so its back handler and its
 * hold on the focus last no longer than that.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import { FadeOut } from 'react-native-reanimated'
import { onBack } from '#/state/platform/onBack'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelLargeText } from '#/theme/Text'
import { Button } from '../buttons/Button'
import { AnimatedMaterialCard } from '../cards/MaterialCard'
import { fadeIn } from '../fadeIn'
import { Row } from '../layout/Row'
import { useScreen } from '../platform/screen'
import { useIsFocusedScreen } from '../platform/useIsFocusedScreen'
import { useLentFocus } from '../platform/useLentFocus'

export interface ToolTip {
  title: string
  body: string
  buttonText?: string
}

interface RichToolTipProps extends ToolTip {
  isVisible: boolean
  onClose: () => void
  /** Points from the top of the screen. */
  position: number
}

/** An explanation that floats over the screen, which stays usable beneath. It goes when the screen does. */
export function RichToolTip({ isVisible, ...explanation }: RichToolTipProps) {
  const isOnTop = useIsFocusedScreen()
  // An effect event calls the latest `onClose` without making it a dependency, so a new function
  // on each render doesn't run the effect again.
  const close = useEffectEvent(explanation.onClose)
  // A portal draws outside the screen's own tree, so the explanation has to be closed explicitly.
  // This also runs while nothing is shown, so `onClose` must bear being called when already
  // closed.
  useEffect(() => {
    if (!isOnTop) close()
  }, [isOnTop])
  return <Portal>{isVisible && <Explanation {...explanation} />}</Portal>
}

function Explanation({
  onClose,
  position,
  title,
  body,
  buttonText = 'Got it',
}: Omit<RichToolTipProps, 'isVisible'>) {
  const { insets } = useScreen()
  const view = useLentFocus()
  const close = useEffectEvent(onClose)
  // What `onBack` returns becomes the effect's cleanup.
  useEffect(() => onBack(() => close()), [])
  return (
    <View ref={view} aria-live="polite" style={[styles.screen, { paddingBottom: insets.bottom }]}>
      {/* Gives way near the bottom of the screen, or the button would lie below it. */}
      <View style={{ height: position, flexShrink: 1, pointerEvents: 'none' }} />
      <AnimatedMaterialCard
        exiting={FadeOut}
        borderRadius={12}
        gap="s"
        style={[{ margin: spacing.xl }, fadeIn]}
      >
        <LabelLargeText semanticColor="onSurfaceVariant">{title}</LabelLargeText>
        <BodyText3 semanticColor="onSurfaceVariant">{body}</BodyText3>
        <Row>
          <Button variant="text" size="tiny" onPress={onClose}>
            {buttonText}
          </Button>
        </Row>
      </AnimatedMaterialCard>
    </View>
  )
}

/**
 * `box-none` lets touches beside the card through to the screen while the card still takes its
 * own.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
