import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import type { SettingsRoutes } from '#/navigation/routes'
import { useTypedSelector } from '#/state/store'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { MenuTextWithChevronRight } from '#/ui/menus/MenuTextWithChevronRight'
import { Separator } from '#/ui/menus/Separator'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { DeleteAccountDialog } from './DeleteAccountDialog'

/** What a lifter signs in with, and the way to leave for good. */
export default function AccountScreen({
  navigation,
}: NativeStackScreenProps<SettingsRoutes, 'AccountScreen'>) {
  const email = useTypedSelector(state => state.firebase.auth.email)
  const [isLeaving, setLeaving] = useState(false)
  return (
    <SettingsScreen>
      <Menu>
        <MenuItem
          leftComponent="email"
          rightComponent={<MenuTextWithChevronRight>{email}</MenuTextWithChevronRight>}
          onPress={() => navigation.navigate('UpdateEmailScreen')}
        >
          Email
        </MenuItem>
        <Separator />
        <MenuItem
          leftComponent="shield-check"
          rightComponent={<ChevronRightForMenuItem />}
          onPress={() => navigation.navigate('ChangePasswordScreen')}
        >
          Change Password
        </MenuItem>
        <Separator />
        <MenuItem
          leftComponent="user-cross"
          leftComponentColor="error"
          semanticColor="error"
          onPress={() => setLeaving(true)}
        >
          Delete Account
        </MenuItem>
      </Menu>
      <DeleteAccountDialog isVisible={isLeaving} onClose={() => setLeaving(false)} />
    </SettingsScreen>
  )
}
