import { Fragment, type Ref } from 'react'
import { HorizontalLine } from '#/ui/layout/HorizontalLine'
import type { SheetHandle } from '#/ui/platform/Sheet'
import { ModalBottomSheet } from '#/ui/sheets/ModalBottomSheet'
import { blockTypeChoices, type BlockTypeChoice } from './choices'
import { PickerRow } from './PickerRow'

interface SelectMesocycleBottomSheetProps {
  ref?: Ref<SheetHandle>
  title: string
  subtitle?: string
  /** It stays open, unless its owner closes it. */
  onChange: (choice: BlockTypeChoice) => void
}

/** Offers the block types that a training split can be given to. */
export const SelectMesocycleBottomSheet = ({ onChange, ...sheet }: SelectMesocycleBottomSheetProps) => (
  <ModalBottomSheet {...sheet}>
    {blockTypeChoices.map((choice, index) => (
      <Fragment key={choice.code}>
        {index > 0 && <HorizontalLine thickness={0.5} semanticColor="outlineVariant" />}
        <PickerRow {...choice} name={choice.mesocycleName} onPress={() => onChange(choice)} />
      </Fragment>
    ))}
  </ModalBottomSheet>
)
