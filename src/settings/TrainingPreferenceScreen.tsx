import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { View } from 'react-native'
import type { SettingsRoutes } from '#/navigation/routes'
import { selectProgramData } from '#/program/documents/programDocuments'
import { useTypedSelector } from '#/state/store'
import type { IconName } from '#/theme/icons/icons'
import { spacing } from '#/theme/spacing'
import { BodyText1, CaptionText } from '#/theme/Text'
import { SettingsGroup } from '#/ui/settings/SettingsGroup'
import { SettingsGroupItem } from '#/ui/settings/SettingsGroupItem'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'

interface Structure {
  title: string
  description: string
  icon: IconName
  screen: 'UpdateTrainingPreferencesScreen' | 'MesocyclesHomeScreen'
}

const TRAINING_SPLITS: Structure = {
  title: 'Training Splits',
  description: 'Weekly Training Structure',
  icon: 'list-unordered-2',
  screen: 'UpdateTrainingPreferencesScreen',
}

const PROGRAM_DESIGN: Structure = {
  title: 'Program Design',
  description: 'Customize Block Preferences/Create Custom Training Splits',
  icon: 'elements',
  screen: 'MesocyclesHomeScreen',
}

type Navigation = NativeStackScreenProps<SettingsRoutes, 'TrainingPreferenceScreen'>['navigation']

/** What shapes a lifter's training. */
export default function TrainingPreferenceScreen({ navigation }: { navigation: Navigation }) {
  const isLoaded = useTypedSelector(({ firestore }) => firestore.data.userProgram !== undefined)
  return (
    <SettingsScreen>
      <View style={{ gap: spacing.s }}>
        {isLoaded ? (
          <TrainingStructureMenu navigation={navigation} />
        ) : (
          <BodyText1 semanticColor="labelSecondary">Loading Profile...</BodyText1>
        )}
        <SettingsGroup>
          <SettingsGroupItem
            leftComponent="chart-line"
            rightComponent="chevron-right"
            onPress={() => navigation.navigate('BarLoadWarmupsScreen')}
          >
            Bar Load Warmups
          </SettingsGroupItem>
          <SettingsGroupItem
            leftComponent="route"
            rightComponent="chevron-right"
            onPress={() => navigation.navigate('MyProgramScreen')}
          >
            Create New Program
          </SettingsGroupItem>
        </SettingsGroup>
      </View>
    </SettingsScreen>
  )
}

/** Each engine has its own way to lay out a week. */
function TrainingStructureMenu({ navigation }: { navigation: Navigation }) {
  const engine = useTypedSelector(state => selectProgramData(state)?.zandrelEngine)
  const structure = engine === 'orvane' ? PROGRAM_DESIGN : TRAINING_SPLITS
  return (
    <SettingsGroup title="TRAINING STRUCTURE">
      <SettingsGroupItem
        accessibilityLabel={structure.title}
        leftComponent={structure.icon}
        rightComponent="chevron-right"
        onPress={() => navigation.navigate(structure.screen)}
      >
        <View style={{ flexShrink: 1 }}>
          <BodyText1 semanticColor="labelPrimary">{structure.title}</BodyText1>
          <CaptionText semanticColor="labelSecondary">{structure.description}</CaptionText>
        </View>
      </SettingsGroupItem>
    </SettingsGroup>
  )
}
