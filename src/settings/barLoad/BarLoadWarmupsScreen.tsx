import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { AvailablePlatesMenu } from './AvailablePlatesMenu'
import { BasicSetupMenu } from './BasicSetupMenu'

/** How a lifter warms up, and what their gym loads the bar with. */
export default function BarLoadWarmupsScreen() {
  return (
    <SettingsScreen>
      <View style={{ gap: spacing.s }}>
        <BasicSetupMenu />
        <AvailablePlatesMenu />
      </View>
    </SettingsScreen>
  )
}
