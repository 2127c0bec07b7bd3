/*
 * Gives the squat a menu row for each of three block types, all drawn by one shared component. The
 * row sets the stored frequency, in its chip, beside the one from the current volume snapshot. A
 * press on the chip opens a bottom sheet, whose choice goes back up to the row and is saved as
 * landmark changes.
 */
import { useRef } from 'react'
import type { VolumeBlockType } from '#/model/types'
import { selectProgram } from '#/program/documents/programDocuments'
import { Store, useTypedSelector } from '#/state/store'
import { BodyText1 } from '#/theme/Text'
import { MenuItem } from '#/ui/menus/MenuItem'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { DropdownChip } from '#/ui/settings/DropdownChip'
import { savePreferences } from '../savePreferences'
import { useCurrentVolumeSnapshot } from '../volume/CurrentVolumeProvider'
import { changeLandmarks, readLandmarks } from '../volume/landmarks'
import { FrequencyBottomSheet, type FrequencyChoicesProps } from './FrequencyBottomSheet'

// The squat's frequency in short, a row for each kind of block. They stand in a `CurrentVolumeProvider`.

export const SquatHypertrophyFrequencyMenuItem = () => (
  <SquatFrequencyMenuItem title="SQ Hyp" blockType="hypertrophy" />
)
export const SquatStrengthFrequencyMenuItem = () => (
  <SquatFrequencyMenuItem title="SQ Str" blockType="strength" />
)
export const SquatPeakingFrequencyMenuItem = () => (
  <SquatFrequencyMenuItem title="SQ Peak" blockType="peaking" />
)

/**
 * Stands in where no frequency is stored, both in the chip and in the "Currently" text.
 */
const USUAL_FREQUENCY = 2

function SquatFrequencyMenuItem({ title, blockType }: { title: string; blockType: VolumeBlockType }) {
  // The literal types are kept by `as const`; without it `movement` would widen to a plain string.
  const lift = { movement: 'squat', blockType } as const
  const volumeData = useTypedSelector(state => selectProgram(state).volumeData)
  // There may be no snapshot, and then undefined is read. As `??` replaces just null and
  // undefined, a stored 0 would be shown as it is.
  const current = readLandmarks(useCurrentVolumeSnapshot()?.volumeData, lift).freq ?? USUAL_FREQUENCY
  const save = (freq: number) => {
    // A lighter session counts as a whole one in the total: 2.25 gives a `totalFreq` of 3, while
    // `freq` keeps the fraction.
    const landmarks = { freq, totalFreq: Math.ceil(freq) }
    return savePreferences(
      'frequency',
      changeLandmarks(Store.getState(), lift, landmarks, { isPreviousKept: true }),
    )
  }
  return (
    <MenuItem
      leftComponent="sliders-vert-2"
      rightComponent={
        <FrequencyDropdownChip
          {...lift}
          frequency={readLandmarks(volumeData, lift).freq ?? USUAL_FREQUENCY}
          onFrequencyChange={freq => void save(freq)}
        />
      }
    >
      <BodyText1 semanticColor="onSurfaceVariant">
        {title} <BodyText1 semanticColor="labelSecondary">(Currently {current}x/week)</BodyText1>
      </BodyText1>
    </MenuItem>
  )
}

/**
 * What remains beside the callback, the lift and its frequency, is passed on to the sheet
 * untouched.
 */
function FrequencyDropdownChip({ onFrequencyChange, ...choices }: FrequencyChoicesProps) {
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <DropdownChip onPress={() => sheet.current?.expand()}>{`${choices.frequency}x`}</DropdownChip>
      <FrequencyBottomSheet
        ref={sheet}
        {...choices}
        onFrequencyChange={frequency => {
          // The parent gets the choice first and starts its save, then the sheet closes without
          // waiting for it.
          onFrequencyChange(frequency)
          sheet.current?.close()
        }}
      />
    </>
  )
}
