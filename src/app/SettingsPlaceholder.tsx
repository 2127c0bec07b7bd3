import { SignOutButton } from '#/auth/SignOutButton'
import { Placeholder } from './Placeholder'

const SettingsPlaceholder = () => (
  <Placeholder>
    <SignOutButton />
  </Placeholder>
)

export default SettingsPlaceholder
