/*
 * Shows one training split on a screen of its own and lets the lifter assign it to a block. The
 * route carries the whole split, but the header, the content and the write all work from its name
 * alone. The button opens the block sheet through a ref, and a choice in that sheet starts the
 * write and closes the sheet.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useRef } from 'react'
import { View } from 'react-native'
import type { MainRoutes } from '#/navigation/routes'
import { assignMicrocycleToBlock } from '#/program/making/detailsWriters'
import { spacing } from '#/theme/spacing'
import { Button } from '#/ui/buttons/Button'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { BottomSafeArea } from '#/ui/settings/BottomSafeArea'
import { SettingsScreen } from '#/ui/settings/SettingsScreen'
import { MicrocycleContent } from '../MicrocycleContent'
import { SelectMesocycleBottomSheet } from '../flow/pickers/SelectMesocycleBottomSheet'
import { DetailHeader } from './DetailHeader'

/** A training split in full, with a way to give it to any block. */
export default function MicrocycleDetailScreenAlt({
  route,
}: NativeStackScreenProps<MainRoutes, 'MicrocycleDetailScreenAlt'>) {
  // An empty name disables the button below, since the name is what the assignment is written
  // with.
  const { programName } = route.params.item
  const blocks = useRef<SheetHandle>(null)
  return (
    <SettingsScreen header={<DetailHeader programName={programName} />}>
      <View style={{ gap: spacing.m }}>
        <MicrocycleContent programName={programName} />
        <Button
          variant="primary"
          size="large"
          disabled={!programName}
          onPress={() => blocks.current?.expand()}
        >
          Assign to Block
        </Button>
        <BottomSafeArea />
      </View>
      <SelectMesocycleBottomSheet
        ref={blocks}
        title="Assign To Block"
        subtitle="Select a mesocycle to assign this microcycle"
        onChange={({ orvaneBlockType }) => {
          // The write is not awaited, so the sheet closes at once instead of staying open until
          // the block is stored.
          void assignMicrocycleToBlock(programName, orvaneBlockType)
          blocks.current?.close()
        }}
      />
    </SettingsScreen>
  )
}
