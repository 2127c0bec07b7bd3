import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import type { MainRoutes } from '#/navigation/routes'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { Button } from '#/ui/buttons/Button'
import { Footer } from '#/ui/layout/Footer'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { DetailHeader } from './library/DetailHeader'
import { MicrocycleContent } from './MicrocycleContent'

/** A training split in full, to give to a block. */
export default function MicrocycleDetailScreen({
  navigation,
  route,
}: NativeStackScreenProps<MainRoutes, 'MicrocycleDetailScreen'>) {
  const { block, item } = route.params
  const { programName } = item
  function select() {
    void assignMicrocycleToBlock(programName, block)
    navigation.pop(2) // also the list of splits, back to where the block is set up
  }
  return (
    <SettingsScreen
      header={<DetailHeader programName={programName} />}
      footer={
        <Footer>
          <Button
            variant="primary"
            size="normal"
            disabled={!programName}
            onPress={select}
            containerStyle={{ alignSelf: 'center' }}
          >
            Select Microcycle
          </Button>
        </Footer>
      }
    >
      <MicrocycleContent programName={programName} />
    </SettingsScreen>
  )
}
