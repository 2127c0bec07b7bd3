/*
 * Tries out the two image selectors. A photo picked in the sheet goes through save, which imitates
 * a slow upload that can fail, and then appears under the button. What the sheet reports meanwhile
 * is appended to a line of text, in order, where a test can read it by its testID.
 */
import type { ImagePickerAsset } from 'expo-image-picker'
import { useRef, useState } from 'react'
import { Image } from 'react-native'
import { LabelMediumText } from '#/theme/Text'
import { Button } from '#/ui/buttons/Button'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { BackgroundImageSelector } from '#/ui/sheets/BackgroundImageSelector'
import { SelectImageBottomSheet } from '#/ui/sheets/SelectImageBottomSheet'
import { Sample } from './Sample'

export function Images() {
  const sheet = useRef<SheetHandle>(null)
  const [image, setImage] = useState<ImagePickerAsset>()
  const [events, setEvents] = useState<string[]>([])
  // Builds on the latest list rather than the rendered one, so two events in quick succession are
  // both kept.
  const report = (event: string) => setEvents(before => [...before, event])
  const save = async (picked: ImagePickerAsset) => {
    await new Promise(resolve => setTimeout(resolve, 500))
    // After the half-second wait, a width of 9 rejects the promise and leaves the earlier image in
    // place; 10 passes.
    if (picked.width < 10) throw new Error('Too small')
    setImage(picked)
  }
  return (
    <>
      <Sample of="SelectImageBottomSheet">
        <Button variant="tonal" size="medium" onPress={() => sheet.current?.expand()}>
          Choose a photo
        </Button>
        {image && <Image source={{ uri: image.uri }} style={{ width: 122, height: 122 }} />}
        <LabelMediumText testID="events">{events.join(' ')}</LabelMediumText>
        <SelectImageBottomSheet
          ref={sheet}
          base64
          onSave={save}
          onSaving={isSaving => report(isSaving ? 'saving' : 'saved')}
          onClose={() => {
            report('close')
            sheet.current?.close()
          }}
        />
      </Sample>
      <Sample of="BackgroundImageSelector">
        <BackgroundImageSelector />
      </Sample>
    </>
  )
}
