import type { ReactNode } from 'react'

/** What every list of choices takes. Its owner holds the selection; the list only reports what is pressed. */
export interface ChoiceListProps<Item, Choice = { item: Item; index: number; isSelected: boolean }> {
  /** What is chosen here. */
  accessibilityLabel?: string
  data: readonly Item[]
  keyExtractor: (item: Item, index: number) => string
  renderItem: (choice: Choice) => ReactNode
  /** -1 for none. */
  selectedIndex: number
  onSelectedIndexChange: (index: number) => void
}
