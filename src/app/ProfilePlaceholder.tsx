/*
 * Fills its screen with the common placeholder and a single button, which leads to
 * `SettingsScreen`.
 */
import { Button } from '#/ui/buttons/Button'
import { openScreen } from '#/navigation/openScreen'
import { Placeholder } from './Placeholder'

export const ProfilePlaceholder = () => (
  <Placeholder>
    <Button variant="secondary" size="medium" onPress={() => openScreen('SettingsScreen')}>
      Settings
    </Button>
  </Placeholder>
)
