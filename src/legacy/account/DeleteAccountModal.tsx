/*
 * Asks for the current password in a window over the screen and then dispatches the deletion of
 * the account. The password first gets a quick check on the device, and a refusal from there or
 * from the deletion is shown as an alert. While the deletion runs, `isDeleting` blocks a second
 * start as well as every way of closing the window.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { deleteAccount } from '#/program/account/deleteAccount'
import { showAlert } from '#/state/platform/alert'
import { useAppDispatch } from '#/state/store'
import { appTheme } from '#/theme/formTheme'
import { ModalBox } from '#/ui/dialogs/ModalBox'
import { MIN_PASSWORD_LENGTH } from '#/ui/forms/validationMessages'
import { FormControl } from '#/ui/legacy/form/fields'
import { FormInput, FormText, OutlineButton } from '#/ui/legacy/form/kit'
import { ModalWindow } from '#/ui/platform/ModalWindow'

/**
 * Gives the message to show, or undefined if the password may be sent. It looks only at the
 * length, so a pass doesn't mean that the password is right. The empty case comes first because it
 * would otherwise get the message for a short one.
 */
function checkPassword(password: string): string | undefined {
  if (!password) return 'Please enter your current password'
  return password.length < MIN_PASSWORD_LENGTH ? 'Please enter valid password' : undefined
}

/** Deletes everything, once the lifter has given their password. */
export function DeleteAccountModal({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch()
  const [password, setPassword] = useState('')
  const [isDeleting, setDeleting] = useState(false)
  // Shared by the backdrop, the "No" button and the window's own request to close, so that none of
  // them gets past the check.
  const close = () => !isDeleting && onClose() // it would go on behind their back

  async function leave() {
    // The buttons are disabled during the deletion, but the keyboard's "go" key isn't, and it
    // calls this function too.
    if (isDeleting) return
    const refusal = checkPassword(password)
    // Returning before `setDeleting` leaves the window usable, with the password still in its
    // field to be corrected.
    if (refusal) return void showAlert(refusal)
    setDeleting(true)
    // A failure comes back as a value with a message, and nothing comes back on success.
    const failure = await dispatch(deleteAccount({ password }))
    // Cleared before the alert, so that the lifter can try again or close the window after a
    // failure.
    setDeleting(false)
    if (failure) void showAlert(failure.message)
  }
  return (
    <ModalWindow isVisible onClose={close}>
      <Pressable style={styles.backdrop} accessibilityLabel="Close" onPress={close} />
      <ModalBox style={styles.card} contentStyle={styles.content}>
        <FormText role="heading" category="h4">
          Delete Account
        </FormText>
        <FormText>
          Are you sure you want to delete your Tovrin account permanently? This action will delete everything.
        </FormText>
        <FormControl level="3" label="Enter current password">
          <FormInput
            accessibilityLabel="Enter current password"
            placeholder="Enter password"
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            value={password}
            onChangeText={setPassword}
            returnKeyType="go"
            submitBehavior="submit"
            onSubmitEditing={() => void leave()}
          />
        </FormControl>
        <View style={styles.buttons}>
          <OutlineButton disabled={isDeleting} onPress={close} style={styles.button}>
            No
          </OutlineButton>
          <OutlineButton disabled={isDeleting} onPress={() => void leave()} style={styles.button}>
            Yes
          </OutlineButton>
        </View>
      </ModalBox>
    </ModalWindow>
  )
}

/**
 * The backdrop fills the window and is drawn before the card, so it lies behind it and takes only
 * the presses beside it.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  card: {
    width: '90%',
    marginVertical: 20,
    borderRadius: 14,
    backgroundColor: appTheme['background-basic-color-3'],
  },
  content: { padding: 20, gap: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
})
