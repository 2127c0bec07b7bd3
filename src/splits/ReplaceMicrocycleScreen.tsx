import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { spacing } from '#/theme/spacing'
import { BodyText1, HeaderText4 } from '#/theme/Text'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { CreateMicrocycleCard } from './library/newSplit'
import { Microcycle } from './Microcycle'
import { useMicrocycles } from './useMicrocycle'

/** The lifter's own training splits, one of which a block can follow. */
export default function ReplaceMicrocycleScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'ReplaceMicrocycleScreen'>) {
  const { block } = route.params
  const saved = Object.entries(useMicrocycles()).filter(([, { isDraft }]) => !isDraft)
  return (
    <SettingsScreen header={<SettingsHeader bottomBorder title="Replace Microcycle" />}>
      <View style={{ gap: spacing.sm }}>
        <View>
          <HeaderText4 role="heading">Microcycles</HeaderText4>
          <BodyText1 semanticColor="labelSecondary">Your custom creations</BodyText1>
        </View>
        {saved.map(([key, item]) => (
          <Microcycle
            key={key}
            item={item}
            onPress={() => navigation.navigate('MicrocycleDetailScreen', { block, item })}
          />
        ))}
        <CreateMicrocycleCard />
        <BottomSafeArea />
      </View>
    </SettingsScreen>
  )
}
