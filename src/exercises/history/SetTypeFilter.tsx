/*
 * Lets callers filter by type with a tab bar that works by index: the selected type is looked up
 * among the filters, and a pressed index is turned back into its type.
 */
import { LabelMediumText } from '#/theme/Text'
import { PrimaryTabbar } from '#/ui/tabs/PrimaryTabbar'

interface SetTypeFilterProps<Filter> {
  filters: readonly { type: Filter; label: string }[]
  /** One that isn't among the filters highlights none. */
  selected: string
  onChange: (type: Filter) => void
}

export const SetTypeFilter = <Filter extends string>({
  filters,
  selected,
  onChange,
}: SetTypeFilterProps<Filter>) => (
  <>
    <LabelMediumText semanticColor="labelSecondary">Set Type Filter</LabelMediumText>
    <PrimaryTabbar
      data={filters}
      selectedIndex={filters.findIndex(({ type }) => type === selected)}
      onSelectedIndexChange={index => onChange(filters[index]!.type)}
    />
  </>
)
