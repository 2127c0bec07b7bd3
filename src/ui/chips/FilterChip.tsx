import { Chip, type ChipProps } from './Chip'

/** A chip that says by what a list is filtered. */
export const FilterChip = (props: Partial<ChipProps>) => (
  <Chip variant="normal" state="selected" leftIcon="check" rightIcon="arrow-filter-down" {...props} />
)
