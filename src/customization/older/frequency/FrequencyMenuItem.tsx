/*
 * Shows the frequency of the movement and block type that the contexts have selected, and lets the
 * lifter change it. A press on the row expands the bottom sheet through its ref. The choice made
 * there becomes landmark changes, which are saved as the frequency preference.
 */
import { useRef } from 'react'
import { Store } from '#/state/store'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { savePreferences } from '../savePreferences'
import { SettingRow } from '../settings/PreferenceRow'
import { changeLandmarks } from '../volume/landmarks'
import { useVolumeData } from '../volume/useVolumeData'
import { FrequencyBottomSheet } from './FrequencyBottomSheet'

export function FrequencyMenuItem({ editable }: { editable: boolean }) {
  const { movement } = useMovementContext()
  const { blockType } = useBlockContext()
  const { frequency, currentFrequency } = useVolumeData()
  const sheet = useRef<SheetHandle>(null)
  const save = (freq: number) => {
    const landmarks = { freq, totalFreq: Math.round(freq) }
    // The store is read when the choice is made, so the changes build on its state at that moment
    // and not on that of the last render.
    const changes = changeLandmarks(Store.getState(), { movement, blockType }, landmarks)
    return savePreferences('frequency', changes)
  }
  return (
    <>
      <SettingRow
        label="Frequency"
        details={[`Current: ${currentFrequency}x/week`]}
        value={`${frequency}x`}
        editable={editable}
        onPress={() => sheet.current?.expand()}
      />
      <FrequencyBottomSheet
        ref={sheet}
        movement={movement}
        blockType={blockType}
        frequency={frequency}
        onFrequencyChange={chosen => {
          // The save isn't awaited, so the sheet closes while it may still be running.
          void save(chosen)
          sheet.current?.close()
        }}
      />
    </>
  )
}
