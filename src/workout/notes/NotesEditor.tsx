/*
 * Shows a full-screen text field and hands its content to whoever opened it. The text lives in
 * local state until Save passes it to onSave, whose answer decides what follows: true closes the
 * screen, while false or a rejection leaves it open with the text in place for another try.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { typography } from '#/theme/typography'
import { Button } from '#/ui/buttons/Button'
import { ModalScreenHeader } from '#/ui/headers/ModalScreenHeader'
import { Footer } from '#/ui/layout/Footer'
import { MainContainer } from '#/ui/layout/MainContainer'
import { MaterialScrollContainer } from '#/ui/layout/MaterialScrollContainer'
import { AboveKeyboard } from '#/ui/platform/AboveKeyboard'

/**
 * The field accepts no typing beyond this many characters.
 */
const LONGEST = 500

interface NotesEditorProps {
  title: string
  placeholder: string
  /** What stands there so far. */
  text?: string
  autoFocus?: boolean
  /** Resolves with whether the device holds the text. If not, the screen stays, and with it what was typed. */
  onSave: (text: string) => Promise<boolean>
}

/** A screen with nothing but a text to write. */
export function NotesEditor({ title, placeholder, text: stored = '', autoFocus, onSave }: NotesEditorProps) {
  const navigation = useNavigation()
  const { colors, cornerRadius } = useAppTheme()
  // The stored text is just the starting value. If the prop changes later, the field keeps what
  // the lifter has typed.
  const [text, setText] = useState(stored)
  const [isSaving, setSaving] = useState(false)

  async function save() {
    // Disables the button, so a second press can't send the text again while the first save is
    // under way.
    setSaving(true)
    // A rejected save counts as not saved. Without the catch, the button would stay disabled after
    // an error.
    const isSaved = await onSave(text).catch(() => false)
    setSaving(false)
    // The lifter may have left during the save, and going back then would close a different
    // screen.
    if (isSaved && navigation.isFocused()) navigation.goBack()
  }

  return (
    <MainContainer>
      <ModalScreenHeader title={title} />
      <MaterialScrollContainer suppressSpacerAtBottom>
        <TextInput
          multiline
          autoFocus={autoFocus}
          accessibilityLabel={title}
          maxLength={LONGEST}
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          placeholderTextColor={colors.labelSecondary}
          cursorColor={colors.primary}
          style={[
            typography.Body1,
            styles.field,
            {
              color: colors.labelPrimary,
              backgroundColor: colors.bgTertiary,
              borderRadius: cornerRadius.L,
            },
          ]}
        />
      </MaterialScrollContainer>
      <AboveKeyboard>
        <Footer>
          <Button variant="primary" size="large" disabled={isSaving} onPress={() => void save()}>
            Save
          </Button>
        </Footer>
      </AboveKeyboard>
    </MainContainer>
  )
}

/**
 * Android centres text vertically in a tall field unless it is aligned to the top.
 */
const styles = StyleSheet.create({
  field: { flex: 1, minHeight: 160, padding: spacing.m, textAlignVertical: 'top' },
})
