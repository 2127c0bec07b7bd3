/*
 * Wraps a native text input with the form's colours, error state and message. It keeps no text of
 * its own: each keystroke goes to the parent, which passes the new value back.
 */
import { StyleSheet, TextInput, View } from 'react-native'
import { useAppTheme } from '#/theme/appTheme'
import { typography } from '#/theme/typography'
import { FieldError } from '#/ui/inputs/FieldError'
import { fieldState } from '#/ui/inputs/fieldState'

interface InputProps {
  /**
   * Also serves as the accessibility label, since the field has no visible label once text is
   * typed.
   */
  placeholder: string
  value: string
  error?: string
  editable?: boolean
  onChangeText: (text: string) => void
  onBlur: () => void
}

/** A text of the form. */
export function Input({ value, error, editable = true, onChangeText, onBlur, placeholder }: InputProps) {
  const { colors } = useAppTheme()
  return (
    <View>
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.gray2}
        cursorColor={colors.primary}
        selectionColor={colors.primary}
        value={value}
        editable={editable}
        onChangeText={onChangeText}
        onBlur={() => {
          // Spaces at the ends are allowed while typing and removed on leaving: " Heavy " becomes
          // "Heavy". The trimmed text is reported before the blur, and text that is already
          // trimmed causes no extra change.
          if (value !== value.trim()) onChangeText(value.trim())
          onBlur()
        }}
        {...fieldState(error)}
        style={[typography.Body1, styles.input, { color: colors.labelPrimary }]}
      />
      <FieldError>{error}</FieldError>
    </View>
  )
}

/**
 * Padding and outline are set to zero to drop the platform's own, such as the focus outline in
 * browsers.
 */
const styles = StyleSheet.create({ input: { minHeight: 24, padding: 0, outlineWidth: 0 } })
