/*
 * Shows a dialog of release news until the user closes it, on the screen in view only. Both the
 * cross and the Close button, as well as the dialog's own onClose, run the same function, which
 * stores a flag and updates the state. The stored flag keeps the news away at later mounts, the
 * state hides it at once in this one.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { storage } from '#/state/platform/storage'
import type { IconName } from '#/theme/icons/icons'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { BodyText2, BodyText3, LabelMediumText } from '#/theme/Text'
import { IconButton } from '#/ui/buttons/IconButton'
import { Dialog } from '#/ui/dialogs/Dialog'
import { Row } from '#/ui/layout/Row'
import { useIsFocusedScreen } from '#/ui/platform/useIsFocusedScreen'

const SHOWN = 'v4DialogShown'

/**
 * The icon is also the key of its row, so no icon may appear twice here.
 */
const news: readonly [IconName, string][] = [
  ['bar-chart-1', 'Analytics have arrived! Take a deep dive into your training to gain deeper insights.'],
  ['star', 'Add favorite exercises to keep tabs on your most used movements at a glance.'],
  ['zoom-in', 'Multiple levels - analyze your exercises individually or look at your full training plan.'],
]

/** Tells once what is new. */
export function V4Dialog() {
  const isInView = useIsFocusedScreen()
  // Read once, when the component mounts. Anything but the exact string 'true', a missing entry
  // included, counts as not shown yet.
  const [isShown, setShown] = useState(() => storage.get(SHOWN) === 'true')
  const close = () => {
    storage.set(SHOWN, 'true')
    setShown(true)
  }
  return (
    <Dialog isVisible={isInView && !isShown} onClose={close}>
      <IconButton
        variant="secondary"
        size="small"
        icon="cross"
        noMargin
        onPress={close}
        outerContainerStyle={styles.cross}
      />
      <Dialog.Icon icon="rocket" />
      <Dialog.Title>Version 4.0 is here</Dialog.Title>
      <BodyText2 textAlign="center">Here’s what’s new</BodyText2>
      {news.map(([icon, text]) => (
        <Row key={icon} gap="m">
          <SvgIcon type={icon} semanticColor="primary" />
          <BodyText3 style={styles.text}>{text}</BodyText3>
        </Row>
      ))}
      <LabelMediumText semanticColor="onSurfaceVariant" textAlign="center">
        The profile tab is your new home for analytics, achievements, and more!
      </LabelMediumText>
      <Dialog.Actions>
        <Dialog.PrimaryAction onPress={close}>Close</Dialog.PrimaryAction>
      </Dialog.Actions>
    </Dialog>
  )
}

const styles = StyleSheet.create({ cross: { alignSelf: 'flex-end' }, text: { flex: 1 } })
