import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Portal } from 'react-native-paper'
import { FadeIn, FadeOut } from 'react-native-reanimated'
import { spacing } from '#/theme/spacing'
import { BodyText3, LabelLargeText } from '#/theme/Text'
import { Button } from '../buttons/Button'
import { AnimatedMaterialCard } from '../cards/MaterialCard'
import { Row } from '../layout/Row'
import { useScreen } from '../platform/screen'
import { useBackButton } from '../platform/useBackButton'
import { useIsFocusedScreen } from '../platform/useIsFocusedScreen'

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

const FADE_MS = 200

/** An explanation that floats over the screen, which stays usable beneath. It goes when the screen does. */
export function RichToolTip({
  isVisible,
  onClose,
  position,
  title,
  body,
  buttonText = 'Got it',
}: RichToolTipProps) {
  const { insets } = useScreen()
  useBackButton(isVisible, onClose)
  const isOnTop = useIsFocusedScreen()
  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (!isOnTop) close()
  }, [isOnTop])
  return (
    <Portal>
      {isVisible && (
        <View aria-live="polite" style={[styles.screen, { paddingBottom: insets.bottom }]}>
          {/* Gives way near the bottom of the screen, or the button would lie below it. */}
          <View style={{ height: position, flexShrink: 1, pointerEvents: 'none' }} />
          <AnimatedMaterialCard
            entering={FadeIn.duration(FADE_MS)}
            exiting={FadeOut.duration(FADE_MS)}
            borderRadius={12}
            gap="s"
            style={{ margin: spacing.xl }}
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
      )}
    </Portal>
  )
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
