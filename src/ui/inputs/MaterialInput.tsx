import type { ComponentProps, ComponentRef, Ref } from 'react'
import { View } from 'react-native'
import { TextInput } from 'react-native-paper'
import { useAppTheme } from '#/theme/appTheme'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { typography } from '#/theme/typography'
import { keepFocus } from '../keepFocus'
import { FieldError } from './FieldError'
import { fieldState } from './fieldState'
import { useFocusFlag } from './useFocusFlag'

type PlatformProps = ComponentProps<typeof TextInput>
type PlatformInput = ComponentRef<typeof TextInput>

interface MaterialInputProps extends Omit<PlatformProps, 'error' | 'theme' | 'ref'> {
  errorMessage?: string
  labelColor?: string
  backgroundColor?: string
  ref?: Ref<PlatformInput>
}

/** The material text field with a floating label. While it has the focus it can be emptied with one press. */
export function MaterialInput({
  errorMessage,
  contentStyle = typography.Body1,
  textColor,
  labelColor,
  backgroundColor,
  right,
  style,
  onFocus,
  onBlur,
  ref,
  ...input
}: MaterialInputProps) {
  const [isFocused, focusHandlers] = useFocusFlag({ onFocus, onBlur })
  const { colors } = useAppTheme()
  const clearIcon = (
    <TextInput.Icon
      {...keepFocus}
      tabIndex={-1} // it goes with the field's focus, and would take the keyboard's place in the page along
      accessibilityLabel="Clear"
      icon={({ size }) => <SvgIcon type="cancel" variant="filled" size={size} />}
      onPress={() => input.onChangeText?.('')}
    />
  )
  return (
    <View>
      <TextInput
        accessibilityLabel={typeof input.label === 'string' ? input.label : undefined}
        {...fieldState(errorMessage)}
        {...input}
        ref={ref as PlatformProps['ref']} // its type asks for more than it gives
        error={!!errorMessage}
        contentStyle={contentStyle}
        textColor={textColor ?? colors.onSurfaceVariant}
        theme={labelColor ? { colors: { onSurfaceVariant: labelColor } } : undefined}
        right={right ?? (isFocused && input.value ? clearIcon : undefined)}
        style={[{ backgroundColor: backgroundColor ?? colors.surfaceContainerHighest }, style]}
        {...focusHandlers}
      />
      <FieldError>{errorMessage}</FieldError>
    </View>
  )
}
