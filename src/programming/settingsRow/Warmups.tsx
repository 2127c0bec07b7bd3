import { View } from 'react-native'
import { spacing } from '#/theme/spacing'
import { WarmupList } from '../warmups/WarmupList'
import { WarmupsSettingsRow } from './WarmupsSettingsRow'

/** The sets that lead up to a lift's first working set, and how they are made up. */
export const Warmups = () => (
  <View style={{ gap: spacing.m }}>
    <WarmupsSettingsRow />
    <WarmupList />
  </View>
)
