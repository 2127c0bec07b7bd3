import { Fragment } from 'react'
import { Linking, View } from 'react-native'
import { logError } from '#/state/errors'
import { WEBSITE } from '#/state/settings'
import type { IconName } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { ChevronRightForMenuItem } from '#/ui/menus/ChevronRightForMenuItem'
import { Menu } from '#/ui/menus/Menu'
import { MenuItem } from '#/ui/menus/MenuItem'
import { Separator } from '#/ui/menus/Separator'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { AppVersion } from './AppVersion'

const pages: [title: string, icon: IconName, path: string][] = [
  ['Health Disclaimer', 'heart', '/legal/health-disclaimer'],
  ['Privacy Policy', 'note-text', '/legal/privacy-policy'],
  ['Terms Of Use', 'clipboard-check', '/legal/terms-of-service'],
]

const AboutMenu = () => (
  <Menu>
    {pages.map(([title, icon, path], index) => (
      <Fragment key={path}>
        {index > 0 && <Separator />}
        <MenuItem
          leftComponent={icon}
          rightComponent={<ChevronRightForMenuItem />}
          onPress={() => void Linking.openURL(WEBSITE + path).catch(logError)}
        >
          {title}
        </MenuItem>
      </Fragment>
    ))}
  </Menu>
)

export default function AboutScreen() {
  return (
    <SettingsScreen>
      <View style={{ gap: spacing.m }}>
        <AboutMenu />
        <AppVersion />
      </View>
    </SettingsScreen>
  )
}
