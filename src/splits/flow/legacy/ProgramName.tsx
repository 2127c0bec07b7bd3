/*
 * Edits the split's name in one large text field and explains what is wrong with it. Typing is
 * checked at once for characters that a name can't hold, and leaving the field trims the text and
 * checks that something remains. These local messages come before the error that the form passes
 * in. The value itself stays with the caller.
 */
import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { spacing } from '#/theme/spacing'
import { typography } from '#/theme/typography'
import { FieldError } from '#/ui/inputs/FieldError'
import { fieldState } from '#/ui/inputs/fieldState'
import { useFocusFlag } from '#/ui/inputs/useFocusFlag'
import { EMPTY_FILL } from './emptyFill'

interface ProgramNameProps {
  value: string
  error?: string
  /** The split is stored under this name. */
  isLocked: boolean
  onChangeText: (text: string) => void
  onBlur: () => void
}

/**
 * One match anywhere is enough: "Push/Pull" is refused, "Push Pull" is not. The message below
 * lists the same characters by hand, so the two must change together.
 */
const UNWELCOME = /[~*/[\]#$%.,+"\\]/
const NOT_CONTAINED = 'Program name cannot contain ~, *, /, [, ], #, $, %, ., ,, +, ", or \\'
const NOT_EMPTY = 'Program name cannot be empty or consist only of spaces.'

export function ProgramName({ value, error, isLocked, onChangeText, onBlur }: ProgramNameProps) {
  const { colors, cornerRadius } = useAppTheme()
  // Undefined leaves room for the form's own error.
  const [message, setMessage] = useState<string>()
  const [isFocused, focusHandlers] = useFocusFlag({
    onBlur: () => {
      // Spaces alone count as empty. The trimmed text goes up before the blur is reported, and
      // only if trimming changed it: " Push " becomes "Push", while "Push" causes no second
      // change.
      if (!value.trim()) setMessage(NOT_EMPTY)
      if (value !== value.trim()) onChangeText(value.trim())
      onBlur()
    },
  })
  // Reads as (value || isFocused) ? … : …, so the field brightens as soon as it is entered, even
  // without text.
  const fill = value || isFocused ? colors.white70 : EMPTY_FILL
  // A locked name can't be corrected here, so it shows no error at all.
  const shownError = isLocked ? undefined : (message ?? error)
  return (
    <View>
      <TextInput
        accessibilityLabel="Program Name"
        placeholder={isFocused ? undefined : 'Program Name'}
        placeholderTextColor={colors.labelPrimary}
        cursorColor={colors.primary}
        selectionColor={colors.primary}
        value={value}
        editable={!isLocked}
        onChangeText={text => {
          // The text is passed on even with an unwelcome character in it, so the field shows what
          // was typed along with the reason. The next change without one clears the message.
          setMessage(UNWELCOME.test(text) ? NOT_CONTAINED : undefined)
          onChangeText(text)
        }}
        {...focusHandlers}
        {...fieldState(shownError)}
        style={[
          typography.Header3,
          styles.name,
          {
            borderRadius: cornerRadius.L,
            backgroundColor: isLocked ? colors.tintLight : fill,
            color: isLocked ? colors.tintSolid : colors.labelPrimary,
          },
        ]}
      />
      <FieldError>{shownError}</FieldError>
    </View>
  )
}

const styles = StyleSheet.create({
  name: { minHeight: 72, padding: spacing.m, textAlign: 'center', outlineWidth: 0 },
})
