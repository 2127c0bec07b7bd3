/*
 * Opens whatever lies over the screen: two dialogs, a snackbar and a loading overlay. A single
 * value names the one that is open, so opening one closes any other, and each way of dismissing
 * leads back to null.
 */
import { useState } from 'react'
import { Portal } from 'react-native-paper'
import { Button } from '#/ui/buttons/Button'
import { Dialog } from '#/ui/dialogs/Dialog'
import { MessageDialog } from '#/ui/dialogs/MessageDialog'
import { Snackbar } from '#/ui/dialogs/Snackbar'
import { MaterialLoadingOverlay } from '#/ui/layout/MaterialLoadingOverlay'
import { Sample } from './Sample'

/**
 * Null means that nothing is open.
 */
type Opened = 'dialog' | 'message' | 'snackbar' | 'loading' | null

export function Dialogs() {
  const [opened, setOpened] = useState<Opened>(null)
  const close = () => setOpened(null)
  // The overlay is given no way to be closed, so a timer takes it away after two seconds.
  const showLoading = () => {
    setOpened('loading')
    setTimeout(close, 2000)
  }
  // The dialogs and the snackbar stay mounted and are told whether they show, while the overlay is
  // mounted only while loading. The portal draws the snackbar at its host, higher up in the tree,
  // so it lies over the screen and not among the buttons of the sample.
  return (
    <Sample of="What opens over the screen" style={{ gap: 8 }}>
      <Button variant="tonal" size="medium" onPress={() => setOpened('dialog')}>
        Dialog
      </Button>
      <Button variant="tonal" size="medium" onPress={() => setOpened('message')}>
        MessageDialog
      </Button>
      <Button variant="tonal" size="medium" onPress={() => setOpened('snackbar')}>
        Snackbar
      </Button>
      <Button variant="tonal" size="medium" onPress={showLoading}>
        MaterialLoadingOverlay
      </Button>
      {opened === 'loading' && <MaterialLoadingOverlay />}
      <Dialog isVisible={opened === 'dialog'} onClose={close}>
        <Dialog.Icon icon="route" />
        <Dialog.Title>Change program</Dialog.Title>
        <Dialog.Content>
          Your current program ends today. Sessions that you have logged stay in your history.
        </Dialog.Content>
        <Dialog.Actions>
          <Dialog.TextAction onPress={close}>Cancel</Dialog.TextAction>
          <Dialog.PrimaryAction onPress={close}>Change</Dialog.PrimaryAction>
        </Dialog.Actions>
      </Dialog>
      <MessageDialog isVisible={opened === 'message'} onClose={close} title="Saved">
        Your program has been saved.
      </MessageDialog>
      <Portal>
        <Snackbar visible={opened === 'snackbar'} duration={3000} onDismiss={close}>
          Set removed
        </Snackbar>
      </Portal>
    </Sample>
  )
}
