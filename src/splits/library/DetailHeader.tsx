/*
 * Puts an edit button over a split's details, with the title left empty. Pressing it opens the
 * flow for an existing split, found by its program name, which serves as the key.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { IconButton } from '#/ui/buttons/IconButton'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'

/** Over a training split's details: leads to its editor. */
export function DetailHeader({ programName }: { programName: string }) {
  // The type argument lets the compiler check the route's name and its params.
  const navigation = useNavigation<NativeStackNavigationProp<MainRoutes>>()
  return (
    <SettingsHeader
      bottomBorder
      title=""
      rightComponent={
        <IconButton
          variant="passthrough"
          size="medium"
          icon="edit-2"
          semanticBackgroundColor="gray4"
          semanticIconColor="labelSecondary"
          accessibilityLabel="Edit training split"
          onPress={() =>
            navigation.navigate('TrainingSplitFlowScreen', { type: 'key', microcycleKey: programName })
          }
        />
      }
    />
  )
}
