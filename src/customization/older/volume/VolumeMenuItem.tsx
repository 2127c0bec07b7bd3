/*
 * Shows a lift's weekly sets as a settings row and opens a sheet to inspect and change them.
 * VolumeMenuItem reads the lift, the kind of block and the figures once and hands them to the
 * sheet, so the row, average, curve and end points agree. Changes are saved in VolumeEndPoints,
 * not here.
 */
import { useRef, type Ref } from 'react'
import { View } from 'react-native'
import { formatRange } from '#/model/numberLists'
import { getMovementFullName } from '#/model/orvaneMovements'
import { spacing } from '#/theme/spacing'
import { BodyText1, Text } from '#/theme/Text'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { BLOCK_NAMES, useBlockContext } from '../BlockProvider'
import { useMovementContext } from '../MovementProvider'
import { SettingRow } from '../settings/PreferenceRow'
import { useProgramIndex } from '../settings/preferences'
import type { LiftOfBlocks } from './landmarks'
import { useVolumeData, type VolumeFigures } from './useVolumeData'
import { VolumeCurve } from './VolumeCurve'
import { VolumeEndPoints } from './VolumeEndPoints'

/** The weekly sets of a lift. Those of powerbuilding programs leave room for the accessories. */
export function VolumeMenuItem({ editable }: { editable: boolean }) {
  const { movement } = useMovementContext()
  const { blockType } = useBlockContext()
  // While the program index is unknown this is false, so the row is worded as for powerlifting.
  const isPowerbuilding = useProgramIndex() === 1
  const volume = useVolumeData()
  const sheet = useRef<SheetHandle>(null)
  // What the program trains by now goes under the label, while the chosen range below is the row's
  // value.
  const current = formatRange([volume.currentMev, volume.currentMrv])
  // Powerbuilding rows put "~" before this range, because there it covers the main lift alone.
  const range = `${formatRange([volume.mev, volume.mrv])} sets`
  return (
    <>
      <SettingRow
        label="Volume"
        details={
          isPowerbuilding
            ? [`Current: ~${current} main lift sets`, 'Remaining stress for accessory lifts']
            : [`Current: ${current} sets`]
        }
        value={isPowerbuilding ? `~${range}` : range}
        editable={editable}
        onPress={() => sheet.current?.expand()}
      />
      <VolumeBottomSheet ref={sheet} lift={{ movement, blockType }} volume={volume} />
    </>
  )
}

/**
 * The ref arrives as an ordinary prop and is passed on to the modal sheet, which lets the row
 * expand it.
 */
interface VolumeBottomSheetProps {
  ref: Ref<SheetHandle>
  lift: LiftOfBlocks
  volume: VolumeFigures
}

/**
 * The headline is the midpoint of the two chosen end points and isn't rounded: 6 and 10 give 8, 6
 * and 9 give 7.5.
 */
const VolumeBottomSheet = ({ ref, lift, volume }: VolumeBottomSheetProps) => (
  <ModalBottomSheet
    ref={ref}
    title={`${getMovementFullName(lift.movement)} Volume`}
    subtitle={`${BLOCK_NAMES[lift.blockType]} Blocks`}
  >
    <View style={{ gap: spacing.m }}>
      <View>
        <Text variant="Header1" style={{ fontSize: 36 }}>
          {(volume.mev + volume.mrv) / 2}
          <Text variant="Header3"> sets/week</Text>
        </Text>
        <BodyText1 semanticColor="onSurfaceVariant">Average</BodyText1>
      </View>
      <VolumeCurve volume={volume} blockType={lift.blockType} />
      <VolumeEndPoints lift={lift} volume={volume} />
    </View>
  </ModalBottomSheet>
)
