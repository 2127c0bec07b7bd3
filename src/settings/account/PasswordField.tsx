import type { ComponentProps } from 'react'
import { TextInput } from 'react-native-paper'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { MaterialInput } from '#/ui/inputs/MaterialInput'
import { keepFocus } from '#/ui/keepFocus'

interface PasswordFieldProps extends ComponentProps<typeof MaterialInput> {
  isHidden: boolean
  onToggle: () => void
}

/** A password that can be shown while it is typed. No manager fills it in: its owner is to prove themselves. */
export const PasswordField = ({ isHidden, onToggle, ...input }: PasswordFieldProps) => (
  <MaterialInput
    mode="outlined"
    autoComplete="off"
    autoCapitalize="none"
    autoCorrect={false}
    secureTextEntry={isHidden}
    right={
      <TextInput.Icon
        {...keepFocus}
        accessibilityLabel={isHidden ? 'Show password' : 'Hide password'}
        icon={({ size }) => <SvgIcon type={isHidden ? 'eye-slash' : 'eye'} size={size} />}
        onPress={onToggle}
      />
    }
    {...input}
  />
)
