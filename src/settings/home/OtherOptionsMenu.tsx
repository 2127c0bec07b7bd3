import { View } from 'react-native'
import { useSignOut } from '#/program/account/signOut'
import { logError } from '#/state/errors'
import { services } from '#/state/services'
import { spacing } from '#/theme/spacing'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Separator } from '#/ui/menus/Separator'
import { AppVersion } from '../account/AppVersion'

const reportBug = () =>
  void services.supportChat.openComposer('').catch((error: unknown) => logError(error, 'support chat'))

/** The ways out of the app: to its makers, and to its first page. */
export function OtherOptionsMenu() {
  const signOut = useSignOut()
  return (
    <View style={{ gap: spacing.m }}>
      <Menu>
        <MenuItem leftComponent="bug" rightComponent={<ChevronRightForMenuItem />} onPress={reportBug}>
          Report Bug
        </MenuItem>
        <Separator />
        <MenuItem leftComponent="log-out-2" onPress={() => void signOut()}>
          Sign Out
        </MenuItem>
      </Menu>
      <AppVersion />
    </View>
  )
}
