import { SvgIcon } from '#/theme/icons/SvgIcon'
import type { SemanticColor } from '#/theme/schemes'
import type { SecureTextEntryToggleProps } from './SecureTextEntryToggle'
import { TransparentButton } from './TransparentButton'

/** Shows or hides a password. The icon says how the password is now. */
export const MaterialSecureTextEntryToggle = ({
  isSecureTextEntry,
  onPress,
  semanticColor,
}: SecureTextEntryToggleProps & { semanticColor?: SemanticColor }) => (
  <TransparentButton
    accessibilityLabel={isSecureTextEntry ? 'Show password' : 'Hide password'}
    onPress={onPress}
  >
    <SvgIcon type={isSecureTextEntry ? 'eye-slash' : 'eye'} semanticColor={semanticColor} />
  </TransparentButton>
)
