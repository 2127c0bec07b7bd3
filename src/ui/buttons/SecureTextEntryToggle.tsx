import { SvgIcon } from '#/theme/icons/SvgIcon'
import { TransparentButton } from './TransparentButton'

export interface SecureTextEntryToggleProps {
  /** Whether the field hides its text. */
  isSecureTextEntry: boolean
  onPress: () => void
}

/** Shows or hides a password. The icon says what a press does. */
export const SecureTextEntryToggle = ({ isSecureTextEntry, onPress }: SecureTextEntryToggleProps) => (
  <TransparentButton
    accessibilityLabel={isSecureTextEntry ? 'Show password' : 'Hide password'}
    onPress={onPress}
  >
    <SvgIcon type={isSecureTextEntry ? 'eye' : 'eye-slash'} semanticColor="onSurfaceVariant" />
  </TransparentButton>
)
