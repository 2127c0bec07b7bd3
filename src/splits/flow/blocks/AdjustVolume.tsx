/*
 * Lets the lifter adjust the weekly sets of one block and stores them before the flow moves on.
 * AdjustVolume sets up the providers, and VolumePage inside them reads the volume and saves it.
 * After the first of several blocks is saved, a sheet offers to copy its volume to the others:
 * copying jumps to Summary, declining goes on to the next block's page.
 */
import { useRef } from 'react'
import type { CustomTrainingSplit } from '#/model/detailsTypes'
import type { BlockType } from '#/model/weekCode'
import { updateOrvaneBlockVolume } from '#/program/making/detailsWriters'
import { AdjustVolumeContent } from '#/programming/volume/AdjustVolumeContent'
import { defaultVolumes } from '#/programming/volume/limits'
import { MovementIndexProvider } from '#/programming/volume/MovementIndexProvider'
import { useVolumeContext, VolumeProvider } from '#/programming/volume/VolumeProvider'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { NextButton } from '../buttons'
import { useTrainingSplitFlowEventsContext, useTrainingSplitFlowStateContext } from '../FlowProviders'
import { CopyAdjustmentsBottomSheet } from './CopyAdjustmentsBottomSheet'

/** The weekly sets of a block that trains by the split. */
export function AdjustVolume({ block }: { block: BlockType }) {
  // Without a split nothing is drawn, so VolumePage can rely on having one.
  const { microcycle } = useTrainingSplitFlowStateContext()
  return (
    microcycle && (
      <MovementIndexProvider>
        <VolumeProvider block={block}>
          <VolumePage block={block} microcycle={microcycle} />
        </VolumeProvider>
      </MovementIndexProvider>
    )
  )
}

/** What can't be stored stays on the page; the lifter is told. */
function VolumePage({ block, microcycle }: { block: BlockType; microcycle: CustomTrainingSplit }) {
  const sheet = useRef<SheetHandle>(null)
  const { selectedBlocks } = useTrainingSplitFlowStateContext()
  const { onNext, setPage } = useTrainingSplitFlowEventsContext()
  const { volume = defaultVolumes, saveVolume } = useVolumeContext()
  // With three selected blocks, the first page has two others and may copy. The second and third
  // also have two others but aren't first, so they go straight on. A single block has no others
  // and gets no offer.
  const others = selectedBlocks.filter(each => each !== block)
  const canCopy = others.length > 0 && block === selectedBlocks[0]

  // A save that returns false ends here, with neither the sheet nor the next page opened. When the
  // sheet opens, moving on is left to its two buttons.
  async function confirm() {
    if (!(await saveVolume())) return
    if (canCopy) sheet.current?.expand()
    else onNext()
  }
  // This block's own volume was stored by confirm before the sheet opened, so only the others are
  // written. The writes run side by side, and each must succeed before the sheet closes and the
  // remaining block pages are passed over.
  async function copy() {
    const writes = others.map(blockType => updateOrvaneBlockVolume({ blockType, updatedVolume: volume }))
    if (!(await Promise.all(writes)).every(Boolean)) return
    sheet.current?.close()
    setPage('Summary')
  }
  return (
    <>
      <AdjustVolumeContent block={block} microcycle={microcycle} />
      <NextButton onPress={() => void confirm()}>
        {block === selectedBlocks.at(-1) ? 'Confirm & Review' : 'Confirm & Adjust Next Block'}
      </NextButton>
      <CopyAdjustmentsBottomSheet
        ref={sheet}
        onCopy={() => void copy()}
        onDecline={() => {
          sheet.current?.close()
          onNext()
        }}
      />
    </>
  )
}
