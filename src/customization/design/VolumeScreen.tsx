/*
 * Lets the lifter adjust the volume of one block and save it. The route names the block and,
 * optionally, a split whose microcycle is handed to the content. The content and the save button
 * in the header both sit inside VolumeProvider, which is how the button learns of changes made
 * below it.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'
import { fullBlockNiceName } from '#/data/blockNames'
import type { MainRoutes } from '#/navigation/routes'
import { AdjustVolumeContent } from '#/programming/volume/AdjustVolumeContent'
import { MovementIndexProvider } from '#/programming/volume/MovementIndexProvider'
import { useVolumeContext, VolumeProvider } from '#/programming/volume/VolumeProvider'
import { useMicrocycle } from '#/splits/useMicrocycle'
import { showSuccessNotification } from '#/state/slices/notifications'
import { useAppDispatch } from '#/state/store'
import { Button } from '#/ui/buttons/Button'
import { MainContainer } from '#/ui/layout/MainContainer'
import { SettingsHeader } from '#/ui/settings/SettingsHeader'

/** Sets a block's weekly sets, which last for all its weeks. */
export default function VolumeScreen({ route }: NativeStackScreenProps<MainRoutes, 'VolumeScreen'>) {
  // The split's key may be absent from the route. The default keeps the hook below callable, since
  // hooks must run on every render.
  const { block, microcycleKey = '' } = route.params
  const microcycle = useMicrocycle(microcycleKey)
  return (
    <MovementIndexProvider>
      <VolumeProvider block={block}>
        <MainContainer>
          <SettingsHeader
            title={`${fullBlockNiceName(block)} Volume`}
            rightComponent={<SaveButton />}
            bottomBorder
          />
          <AdjustVolumeContent block={block} microcycle={microcycle} />
        </MainContainer>
      </VolumeProvider>
    </MovementIndexProvider>
  )
}

/**
 * Reads the volume context, so it has to be rendered beneath VolumeProvider; as the header's right
 * component it is.
 */
function SaveButton() {
  const { hasVolumeChanged, saveVolume } = useVolumeContext()
  const dispatch = useAppDispatch()
  const [isSaving, setSaving] = useState(false)
  async function save() {
    // Disables the button until the save has ended, so a second press can't start another one
    // meanwhile.
    setSaving(true)
    // The notification depends on the result: when saveVolume resolves to false, nothing is
    // announced and the button becomes usable again if changes remain.
    if (await saveVolume())
      dispatch(
        showSuccessNotification({
          title: 'Volume Saved!',
          description: 'Your changes have been successfully saved.',
        }),
      )
    setSaving(false)
  }
  return (
    <Button
      variant="primary"
      size="small"
      disabled={!hasVolumeChanged || isSaving}
      onPress={() => void save()}
    >
      Save
    </Button>
  )
}
