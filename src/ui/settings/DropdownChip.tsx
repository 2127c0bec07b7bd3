import { Chip, type ChipProps } from '../chips/Chip'

/** Shows the current option and opens the others. */
export const DropdownChip = (chip: Partial<ChipProps>) => (
  <Chip variant="normal" state="selected" rightIcon="chevron-down" {...chip} />
)
