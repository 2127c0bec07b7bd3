interface StyledOption {
  title: string
  /** By default the title. */
  style?: string
}

/** -1 for a text that is none of them. */
export const indexOfStyle = (options: readonly StyledOption[], style: string | undefined): number =>
  options.findIndex(option => (option.style ?? option.title) === style)
