import { requestMediaLibraryPermissionsAsync, type ImagePickerAsset } from 'expo-image-picker'
import { useState, type Ref } from 'react'
import { logError } from '#/state/errors'
import { askForPermissionFromSettings, useCameraPermission } from '#/state/platform/permissions'
import { SvgIcon } from '#/theme/icons/SvgIcon'
import { MessageDialog } from '../dialogs/MessageDialog'
import { MenuItem } from '../menus/MenuItem'
import type { SheetHandle } from '../platform/Sheet'
import { pickSquareImage } from '../platform/squareImage'
import { ModalBottomSheet } from './ModalBottomSheet'

interface SelectImageBottomSheetProps {
  ref?: Ref<SheetHandle>
  /** The image also carries its data as Base64 text. */
  base64?: boolean
  /** A failure is reported by the sheet. */
  onSave: (image: ImagePickerAsset) => Promise<void>
  /** True while `onSave` runs. */
  onSaving?: (isSaving: boolean) => void
  /** At the end of every attempt, whatever came of it; the owner then closes the sheet. */
  onClose?: () => void
}

/** Lets the user take a photo or pick one, cut to a square. */
export function SelectImageBottomSheet({
  ref,
  base64 = false,
  onSave,
  onSaving,
  onClose,
}: SelectImageBottomSheetProps) {
  const [hasFailed, setFailed] = useState(false)
  const { requestCameraPermission } = useCameraPermission()

  async function save(image: ImagePickerAsset) {
    onSaving?.(true)
    try {
      await onSave(image)
    } finally {
      onSaving?.(false)
    }
  }

  async function select(source: 'camera' | 'library', mayUse: () => Promise<boolean>) {
    try {
      const image = (await mayUse()) && (await pickSquareImage(source, { base64 }))
      if (image) await save(image)
    } catch (error) {
      logError(error)
      setFailed(true)
    }
    onClose?.()
  }

  return (
    <>
      <ModalBottomSheet ref={ref} name="Choose an image" titleSeparator={false}>
        <MenuItem
          leftComponent={<SvgIcon type="camera" />}
          onPress={() => void select('camera', requestCameraPermission)}
        >
          Take Photo
        </MenuItem>
        <MenuItem
          leftComponent={<SvgIcon type="image3" />}
          onPress={() => void select('library', mayOpenLibrary)}
        >
          Choose from Photos
        </MenuItem>
      </ModalBottomSheet>
      <MessageDialog isVisible={hasFailed} onClose={() => setFailed(false)} title="Unexpected Error">
        Unable to save photo
      </MessageDialog>
    </>
  )
}

/** A library that was refused only this time is still offered: the system's picker needs no permission. */
async function mayOpenLibrary() {
  const { granted, canAskAgain } = await requestMediaLibraryPermissionsAsync()
  if (granted || canAskAgain) return true
  await askForPermissionFromSettings('Photos')
  return false
}
