/*
 * Asks whether the settings just saved should also apply to the other selected blocks, and leaves
 * both answers to its parent.
 */
import type { Ref } from 'react'
import { Button } from '#/ui/buttons/Button'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'

interface CopyAdjustmentsBottomSheetProps {
  /**
   * Handed on to ModalBottomSheet, which gives the parent the handle to open and close the sheet.
   */
  ref: Ref<SheetHandle>
  /**
   * Neither button closes the sheet by itself. The parent does so in both handlers, which lets it
   * keep the sheet open when copying fails.
   */
  onCopy: () => void
  onDecline: () => void
}

export const CopyAdjustmentsBottomSheet = ({ ref, onCopy, onDecline }: CopyAdjustmentsBottomSheetProps) => (
  <ModalBottomSheet
    ref={ref}
    title="Use For All Selected Blocks?"
    subtitle="We’ll copy these settings to the other blocks you selected to apply this training split to."
    titleSeparator={false}
  >
    <Button variant="primary" size="large" onPress={onCopy}>
      Copy Adjustments
    </Button>
    <Button variant="text" size="large" onPress={onDecline}>
      Don’t Copy Adjustments
    </Button>
  </ModalBottomSheet>
)
